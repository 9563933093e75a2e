import { BackHandler } from 'react-native';

/** Handles hardware Back until the returned function is called. The latest handler wins. */
export const takeSystemBack = (handleBack: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handleBack();
    return true;
  });
  return () => subscription.remove();
};
