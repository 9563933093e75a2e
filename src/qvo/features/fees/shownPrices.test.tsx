/*
 * Walks through the rendered app with the pricing flag on and checks the fees that a payer reads,
 * first in the breakdown and then in the details behind its icon.
 */
import { screen } from '@testing-library/react-native';

import { navigate, press, renderApp, tap, type Options } from '@qvo/testing/renderApp';

import { repriceOpenPayments } from '../../../../sandbox/charges';

const DETAILS = 'fee-breakdown-info-icon';
const readBreakdown = () => screen.getByTestId('transaction-breakdown');
const readDetails = () => screen.getByTestId('fee-details-modal');

/**
 * The caller's flags are spread last and its prepare runs after interest is switched on, so a test
 * can override both defaults.
 */
const openWithPrices = ({ prepare, flags, ...options }: Options) =>
  renderApp({
    ...options,
    flags: { 'frontend-pricing-q3-2025': true, ...flags },
    prepare: (person, now) => {
      person.paysInterest = true;
      prepare?.(person, now);
    },
  });

// Both amounts belong to a bill of $60: 1% of it is $0.60 and 2.5% is $1.50.
it.each([
  ['debit', '1%', '$0.60'],
  ['credit', '2.5%', '$1.50'],
] as const)('shows and explains the fee of a household bill for a %s card', async (...row) => {
  const [cardType, part, amount] = row;
  await openWithPrices({
    phone: '5125550110',
    // The card type has to be set before the open payments are repriced.
    prepare: (person) => {
      person.cards[0]!.cardType = cardType;
      repriceOpenPayments(person);
    },
  });
  await tap('Pay now');
  await tap('Continue');
  expect(readBreakdown()).toHaveTextContent(`Bill payment fee (${part})${amount}`, {
    exact: false,
  });
  await press(DETAILS);
  expect(readDetails()).toHaveTextContent(`Bill payment fee (${part} of the bill)`, {
    exact: false,
  });
});

it('explains membership fees once, by the fee of a month, and not their sum', async () => {
  await openWithPrices({ phone: '3125550111', flags: { 'enable-mmf-enforcement-v-2': true } });
  await tap('$1,054.97');
  await press(DETAILS);
  expect(screen.getByText(/^Paying your monthly membership fee of \$14\.99/)).toBeVisible();
  expect(readDetails()).not.toHaveTextContent('Interest', { exact: false });

  await navigate('/payments/mmf-payment-select');
  await tap(/^Pay total due/);
  await tap('Next');
  // Three fees of $14.99 make $44.97. The line is a sum, so it offers no details icon.
  expect(readBreakdown()).toHaveTextContent('Membership fees$44.97', { exact: false });
  expect(screen.queryByTestId(DETAILS)).toBeNull();
});
