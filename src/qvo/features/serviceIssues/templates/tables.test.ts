/*
 * Checks the service issue tables together, as one ordered list of rows. Small builders make
 * contexts, the case table names the row that should match first and the navigation its left
 * button should cause, and spies on the router record that navigation instead of performing it.
 * Two further tests check that the text keys exist and that clicks are logged with the right
 * properties. The clock is frozen because some rows depend on whether the payment window has
 * ended.
 */
import { i18n } from '@qvo/locales/i18n';
import { router } from '@qvo/navigation/router';
import type { BillStatusData } from '@qvo/providers/api/codegen/models';

import type { ServiceIssueTemplateContext as Context } from '../ServiceIssueTemplateContext';
import { blockedServiceIssueTemplate as blocked } from './blockedServiceIssueTemplate';
import { commonServiceIssueTemplate as common } from './commonServiceIssueTemplate';
import { extendedBpWindowServiceIssueTemplates as extended } from './extendedBpWindowServiceIssueTemplates';
import { moveInServiceIssueTemplate as moveIn } from './moveInServiceIssueTemplate';
import { oaServiceIssueTemplate as oa } from './oaServiceIssueTemplate';
import { p2pServiceIssueTemplate as p2p } from './p2pServiceIssueTemplate';
import type { ServiceIssueTable } from './ServiceIssueTemplate';

/**
 * The spread order is the priority order, since the lookup below takes the first row that matches.
 * Moving a table can change which row wins for a context that fits several.
 */
const all: ServiceIssueTable = { ...blocked, ...moveIn, ...extended, ...oa, ...p2p, ...common };

/**
 * The default window ends on 5 March, the frozen day in New York, so it is still open. Fields in
 * bill override the defaults, which is how a case sets an end date of 4 March to get the row for a
 * window that has passed.
 */
const issue = (
  serviceIssueCode: BillStatusData['serviceIssueCode'],
  bill: BillStatusData = {},
): Context => ({
  paymentId: 'first',
  billStatus: {
    serviceIssueCode,
    billStatus: 'SERVICE_ISSUE',
    bpStartDate: '2026-03-01',
    bpEndDate: '2026-03-05',
    ...bill,
  },
});
/**
 * Adds the portal biller and a pay type to an issue. The biller type comes before the case's own
 * bill fields, so a case could replace it.
 */
const portal = (payType: Context['payType'], ...args: Parameters<typeof issue>): Context => ({
  ...issue(args[0], { billerType: 'ORVA_VOZEZARE', ...args[1] }),
  payType,
});
const failed = {
  id: 'second',
  transactions: [{ dtCreated: '2026-03-01', transactionStatus: 'FAILURE' }],
};
/**
 * The const assertion keeps 'DISABLED' a literal type; a plain string would not fit the status
 * type.
 */
const noAutopay = { autopayStatus: { status: 'DISABLED' } } as const;
const bothExtensions = { hasExtendedBpWindow: true, eligibleForBPExtension: true };
/**
 * A rejected settlement matches the first-listed row here only if the failed card is the default
 * one: masks 0341 and 0341 match, 0341 and 5556 give no row.
 */
const rejected = (bill?: BillStatusData) =>
  portal('EARLY_PAY_DDA', 'SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE', bill);

// 8:30 pm in New York on the last day of the window.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-06T01:30:00Z') }));
// Puts the real router methods back, so a spy from one test does not reach the next.
afterEach(() => jest.restoreAllMocks());

it('names only texts that exist', () => {
  // Keys set to undefined are dropped first, because a row may leave a text out on purpose.
  const keys = Object.values(all).flatMap((row) => Object.values(row.keys).filter(Boolean));
  // Comparing the missing keys with an empty list makes a failure print their names.
  expect(keys.filter((key) => !i18n.exists(key, { ns: 'serviceIssue' }))).toEqual([]);
});

