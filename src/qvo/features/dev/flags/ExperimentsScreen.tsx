import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

/** Experiment overrides have no screen on phones. */
export const ExperimentsScreen = () => <Redirect href={Screens.DEV} />;
