/*
 * Holds the table of issues that a household bill can show, each row with its test, its text keys
 * and what its buttons do. A row is tested against the context of one bill, and the same context
 * is later handed to its actions, which log an event and open a payment screen for that bill.
 * Small builders produce the repeated parts, so rows about failed payments differ mainly in their
 * prefix, category and test. The rows overlap, which makes their order part of the logic.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { BillsActionObject, FailedPaymentType } from '@qvo/analytics/eventValues';
import { getMultiBillSupportSite } from '@qvo/config/getMultiBillSupportSite';
import { router } from '@qvo/navigation/router';
import { Screens, type ScreenPath } from '@qvo/navigation/types';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { MultiBillStatusServiceIssueCode as Issue } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { isDeclined } from '@qvo/utils/payments/isDeclined';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import { isPaymentFailureCode } from '../selection/paymentFailureCodes';
import type { ServiceIssueTemplate, ServiceIssueTextKeys } from '../templates/ServiceIssueTemplate';
import {
  findFailedPayment,
  getOutstandingCents,
  type MultiBillServiceIssueContext as Context,
} from './MultiBillServiceIssueContext';

type Keys = Omit<ServiceIssueTextKeys, 'header'>;
/**
 * Narrows the shared template to the texts a household bill has, which exclude a header, and lets
 * a row withdraw its left button depending on the bill.
 */
type Row = Omit<ServiceIssueTemplate<Context>, 'keys'> & {
  keys: Keys;
  hidesLeftCta?: (context: Context) => boolean;
};

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;
const { MAKE_PAYMENT, CHANGE_CARD, CLOSE } = BillsActionObject;
const {
  CcScreenHomePaymentFailedClickedAnalyticsEvent: paymentFailedClicked,
  CcHomePaymentFailedClickedAnalyticsEvent: overlapClicked,
  CcSecondPaymentClickedAnalyticsEvent: overlapModalClicked,
} = AnalyticsV2.ControlCenterBillsInAppEvents;

/**
 * The literal types from "as const" are what let these names pass as keys of Keys; a plain string
 * array would be rejected by row.
 */
const MODAL_KEYS = ['modalTitle', 'modalDescription', 'modalPrimaryCtaLabel'] as const;

/** A row with `status`, `leftCtaLabel` and the further keys under one prefix. */
const row = (
  prefix: string,
  furtherKeys: readonly (keyof Keys)[],
  template: Omit<Row, 'keys' | 'namespace'>,
): Row => ({
  namespace: 'multiBillServiceIssue',
  keys: {
    status: `${prefix}.status`,
    leftCtaLabel: `${prefix}.leftCtaLabel`,
    ...Object.fromEntries(furtherKeys.map((name) => [name, `${prefix}.${name}`])),
  },
  ...template,
});

/** Names the bill too: without it, make payment would be about the rent. */
const resolveAt = (pathname: ScreenPath, { id }: Context, payment: PaymentStatusFull | undefined) =>
  router.navigate({
    pathname,
    params: {
      isServiceIssue: 'true',
      paymentId: payment?.id,
      billerAccountPublicId: id,
      productType: ProductConnectionProductType.MULTI_BILL,
      forceTemplateExperience: 'true',
      redirectOnSuccessRoute: Screens.BILLS,
    },
  });

/** "Make payment" and "Change card" for the failed payment of a category. */
function failedPaymentActions(category: typeof DOWN_PAYMENT | typeof REPAYMENT) {
  const isFirst = category === DOWN_PAYMENT;
  // The event is not awaited, so navigation starts without waiting for the logging. The failed
  // payment is looked up at the moment of the press, from the context that the press hands over.
  const act = (c: Context, screen: ScreenPath, properties: Record<string, string>) => {
    const failed_payment = isFirst ? FailedPaymentType.FIRST : FailedPaymentType.SECOND;
    void c.analytics.logEvent(paymentFailedClicked({ failed_payment, ...properties }));
    resolveAt(screen, c, findFailedPayment(c, category));
  };
  return {
    leftCtaAction: (c: Context) => {
      // Reported with the first payment only, as the string "true" or "false". For a repayment the
      // spread of false adds no property.
      const hasRepayment = c.bill.payments.some((payment) => payment.category === REPAYMENT);
      act(c, Screens.MAKE_PAYMENT, {
        object_name: MAKE_PAYMENT,
        ...(isFirst && { second_bill_posted: String(hasRepayment) }),
      });
    },
    rightCtaAction: (c: Context) => act(c, Screens.CHANGE_CARD, { object_name: CHANGE_CARD }),
  };
}

