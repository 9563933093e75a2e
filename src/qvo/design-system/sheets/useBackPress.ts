import { useContext, useEffect, useEffectEvent } from 'react';

import { FullScreenModalContext } from '@qvo/design-system/sheets/fullScreenModalContext';
import { takeSystemBack } from '@qvo/design-system/sheets/systemBack';

/**
 * Takes the back action while `isActive`; of several, the one that became active last has it. In a
 * full-screen modal the system tells only the modal of it.
 */
export const useBackPress = (isActive: boolean, onBackPress: () => void) => {
  const takeBack = useContext(FullScreenModalContext)?.takeBack ?? takeSystemBack;
  const handleBackPress = useEffectEvent(onBackPress);
  useEffect(() => (isActive ? takeBack(() => handleBackPress()) : undefined), [isActive, takeBack]);
};
