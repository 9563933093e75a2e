/*
 * Draws a slider from plain views and turns touches into amounts snapped to a step. The parent
 * owns the value; the component keeps just the container's left edge and width in a ref. Layout
 * supplies the width, the first touch supplies the left edge, and that touch and later moves
 * convert the finger's page position into a fraction of the range. Screen reader actions skip the
 * geometry but go through the same snapping.
 */
import { useRef } from 'react';
import { View, type AccessibilityActionEvent, type GestureResponderEvent } from 'react-native';

import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { formatDollarAmount } from '@qvo/utils/money';

/**
 * Half of this is the track's margin on both sides, so the thumb's centre can reach 0% and 100%
 * without leaving the container. The touch calculation subtracts the same margins.
 */
const THUMB_SIZE = 24;

/**
 * The track ignores pointer events so that touches land on the container. `locationX` is then
 * measured from the container's edge, which `start` relies on.
 */
const styles = createStyleSheet(({ colors: { tokens }, radius, spacing }) => ({
  container: { height: spacing.spacing_200, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  track: {
    height: 2,
    marginHorizontal: THUMB_SIZE / 2,
    justifyContent: 'center',
    backgroundColor: tokens['border.subdued'],
    pointerEvents: 'none',
  },
  fill: { height: '100%', backgroundColor: tokens['surface.brand.dark'] },
  thumb: {
    position: 'absolute',
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    marginLeft: -THUMB_SIZE / 2,
    borderRadius: radius.lg,
    backgroundColor: tokens['surface.default'],
    shadowColor: tokens['base.onSurface'],
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
    elevation: 3,
  },
}));

interface SliderRange {
  minimumValue: number;
  maximumValue: number;
  step: number;
}

/** Snaps to the nearest step, or to an end within a quarter step. A shorter range has no steps. */
export function snapToStep(raw: number, { minimumValue, maximumValue, step }: SliderRange) {
  const value = Math.min(Math.max(raw, minimumValue), maximumValue);
  // With a range of 0 to 1,500 and a step of 5,000, 733.4 becomes 733.
  if (maximumValue - minimumValue < step) return Math.round(value);
  // For a maximum of 12,000 and a step of 5,000, values from 10,750 up return 12,000, while 10,700
  // drops to 10,000.
  if (value >= maximumValue - step / 4) return maximumValue;
  // Steps are counted from the minimum. The cap matters when the nearest step lies past the end:
  // with a maximum of 14,000, 12,700 rounds to 15,000 and is cut to 14,000.
  return Math.min(minimumValue + Math.round((value - minimumValue) / step) * step, maximumValue);
}

interface Props extends SliderRange {
  /** In cents, like the range. */
  value: number;
  /**
   * Receives a snapped value on the first touch and on each move, so the same number can arrive
   * several times in a row.
   */
  onValueChange: (value: number) => void;
  /** Called when a slide starts. */
  onTouch?: () => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export function CurrencySlider({
  value,
  onValueChange,
  onTouch,
  disabled = false,
  accessibilityLabel,
  testID,
  ...range
}: Props) {
  // A ref is enough because these numbers are read only in touch handlers, and changing them needs
  // no render.
  const layout = useRef({ left: 0, width: 0 });
  const { minimumValue, maximumValue, step } = range;
  const span = maximumValue - minimumValue;

  const handleValueChange = ({ nativeEvent }: GestureResponderEvent) => {
    const { left, width } = layout.current;
    // With a left edge of 0 and a width of 324, a touch at 162 gives (162 - 12) / 300 = 0.5. A
    // finger outside the track gives a fraction below 0 or above 1, which `snapToStep` clamps.
    const fraction = (nativeEvent.pageX - left - THUMB_SIZE / 2) / (width - THUMB_SIZE);
    onValueChange(snapToStep(minimumValue + fraction * span, range));
  };
  const start = (event: GestureResponderEvent) => {
    // `locationX` is unreliable once the finger leaves the view, so moves use `pageX`.
    layout.current.left = event.nativeEvent.pageX - event.nativeEvent.locationX;
    onTouch?.();
    handleValueChange(event);
    // Keeps Android's scroll view from taking over the gesture.
    return true;
  };
  // Accessibility actions do not pass through the responder check, so `disabled` is tested here
  // again.
  const adjust = ({ nativeEvent }: AccessibilityActionEvent) => {
    const change = nativeEvent.actionName === 'increment' ? step : -step;
    if (!disabled) onValueChange(snapToStep(value + change, range));
  };

  // Clamped because a typed value can exceed the range; the thumb then rests at the end.
  const position = `${100 * Math.min(Math.max((value - minimumValue) / span, 0), 1)}%` as const;
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ disabled }}
      accessibilityValue={{ text: formatDollarAmount(value) }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={adjust}
      onLayout={({ nativeEvent }) => {
        layout.current.width = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={start}
      onResponderMove={handleValueChange}
      style={[styles.container, disabled && styles.disabled]}
      testID={testID}
    >
      <View style={styles.track}>
        <View style={[styles.fill, { width: position }]} />
        <View style={[styles.thumb, { left: position }]} />
      </View>
    </View>
  );
}
