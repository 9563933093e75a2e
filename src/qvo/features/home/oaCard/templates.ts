/*
 * Describes every look of the home card as a table row: its texts, icon, theme and a matches test
 * over one shared context. There is one table for each pay type, collected in
 * oaCardTemplatesByPayType. The tests are built from small predicates on the payment window, the
 * first payment, the rent and the second payment, so a change to one predicate shifts several
 * rows. The theme of a row also decides whether the card and header are shown, and it is what
 * getSwitchLabelKey goes by.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { OrvaVozezareIntegrationType } from '@qvo/analytics/eventValues';
import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import {
  OACardAllPaidIcon,
  OACardLockedIcon,
  OACardNeed2ndPaymentIcon,
  OACardUnlockedIcon,
  OADDAAllPaidIcon,
  OADDALockedIcon,
  OADDARentPaidIcon,
  OADDAUnlockedIcon,
  type Drawing,
} from '@qvo/assets/icons';
import { OACardThemes } from '@qvo/features/bills/OACardThemes';
import { SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES } from '@qvo/features/serviceIssues/SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES';
import type { BillStatusData, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType as PayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { DdaStatus } from '@qvo/providers/api/codegen/schemas/ddaStatus';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { VirtualCardDetailsStatus } from '@qvo/providers/api/codegen/schemas/virtualCardDetailsStatus';
import { isAfterBPOA, isOpenBPOA, isPreBP } from '@qvo/utils/dates';
import { isRentSubmitted } from '@qvo/utils/payments/isSubmitted';
import type { TemplateTable } from '@qvo/utils/templates/matchTemplate';

/**
 * Every field is optional, because a plan may lack a payment and data may not have arrived. The
 * predicates read a missing field as undefined instead of throwing.
 */
export interface OACardTemplateContext {
  virtualCardStatus?: string;
  ddaStatus?: string;
  downPayment?: PaymentStatusFull;
  repayment?: PaymentStatusFull;
  billStatus?: BillStatusData;
  payType?: PayType;
  serviceIssueCode?: BillStatusServiceIssueCode;
}
type Context = OACardTemplateContext;

export interface OACardTemplate {
  keys: { header: string; subtitle?: string; toast?: string };
  namespace: 'oaCard';
  showCardAndHeader: boolean;
  icon: Drawing;
  theme: OACardThemes;
  /**
   * A function rather than a ready event, so that the event is built only when it is called for.
   */
  analytics?: () => AnalyticsEventRecord;
  matches: (context: Context) => boolean;
}
type Table = TemplateTable<OACardTemplate>;

/**
 * An absent payment counts as unpaid here. isFunded and isRepaid therefore check for absence
 * themselves before they ask this.
 */
const isPaid = (payment?: PaymentStatusFull) =>
  payment?.status === PaymentStatusFullStatus.COMPLETE;
const isScheduled = (c: Context) => c.billStatus?.billStatus === BillStatusBillStatus.SCHEDULED;
const isRentPaid = (c: Context) => c.billStatus?.billStatus === BillStatusBillStatus.COMPLETE;
const isWindowOpen = ({ billStatus }: Context) =>
  isOpenBPOA(billStatus?.bpStartDate, billStatus?.bpEndDate);

/** Whether the rent can be paid: by the first payment or, if the plan has none, once confirmed. */
const isFunded = ({ downPayment, billStatus }: Context) =>
  downPayment ? isPaid(downPayment) : isRentSubmitted(billStatus?.billStatus);
/**
 * Both parts are needed: a bill whose window has not begun but which is no longer SCHEDULED does
 * not count as locked.
 */
const isLocked = (c: Context) => isPreBP(c.billStatus?.bpStartDate) && isScheduled(c);
/**
 * For a plan without a first payment this means that the bill is not yet submitted, since isFunded
 * then goes by the bill status.
 */
const isFirstPaymentDue = (c: Context) => isWindowOpen(c) && !isFunded(c);
/** A plan of one payment has no second one to wait for. */
const isRepaid = ({ repayment }: Context) => !repayment || isPaid(repayment);
/**
 * This can never hold together with isAllPaid or isPortalUnpaid. With the rent COMPLETE and a
 * second payment still pending it is true; once that payment is COMPLETE, or if the plan has none,
 * it is false.
 */
const isRepaymentOpen = (c: Context) => isRentPaid(c) && !isRepaid(c);
const isPortalUnpaid = (c: Context) => isFunded(c) && !isRentPaid(c);
/**
 * The rent being paid is not enough, as an account may pay it before the first payment is in. All
 * three parts must hold.
 */
export const isAllPaid = (c: Context) => isRentPaid(c) && isFunded(c) && isRepaid(c);

