/*
 * Measures a control when it is laid out and derives the extra press area that brings each
 * dimension to 44. The caller's layout handler still runs, and its own `hitSlop` takes precedence.
 */
import { useCallback, useState } from 'react';
import type { Insets, LayoutChangeEvent, PressableProps } from 'react-native';

const MIN_TOUCH_TARGET = 44;

const missing = (side: number) => Math.max(0, (MIN_TOUCH_TARGET - side) / 2);

/** Makes a small control easy to hit without changing its look. */
export function useTouchTarget({
  hitSlop,
  onLayout,
}: Pick<PressableProps, 'hitSlop' | 'onLayout'>) {
  const [measured, setMeasured] = useState<Insets>();
  const measure = useCallback(
    (event: LayoutChangeEvent) => {
      onLayout?.(event);
      const { width, height } = event.nativeEvent.layout;
      const [x, y] = [missing(width), missing(height)];
      // A control that is large enough gets no insets at all; 20 by 50 gets 12 left and right and
      // 0 above and below.
      setMeasured(x || y ? { left: x, right: x, top: y, bottom: y } : undefined);
    },
    [onLayout],
  );
  return { hitSlop: hitSlop ?? measured, onLayout: measure };
}
