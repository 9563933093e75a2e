/*
 * Checks the rules that choose a bill's plan, labels, banners, steps and slider values by calling
 * them directly, without rendering. The cases are spread from two base payments, first and second,
 * and toBill completes a partial bill with the id it needs.
 */
import { getPaymentPlan } from '@qvo/features/billConnect/useMultiBillOffer';
import { i18n } from '@qvo/locales/i18n';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { ccoaRentTrackerTemplates } from './ccoa/ccoaRentTrackerTemplates';
import { getBalanceSectionTemplate } from './details/balanceSectionStatusTemplates';
import { getBannerTemplate } from './details/billerDetailsBannerTemplates';
import { getPaymentStatusKey, getPaymentTypeKey } from './payments/describeBillPayment';
import { toPaymentSteps } from './plan/toPaymentSteps';
import { snapToStep } from './secondPayment/CurrencySlider';

type Bill = Partial<MultiBillStatus>;
type Payment = PaymentStatusFull;

const toBill = (bill: Bill): MultiBillStatus => ({ billerAccountPublicId: 'ba', ...bill });

const first: Payment = {
  category: 'DOWN_PAYMENT',
  status: 'SCHEDULED',
  installmentPlanType: 'SPLIT_2',
  dueDate: '2026-03-31',
};
const second: Payment = { ...first, category: 'REPAYMENT', dueDate: '2026-04-15' };
/**
 * Holds nothing but the refund, so spreading it over a payment keeps the category, status and
 * dates.
 */
const refunded: Payment = { transactions: [{ transactionType: 'REFUND' }] };

// For an offer in use, only a drawn amount of exactly 0 means paying in full; an unknown amount
// counts as split pay. A pending or denied offer has no plan, even with 500 drawn.
it.each([
  ['APPROVED', 0, 'pay-in-full'],
  ['ACTIVE', 1, 'split-pay'],
  ['ACTIVE', undefined, 'split-pay'],
  ['PENDING', 0, undefined],
  ['DENIED', 500, undefined],
] as const)(
  'an offer that is %s and draws %s is %s',
  (offerState, creditUtilizationAmount, plan) => {
    expect(getPaymentPlan({ offerState, creditUtilizationAmount })).toBe(plan);
  },
);

describe('a payment', () => {
  // Without autopay, a second payment is not scheduled until the first one is complete, as the
  // last two rows with this bill show.
  const byHand: Bill = { autopayStatus: { status: 'DISABLED' } };
  const byCard: Bill = { orvaVozezarePayType: 'VIRTUAL_CARD' };
  const failed: Payment = {
    status: 'PENDING',
    transactions: [{ transactionStatus: 'FAILURE', dtCreated: '2026-03-01T00:00:00Z' }],
  };

  // Each row gives the expected key, the payment, its bill and the other payments. A refund on a
  // payment makes it refunded, except on a bill paid by card, where the payment stays completed
  // and a separate row of category REFUND is the refunded one.
  it.each<[string, Payment, Bill, Payment[]]>([
    ['refunded', { ...first, ...refunded, status: 'COMPLETE' }, {}, []],
    ['completed', { ...first, ...refunded, status: 'COMPLETE' }, byCard, []],
    ['refunded', { category: 'REFUND' }, byCard, []],
    ['failed', { ...first, ...failed }, {}, []],
    ['scheduled', { ...first, status: 'PENDING' }, byHand, []],
    ['scheduled', first, {}, []],
    ['notScheduled', { ...first, dueDate: undefined }, {}, []],
    ['notScheduled', second, byHand, [first]],
    ['scheduled', second, byHand, [{ ...first, status: 'COMPLETE' }]],
  ])('is %s (%#)', (status, payment, bill, others) => {
    expect(getPaymentStatusKey(payment, others, toBill(bill))).toBe(status);
  });

  // A refund row does not say which payment it returns, so its name comes from the refunded ones
  // among the others. If only the second is refunded it is the repayment; if both are, the first
  // payment gives the name, whatever the order of the list.
  it.each<[string, Payment, Payment[]]>([
    ['repaymentLabel', second, []],
    ['payInFullLabel', { ...first, installmentPlanType: 'FULL' }, []],
    ['repaymentLabel', { category: 'REFUND' }, [first, { ...second, ...refunded }]],
    [
      'downpaymentLabel',
      { category: 'REFUND' },
      [second, first].map((payment) => ({ ...payment, ...refunded })),
    ],
  ])('is named by %s (%#)', (key, payment, others) => {
    expect(getPaymentTypeKey(payment, others)).toBe(key);
  });
});

