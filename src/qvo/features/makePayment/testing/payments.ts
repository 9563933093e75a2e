/*
 * Shared helpers for tests of the payment page: they find a payment, sum what was collected, and
 * drive the page and the bank's challenge. Sums come from the person's own transactions and not
 * from the screen, so tests can hold one against the other.
 */
import { screen } from '@testing-library/react-native';

import { navigate, press, wait, type App } from '@qvo/testing/renderApp';

const THIS_MONTH = '2026-03-01';

export const RESULT_PAGE = '/payments/payment-user-feedback';

/**
 * The `!` hides a missing row from the type. Callers whose person may lack one must check for
 * undefined.
 */
export const thisMonthsRow = ({ person }: App, category: string) =>
  person.payments.find(
    (row) => row.category === category && row.billTransactionId.endsWith(THIS_MONTH),
  )!;

/** What the server has collected from the user, in all or for one payment, in cents. */
export const collected = ({ person }: App, paymentId?: string) =>
  person.payments
    .filter(({ id }) => !paymentId || id === paymentId)
    .flatMap(({ transactions }) => transactions)
    .filter(
      ({ transactionStatus, transactionType }) =>
        transactionStatus === 'SUCCESS' && transactionType === 'CHARGE',
    )
    .reduce((sum, { amountCents = 0 }) => sum + amountCents, 0);

export async function openMakePayment(params: Record<string, string>) {
  await navigate({ pathname: '/payments/make-payment', params });
  await wait();
}

export const pay = () => press('continue-cta');

/** Waits for the bank's page, completes it and waits for the outcome. */
export async function answerChallenge(
  { sandbox }: App,
  outcome: 'approved' | 'declined' = 'approved',
) {
  await wait(2_000);
  // The outcome has to be set before the press that finishes the challenge.
  for (const challenge of Object.values(sandbox.state.challenges)) challenge.outcome = outcome;
  await press('finish-challenge');
  await wait(1_500);
}

export const isChallengeShown = () => screen.queryByTestId('finish-challenge') !== null;
