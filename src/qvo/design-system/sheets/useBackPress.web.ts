import { useEffect, useEffectEvent } from 'react';

/** In a browser the Escape key stands for the system's back action. */
export const useBackPress = (isActive: boolean, onBackPress: () => void) => {
  const handleBackPress = useEffectEvent(onBackPress);
  useEffect(() => {
    if (!isActive) return;
    const handleKey = (event: KeyboardEvent) => {
      if (event.key === 'Escape') handleBackPress();
    };
    window.addEventListener('keydown', handleKey);
    return () => window.removeEventListener('keydown', handleKey);
  }, [isActive]);
};
