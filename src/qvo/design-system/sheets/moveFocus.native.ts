import { AccessibilityInfo } from 'react-native';
import type { Text } from 'react-native';

/** Moves a screen reader to the title of a sheet, which it then reads out. */
export const moveFocus = (title: Text) => AccessibilityInfo.sendAccessibilityEvent(title, 'focus');
