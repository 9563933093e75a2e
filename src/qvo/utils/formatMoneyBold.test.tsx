/*
 * Renders the paragraphs that formatMoneyBold builds and checks which pieces come out bold, and
 * that an empty text gives null.
 */
import { render } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { Typography } from '@qvo/design-system/theme/Typography';

import { formatMoneyBold } from './formatMoneyBold';

it('sets the amounts of each paragraph in bold', () => {
  const { UNSAFE_getAllByType } = render(
    <>{formatMoneyBold('You owe $1,234.50 of $99.\n\n\nNothing else.')}</>,
  );
  const bold = UNSAFE_getAllByType(Typography).filter(({ props }) => props.weight === 'bold');
  expect(bold.map(({ props }) => props.children)).toEqual(['$1,234.50', '$99']);
  // Two paragraphs and two amounts: the three line breaks count as one gap and add no empty
  // paragraph.
  expect(UNSAFE_getAllByType(Text)).toHaveLength(4);
  expect(StyleSheet.flatten(UNSAFE_getAllByType(Text)[0]?.props.style)).toBeDefined();
});

it('renders nothing for an empty text', () => {
  expect(formatMoneyBold('')).toBeNull();
});
