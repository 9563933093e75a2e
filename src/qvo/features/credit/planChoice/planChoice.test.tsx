/*
 * Opens the entry page in a test navigation stack with canned server answers and checks where
 * users end up. One table follows both plans into the credit check, including the analytics
 * events; the other covers users who never get to choose.
 */
import { screen } from '@testing-library/react-native';

import { press, signUp } from '@qvo/testing/signUp';
import {
  beginVerification,
  OFFER,
  openInStack,
} from '@qvo/features/verification/testing/application';
import { HttpError } from '@qvo/providers/api/errors';

import { PifCreditCheckEntryPage } from './PifCreditCheckEntryPage';

// Jest hoists this above the imports, so the page already loads with the mocked client.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const ENTRY = '/onboarding/pif-credit-check-entry';
const CHECK = '/onboarding/soft-credit-check';
const OPTIONS = 'GET /account/product-options';

/**
 * Only the entry route has a real page; the others exist as places to land.
 */
const open = () =>
  openInStack(ENTRY, {
    [ENTRY]: PifCreditCheckEntryPage,
    [CHECK]: undefined,
    '/onboarding/tech-issue': undefined,
    '/error': undefined,
  });

beforeEach(async () => {
  await beginVerification();
  // Defaults for an eligible user. A test that needs another answer has to replace it before
  // calling open().
  signUp.answers[OPTIONS] = { pifEligible: true };
  signUp.answers[OFFER] = { offerId: 'o1', estimatedBillAmountCent: 150_050 };
});

it.each([
  ['payment-plan-split-rent', 'split_pay', CHECK],
  ['payment-plan-pay-in-full', 'pay_in_full', `${CHECK}?evaluationMethod=PIF`],
])('takes the plan %s into the credit check', async (card, selected_plan, path) => {
  const app = await open();
  // The 150_050 cents from the setup keep their 50 cents, although the page passes showCents:
  // false.
  expect(screen.getByText('$1,500.50 paid upfront on rent day')).toBeVisible();
  expect(screen.getByTestId('payment-plan-continue-button')).toBeDisabled();
  await press(card);
  await press('payment-plan-continue-button');
  expect(app.getPathnameWithParams()).toBe(path);
  expect(signUp.events.slice(-2)).toEqual([
    ['onboarding_pif_plan_selected', { selected_plan }],
    ['onboarding_pif_continue_clicked', { selected_plan }],
  ]);
});

it.each([
  ['whoever has no choice', OPTIONS, {}, CHECK],
  ['whose options cannot be read', OPTIONS, new HttpError(500, ''), '/error'],
  ['whose offer cannot be read', OFFER, new HttpError(500, ''), '/onboarding/tech-issue'],
])('passes users on: %s', async (_, request, answer, path) => {
  signUp.answers[request] = answer;
  const app = await open();
  // A stack with a single route shows that the redirect replaced the entry page, so going back
  // can't return to it.
  expect(app.getStack()).toEqual([path]);
  expect(screen.queryAllByTestId('generic-error-modal')).toHaveLength(path === '/error' ? 1 : 0);
});
