import { NavigationFlow } from './types';

const HOME_FLOWS: readonly NavigationFlow[] = [NavigationFlow.HOME];

/** The flows that may use the screens of the signed-in app. */
export const useHomeScreen = () => HOME_FLOWS;

/** For pages that customers need in the middle of a sign-up, too. Visitors belong on the welcome page. */
export const SIGNED_IN_FLOWS: readonly NavigationFlow[] = Object.values(NavigationFlow).filter(
  (flow) => flow !== NavigationFlow.AUTH,
);
