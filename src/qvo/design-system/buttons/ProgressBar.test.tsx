/*
 * Renders the bar with edge-case fractions and checks the percentage reported for accessibility
 * together with the indicator's style. Both are read from the same inner view, found by the test
 * ID derived from the bar's own.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import type { ProgressBarProps } from '@qvo/design-system/buttons/ProgressBar';

// The row with -0.2 reports 0 but still has a fill color, because only an exact 0 takes the empty
// branch.
it.each<[ProgressBarProps, number, object]>([
  [{ progress: 0 }, 0, { opacity: 0 }],
  [{ progress: -0.2 }, 0, { backgroundColor: '#6A3DB8' }],
  [{ progress: 1.5, showColorChangeWhenComplete: true }, 100, { backgroundColor: '#01795C' }],
  [{ progress: 1 }, 100, { backgroundColor: '#6A3DB8' }],
  [
    { progress: 1, showColorChangeWhenComplete: true, color: 'red' },
    100,
    { backgroundColor: 'red' },
  ],
])('%j shows %d percent', (props, now, style) => {
  render(<ProgressBar testID="bar" {...props} />);
  const indicator = screen.getByTestId('bar-indicator', { includeHiddenElements: true });
  expect(indicator.props.accessibilityValue).toEqual({ min: 0, max: 100, now });
  expect(StyleSheet.flatten(indicator.props.style)).toMatchObject(style);
});
