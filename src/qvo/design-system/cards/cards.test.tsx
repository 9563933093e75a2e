/*
 * Renders the cards with the real theme and translations and checks what a person or a screen
 * reader would meet: roles, indicators, dividers, labels and colours. Tables drive the cases in
 * which one component has many looks, with null standing for something that must not appear.
 * Presses on disabled elements are checked through a mock that must stay uncalled.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { BillerConnectionAddress } from '@qvo/design-system/cards/BillerConnectionAddress';
import { ListItem } from '@qvo/design-system/cards/ListItem';
import { SelectorCard } from '@qvo/design-system/cards/SelectorCard';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { TransactionPill } from '@qvo/design-system/cards/TransactionPill';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import '@qvo/locales/i18n';

/**
 * Expected colours are looked up by token name, so a changed colour value in the theme does not
 * break these tests.
 */
const { tokens } = getTheme().colors;

describe('SelectorCard', () => {
  // An unselected `check` card expects no indicator, while a radio card shows its icon even when
  // unselected.
  it.each([
    // props, role, the indicator's test id
    [{}, 'radio', 'card-radio-icon'],
    [{ showRadioIcon: false }, 'button', null],
    [{ indicator: 'chevron' }, 'button', 'card-chevron'],
    [{ indicator: 'check' }, 'button', null],
    [{ indicator: 'check', selected: true }, 'button', 'card-checkmark'],
  ] as const)('%j is a %s and shows %s', (props, role, indicator) => {
    render(<SelectorCard {...props} label="Split" testID="card" />);
    expect(screen.getByTestId('card')).toHaveProp('accessibilityRole', role);
    // The pattern matches all three kinds of indicator, so a second one drawn beside the expected
    // one fails the count.
    expect(screen.queryAllByTestId(/^card-(radio|chevron|check)/)).toHaveLength(indicator ? 1 : 0);
    if (indicator) screen.getByTestId(indicator);
  });

  // `selected` and `disabled` are passed together to show that the disabled look takes precedence.
  it('ignores a press while disabled, and does not look selected', () => {
    const onPress = jest.fn();
    render(<SelectorCard label="Split" selected disabled onPress={onPress} testID="card" />);
    fireEvent.press(screen.getByTestId('card'));
    expect(onPress).not.toHaveBeenCalled();
    // The style may be a nested array, so it is flattened before the border is compared; other
    // properties are ignored.
    expect(StyleSheet.flatten(screen.getByTestId('surface').props.style)).toMatchObject({
      borderColor: tokens['border.subdued'],
      borderWidth: 1,
    });
  });
});

// Four children are given but two are empty, which leaves two rows and a single divider between
// them.
it('puts dividers between the rows of a card that are there', () => {
  render(
    <StackCard>
      <Text>One</Text>
      {null}
      {false}
      <Text>Two</Text>
    </StackCard>,
  );
  expect(screen.UNSAFE_getAllByType(Divider)).toHaveLength(1);
});

// Covers a status with a borrowed label (`DELINQUENT` reads Suspended), statuses that share a look
// (`ROLLOVER`, `PARTIAL_PAID`), a missing status and one without a template (`REFUNDED`).
it.each([
  // the pill's content, its label, its background
  [{ contentType: 'PRODUCT_STATUS', productStatus: 'DELINQUENT' }, 'Suspended', 'surface.subdued'],
  [{ contentType: 'PRODUCT_STATUS', productStatus: 'ROLLOVER' }, 'Active', 'surface.brand.dark'],
  [{ contentType: 'PRODUCT_STATUS', productStatus: 'PAUSED' }, 'Paused', 'surface.subdued'],
  [{ contentType: 'PRODUCT_STATUS' }, null, null],
  [
    { contentType: 'PAYMENT_STATUS', paymentStatus: 'PARTIAL_PAID' },
    'Scheduled',
    'surface.brand.dark',
  ],
  [{ contentType: 'PAYMENT_STATUS', paymentStatus: 'REFUNDED' }, null, null],
  [{ contentType: 'REFER_A_FRIEND', creditAmountLabel: '$25' }, 'Earn $25', 'surface.brand.dark'],
  [
    { contentType: 'SERVICE_ISSUE', serviceIssueText: 'Card declined' },
    'Card declined',
    'surface.warning.medium',
  ],
] as const)('a pill for %j reads %p', (content, label, background) => {
  render(<TransactionPill {...content} testID="status" />);
  // The id passed in is `status`; the rendered pill is found under it with `-pill` added.
  const pill = screen.queryByTestId('status-pill');
  if (!label) {
    expect(pill).toBeNull();
    return;
  }
  expect(screen.getByText(label)).toBeVisible();
  expect(pill).toHaveStyle({ backgroundColor: tokens[background] });
});

it('a disabled row ignores presses', () => {
  const onPress = jest.fn();
  render(<ListItem label="Card" onPress={onPress} disabled testID="row" />);
  fireEvent.press(screen.getByText('Card'));
  expect(onPress).not.toHaveBeenCalled();
});

// The cases are a full address, one with an empty second line and no city or zip code, and none at
// all.
it.each([
  [
    {
      addressLine1: '5 Main St',
      addressLine2: 'Unit 2',
      city: 'Reno',
      state: 'NV',
      zipCode: '89501',
    },
    ['5 Main St, Unit 2', 'Reno, NV 89501'],
  ],
  [{ addressLine1: '5 Main St', addressLine2: '', state: 'NV' }, ['5 Main St', 'NV']],
  [undefined, []],
])('writes the address %j without empty parts', (billerAddress, lines) => {
  render(<BillerConnectionAddress billerConnection={{ billerAddress }} />);
  // Collects every text of at least one character in render order. Comparing `children` with a
  // string means that each address line has to be rendered as one string.
  expect(screen.queryAllByText(/./).map((line) => line.props.children)).toEqual(lines);
});
