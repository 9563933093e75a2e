/*
 * Drives the rendered app through adding a card from several starting points and checks where the
 * user ends up. The first table opens the change-card screen directly with a payment's parameters,
 * while the second reaches a payment first and presses its change button. The last test looks at a
 * ticked consent instead of the route. The steps inside a test build on one another, but each test
 * renders an app of its own.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { thisMonthsRow } from '@qvo/features/makePayment/testing/payments';
import { Screens } from '@qvo/navigation/types';
import { addCard, ANOTHER_DEBIT_CARD, CREDIT_CARD } from '@qvo/testing/addCard';
import { navigate, press, renderApp, wait, type App } from '@qvo/testing/renderApp';

import { approve, attachOffer, newOffer } from '../../../../sandbox/offers';
import { done } from '../../../../sandbox/people/builders';

const PAYS_BY_VIRTUAL_CARD = '9195550110';
const STEPS_UP = '9195550122';

/**
 * Route parameters are strings, so the flag is 'true' and not a boolean.
 */
const paymentOf = (app: App, category: string) => ({
  paymentId: thisMonthsRow(app, category).id,
  isServiceIssue: 'true',
});

it.each([
  ['the current first payment', 'DOWN_PAYMENT', {}, Screens.REVIEW_PAYMENTS],
  ['another payment', 'REPAYMENT', {}, Screens.MAKE_PAYMENT],
  ['no issue', 'DOWN_PAYMENT', { isServiceIssue: 'false' }, Screens.MAKE_PAYMENT],
])('goes on from a card to its payment: %s', async (_, category, more, pathname) => {
  const app = await renderApp({ phone: PAYS_BY_VIRTUAL_CARD, url: Screens.SERVICE_ISSUES });
  // `more` is spread last, so the 'false' of the third row wins over the 'true' from `paymentOf`.
  const params = { ...paymentOf(app, category), ...more };
  await navigate({ pathname: Screens.CHANGE_CARD, params });
  await addCard(ANOTHER_DEBIT_CARD);
  expect(app.getPath()).toBe(pathname);
  expect(app.getParams()).toMatchObject({ paymentId: params.paymentId });
});

it.each([
  ['the rent of last month', PAYS_BY_VIRTUAL_CARD, Screens.HOME, 'Make payment'],
  ['one of two bills', '2125550108', Screens.BILLS, 'Pay now'],
  ['an issue with the rent', PAYS_BY_VIRTUAL_CARD, Screens.SERVICE_ISSUES, undefined],
])('returns to the payment that it was opened from: %s', async (_, phone, url, payButton) => {
  const app = await renderApp({ phone, url });
  // The row without a button text opens the current payment by route, with the issue flag set.
  if (payButton) fireEvent.press(screen.getAllByText(payButton)[0]!);
  else await navigate({ pathname: Screens.MAKE_PAYMENT, params: paymentOf(app, 'DOWN_PAYMENT') });
  await wait();
  // Taken before the card is changed, so the final comparison covers the URL with its parameters
  // as well as the button.
  const payment = [app.getUrl(), screen.getByTestId('continue-cta')];
  await press('change-cta');
  await addCard(ANOTHER_DEBIT_CARD);
  expect([app.getUrl(), screen.getByTestId('continue-cta')]).toEqual(payment);
});

it('asks for another consent to an offer only if the new card changes the amounts', async () => {
  await renderApp({
    phone: STEPS_UP,
    profile: 'help and messaging',
    prepare: (person) => {
      const offer = newOffer(1_800_00);
      approve(offer);
      const connection = person.connections.find(({ categoryType }) => categoryType !== 'MOVE_IN')!;
      attachOffer(person, connection, offer);
      done(person, 'SPLIT_RENT', 'SETUP_PAYMENT_METHOD');
    },
  });
  await navigate(Screens.STEP_UP_CONFIRM_SCHEDULE);
  // A function, because the checkbox has to be queried again after each change of card.
  const isChecked = () =>
    screen.getByTestId('confirm-schedule-accept-checkbox').props.accessibilityState.checked;
  await press('confirm-schedule-accept-checkbox');

  await press('change-cta');
  await addCard(ANOTHER_DEBIT_CARD);
  expect(isChecked()).toBe(true);

  await press('change-cta');
  await addCard(CREDIT_CARD);
  // Nothing has pressed the checkbox since it was ticked, so the switch to the credit card must
  // have cleared it.
  expect(isChecked()).toBe(false);
});
