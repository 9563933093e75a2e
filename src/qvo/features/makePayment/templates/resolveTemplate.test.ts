/*
 * Checks which template a visit resolves to, and with it the kind of call and the amount due. The
 * fixtures are small pieces of query data that each case spreads together, and resolve sends them
 * through the real param parsing and flag building, so a case covers that whole path. Two further
 * tests cover a visit that matches nothing, a redirect to an outside URL, and the counting of
 * move-in installments.
 */
import { i18n } from '@qvo/locales/i18n';
import { getOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';

import { getMoveInProgress } from '../amounts/moveInProgress';
import { getFlags, getPreOrchestrationFlags } from '../data/flags';
import { parseMakePaymentParams } from '../data/searchParams';
import type { MakePaymentData } from '../data/useMakePaymentQueries';
import { resolveTemplate } from './resolveTemplate';

/**
 * Takes params as raw strings, as they arrive in a URL, so that parsing is tested as well.
 */
function resolve(fields: Partial<MakePaymentData>, params: Record<string, string> = {}) {
  // The fields are spread last and replace a default whole: a case that passes productConnection
  // must repeat its categoryType. The cast lets a case leave out data it does not need.
  const data = {
    productConnection: { categoryType: 'SPLIT_RENT' },
    unpaidMmfs: [],
    ...fields,
  } as MakePaymentData;
  const searchParams = parseMakePaymentParams(params);
  // The first flags need only the params and the connection; the full set is then built from them
  // and the data.
  const visitFlags = getPreOrchestrationFlags(searchParams, data.productConnection, {});
  const flags = getFlags(visitFlags, searchParams, data);
  return resolveTemplate(
    { data, searchParams, flags },
    getOnboardingScreens('/'),
    i18n.getFixedT(null, 'makePayment'),
  );
}

/**
 * Amounts are in cents, with the underscore marking the dollars: 1020_00 is $1,020.00.
 */
const first: PaymentStatusFull = {
  category: 'DOWN_PAYMENT',
  totalAmountCents: 1020_00,
  installmentPlanType: 'SPLIT_2',
};
/**
 * Keeps the SPLIT_2 plan of the first payment, which the second-payment row for bills requires.
 */
const second: PaymentStatusFull = { ...first, category: 'REPAYMENT', totalAmountCents: 42_00 };
const issue = { billStatusData: { serviceIssueCode: 'INSUFFICIENT_FUNDS' } } as const;
const delinquent = {
  productConnection: { categoryType: 'SPLIT_RENT', status: 'DELINQUENT' },
  outstandingBalance: { totalAmount: 3000_00 },
} as const;
/**
 * The empty billStatusData stands for a status that has loaded without an issue. One case sets it
 * to undefined, and the call changes from payNow to charge.
 */
const portal = (payType: MakePaymentData['payType']) => ({
  isOrvaVozezare: true,
  payType,
  billStatusData: {},
  paymentData: first,
});
/**
 * The fee is added to a first payment only: 1020_00 + 14_50 gives 1034_50, while the repayment
 * case stays at 42_00.
 */
const enforced = {
  shouldHandleMmfEnforcement: true,
  shouldHandleAutopayMmf: true,
  unpaidMmfs: [{ baseAmountCents: 14_50 }],
};
/**
 * The balance of 84_00 gives way to a rentAmount in the params: '9000' makes 90_00 due in the last
 * case.
 */
const bill = { multiBill: { billerAccountPublicId: 'ba_power' }, balanceAmount: 84_00 };
const multiBill = { productType: 'MULTI_BILL' };
/**
 * An episodic payment goes out as payNow with this amount; with 'abc' in its place the same row
 * falls back to a charge.
 */
const rent = { rentAmount: '200000' };

// Columns: expected row, query data, URL params, kind of call, amount due in cents. Several cases
// share a row but differ in the call, which shows that the row does not decide it alone.
it.each<[string, Partial<MakePaymentData>, Record<string, string>, string, number]>([
  [
    'DIRECT_INTEGRATION_DOWN_PAYMENT',
    { paymentData: first, comparisonTotalAmount: 1050_00 },
    { downpaymentDisplayAmount: '102000' },
    'charge',
    1050_00,
  ],
  [
    'DIRECT_INTEGRATION_DOWN_PAYMENT',
    { paymentData: { ...first, status: 'COMPLETE' } },
    {},
    'charge',
    0,
  ],
  [
    'DIRECT_INTEGRATION_EPISODIC_DOWN_PAYMENT',
    { paymentData: first, isEpisodic: true },
    rent,
    'payNow',
    1020_00,
  ],
  [
    'DIRECT_INTEGRATION_EPISODIC_DOWN_PAYMENT',
    { paymentData: first, isEpisodic: true },
    { rentAmount: 'abc' },
    'charge',
    1020_00,
  ],
  [
    'DIRECT_INTEGRATION_EPISODIC_GENERIC_SERVICE_ISSUE',
    { ...issue, paymentData: second, isEpisodic: true },
    rent,
    'charge',
    42_00,
  ],
  [
    'DIRECT_INTEGRATION_GENERIC_SERVICE_ISSUE_STANDARD_BP_WINDOW',
    { ...issue, ...delinquent },
    {},
    'outstandingBalance',
    3000_00,
  ],
  [
    'DIRECT_INTEGRATION_GENERIC_SERVICE_ISSUE_STANDARD_BP_WINDOW',
    issue,
    { downpaymentDisplayAmount: '102000' },
    'charge',
    0,
  ],
  [
    'SPLIT_RENT_COMMON_MMF',
    { ...delinquent, paymentData: { category: 'MMF', totalAmountCents: 14_99 } },
    { paymentId: 'fee' },
    'charge',
    14_99,
  ],
  [
    'OUTSTANDING_BALANCE',
    { outstandingBalance: { totalAmount: 90_00 } },
    { isPayingOutstandingBalance: 'true' },
    'outstandingBalance',
    90_00,
  ],
  [
    'ORVA_VOZEZARE_MMF_ENFORCEMENT',
    { ...portal('VIRTUAL_CARD'), ...enforced },
    {},
    'payNow',
    1034_50,
  ],
  [
    'ORVA_VOZEZARE_MMF_ENFORCEMENT',
    { ...portal('VIRTUAL_CARD'), ...enforced, billStatusData: undefined },
    {},
    'charge',
    1034_50,
  ],
  [
    'ORVA_VOZEZARE_MMF_ENFORCEMENT',
    { ...portal('STANDARD_DDA'), ...enforced, ddaStatus: 'NOT_READY' },
    {},
    'payNow',
    1034_50,
  ],
  [
    'ORVA_VOZEZARE_MMF_ENFORCEMENT',
    { ...portal('STANDARD_DDA'), ...enforced },
    {},
    'charge',
    1034_50,
  ],
  [
    'ORVA_VOZEZARE_EARLY_PAY_DDA_GENERIC_SERVICE_ISSUE',
    { ...portal('EARLY_PAY_DDA'), ...issue },
    rent,
    'charge',
    1020_00,
  ],
  [
    'ORVA_VOZEZARE_GENERIC_SERVICE_ISSUE',
    { ...portal('STANDARD_DDA'), ...issue },
    rent,
    'payNow',
    1020_00,
  ],
  [
    'SPLIT_RENT_COMMON_REPAYMENT',
    { ...portal('VIRTUAL_CARD'), ...enforced, paymentData: second },
    {},
    'charge',
    42_00,
  ],
  [
    'MUTLI_BILL_EPISODIC_SECOND_PAYMENT',
    { ...bill, ...delinquent, paymentData: second },
    multiBill,
    'charge',
    42_00,
  ],
  [
    'MUTLI_BILL_EPISODIC_FIRST_PAYMENT',
    { ...bill, paymentData: first },
    { ...multiBill, ...rent },
    'payNow',
    1020_00,
  ],
  ['MUTLI_BILL_EPISODIC_PAY_IN_FULL', bill, { ...multiBill, rentAmount: '9000' }, 'payNow', 90_00],
])('resolves %s (case %#)', (key, data, params, kind, amountDue) => {
  // Compares only the fields listed, so a template can gain options without breaking these cases.
  expect(resolve(data, params)).toMatchObject({
    matchedTemplateKey: key,
    options: { call: { kind }, amountDue },
  });
});

it('matches nothing without a payment, and leads home in place of an outside URL', () => {
  expect(resolve({})).toBeUndefined();
  // A value that starts with two slashes looks like a path, but a browser reads it as another
  // host.
  expect(
    resolve({ paymentData: first }, { redirectOnSuccessRoute: '//evil.example' })?.options
      .redirectOnSuccessRoute,
  ).toBe('/');
});

// With 100_00 paid, two installments of 100_00 reach 300_00. A total of 300_10 still counts as
// fully paid and 300_11 does not, which pins the tolerance at 10 cents. A request for 9 is cut to
// the 2 that remain.
it.each([
  [2, 300_10, { numberOfInstallments: 2, isFullyPaid: true }],
  [2, 300_11, { isFullyPaid: false }],
  [9, 300_00, { numberOfInstallments: 2, installmentsRemaining: 2, hasInstallments: true }],
  [1, 249_00, { hasInstallments: false }],
])('counts %i installments against a loan of %i cents', (count, fullPaymentAmount, progress) => {
  const row = { totalAmountCents: 100_00 };
  const schedule = {
    paymentData: row,
    downPayment: row,
    paymentStatusData: [row, row],
    amountPaid: 100_00,
    fullPaymentAmount,
  };
  expect(getMoveInProgress(schedule, count)).toMatchObject(progress);
});
