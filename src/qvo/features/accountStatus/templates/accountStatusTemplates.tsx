/*
 * Defines the notices shown for an account's state on home and the bills tab, and selects the
 * tables of rows that apply. Short predicates read the state, builders fill in what rows have in
 * common, and each table lists its rows by precedence. Several rows can match the same state, so
 * moving one can change the notice a user gets. The selector joins tables by spreading them, which
 * keeps their order and puts the more specific tables in front.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { AccountStatusErrorCode as Code, HomeEvent } from '@qvo/analytics/eventValues';
import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import {
  BellSpotImage,
  BellWithWarning,
  CalendarSpotImage,
  ExclamationCircleIcon,
  SpotWarningImage,
} from '@qvo/assets/icons';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { Customer } from '@qvo/providers/api/codegen/models';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { CustomerBlockedReason as Reason } from '@qvo/providers/api/codegen/schemas/customerBlockedReason';
import { CustomerStatus } from '@qvo/providers/api/codegen/schemas/customerStatus';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus as Status } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { BillStatusIntegrationType } from '@qvo/providers/api/hooks/useBillStatus';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

import type { AccountState, AccountStatusTemplate as Row } from './AccountStatusTemplate';

type Table = TemplateTable<Row>;
/**
 * Only the test is mandatory, since the builders supply the texts, namespace and icon.
 */
type RowFields = Partial<Row> & Pick<Row, 'matches'>;

/**
 * ConfirmationModal compares its group with this constant to decide whether to log, so the row and
 * the sheet have to share it.
 */
export const REAPPLY_MODAL = 'membershipCanceled.modal';

const { P2PEvents } = AnalyticsV2;

/**
 * Without a product connection the status is undefined, so no status test passes.
 */
const is = (status: Status, s: AccountState) => s.currentProductConnection?.status === status;
const isBlockedFor = (reason: Reason, s: AccountState) => s.customer?.blockedReason === reason;
const owesRent = (s: AccountState) => s.rentOutstandingBalance > 0;
/**
 * Balances are whole cents: 0 is settled, and 1 already counts as owed in owesRent.
 */
const owesNoRent = (s: AccountState) => s.rentOutstandingBalance === 0;
const owesBills = (s: AccountState) => s.billsOutstandingBalance > 0;
const owesNoBills = (s: AccountState) => s.billsOutstandingBalance === 0;

const warning = { renderIcon: () => <SpotWarningImage /> };
/**
 * The const assertion keeps 'left' as a literal type; widened to string, it would not fit
 * iconAlignment.
 */
const headsUp = {
  renderIcon: () => <ExclamationCircleIcon width={64} height={64} />,
  iconAlignment: 'left',
} as const;
const padded = { iconAlignment: 'center-padded' } as const;

/**
 * The given params are spread last, so they add to the route home after success and could also
 * replace it.
 */
const pay = (params = {}) =>
  router.navigate({
    pathname: Screens.MAKE_PAYMENT,
    params: { redirectOnSuccessRoute: Screens.HOME, ...params },
  });
/**
 * Replaces the current screen instead of stacking on it, so going back does not return to the
 * notice.
 */
const reapply = () => router.replace(Screens.REAPPLY_PROPERTY_SEARCH);

const texts = (group: string) => ({ title: `${group}.title`, description: `${group}.description` });
const withButton = (group: string) => ({ ...texts(group), ctaLabel: `${group}.ctaLabel` });

/**
 * Defaults come first and fields last, so a row can override any of them. The button label is
 * added only when a cta is passed: 'pendingDispute' has none and gets just a title and
 * description. A row that passes its own keys replaces the whole object.
 */
const row = (group: string, fields: RowFields): Row => ({
  keys: fields.cta ? withButton(group) : texts(group),
  namespace: 'accountState',
  renderIcon: () => <BellWithWarning />,
  ...fields,
});
/**
 * The default cta makes row add a button label. A row may still replace the action, as the one for
 * unpaid fees does, and keep the payment analytics.
 */
const payRow = (group: string, error_code: string, fields: RowFields) =>
  row(group, {
    analytics: { error_code, cta_type: HomeEvent.MAKE_PAYMENT },
    // Wrapped in a function because cta is called with the context, which pay would otherwise
    // spread into the route parameters.
    cta: () => pay(),
    ...fields,
  });
/**
 * These rows test the reason alone, since the selector has already checked that the customer is
 * blocked.
 */
