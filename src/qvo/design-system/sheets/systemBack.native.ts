import { BackHandler } from 'react-native';

/** Takes the system's back action until the returned function is called; the last to ask has it. */
export const takeSystemBack = (handleBack: () => void) => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    handleBack();
    return true;
  });
  return () => subscription.remove();
};