// The banner and the balance line are chosen independently. A failed bill payment still reads as
// processing in the balance line, while a disconnected biller replaces the paid line and has no
// banner.
it.each<[Bill, boolean, string | undefined, string | undefined]>([
  [{ serviceIssueCode: 'BILL_PAYMENT_ISSUE' }, true, 'bottomPane.suspended', undefined],
  [
    { serviceIssueCode: 'BILL_PAYMENT_ISSUE', billStatusGeneral: 'SUBMITTED' },
    false,
    'bottomPane.bpFailed',
    'processing',
  ],
  [
    { serviceIssueCode: 'BILLER_DISCONNECTED_MULTI_BILL', billStatusGeneral: 'COMPLETE' },
    false,
    undefined,
    'disconnected',
  ],
  [{ billStatusGeneral: 'COMPLETE' }, false, undefined, 'paid'],
  [{ billStatusGeneral: 'IN_PROGRESS' }, false, undefined, undefined],
])('picks the banner and the balance line of %j', (fields, isSuspended, banner, line) => {
  const bill = toBill(fields);
  expect(getBannerTemplate({ bill, isSuspended })?.messageKey).toBe(banner);
  expect(getBalanceSectionTemplate(bill).statusKey).toBe(line);
});

describe('the steps of a bill paid at the provider', () => {
  // A service issue goes before the status: a complete bill gets BALANCE_CHANGED instead of its
  // usual row, and card bills have rows of their own. A status that no row covers gives no key.
  it.each<[Bill, boolean, string | undefined]>([
    [{ orvaVozezarePayType: 'VIRTUAL_CARD' }, true, 'BALANCE_CHANGED_VC'],
    [{ orvaVozezarePayType: 'VIRTUAL_CARD', billStatusGeneral: 'COMPLETE' }, false, 'DEFAULT_VC'],
    [{ billStatusGeneral: 'COMPLETE' }, true, 'BALANCE_CHANGED'],
    [{ billStatusGeneral: 'SUBMITTED' }, false, 'BILL_SUBMITTED'],
    [{ billStatusGeneral: 'NOT_AVAILABLE' }, false, 'PRE_PAY'],
    [{ billStatusGeneral: 'IN_PROGRESS' }, false, undefined],
  ])('for %j, changed: %s', (bill, hasServiceIssue, row) => {
    const data = { oaBill: toBill(bill), hasServiceIssue };
    expect(matchTemplate(data, ccoaRentTrackerTemplates, []).key).toBe(row);
  });

  it('have a text for every key that is put together', () => {
    // Keys that a template or step leaves out are undefined and are skipped by the filter. What
    // remains in the list names the missing texts.
    const keys = Object.values(ccoaRentTrackerTemplates).flatMap(({ headerKey, steps }) => [
      headerKey,
      ...steps.flatMap((step) => [step.titleKey, step.descriptionKey, step.titleWithEstimateKey]),
    ]);
    expect(keys.filter((key) => key && !i18n.exists(key, { ns: 'multiBill' }))).toEqual([]);
  });
});

it('lists a plan’s payments by date, without membership fees', () => {
  const lineItems: Payment['lineItems'] = [
    { lineItemType: 'BASE' },
    { lineItemType: 'PROCESSING_FEE', processingFeePercent: 0.0299 },
    { lineItemType: 'FINANCE_CHARGE', displayTitle: 'Interest' },
  ];
  const t = i18n.getFixedT(null, 'multiBill', 'phase1.reviewPaymentPlan');
  // The rows go in as April 15, MMF and March 31. The MMF row must be gone before the payments are
  // counted, or the label below would read 2 of 3.
  const steps = toPaymentSteps([{ ...second, lineItems }, { category: 'MMF' }, first], t);

  expect(steps.map(({ title }) => title)).toEqual(['When you pay your bill', 'Apr 15th']);
  expect(steps[1]?.lineItems?.map(({ label }) => label)).toEqual([
    'Payment 2 of 2',
    '2.99% bill payment fee',
    'Interest',
  ]);
});

// The maximum counts as a stop even when it is not a multiple of the step. 31,300 is 1,200 from
// 32,500 and 1,300 from 30,000, so it goes up, while 31,000 is nearer to 30,000. Anything above
// the range is held at the maximum.
it.each([
  [1_200, 30_000, 0],
  [17_600, 30_000, 20_000],
  [31_300, 32_500, 32_500],
  [31_000, 32_500, 30_000],
  [99_000, 32_500, 32_500],
  // A range below one step does not snap.
  [1_234, 3_000, 1_234],
])('the slider at %i of %i reports %i', (raw, maximumValue, value) => {
  expect(snapToStep(raw, { minimumValue: 0, maximumValue, step: 5_000 })).toBe(value);
});