/**
 * For example, header('virtualCard.preBP') gives the key 'virtualCard.preBP.header', and
 * withSubtitle adds 'virtualCard.preBP.subtitle'.
 */
const header = (name: string) => ({ header: `${name}.header` });
const withSubtitle = (name: string) => ({ ...header(name), subtitle: `${name}.subtitle` });

/**
 * Fills in the two fields that follow from the rest of a row. The parameter type leaves both out,
 * so a row cannot set its own namespace or visibility; to hide the card, a row must use one of the
 * two paid themes.
 */
const row = (
  template: Omit<OACardTemplate, 'namespace' | 'showCardAndHeader'>,
): OACardTemplate => ({
  namespace: 'oaCard',
  // Once the rent is paid, the card or account is no longer needed.
  showCardAndHeader:
    template.theme !== OACardThemes.RENT_PAID && template.theme !== OACardThemes.ALL_PAID,
  ...template,
});

/**
 * Shared by both account tables, which go by the bill status alone. The virtual card has its own
 * row because it goes by the status of the card.
 */
const rentPaidByAccount = (group: string) =>
  row({
    keys: header(`${group}.rentPaid`),
    icon: OADDARentPaidIcon,
    theme: OACardThemes.RENT_PAID,
    matches: isRepaymentOpen,
  });
/**
 * The same test serves all three pay types, so only the text group and the icon vary.
 */
const allPaid = (group: string, icon: Drawing) =>
  row({ keys: header(`${group}.allPaid`), icon, theme: OACardThemes.ALL_PAID, matches: isAllPaid });

/**
 * Tests in this table combine the payments with virtualCardStatus. READY and USED are what tell an
 * available card from a spent one.
 */
const virtualCardTemplates: Table = {
  VIRTUAL_CARD_PRE_BP: row({
    keys: withSubtitle('virtualCard.preBP'),
    icon: OACardLockedIcon,
    theme: OACardThemes.PRE_BP,
    matches: isLocked,
  }),
  // Such a plan is confirmed, not paid, to unlock the card.
  VIRTUAL_CARD_CONFIRM_PLAN: row({
    keys: { header: 'confirmSchedule:pricing.confirmScheduleHeader' },
    icon: OACardLockedIcon,
    theme: OACardThemes.OPEN_BP,
    // Without a first payment, isFunded turns on the bill status, so this row stops matching once
    // the bill counts as submitted. Whatever matches here also satisfies VIRTUAL_CARD_OPEN_BP
    // below, so the place of this row in the table should not be changed lightly.
    matches: (c) => isFirstPaymentDue(c) && !c.downPayment && Boolean(c.repayment),
  }),
  VIRTUAL_CARD_OPEN_BP: row({
    keys: withSubtitle('virtualCard.openBP'),
    icon: OACardLockedIcon,
    theme: OACardThemes.OPEN_BP,
    // An automatically refunded card brings this row back even though the plan counts as funded,
    // provided that the window is still open.
    matches: (c) =>
      isWindowOpen(c) &&
      (!isFunded(c) || c.serviceIssueCode === BillStatusServiceIssueCode.VC_AUTO_REFUNDED),
  }),
  VIRTUAL_CARD_CARD_AVAILABLE: row({
    keys: { ...header('virtualCard.cardAvailable'), toast: 'virtualCard.cardAvailable.toast' },
    icon: OACardUnlockedIcon,
    theme: OACardThemes.AVAILABLE,
    // The bill status is not consulted for the rent here; the card leaving READY is what ends this
    // row.
    matches: (c) => isFunded(c) && c.virtualCardStatus === VirtualCardDetailsStatus.READY,
  }),
  VIRTUAL_CARD_RENT_PAID: row({
    keys: header('virtualCard.rentPaid'),
    icon: OACardNeed2ndPaymentIcon,
    theme: OACardThemes.RENT_PAID,
    // A card that is USED is enough, even if the bill is not yet COMPLETE. A plan of one payment
    // never matches, since isRepaid is true for it.
    matches: (c) => !isRepaid(c) && c.virtualCardStatus === VirtualCardDetailsStatus.USED,
  }),
  VIRTUAL_CARD_ALL_PAID: allPaid('virtualCard', OACardAllPaidIcon),
};

/**
 * The account here is usable from the moment the window opens, so no row uses the OPEN_BP theme
 * and none looks at ddaStatus.
 */
