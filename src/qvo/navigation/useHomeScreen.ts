import { NavigationFlow } from './types';

const HOME_FLOWS: readonly NavigationFlow[] = [NavigationFlow.HOME];

/** The flows that may use the screens of the signed-in app. */
export const useHomeScreen = () => HOME_FLOWS;
