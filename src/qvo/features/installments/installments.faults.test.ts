/*
 * Declares the installment payment journeys that the shared fault helpers run. The first list
 * describes single flows, each built on the overdue one with its own steps and expected change.
 * The second list offers payments to be combined in pairs. Both start from the same phone number,
 * use the same charge request and take their total from collected.
 */
import { collected } from '@qvo/features/makePayment/testing/payments';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import { describePairs } from '@qvo/testing/faults/describePairs';
import {
  confirming,
  opening,
  pressing,
  tapping,
  typing,
  type Step,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';

const THREE_OVERDUE = '4155550106';

// As from home, which names the payment.
const openScreen = opening(({ person }) => ({
  pathname: '/payments/make-installment-payment',
  params: { paymentId: person.payments.find(({ status }) => status !== 'COMPLETE')?.id },
}));
const customAmount = 'move-in-payment-custom-amount';
const submit = pressing('make-installment-payment-cta');

/**
 * Serves as the base that the other flows spread, so a change to its request, start or total
 * reaches them too. The separator in change sets off the cents: 1391_20 is 139,120 cents, or
 * $1,391.20.
 */
const overdue: Flow = {
  name: 'the overdue installments',
  start: { phone: THREE_OVERDUE, url: '/service-issues' },
  steps: [openScreen, confirming(tapping('Pay $1,391.20'))],
  request: 'POST /payment/installment/charge',
  total: collected,
  change: 1391_20,
  success: 'Payment success',
};

// The expected changes follow from the rows: the first open installment still owes $330.40 and the
// other five $530.40 each. Two make $860.80, three $1,391.20 and all six $2,982.40. The detours in
// sideWays enter the same amount or keep the same choice, so change holds with or without them.
describeFlows([
  overdue,
  {
    ...overdue,
    name: 'the whole loan',
    steps: [openScreen, tapping('Total left to pay'), confirming(submit)],
    change: 2982_40,
    success: 'Move-in costs fully paid off!',
  },
  {
    ...overdue,
    name: 'a custom amount',
    steps: [
      openScreen,
      tapping('Pay a custom amount'),
      tapping('Continue'),
      typing(customAmount, '64.35'),
      pressing('custom-amount-submit'),
      confirming(pressing('review-and-pay-cta')),
    ],
    sideWays: [[tapping('Edit'), typing(customAmount, '64.35'), pressing('custom-amount-submit')]],
    change: 64_35,
    isRepeatable: true,
  },
  {
    ...overdue,
    name: 'two installments on the make-payment screen',
    start: { ...overdue.start, profile: 'template payments' },
    steps: [
      opening(({ person }) => ({
        pathname: '/payments/make-payment',
        params: {
          paymentId: person.payments.find(({ status }) => status !== 'COMPLETE')?.id,
          numberOfInstallments: '2',
        },
      })),
      confirming(pressing('continue-cta')),
    ],
    sideWays: [[tapping('Edit payment amount'), tapping('Continue')]],
    change: 860_80,
    isRepeatable: true,
  },
]);

/**
 * Accepts either closing text, since the one shown depends on whether the payment settles the
 * loan. The anchors demand the whole text.
 */
const payment = (name: string, ...steps: Step[]) => ({
  name,
  steps,
  request: overdue.request,
  success: /^(Payment success|Move-in costs fully paid off!)$/,
});

// These steps press submit without the confirming wrapper that the flows above use. The pattern in
// ends for the whole loan matches any text that has at least one character.
describePairs({
  start: { phone: THREE_OVERDUE },
  total: collected,
  payments: [
    payment(
      'an installment from home',
      opening(() => '/'),
      tapping('Make payment'),
      tapping(/^Pay \$/),
    ),
    { ...payment('the whole loan', openScreen, tapping('Total left to pay'), submit), ends: /./ },
    payment('the overdue installments', openScreen, submit),
    payment(
      'a custom amount',
      openScreen,
      tapping('Pay a custom amount'),
      tapping('Continue'),
      typing('move-in-payment-custom-amount', '64.35'),
      pressing('custom-amount-submit'),
      pressing('review-and-pay-cta'),
    ),
  ],
});
