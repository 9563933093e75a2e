/*
 * Checks that the review page does not work with outdated costs after the user has been to the
 * card screen and back. The costs change meanwhile and their second reading is slowed down, which
 * opens a window in which a press on the pay button must do nothing.
 */
import { screen } from '@testing-library/react-native';

import { navigate, press, renderApp, wait } from '@qvo/testing/renderApp';

const PAY = 'review-and-pay-button';

it('reads the costs again on return, and holds the payment until they are there', async () => {
  const app = await renderApp({ phone: '2125550141', url: '/move-in' });
  await press('move-in-get-started');
  await wait(2000);
  await navigate('/onboarding/review-and-pay');
  await navigate('/onboarding/change-card');

  // Changed after the first reading, so the new total can appear only if the costs are read again.
  Object.values(app.person.offers).forEach((offer) => (offer.estimatedBillAmountCent = 200_000));
  app.person.steps.MOVE_IN!.SETUP_PAYMENT_METHOD = 'COMPLETE';
  // Answers as usual, but three seconds late.
  app.answers['GET /bill/*/breakdown'] = (_, real) =>
    new Promise((resolve) => setTimeout(() => resolve(real()), 3000));
  await press('header-back-button');
  // Pressed while the reading is still under way; the empty list of accept requests shows that the
  // press had no effect.
  await press(PAY);
  expect(app.sent('/offer/*/accept')).toEqual([]);

  await wait(3000);
  expect(screen.getByTestId('transaction-breakdown-total')).toHaveTextContent('$2,020.00');
  expect(screen.getByTestId(PAY)).toHaveTextContent('Pay $2,020.00');
});
