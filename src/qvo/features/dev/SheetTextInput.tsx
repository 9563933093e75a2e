/*
 * Provides a monospaced text input for bottom sheets, whose underlying component is chosen once,
 * by platform, when the module loads.
 */
import { BottomSheetTextInput } from '@gorhom/bottom-sheet';
import { Platform, TextInput, type TextInputProps } from 'react-native';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

const styles = createStyleSheet(
  ({ colors: { tokens }, fontFamily, fontSize, radius, spacing }) => ({
    input: {
      padding: spacing.spacing_75,
      borderWidth: 1,
      borderRadius: radius.md,
      borderColor: tokens['border.default'],
      color: tokens['text.default'],
      fontFamily: fontFamily.mono.regular,
      fontSize: fontSize.xs,
    },
    multiline: { minHeight: 120, textAlignVertical: 'top' as const },
  }),
);

// The sheet's own input keeps it above the keyboard, but calls an API that browsers lack.
const Input = Platform.OS === 'web' ? TextInput : BottomSheetTextInput;

/**
 * The caller's props are spread last, so they can replace the two auto settings. For the same
 * reason style is left out of the props type: a style passed in would replace the whole array
 * instead of adding to it.
 */
export const SheetTextInput = (props: Omit<TextInputProps, 'style'>) => (
  <Input
    autoCapitalize="none"
    autoCorrect={false}
    style={[styles.input, props.multiline && styles.multiline]}
    {...props}
  />
);
