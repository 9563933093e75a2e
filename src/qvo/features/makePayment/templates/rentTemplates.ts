/*
 * Holds the payment rows for rent, move-in and outstanding balances, each pairing a test on the
 * visit with its texts, endpoint and feedback settings. Small test builders are combined so that a
 * row reads as a list of conditions. Rows are tried in order, so special cases stand above general
 * ones and rearranging them changes which one wins. The endpoint of a row is not the last word on
 * the request: an episodic repayment with a service issue matches a PAY_NOW row, yet is made as a
 * charge.
 */
import { Screens } from '@qvo/navigation/types';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { formatDollarAmount } from '@qvo/utils/money';

import {
  PaymentEndpoint,
  type MakePaymentTable,
  type MakePaymentTemplate,
} from './MakePaymentTemplate';
import { canKeepMembership, membershipFeeTemplate, mmfTranslationOptions } from './membershipFees';

type Test = MakePaymentTemplate['matches'];

const { CHARGE_INSTALLMENTS, CHARGE_PAYMENT, OUTSTANDING_BALANCE, PAY_NOW } = PaymentEndpoint;

/**
 * Combines tests into one that passes when all of them do. They run from left to right and stop at
 * the first failure.
 */
const all =
  (...tests: Test[]): Test =>
  (context) =>
    tests.every((test) => test(context));
/**
 * A visit without a payment fails this for every category, so category rows need no check of their
 * own.
 */
const isCategory =
  (category: PaymentStatusFullCategory): Test =>
  ({ data }) =>
    data.paymentData?.category === category;
const isPayType =
  (payType: BillStatusOrvaVozezarePayType): Test =>
  ({ data }) =>
    data.payType === payType;
/**
 * Matches one exact code; hasServiceIssue below matches any code but NO_ISSUE.
 */
const hasIssueCode =
  (code: BillStatusServiceIssueCode): Test =>
  ({ data }) =>
    data.billStatusData?.serviceIssueCode === code;
/**
 * A missing status or code counts as NO_ISSUE, so a bill whose status has not arrived is not
 * treated as having a problem.
 */
const hasServiceIssue: Test = ({ data }) =>
  (data.billStatusData?.serviceIssueCode ?? BillStatusServiceIssueCode.NO_ISSUE) !==
  BillStatusServiceIssueCode.NO_ISSUE;
const isEpisodic: Test = ({ data }) => data.isEpisodic;

/** These say what the first payment does for the rent, which is true of no other payment. */
const ofFirstPayment =
  (description: string): MakePaymentTemplate['keys'] =>
  ({ flags }) =>
    flags.isRepayment || flags.isMMF || flags.isPayingOutstandingBalance ? {} : { description };

/**
 * These are functions, not fixed texts: the same row gives a description to a first payment and
 * none to a repayment, a fee or an outstanding balance.
 */
const APPROVES_RENT = ofFirstPayment('orvaVozezare.earlyPayDDA.description');
const RESOLVES_ISSUE = ofFirstPayment('serviceIssue.description');
const SENDS_RENT = ofFirstPayment('downPayment.description');

/**
 * Shared by the down payment and the additional down payment, which differ only in the category
 * they match.
 */
const unlocksCard = {
  keys: ofFirstPayment('orvaVozezare.virtualCard.description'),
  paymentEndpoint: PAY_NOW,
  shouldShowOAPaymentSuccessModal: true,
};
const unlocksBankAccount = {
  keys: ofFirstPayment('orvaVozezare.standardDDA.description'),
  paymentEndpoint: PAY_NOW,
  shouldShowOAPaymentSuccessModal: true,
};

/**
 * Fees come first, then service issues from the most specific to the generic, then plain down
 * payments. With INSUFFICIENT_FUNDS, EARLY_PAY_DDA stops at its own issue row, while STANDARD_DDA
 * passes the rows for particular codes and lands on the generic one. A repayment without an issue
 * matches nothing here and is left to the common rows.
 */