const blockedAccountStatusTemplates: Table = {
  PENDING_DISPUTE: row('pendingDispute', {
    ...warning,
    matches: (s) => isBlockedFor(Reason.PENDING_DISPUTE, s),
  }),
  FRAUD_BLOCKED: row('fraudBlocked', { ...warning, matches: (s) => isBlockedFor(Reason.FRAUD, s) }),
  FRAUD_CANCELED: row('fraudCanceled', {
    ...warning,
    matches: (s) => isBlockedFor(Reason.FRAUD_CANCELED, s),
  }),
  IV_SUSPENSION_PENDING: row('ivSuspension', {
    // This row and the next split on the in-app flag, so they cannot both match.
    matches: (s) => isBlockedFor(Reason.IV_PENDING, s) && !s.isInAppSuspensionIvEnabled,
  }),
  IV_SUSPENSION_PENDING_IN_APP: row('ivSuspension', {
    keys: {
      title: 'ivSuspension.inAppTitle',
      description: 'ivSuspension.inAppDescription',
      ctaLabel: 'ivSuspension.inAppCtaLabel',
    },
    isIVSuspensionSplash: true,
    // After dismissal neither pending row matches: this one fails on the last test, and the one
    // above needs the flag to be off.
    matches: (s) =>
      isBlockedFor(Reason.IV_PENDING, s) &&
      Boolean(s.isInAppSuspensionIvEnabled) &&
      !s.ivSuspensionSplashDismissed,
    cta: ({ dismissIVSuspensionSplash, ivSuspensionVerificationId: verificationId }) => {
      // Following the button counts as a dismissal too, with the same call that closeCta makes.
      dismissIVSuspensionSplash();
      router.navigate({ pathname: Screens.IV_SUSPENSION_ABOUT, params: { verificationId } });
    },
    closeCta: (context) => context.dismissIVSuspensionSplash(),
  }),
};

/**
 * Used on the bills tab and, for each integration type, on home. Where one status has several
 * rows, a general one relies on the narrower rows before it.
 */
