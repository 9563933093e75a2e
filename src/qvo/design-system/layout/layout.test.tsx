/*
 * Renders the layout components and reads back the resulting view props and tree. `Box` cases
 * compare flattened styles, so they cover unit conversion, alignment by direction and which style
 * wins. The `Stack` and `Tiles` tests count elements instead, because what matters there is which
 * children get a wrapper.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { Box } from '@qvo/design-system/layout/Box';
import type { BoxProps } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Tiles } from '@qvo/design-system/layout/Tiles';

describe('Box', () => {
  it.each<[string, BoxProps, object]>([
    [
      'counts spacing in units of 4 px and sizes in px',
      { gap: 0.5, paddingX: 4, marginTop: -2, height: 10, width: '50%' },
      { gap: 2, paddingHorizontal: 16, marginTop: -8, height: 10, width: '50%' },
    ],
    [
      'aligns a row',
      { direction: 'row', alignX: 'between', alignY: 'center' },
      { justifyContent: 'space-between', alignItems: 'center' },
    ],
    [
      'aligns a column',
      { alignX: 'right', alignY: 'bottom' },
      { justifyContent: 'flex-end', alignItems: 'flex-end' },
    ],
    [
      'takes surface values by their names, the caller’s style last',
      { background: 'tokens.surface.brand', radius: 'md', style: { borderRadius: 1 } },
      { backgroundColor: '#EEE2FC', borderRadius: 1 },
    ],
    // The test window is 750 px wide.
    ['picks its width by breakpoint', { width: [1, 2, 3, 4, 5, 6] }, { width: 5 }],
  ])('%s', (_, props, expected) => {
    render(<Box testID="box" {...props} />);
    // `style` arrives as an array, and flattening lets later entries win: that is how the caller's
    // `borderRadius: 1` beats the `md` radius.
    const { style, ...rest } = screen.getByTestId('box').props;
    expect(StyleSheet.flatten(style)).toMatchObject(expected);
    expect(rest).not.toHaveProperty('paddingX');
  });
});

// `Children.toArray` drops the null, so two children remain and just the second gets a divider
// before it.
it('draws no divider for an absent child of a stack', () => {
  render(
    <Stack divider={<View testID="divider" />}>
      <Text>first</Text>
      {null}
      <Text>last</Text>
    </Stack>,
  );
  expect(screen.getAllByTestId('divider')).toHaveLength(1);
});

it('keeps the width of the tiles in a row that is not full', () => {
  render(
    <Tiles columns={2} testID="tiles">
      <Text>1</Text>
      <Text>2</Text>
      <Text>3</Text>
    </Tiles>,
  );
  // The root is the outer box, its children are the rows. Three tiles in two columns give ceil(3 /
  // 2) = 2 rows, the second with an empty cell.
  const tiles = screen.toJSON() as ReactTestRendererJSON;
  const rows = tiles.children as ReactTestRendererJSON[];
  expect(rows.map(({ children }) => children?.length)).toEqual([2, 2]);
});
