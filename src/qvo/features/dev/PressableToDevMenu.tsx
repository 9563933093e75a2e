import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

/** In builds with a developer menu, a long press on the children opens it. */
export function PressableToDevMenu({ children }: { children: ReactNode }) {
  if (!ENABLE_DEV_MENU) return children;
  return (
    <Pressable accessibilityRole="button" onLongPress={() => router.push(Screens.DEV)}>
      {children}
    </Pressable>
  );
}