const commonAccountStatusTemplates: Table = {
  ROLLOVER_PENDING_RISK_REVIEW: payRow(
    'rolloverPendingRiskReview',
    Code.ROLLOVER_PENDING_RISK_REVIEW,
    {
      ...headsUp,
      buttonProps: { color: 'primary' },
      matches: (s) => is(Status.ROLLOVER_PENDING_RISK_REVIEW, s),
    },
  ),
  ROLLOVER_SPLIT_RENT_WITH_MULTIBILL: payRow('rolloverSplitRentWithMultibill', Code.ROLLOVER, {
    ...padded,
    matches: (s) => is(Status.ROLLOVER, s) && Boolean(s.isUsingMultiBill),
  }),
  ROLLOVER_SPLIT_RENT: payRow('rolloverSplitRent', Code.ROLLOVER, {
    ...headsUp,
    // Has no multi-bill test, so it must stay below the row above: a rollover with multi-bill on
    // matches both.
    matches: (s) => is(Status.ROLLOVER, s),
  }),
  DEACTIVATED_WITH_UNPAID_MMFS: payRow('deactivatedUnpaidMmfs', Code.DEACTIVATED_UNPAID_MMFS, {
    matches: (s) => is(Status.DEACTIVATED, s) && Boolean(s.shouldHandleReactivation),
    cta: () => pay({ forceTemplateExperience: 'true', isReactivationFlow: 'true' }),
  }),
  DEACTIVATED_REACTIVATION_DENIED: row('deactivatedReactivationDenied', {
    analytics: {
      error_code: Code.DEACTIVATED_REACTIVATION_DENIED,
      cta_type: HomeEvent.ATTEMPT_REACTIVATION,
    },
    // Takes the deactivated accounts for which shouldHandleReactivation is not set, and so has to
    // follow the row above. Its button requests reactivation instead of opening the payment
    // screen.
    matches: (s) => is(Status.DEACTIVATED, s),
    cta: (context) => context.attemptReactivation(),
  }),
  DQ_SPLIT_RENT_WITH_MULTIBILL: payRow('membershipSuspendedDQWithMultibill', Code.SUSPENDED_DQ, {
    matches: (s) => is(Status.DELINQUENT, s) && Boolean(s.isUsingMultiBill),
  }),
  DQ_SPLIT_RENT: payRow('membershipSuspendedDQ', Code.SUSPENDED_DQ, {
    matches: (s) => is(Status.DELINQUENT, s),
  }),
  SUSPENDED_SPLIT_RENT: row('membershipSuspendedNotDQ', {
    analytics: { error_code: Code.SUSPENDED_NOT_DQ, cta_type: HomeEvent.REQUEST_REACTIVATION },
    // With 0 cents of rent owed, the button can lift the suspension directly. With 50000 owed this
    // test fails, and the rows below lead to payment first.
    matches: (s) => is(Status.SUSPENDED, s) && owesNoRent(s),
    cta: (context) => context.unsuspendAccount(),
  }),
  SUSPENDED_SPLIT_RENT_WITH_OUTSTANDING_BALANCE: payRow(
    'membershipSuspendedNotDQWithOutstandingBalance',
    Code.SUSPENDED_NOT_DQ,
    { matches: (s) => is(Status.SUSPENDED, s) && owesRent(s) && !s.isUsingMultiBill },
  ),
  SUSPENDED_SPLIT_RENT_WITH_OUTSTANDING_BALANCE_WITH_MULTIBILL: payRow(
    'membershipSuspendedNotDQWithOutstandingBalanceMultibill',
    Code.SUSPENDED_NOT_DQ,
    { matches: (s) => is(Status.SUSPENDED, s) && owesRent(s) },
  ),
  CANCELED_SPLIT_RENT_WITH_OUTSTANDING_RENT_BALANCE_MULTIBILL_ENABLED: payRow(
    'membershipCanceledWithOutstandingRentBalanceMultibillEnabled',
    Code.CANCELED,
    {
      // Bills must be settled here; a renter who owes both is left to the joint row below.
      matches: (s) =>
        is(Status.CANCELED, s) &&
        Boolean(s.isControlCenterEnabled) &&
        owesRent(s) &&
        owesNoBills(s),
    },
  ),
  CANCELED_SPLIT_RENT_WITH_OUTSTANDING_BALANCE_MULTIBILL_DISABLED: payRow(
    'membershipCanceledWithOutstandingBalance',
    Code.CANCELED,
    { matches: (s) => is(Status.CANCELED, s) && !s.isControlCenterEnabled && owesRent(s) },
  ),
  // The button pays for the rent and the bills at once.
  CANCELED_SPLIT_RENT_WITH_OUTSTANDING_RENT_MULTIBILL_BALANCE: payRow(
    'membershipCanceledWithOutstandingBalance',
    Code.CANCELED,
    {
      ...padded,
      applyForScreens: [Screens.HOME],
      // Example with the control center on, rent 50000 and bills 2000: the first canceled row
      // fails on the bills, the second on the control center, and this one matches. With the
      // control center off, the second row has already taken the case.
      matches: (s) => is(Status.CANCELED, s) && owesRent(s) && owesBills(s),
    },
  ),
  // The bills tab has its own way to pay for bills.
  CANCELED_SPLIT_RENT_WITH_OUTSTANDING_MULTIBILL_BALANCE: row(
    'membershipCanceledWithBillsOutstandingBalance',
    {
      ...padded,
      analytics: { error_code: Code.CANCELED },
      applyForScreens: [Screens.HOME],
      // The row has no cta, so it shows the texts without a button label.
      matches: (s) => is(Status.CANCELED, s) && owesNoRent(s) && owesBills(s),
    },
  ),
  CANCELED_SPLIT_RENT: row('membershipCanceled', {
    ...padded,
    keys: { ...withButton('membershipCanceled'), modal: REAPPLY_MODAL },
    analytics: { error_code: Code.CANCELED, cta_type: HomeEvent.RE_APPLY },
    // Offers reapplying only once both balances are zero. A settled, canceled account of another
    // category matches no row in this table.
    matches: (s) =>
      is(Status.CANCELED, s) &&
      owesNoRent(s) &&
      owesNoBills(s) &&
      s.categoryType === ProductConnectionCategoryType.SPLIT_RENT,
    // Reapplying takes two steps: this opens the sheet with the texts under keys.modal, and
    // modalCta then leads to the property search.
    cta: (context) => context.openConfirmationModal(),
    modalCta: reapply,
  }),
};

const splitRentAccountStatusTemplates: Table = {
  P2P_AWAITING_RELINK: row('p2pAwaitingRelink', {
    renderIcon: () => <BellSpotImage />,
    // All conditions must hold, so the notice goes away once the down payment is no longer
    // scheduled or the relink has no step left.
    matches: ({ p2pConnectionStatus: status, isEpisodic, downPayment }) =>
      Boolean(status?.step && isEpisodic) &&
      status?.flow === P2PConnectionStatusFlow.RELINK &&
      downPayment?.status === PaymentStatusFullStatus.SCHEDULED,
  }),
};

const oaAccountStatusTemplates: Table = {
  OA_BP_LATE_ONBOARD: row('oaBpLateOnboard', {
    renderIcon: () => <CalendarSpotImage />,
    analytics: { error_code: Code.OA_BP_LATE_ONBOARD },
    matches: (s) => s.serviceIssueCode === BillStatusServiceIssueCode.OA_BP_LATE_ONBOARD,
  }),
};

