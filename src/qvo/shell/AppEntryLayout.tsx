import { splash } from '@qvo/services/splash/splash';

import RootLayout from './RootLayout';

splash.hold();

/** The root of all routes. The app itself loads when this first renders, under the splash screen. */
export function AppEntryLayout() {
  return <RootLayout />;
}
