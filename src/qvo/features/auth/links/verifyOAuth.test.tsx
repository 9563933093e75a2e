/*
 * Plays the OAuth step-up through the whole app: it opens an authorize request, logs in by phone,
 * waits, and then opens the mailed link. The two rows differ only in the wait, which decides where
 * the link leads.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';

import { CODE } from '@qvo/providers/authentication/testing/fakeIdentity';
import { enter, press, pressHardwareBack, renderApp, tap, wait } from '@qvo/testing/renderApp';

const REQUEST =
  '/oauth/authorize?client_id=budget-buddy&redirect_uri=budgetbuddy://orva/callback&scope=profile&state=s&response_type=code';

// The second number is the wait in minutes: 1 becomes 60,000 ms and 11 becomes 660,000 ms.
it.each([
  ['its request', 1, '/oauth/consent'],
  ['home, once that has ended', 11, '/'],
])('a mail for another app leads to %s, with no sign-in below', async (_, minutes, path) => {
  const exitApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation();
  const app = await renderApp({ url: REQUEST, experiments: { 'risk-evaluate-2fa': 'control' } });
  await wait(2_000);
  await tap('Log in');
  await enter('phone-input', '2125550100');
  await press('login-submit-button');
  fireEvent.changeText(screen.getByTestId('code-0'), CODE);
  await wait(2_000);
  await press('verification-success-modal-ok');
  const [mail] = app.sandbox.state.outbox;
  await wait(minutes * 60_000);
  await app.openLink(`orva://${mail?.link}`);
  await wait(2_000);
  // The whole stack is compared, so a sign-in screen left underneath would fail the test.
  expect(app.getStack()).toEqual([path]);

  if (path === '/') await press('email-2fa-verification-success-modal-primary-button');
  await pressHardwareBack();
  // Back leaves the app only when no screen is left to return to.
  expect(exitApp).toHaveBeenCalledTimes(1);
  exitApp.mockRestore();
});
