import { useNavigation } from 'expo-router';
import { useEffect } from 'react';

import { renderDefaultBackHeader } from './headers/renderDefaultBackHeader';
import { BACK_DISABLED_SCREEN_OPTIONS, type ScreenOptions } from './screenOptions';
import { useHardwareBack } from './useHardwareBack';

const BACK_ENABLED: ScreenOptions = {
  gestureEnabled: true,
  headerLeft: () => renderDefaultBackHeader(),
};

/** Takes every way back away. A user who left while money moves would see no result, and might repeat it. */
export function useStayOnScreen(isHeld: boolean) {
  const navigation = useNavigation();
  useHardwareBack(() => {}, isHeld);
  useEffect(() => {
    navigation.setOptions(isHeld ? BACK_DISABLED_SCREEN_OPTIONS : BACK_ENABLED);
  }, [navigation, isHeld]);
}
