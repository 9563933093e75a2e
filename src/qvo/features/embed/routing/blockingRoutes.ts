/*
 * Decides, without hooks or navigation, whether an embedded user must be kept from paying and
 * which page should say so. checkEligibility judges the user and checkBill judges the bill of a
 * user who passed. Both test their conditions in a fixed order and return the first match as a
 * Block, which useFollowBlock then logs and follows. The tables map backend codes to pages, so the
 * order of the checks matters as much as their content.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import type { Href } from 'expo-router';

import { Screens } from '@qvo/navigation/types';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import type { BillStatusData } from '@qvo/providers/api/codegen/models';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';
import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { getEasternDay, getMonthNameFromDate } from '@qvo/utils/dates';
import { hasStanding } from '@qvo/utils/payments/hasStanding';

const {
  EmbedBillStatusBlockingAnalyticsEvent,
  EmbedBillStatusBlockingErrorAnalyticsEvent,
  EmbedBillStatusServiceIssueBlockingAnalyticsEvent,
  EmbedCheckEligibilityErrorAnalyticsEvent,
  EmbedEligibilityFailureCodeAnalyticsEvent,
} = AnalyticsV2.EmbedEvents;

/** Why an embedded user is blocked: the page that explains it, and the event to log. */
export interface Block {
  href?: Href;
  event?: AnalyticsEvent;
}

/**
 * Partial makes a lookup possibly undefined, so callers have to handle codes that are not in the
 * table.
 */
type Routes = Partial<Record<string, string>>;

const WENT_WRONG = Screens.EMBED_SOMETHING_WENT_WRONG;

/**
 * A failure code missing from this table makes checkEligibility answer 'eligible', so a new
 * blocking code needs an entry here.
 */
const BY_FAILURE_CODE: Routes = {
  BALANCE_TOO_HIGH: Screens.EMBED_SERVICE_ISSUE,
  BALANCE_TOO_LOW: Screens.EMBED_SERVICE_ISSUE,
  INVALID_BALANCE: Screens.EMBED_SERVICE_ISSUE,
  BP_WINDOW: Screens.EMBED_NOT_RENT_DAY,
  UNKNOWN: WENT_WRONG,
  INVALID_PRODUCT: Screens.EMBED_INVALID_PRODUCT,
  RELINK_PROPERTY: Screens.EMBED_RELINK_PREFILLS_CHECK,
};

/**
 * Statuses not listed, such as SCHEDULED, do not block by themselves and fall through to the
 * service issue check.
 */
const BY_BILL_STATUS: Routes = {
  PROCESSING: Screens.EMBED_PAYMENT_STARTED,
  COMPLETE: Screens.EMBED_RENT_SPLIT_IN_PROGRESS,
  NOT_COVERED: WENT_WRONG,
};

/**
 * These codes lead to the service issue page; other codes apart from NO_ISSUE lead to the general
 * error page.
 */
const BALANCE_ISSUES: readonly (string | undefined)[] = [
  'BALANCE_TOO_HIGH',
  'BALANCE_TOO_LOW',
  'YARDI_ZERO_BALANCE',
  'ZERO_BALANCE',
  'PAST_DUE_RENT',
];

export interface EligibilityState {
  error?: Error | null;
  eligibility?: ResponseOf<'getEmbedEligibility'>;
  productStatus?: ProductConnectionStatus;
  /** Undefined while the bills account loads. */
  isMultiBill?: boolean;
  /**
   * Passed in by the caller because it comes from a hook, which this plain function cannot call.
   */
  billsDeadEnd: string;
}

export function checkEligibility(state: EligibilityState): Block | 'eligible' | 'undecided' {
  const { error, eligibility, productStatus, isMultiBill } = state;
  // An error wins even when eligibility data is present, so a result kept from an earlier request
  // does not let the user through.
  if (error)
    return {
      href: WENT_WRONG,
      event: EmbedCheckEligibilityErrorAnalyticsEvent({ error: error.name }),
    };
  // Kept apart from 'eligible' so that callers do not treat a pending answer as permission.
  if (!eligibility) return 'undecided';
  if (hasStanding(productStatus, 'suspended', 'canceled')) return { href: WENT_WRONG };

  const { failureCode } = eligibility;
  // No failure code looks up the empty string, which has no entry, and the user is eligible.
  const href = BY_FAILURE_CODE[failureCode ?? ''];
  if (!href) return 'eligible';
  const event = EmbedEligibilityFailureCodeAnalyticsEvent({ failureCode });
  // UNKNOWN is the one code whose page depends on the bills account. Once isMultiBill is known to
  // be false, the table's error page applies.
  if (failureCode !== EmbedEligibilityFailureCode.UNKNOWN || isMultiBill === false)
    return { href, event };
  // Here isMultiBill is true or undefined. True gives the dead-end page; undefined leaves href
  // undefined, so the user stays where they are until the account has loaded.
  return { href: isMultiBill && state.billsDeadEnd, event };
}

/** What keeps an eligible user from paying this bill, if anything. */
export function checkBill(
  bill: BillStatusData | undefined,
  error?: Error | null,
): Block | undefined {
  if (error)
    return {
      href: WENT_WRONG,
      event: EmbedBillStatusBlockingErrorAnalyticsEvent({ error: error.name }),
    };
  if (!bill) return undefined;

  const { autopayStatus, billStatus, serviceIssueCode } = bill;
  // Autopay comes before the bill status, so a COMPLETE bill with autopay ENABLED opens the
  // autopay page instead of the one for a split in progress. The month name comes from the bill's
  // end date and becomes that page's header text.
  if (autopayStatus?.status !== AutopayStatusStatus.DISABLED) {
    const params = { bpMonth: getMonthNameFromDate(getEasternDay(bill.bpEndDate)) };
    return { href: { pathname: Screens.EMBED_AUTO_PAY, params } };
  }
  const href = BY_BILL_STATUS[billStatus ?? ''];
  if (href) return { href, event: EmbedBillStatusBlockingAnalyticsEvent({ billStatus }) };
  // Nothing but an explicit NO_ISSUE lets the payment go ahead. A missing code is treated as a
  // problem and ends on the error page.
  if (serviceIssueCode === BillStatusServiceIssueCode.NO_ISSUE) return undefined;
  return {
    href: BALANCE_ISSUES.includes(serviceIssueCode) ? Screens.EMBED_SERVICE_ISSUE : WENT_WRONG,
    event: EmbedBillStatusServiceIssueBlockingAnalyticsEvent({ serviceIssueCode }),
  };
}
