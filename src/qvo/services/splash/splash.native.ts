import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

import type { Splash } from './contract';

export const splash: Splash = {
  hold: () => {
    setOptions({ duration: 250, fade: true });
    // It fails only when the splash screen is already gone.
    preventAutoHideAsync().catch(() => {});
  },
  hide,
};