export const splitRentOrvaVozezareTemplates: MakePaymentTable = {
  ORVA_VOZEZARE_MMF_ENFORCEMENT: membershipFeeTemplate,
  ORVA_VOZEZARE_STANDARD_DDA_SERVICE_ISSUE_BALANCE_TOO_HIGH: {
    matches: all(isPayType('STANDARD_DDA'), hasIssueCode('BALANCE_TOO_HIGH')),
    keys: ofFirstPayment('orvaVozezare.standardDDA.serviceIssue.BTH.description'),
    paymentEndpoint: PAY_NOW,
    shouldShowRentDifferenceBreakdown: true,
  },
  ORVA_VOZEZARE_STANDARD_DDA_SERVICE_ISSUE_EARLY_PAY_PAYMENT_REQUIRED: {
    matches: all(
      isPayType('STANDARD_DDA'),
      ({ flags }) => flags.isStandardDDAEarlyPayRequiredIssue,
    ),
    keys: APPROVES_RENT,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  ORVA_VOZEZARE_STANDARD_DDA_SERVICE_ISSUE_ADDITIONAL_DEPOSIT_NEEDED: {
    matches: all(isPayType('STANDARD_DDA'), hasIssueCode('ADDITIONAL_DEPOSIT_NEEDED')),
    paymentEndpoint: PAY_NOW,
    redirectOnSuccessRoute: Screens.RENT_AND_PAYMENTS,
  },
  ORVA_VOZEZARE_EARLY_PAY_DDA_GENERIC_SERVICE_ISSUE: {
    matches: all(isPayType('EARLY_PAY_DDA'), hasServiceIssue),
    keys: APPROVES_RENT,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  ORVA_VOZEZARE_GENERIC_SERVICE_ISSUE: {
    matches: hasServiceIssue,
    keys: APPROVES_RENT,
    paymentEndpoint: PAY_NOW,
  },
  ORVA_VOZEZARE_VIRTUAL_CARD_DOWN_PAYMENT: {
    matches: all(isPayType('VIRTUAL_CARD'), isCategory('DOWN_PAYMENT')),
    ...unlocksCard,
  },
  ORVA_VOZEZARE_STANDARD_DDA_DOWN_PAYMENT: {
    matches: all(isPayType('STANDARD_DDA'), isCategory('DOWN_PAYMENT')),
    ...unlocksBankAccount,
  },
  ORVA_VOZEZARE_EARLY_PAY_DDA_DOWN_PAYMENT: {
    matches: all(isPayType('EARLY_PAY_DDA'), isCategory('DOWN_PAYMENT')),
    keys: APPROVES_RENT,
    paymentEndpoint: PAY_NOW,
  },
  ORVA_VOZEZARE_VIRTUAL_CARD_ADDITIONAL_DOWN_PAYMENT: {
    matches: all(isPayType('VIRTUAL_CARD'), isCategory('ADDITIONAL_DOWN_PAYMENT')),
    ...unlocksCard,
  },
  ORVA_VOZEZARE_STANDARD_DDA_ADDITIONAL_DOWN_PAYMENT: {
    matches: all(isPayType('STANDARD_DDA'), isCategory('ADDITIONAL_DOWN_PAYMENT')),
    ...unlocksBankAccount,
  },
  ORVA_VOZEZARE_EARLY_PAY_DDA_ADDITIONAL_DOWN_PAYMENT: {
    matches: all(isPayType('EARLY_PAY_DDA'), isCategory('ADDITIONAL_DOWN_PAYMENT')),
    keys: APPROVES_RENT,
    paymentEndpoint: PAY_NOW,
  },
};

/**
 * Each episodic or extended-window row stands directly above its general twin, whose test would
 * accept the same visits. An episodic DOWN_PAYMENT therefore uses PAY_NOW, and any other uses
 * CHARGE_PAYMENT. If the twins were swapped, the PAY_NOW rows would never match.
 */
export const splitRentDirectIntegrationTemplates: MakePaymentTable = {
  DIRECT_INTEGRATION_MMF_ENFORCEMENT_SERVICE_ISSUE: membershipFeeTemplate,
  DIRECT_INTEGRATION_EPISODIC_GENERIC_SERVICE_ISSUE: {
    matches: all(hasServiceIssue, isEpisodic),
    keys: RESOLVES_ISSUE,
    paymentEndpoint: PAY_NOW,
  },
  DIRECT_INTEGRATION_GENERIC_SERVICE_ISSUE_EXTENDED_BP_WINDOW: {
    matches: all(hasServiceIssue, ({ data }) => data.shouldUsePayNowExtendedBpWindow),
    keys: RESOLVES_ISSUE,
    paymentEndpoint: PAY_NOW,
  },
  DIRECT_INTEGRATION_GENERIC_SERVICE_ISSUE_STANDARD_BP_WINDOW: {
    matches: hasServiceIssue,
    keys: RESOLVES_ISSUE,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  DIRECT_INTEGRATION_EPISODIC_DOWN_PAYMENT: {
    matches: all(isCategory('DOWN_PAYMENT'), isEpisodic),
    keys: SENDS_RENT,
    paymentEndpoint: PAY_NOW,
  },
  DIRECT_INTEGRATION_DOWN_PAYMENT: {
    matches: isCategory('DOWN_PAYMENT'),
    keys: SENDS_RENT,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  DIRECT_INTEGRATION_EPISODIC_ADDITIONAL_DOWN_PAYMENT: {
    matches: all(isCategory('ADDITIONAL_DOWN_PAYMENT'), isEpisodic),
    keys: SENDS_RENT,
    paymentEndpoint: PAY_NOW,
  },
  DIRECT_INTEGRATION_ADDITIONAL_DOWN_PAYMENT: {
    matches: isCategory('ADDITIONAL_DOWN_PAYMENT'),
    keys: SENDS_RENT,
    paymentEndpoint: CHARGE_PAYMENT,
  },
};

/**
 * These rows look at the category alone, so they apply to either kind of rent integration.
 */
export const splitRentCommonTemplates: MakePaymentTable = {
  SPLIT_RENT_COMMON_MMF: {
    matches: isCategory('MMF'),
    // The description is left out for a canceled membership, because paying the fee would no
    // longer keep it.
    keys: (context) => (canKeepMembership(context) ? { description: 'mmf.description' } : {}),
    translationOptions: mmfTranslationOptions,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  SPLIT_RENT_COMMON_REPAYMENT: {
    matches: isCategory('REPAYMENT'),
    paymentEndpoint: CHARGE_PAYMENT,
  },
};

/**
 * The second row accepts everything and must stay last. Both use the same endpoint; the first only
 * adds a description with the amount.
 */
export const moveInTemplates: MakePaymentTable = {
  PAY_INSTALLMENTS: {
    // A visit without move-in progress gives false here and falls to PAY_MOVE_IN.
    matches: ({ moveIn }) => Boolean(moveIn?.hasInstallments),
    keys: { description: 'installments.description' },
    translationOptions: ({ data }) => ({
      paymentAmount: formatDollarAmount(data.paymentData?.totalAmountCents),
    }),
    paymentEndpoint: CHARGE_INSTALLMENTS,
  },
  PAY_MOVE_IN: { matches: () => true, paymentEndpoint: CHARGE_INSTALLMENTS },
};

/**
 * Asks for the form explicitly, since by default only a second rent payment offers a custom
 * amount.
 */
export const commonTemplates: MakePaymentTable = {
  OUTSTANDING_BALANCE: {
    // Depends on the flag alone, so it also matches a visit with a balance but no payment.
    matches: ({ flags }) => flags.isPayingOutstandingBalance,
    paymentEndpoint: OUTSTANDING_BALANCE,
    shouldShowForm: true,
  },
};
