import { splash } from '@qvo/services/splash/splash';

import { AppEntry, AppEntryProvider, useAppEntry } from './AppEntryProvider';
import RootLayout from './RootLayout';

splash.hold();

/** The root of all routes. */
export function AppEntryLayout() {
  return (
    <AppEntryProvider>
      <AppEntrySwitch />
    </AppEntryProvider>
  );
}

/** Imports are inlined, so the app loads when this first renders, under the splash screen. */
function AppEntrySwitch() {
  return useAppEntry().appEntry === AppEntry.QVO ? <RootLayout /> : null;
}