// Each case holds the expected row key, the context and the expected first navigation. An
// undefined key means that no row may match; a missing third entry means that the button must not
// navigate.
it.each<[string | undefined, Context, string?]>([
  [
    'REPAYMENT_FAILED',
    { ...issue('BALANCE_TOO_HIGH'), repayment: failed },
    'push /payments/make-payment second',
  ],
  ['MMF_FAILED_UPDATE_CARD', { mmf: failed }, 'push /payments/change-card'],
  [undefined, issue('BALANCE_TOO_HIGH', { billStatus: 'SCHEDULED' })],
  [
    'BALANCE_TOO_HIGH',
    { ...issue('BALANCE_TOO_HIGH'), isGuidedServiceIssueFlow: true },
    'push /service-issues/guided',
  ],
  ['PAST_DUE_RENT', issue('PAST_DUE_RENT_APPROVAL_REQUIRED', noAutopay)],
  ['INSUFFICIENT_FUNDS', issue('INSUFFICIENT_FUNDS'), 'push /payments/make-payment first'],
  [
    'UPDATE_DEBIT_CARD',
    issue('UPDATE_DEBIT_CARD', noAutopay),
    'navigate /payments/review-payments first',
  ],
  ['ZERO_BALANCE_NO_OVERWRITE_ALLOWED', { ...issue('ZERO_BALANCE'), eligibleForBPExtension: true }],
  [
    'MMF_ENFORCEMENT_OVERDUE',
    { isMembershipOverdue: true, unpaidMmfs: [{}, {}] },
    'push /payments/mmf-payment-select',
  ],
  [
    'INSUFFICIENT_FUNDS_GUIDED_HAS_EXTENDED_BP_WINDOW',
    { ...issue('INSUFFICIENT_FUNDS'), ...bothExtensions, isGuidedServiceIssueFlow: true },
    'push /service-issues/guided',
  ],
  [
    'DEFAULT_PAYMENT_FAILURE_HAS_EXTENDED_BP_WINDOW',
    { ...issue('DEFAULT_PAYMENT_FAILURE'), ...bothExtensions },
    'push /payments/change-card first',
  ],
  [
    'INSUFFICIENT_FUNDS_VC',
    { ...portal('VIRTUAL_CARD', 'INSUFFICIENT_FUNDS'), ...bothExtensions },
    'navigate /payments/review-payments first',
  ],
  [
    'SETTLEMENT_REJECTED_DEFAULT_PAYMENT_FAILURE_EARLY_PAY_DDA',
    { ...rejected(), failedDownPaymentCardMask: '0341', defaultPaymentMethod: '0341' },
    'push /payments/change-card',
  ],
  [undefined, { ...rejected(), failedDownPaymentCardMask: '0341', defaultPaymentMethod: '5556' }],
  [
    'SETTLEMENT_REJECTED_PAYMENT_FAILURE_POST_BP_EARLY_PAY_DDA',
    rejected({ bpEndDate: '2026-03-04' }),
  ],
  [
    'EARLY_PAY_OUT_OF_RANGE_LOW_BALANCE',
    issue('EARLY_PAY_OUT_OF_RANGE', { actualBalance: 1, estimatedBalance: 2 }),
    'push /service-issues/balance',
  ],
  [undefined, issue('EARLY_PAY_OUT_OF_RANGE', { actualBalance: 0, estimatedBalance: 2 })],
  [
    'P2P_UNCONFIRMED_RENT_AMOUNT',
    { unconfirmedRentAmountId: 'a', unconfirmedAddressId: 'b' },
    'push /service-issues/p2p/confirm-rent-amount',
  ],
  [
    'MOVE_IN_PAST_DUE',
    { ...issue('INSUFFICIENT_FUNDS'), categoryType: 'MOVE_IN', pastDuePayments: [{}] },
    'navigate /payments/make-installment-payment first',
  ],
  ['IV_SUSPENSION', { customer: { blockedReason: 'IV_PENDING' } }, 'push /iv-suspension/about'],
])('picks %s and its button (case %#)', (...[key, context, move]) => {
  // Records calls of both verbs in one list, so a case also fails when push is used where navigate
  // is expected.
  const moves: string[] = [];
  for (const verb of ['push', 'navigate'] as const) {
    jest.spyOn(router, verb).mockImplementation((route) => {
      // A route is either a plain path or an object with params. For an object without a payment
      // id the join leaves a trailing space, which the trim removes.
      const target =
        typeof route === 'string' ? [route] : [route.pathname, route.params?.paymentId];
      moves.push([verb, ...target].join(' ').trim());
    });
  }

  // The empty array stands in when nothing matches, so key and row become undefined instead of the
  // destructuring throwing.
  const [matchedKey, row] = Object.entries(all).find(([, { matches }]) => matches(context)) ?? [];
  row?.leftCtaAction?.(context);
  // With no row or no action, moves stays empty and moves[0] is undefined, which equals the
  // omitted third entry.
  expect([matchedKey, moves[0]]).toEqual([key, move]);
});

it('logs a click only for a bill with an issue', () => {
  jest.spyOn(router, 'push').mockImplementation(() => {});
  const analytics = { logEvent: jest.fn(), logScreenView: jest.fn() };
  // This context has no bill, so the press must log nothing. The single entry expected below
  // therefore comes from the second press.
  oa.VC_AUTO_REFUNDED.leftCtaAction?.({ analytics });
  oa.VC_AUTO_REFUNDED.leftCtaAction?.({
    ...portal('VIRTUAL_CARD', 'VC_AUTO_REFUNDED'),
    analytics,
    variant: 'ROW',
  });

  // The logged error code differs from the bill's code: VC_AUTO_REFUNDED is reported as
  // VC_REFUNDED_RETRY_ALLOWED.
  expect(analytics.logEvent.mock.calls).toEqual([
    [
      'home_service_issue_tile_clicked',
      {
        object_type: 'cta',
        integration_type: 'virtual_card',
        error_code: 'VC_REFUNDED_RETRY_ALLOWED',
        partial_payments: false,
        variant: 'ROW',
      },
    ],
  ]);
});