const repaymentRow = (prefix: string, matches: Row['matches']) =>
  row(prefix, ['rightCtaLabel'], { matches, ...failedPaymentActions(REPAYMENT) });

/**
 * An account that has not arrived, or has no connections, counts as not suspended.
 */
const isSuspended = ({ account }: Context) =>
  (account?.productConnections ?? []).some(
    ({ status }) => status === ProductConnectionStatus.SUSPENDED,
  );

const findOverlap = ({ bill }: Context) =>
  bill.payments.find((payment) => payment.isRepaymentOverlap);

/**
 * Rows higher up win when several match. A bill with the code PAST_DUE_RENT and a declined
 * repayment gets REPAYMENT_PAYMENT_FAILED, not the past-due row below it. SUSPENDED_NOTHING_OWED
 * matches every suspension, so it has to stay after SUSPENDED, which takes those with an amount
 * above zero. Both stand before BP_FAILED, so a suspended bill is shown as suspended even if its
 * code is BILL_PAYMENT_ISSUE.
 */
export const multiBillServiceIssuesTemplates: TemplateTable<Row> = {
  FIRST_PAYMENT_FAILED: row('firstPaymentFailed', ['rightCtaLabel'], {
    matches: ({ bill }) =>
      isPaymentFailureCode(bill.serviceIssueCode) &&
      bill.autopayStatus?.status === AutopayStatusStatus.ENABLED,
    ...failedPaymentActions(DOWN_PAYMENT),
  }),
  REPAYMENT_PAYMENT_FAILED: repaymentRow('repaymentPaymentFailed', ({ bill }) =>
    bill.payments.some((payment) => payment.category === REPAYMENT && isDeclined(payment)),
  ),
  REPAYMENT_PAYMENT_FAILED_PAST_DUE: repaymentRow(
    'repaymentFailedPastDue',
    ({ bill }) => bill.serviceIssueCode === Issue.PAST_DUE_RENT,
  ),
  SUSPENDED: repaymentRow('suspended', (c) => isSuspended(c) && getOutstandingCents(c) > 0),
  SUSPENDED_NOTHING_OWED: {
    namespace: 'multiBillServiceIssue',
    keys: { status: 'suspended.nothingOwed' },
    matches: isSuspended,
  },
  BP_FAILED: row('bpFailed', MODAL_KEYS, {
    matches: ({ bill }) => bill.serviceIssueCode === Issue.BILL_PAYMENT_ISSUE,
    // Hides the button under the same condition that would leave its action without a site to
    // open.
    hidesLeftCta: ({ bill }) => !getMultiBillSupportSite(bill.billerName),
    leftCtaAction: ({ bill }) => {
      const site = getMultiBillSupportSite(bill.billerName ?? '');
      if (site) void openLink(site);
    },
    // Having an action is what gives a row its modal; this one only needs acknowledging.
    modalCtaAction: () => {},
    modalCtaSecondaryAction: null,
  }),
  OVERLAPPING_PAYMENTS: row('overlap', [...MODAL_KEYS, 'modalSecondaryCtaLabel'], {
    // Rests on a flag of the payment and not on the bill's service issue code, so a bill without a
    // code can match too.
    matches: (c) => Boolean(findOverlap(c)),
    leftCtaAction: (c) => {
      void c.analytics.logEvent(overlapClicked({ object_name: MAKE_PAYMENT }));
      resolveAt(Screens.MAKE_PAYMENT, c, findOverlap(c));
    },
    // Leads to the same payment as the left button but logs the modal's own event, which keeps
    // presses in the modal apart from presses on the tile.
    modalCtaAction: (c) => {
      void c.analytics.logEvent(overlapModalClicked({ object_name: MAKE_PAYMENT }));
      resolveAt(Screens.MAKE_PAYMENT, c, findOverlap(c));
    },
    // Closing is only logged here; no navigation follows.
    modalCtaSecondaryAction: (c) =>
      c.analytics.logEvent(overlapModalClicked({ object_name: CLOSE })),
  }),
  BILLER_DISCONNECTED: row('billerDisconnected', [], {
    matches: ({ bill }) => bill.serviceIssueCode === Issue.BILLER_DISCONNECTED_MULTI_BILL,
    leftCtaAction: (c) => c.openChatbot(),
  }),
};