const earlyPayDDACardTemplates: Table = {
  EARLY_PAY_DDA_PRE_BP: row({
    keys: header('earlyPayDDA.preBP'),
    icon: OADDALockedIcon,
    theme: OACardThemes.PRE_BP,
    matches: isLocked,
  }),
  // This account can be used before the first payment is in.
  EARLY_PAY_DDA_OPEN_BP: row({
    keys: header('earlyPayDDA.openBP'),
    icon: OADDAUnlockedIcon,
    theme: OACardThemes.AVAILABLE,
    // The first payment can still be due after the rent has gone out. The extra check leaves that
    // case to the rent-paid row.
    matches: (c) => isFirstPaymentDue(c) && !isRentPaid(c),
  }),
  EARLY_PAY_DDA_RENT_PAID: rentPaidByAccount('earlyPayDDA'),
  EARLY_PAY_DDA_ALL_PAID: allPaid('earlyPayDDA', OADDAAllPaidIcon),
  EARLY_PAY_DDA_PAST_DEADLINE: row({
    keys: withSubtitle('earlyPayDDA.pastDeadline'),
    icon: OADDALockedIcon,
    theme: OACardThemes.PAST_DEADLINE,
    analytics: () =>
      AnalyticsV2.OrvaVozezareEvents.PastDeadlineToUseOrvaCardViewedAnalyticsEvent({
        integration_type: OrvaVozezareIntegrationType.EARLY_PAY_DDA,
      }),
    // The deadline applies to both alternatives, because the brackets group them before the date
    // test. If the first payment is in and the settlement was rejected,
    // EARLY_PAY_DDA_ACCOUNT_AVAILABLE matches as well; this row stands before it.
    matches: (c) =>
      (isScheduled(c) ||
        SETTLEMENT_REJECTED_SERVICE_ISSUE_CODES.some((code) => code === c.serviceIssueCode)) &&
      isAfterBPOA(c.billStatus?.bpEndDate),
  }),
  // The first payment may come before the rent, which is still paid from this account.
  EARLY_PAY_DDA_ACCOUNT_AVAILABLE: row({
    keys: header('earlyPayDDA.openBP'),
    icon: OADDAUnlockedIcon,
    theme: OACardThemes.AVAILABLE,
    matches: isPortalUnpaid,
  }),
};

/**
 * Unlike the early-pay account, this one stays locked until the first payment is in, hence the
 * locked icon and the OPEN_BP theme during the window.
 */
const standardDDACardTemplates: Table = {
  STANDARD_DDA_PRE_BP: row({
    keys: withSubtitle('standardDDA.preBP'),
    icon: OADDALockedIcon,
    theme: OACardThemes.PRE_BP,
    matches: isLocked,
  }),
  STANDARD_DDA_OPEN_BP: row({
    keys: withSubtitle('standardDDA.openBP'),
    icon: OADDALockedIcon,
    theme: OACardThemes.OPEN_BP,
    matches: isFirstPaymentDue,
  }),
  STANDARD_DDA_ACCOUNT_AVAILABLE: row({
    keys: header('standardDDA.accountAvailable'),
    icon: OADDAUnlockedIcon,
    theme: OACardThemes.AVAILABLE,
    // Payment alone does not unlock the account; it must also be reported as READY.
    matches: (c) => isPortalUnpaid(c) && c.ddaStatus === DdaStatus.READY,
  }),
  STANDARD_DDA_RENT_PAID: rentPaidByAccount('standardDDA'),
  STANDARD_DDA_ALL_PAID: allPaid('standardDDA', OADDAAllPaidIcon),
};

/**
 * The Record type makes the compiler demand a table for each pay type, so a new one cannot be
 * added without its rows.
 */
export const oaCardTemplatesByPayType: Record<PayType, Table> = {
  [PayType.VIRTUAL_CARD]: virtualCardTemplates,
  [PayType.EARLY_PAY_DDA]: earlyPayDDACardTemplates,
  [PayType.STANDARD_DDA]: standardDDACardTemplates,
};

/**
 * STANDARD_DDA has no entry, so getSwitchLabelKey returns undefined for it under every theme.
 */
const switchLabels: Partial<Record<PayType, string>> = {
  [PayType.VIRTUAL_CARD]: 'switchToBankAccount',
  [PayType.EARLY_PAY_DDA]: 'switchToVirtualDebitCard',
};

/** The way to pay the portal can only be changed while the card or account is still locked. */
export function getSwitchLabelKey(payType: PayType, theme: OACardThemes): string | undefined {
  // For example, VIRTUAL_CARD with OPEN_BP gives 'switchToBankAccount', while EARLY_PAY_DDA with
  // AVAILABLE gives undefined. As early-pay rows never use OPEN_BP, that type offers the switch
  // only before its window begins.
  const isStillLocked = theme === OACardThemes.PRE_BP || theme === OACardThemes.OPEN_BP;
  return isStillLocked ? switchLabels[payType] : undefined;
}
