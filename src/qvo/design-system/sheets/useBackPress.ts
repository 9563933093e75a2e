import { useContext, useEffect, useEffectEvent } from 'react';

import { FullScreenModalContext } from '@qvo/design-system/sheets/fullScreenModalContext';
import { takeSystemBack } from '@qvo/design-system/sheets/systemBack';

/**
 * Handles Back while `isActive`; the handler that became active last wins. Inside a full-screen
 * modal, Android sends Back to the modal only, so the handler registers there.
 */
export const useBackPress = (isActive: boolean, onBackPress: () => void) => {
  const takeBack = useContext(FullScreenModalContext)?.takeBack ?? takeSystemBack;
  const handleBackPress = useEffectEvent(onBackPress);
  useEffect(() => (isActive ? takeBack(() => handleBackPress()) : undefined), [isActive, takeBack]);
};
