import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

/** Takes the system's back action while `isActive`; of several, the one that became active last. */
export const useBackPress = (isActive: boolean, onBackPress: () => void) => {
  const handleBackPress = useEffectEvent(onBackPress);
  useEffect(() => {
    if (!isActive) return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      handleBackPress();
      return true;
    });
    return () => subscription.remove();
  }, [isActive]);
};
