/*
 * Draws a thin horizontal line in the theme's subdued border color, placed behind its siblings by
 * a negative `zIndex`.
 */
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';

const styles = createStyleSheet(({ colors }) => ({
  line: {
    width: '100%',
    height: 1,
    zIndex: -1,
    backgroundColor: colors.tokens['border.subdued'],
    borderBottomWidth: 1,
    borderBottomColor: colors.tokens['border.subdued'],
  },
}));

export interface DividerProps {
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `style` is applied after the base line, so a caller can override any of its values.
 */
export const Divider = ({ style, testID = 'divider' }: DividerProps) => (
  <View testID={testID} style={[styles.line, style]} />
);
