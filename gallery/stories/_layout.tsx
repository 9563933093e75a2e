/*
 * Gives the gallery's stories the surroundings they need: gestures, sheets, keyboard handling and
 * translations. It renders nothing until the fonts are loaded, so no story shows in a fallback
 * font first.
 */
import { useFonts } from 'expo-font';
import { Slot } from 'expo-router';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

import { orvaFonts } from '@qvo/assets/fonts';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import '@qvo/locales/i18n';

export default function GalleryLayout() {
  const [isLoaded] = useFonts(orvaFonts);
  if (!isLoaded) return null;
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ModalProvider>
        <KeyboardProvider>
          <Slot />
        </KeyboardProvider>
      </ModalProvider>
    </GestureHandlerRootView>
  );
}
