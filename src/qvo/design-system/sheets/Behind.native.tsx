import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';

export interface BehindProps extends Pick<ViewProps, 'aria-modal' | 'children' | 'role'> {
  /** Whether a sheet is in front. */
  isCovered: boolean;
}

/** Keeps a screen reader out of what a sheet covers. */
export const Behind = ({ isCovered, ...props }: BehindProps) => (
  <View
    {...props}
    // The native view has to stay, or each change would move the screens to another parent.
    collapsable={false}
    pointerEvents="box-none"
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    style={StyleSheet.absoluteFill}
  />
);