interface LandlordChange {
  error_code: string;
  /**
   * Any truthy result counts, which lets a row return an ID as it is.
   */
  when: (state: AccountState) => unknown;
  clicked: () => AnalyticsEventRecord;
  go: () => void;
}

/**
 * A landlord's change blocks home only until the month's first payment is made, and never for a
 * canceled renter, who has to find the balance and the way to reapply.
 */
const p2pRow = (group: string, { error_code, when, clicked, go }: LandlordChange) =>
  row(group, {
    ...warning,
    analytics: { error_code, cta_type: HomeEvent.P2P_UPDATE_PROPERTY },
    // A missing down payment counts as not complete, so the notice still shows.
    matches: (s) =>
      Boolean(when(s)) &&
      s.downPayment?.status !== PaymentStatusFullStatus.COMPLETE &&
      !is(Status.CANCELED, s),
    cta: (_, logEvent) => {
      void logEvent(clicked());
      go();
    },
  });

/**
 * If both the rent amount and the address are unconfirmed, the rent row comes first; the address
 * row gets its turn when the rent ID is gone.
 */
const p2pAccountStatusTemplates: Table = {
  DEACTIVATED_PROPERTY: p2pRow('p2pDeactivatedProperty', {
    error_code: Code.P2P_DEACTIVATED,
    when: (s) => s.serviceIssueCode === BillStatusServiceIssueCode.P2P_DEACTIVATED,
    clicked: P2PEvents.P2pUpdatePropertyCtaClickedAnalyticsEvent,
    go: reapply,
  }),
  UNCONFIRMED_RENT: p2pRow('p2pUnconfirmedRent', {
    error_code: Code.P2P_UNCONFIRMED_RENT,
    when: (s) => s.unconfirmedRentAmountId,
    clicked: P2PEvents.P2pUpdateRentCtaClickedAnalyticsEvent,
    go: () => router.navigate(Screens.P2P_CONFIRM_RENT_AMOUNT),
  }),
  UNCONFIRMED_ADDRESS: p2pRow('p2pUnconfirmedAddress', {
    error_code: Code.P2P_UNCONFIRMED_ADDRESS,
    when: (s) => s.unconfirmedAddressId,
    clicked: P2PEvents.P2pUpdateAddressCtaClickedAnalyticsEvent,
    go: () => router.navigate(Screens.P2P_CONFIRM_ADDRESS),
  }),
  KYC_FAILURE: p2pRow('p2pKycFailure', {
    error_code: Code.P2P_KYC_FAILURE,
    when: (s) => s.kycFailureExists,
    clicked: P2PEvents.P2pKycFailureCtaClickedAnalyticsEvent,
    go: reapply,
  }),
};

interface Situation {
  integrationType: BillStatusIntegrationType;
  customer?: Customer;
  productStatus?: Status;
  screen: 'home' | 'bills';
}

/**
 * Checks for a block first, then for the bills tab, and only then looks at the integration type. A
 * block therefore replaces the other notices on both screens.
 */
export function getTemplatesForIntegrationType({
  integrationType,
  customer,
  productStatus,
  screen,
}: Situation): Table {
  const { status, blockedReason } = customer ?? {};
  // Proof of income keeps a membership, so after a cancellation nobody needs it.
  const isOver = blockedReason === Reason.IV_PENDING && productStatus === Status.CANCELED;
  // A blocked customer without a reason falls through to the ordinary rows. So does IV_PENDING
  // with a canceled product, which then gets the canceled rows, whereas FRAUD with a canceled
  // product still gets the blocked ones.
  if (status === CustomerStatus.BLOCKED && blockedReason && !isOver) {
    return blockedAccountStatusTemplates;
  }
  // Returns before the merging below, so relink, onboarding and landlord notices stay off the
  // bills tab.
  if (screen === 'bills') return commonAccountStatusTemplates;

  // Spread order becomes row order: the relink notice precedes the common rows, and the cases
  // below put their own rows ahead of both. The tables share no key, so none overwrites another's
  // row.
  const rentTemplates = { ...splitRentAccountStatusTemplates, ...commonAccountStatusTemplates };
  switch (integrationType) {
    case BillStatusIntegrationType.EARLY_PAY_DDA:
    case BillStatusIntegrationType.STANDARD_DDA:
    case BillStatusIntegrationType.VIRTUAL_CARD:
      return { ...oaAccountStatusTemplates, ...rentTemplates };
    case BillStatusIntegrationType.P2P:
      return { ...p2pAccountStatusTemplates, ...rentTemplates };
    default:
      return rentTemplates;
  }
}
