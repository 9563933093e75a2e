import { useBackPress } from '@qvo/design-system/sheets/useBackPress';
import { useIsScreenFocused } from '@qvo/design-system/sheets/useIsScreenFocused';

/** Replaces Android's Back button while this screen is focused. A screen pushed on top keeps its own. */
export function useHardwareBack(onBackPress: () => void, isEnabled = true) {
  const isFocused = useIsScreenFocused();
  useBackPress(isEnabled && isFocused, onBackPress);
}
