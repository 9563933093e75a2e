/*
 * Checks which markers and gaps a timeline draws for its static rows, and how a table reports a
 * wrong child.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { DataTable, TimelineTable } from './tables';

const rows = ['a', 'b', 'c'].map((name) => <DataTable.Row key={name} left={name} right="$1" />);

// With three rows and one static, two steps remain: the first gap is an ellipsis and the second a
// spacer.
it.each([
  [0, 'circle ellipsis-icon circle ellipsis-icon circle'],
  [1, 'circle ellipsis-icon circle static-spacer-row placeholder'],
  [3, 'placeholder static-spacer-row placeholder static-spacer-row placeholder'],
])('strings a timeline with %i static rows as: %s', (count, expected) => {
  render(
    <TimelineTable testID="t" activeIndex={0} staticTrailingRowCount={count}>
      {rows}
    </TimelineTable>,
  );
  // The `$` leaves out nested IDs such as "-circle-view"; matches come in render order.
  const parts = screen.getAllByTestId(/-(circle|placeholder|ellipsis-icon|static-spacer-row)$/);
  expect(parts.map(({ props }) => props.testID.split('-timeline-')[1]).join(' ')).toBe(expected);
});

it('names the child that is not a row', () => {
  // React logs render errors, so this keeps the expected one out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(() =>
    render(
      <DataTable testID="t">
        {rows[0]}
        <View />
      </DataTable>,
    ),
  ).toThrow('at index 1');
});
