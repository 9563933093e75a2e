import { Screens } from '@qvo/navigation/types';
import { describeFlows } from '@qvo/testing/faults/describeFlows';
import { describePairs } from '@qvo/testing/faults/describePairs';
import {
  approvingChallenge,
  confirming,
  opening,
  pressing,
  tapping,
  typing,
  type Step,
} from '@qvo/testing/faults/steps';
import type { Flow } from '@qvo/testing/faults/walk';
import type { Options } from '@qvo/testing/renderApp';

import { collected, thisMonthsRow } from './testing/payments';

const LEGACY = 'legacy payments';
const PAY_NOW = 'POST /payment/*/pay-now';

const as = (phone: string, profile = 'template payments'): Options => ({
  phone,
  profile,
  url: '/service-issues',
});

const openingPayment = (category: string) =>
  opening((app) => ({
    pathname: Screens.MAKE_PAYMENT,
    params: { paymentId: thisMonthsRow(app, category).id },
  }));
const reviewing = [opening(() => Screens.REVIEW_PAYMENTS), pressing('review-payments-cta')];
const openingLastMonth = opening(({ person }) => {
  const { id, billerAccountPublicId } = person.payments.find(
    ({ category, billPayMonth }) => category === 'REPAYMENT' && billPayMonth === '2026-02-28',
  )!;
  return { pathname: Screens.TRANSACTION_DETAILS, params: { id, billerAccountPublicId } };
});
const paying = confirming(pressing('continue-cta'));
const changingCardOnce: Step = {
  name: 'change the card, or pay if that is done',
  find: (app) => {
    const isChanged = app.person.cards.some(({ cardMask }) => cardMask === '5556');
    return tapping(isChanged ? 'Make payment' : 'Change card').find(app);
  },
};

const payingPart = [
  openingPayment('REPAYMENT'),
  pressing('amount-to-pay-radio-custom'),
  typing('custom-amount-input', '20000'),
  paying,
];

const firstPayment: Flow = {
  name: 'a first payment with enforced fees',
  start: as('3125550111'),
  steps: [openingPayment('DOWN_PAYMENT'), paying],
  request: 'POST /payment/charge',
  total: collected,
  change: 1054_97,
  success: 'Payment success',
};

const reviewedPayment: Flow = {
  ...firstPayment,
  name: 'a reviewed first payment with a bank challenge',
  start: as('3125550117'),
  steps: [...reviewing, paying, approvingChallenge],
  request: PAY_NOW,
  change: 1010_00,
};

describeFlows([
  firstPayment,
  reviewedPayment,
  {
    ...reviewedPayment,
    name: 'a reviewed first payment on the legacy screen',
    start: as('4155550103', LEGACY),
    steps: [...reviewing, paying],
  },
  {
    ...firstPayment,
    name: 'a first payment with a bank challenge on the legacy screen',
    start: as('2125550111', LEGACY),
    steps: [...firstPayment.steps, approvingChallenge],
    change: 1025_00,
  },
  {
    ...firstPayment,
    name: 'the rest of a second payment',
    start: as('3125550115'),
    steps: [openingPayment('REPAYMENT'), paying],
    change: 610_00,
  },
  {
    ...firstPayment,
    name: 'the second payment of last month',
    start: as('3125550119'),
    steps: [openingLastMonth, tapping('Make payment'), paying],
    change: 1010_00,
  },
  {
    ...firstPayment,
    name: 'a part of a second payment',
    start: as('2125550101', 'payment plans'),
    steps: payingPart,
    change: 200_00,
    isRepeatable: true,
  },
  {
    ...firstPayment,
    name: 'the rent in one payment',
    start: as('4155550105', 'payment plans'),
    steps: [...reviewing, paying],
    request: PAY_NOW,
    change: 2020_00,
  },
  {
    ...firstPayment,
    name: 'a refused card replaced and paid',
    start: as('3125550102'),
    steps: [
      opening(() => Screens.GUIDED_SERVICE_ISSUES_INTRO),
      changingCardOnce,
      typing('card-input', '40000566556655561240123'),
      tapping('Add card'),
      tapping('Done'),
      paying,
    ],
    change: 1010_00,
  },
  {
    name: 'the plan without a first payment',
    start: as('4155550104', 'payment plans'),
    steps: [opening(() => Screens.REVIEW_PAYMENTS), confirming(tapping('Confirm'))],
    request: PAY_NOW,
    total: ({ person }) =>
      Object.values(person.bills).filter(
        ({ billTransactionId, billStatus }) =>
          billTransactionId.endsWith('2026-03-01') && billStatus !== 'SCHEDULED',
      ).length,
    change: 1,
    shows: '$2000.00',
    success: 'All set for March rent!',
  },
]);

const payment = (name: string, ...steps: Step[]) => ({
  name,
  steps,
  request: 'POST /payment/(mmf/)?charge',
  success: 'Payment success',
});

describePairs({
  start: as('3125550111'),
  total: collected,
  payments: [
    payment('a part of the second payment', ...payingPart),
    { ...payment('the second payment', openingPayment('REPAYMENT'), paying), ends: /second/ },
    { ...payment('the first payment', openingPayment('DOWN_PAYMENT'), paying), ends: /first|fee/ },
    payment(
      'a membership fee',
      opening(() => ({
        pathname: Screens.MAKE_PAYMENT,
        params: { forceTemplateExperience: 'true', isMmfManualPay: 'true', mmfManualPayCount: '1' },
      })),
      paying,
    ),
  ],
});
