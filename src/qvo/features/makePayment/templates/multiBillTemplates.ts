/*
 * Builds the table of payment rows for in-app bills, from a failed payment through the two halves
 * of a split to paying in full. The rows stand in priority order, so a narrow test must come
 * before a wider one that would also match. Shared texts and feedback settings are spread into
 * each row first, and the row then overrides what differs. The onboarding screens are a parameter
 * because the embed row leads back into that flow.
 */
import { getServiceUnlessNamed } from '@qvo/features/bills/getServiceTypeCategory';
import { Screens } from '@qvo/navigation/types';
import type { OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { MultiBillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { isLatestTransactionFailed } from '@qvo/utils/payments';

import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import { PaymentEndpoint, type MakePaymentTable } from './MakePaymentTemplate';

type Context = MakePaymentTemplateContext;

const { CHARGE_PAYMENT, PAY_NOW } = PaymentEndpoint;
const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

/**
 * False without a payment, since an undefined category equals none of those passed in.
 */
const hasFailed = ({ data: { paymentData } }: Context, category: PaymentStatusFullCategory) =>
  paymentData?.category === category && isLatestTransactionFailed(paymentData);
/**
 * Only a payment split in two matches; one with another plan type moves on to the pay-in-full row.
 */
const isPartOfSplit = ({ data: { paymentData } }: Context, category: PaymentStatusFullCategory) =>
  paymentData?.category === category &&
  paymentData.installmentPlanType === PaymentStatusFullInstallmentPlanType.SPLIT_2;

const FIRST_PAYMENT = { description: 'multiBill.description.firstPayment' };
const SECOND_PAYMENT = { description: 'multiBill.description.secondPayment' };

/**
 * Must be spread at the top of a row: the embed row replaces two of these values, and a later
 * spread would undo that.
 */
const inApp = {
  translationOptions: ({ data: { multiBill } }: Context) => ({
    billerName: multiBill?.billerName ?? '',
    serviceType: getServiceUnlessNamed(multiBill),
  }),
  i18nFeedbackSubkey: 'inAppBills',
  feedbackRedirectOnUnsupportedSubkey: Screens.BILLS_SOMETHING_WENT_WRONG,
};

/** The "MUTLI_" spelling is what analytics knows these rows by. */
export const getMultiBillTemplates = (screens: OnboardingScreens): MakePaymentTable => ({
  MULTI_BILL_SERVICE_ISSUE_DOWNPAYMENT: {
    ...inApp,
    // Stands above the split rows, so a failed first payment is charged with CHARGE_PAYMENT and
    // not PAY_NOW.
    matches: (context) => hasFailed(context, DOWN_PAYMENT),
    keys: FIRST_PAYMENT,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  MULTI_BILL_SERVICE_ISSUE_REPAYMENT: {
    ...inApp,
    matches: (context) => hasFailed(context, REPAYMENT),
    keys: SECOND_PAYMENT,
    paymentEndpoint: CHARGE_PAYMENT,
  },
  EMBED_BILL_EPISODIC_FIRST_PAYMENT: {
    ...inApp,
    // Must stay above the plain first-payment row, whose test accepts embedded visits too.
    matches: (context) => isPartOfSplit(context, DOWN_PAYMENT) && context.data.isEmbed,
    keys: { ...FIRST_PAYMENT, 'screen.title': 'multiBill.title.embed' },
    paymentEndpoint: PAY_NOW,
    i18nFeedbackSubkey: 'embedBillEpisodic',
    feedbackRedirectOnUnsupportedSubkey: screens.ONBOARDING_BILLS_UNABLE_TO_CONTINUE,
    redirectOnSuccessRoute: screens.ONBOARDING_BILLS_FINAL_SCREEN_PAYMENT_COMPLETE,
  },
  MUTLI_BILL_EPISODIC_FIRST_PAYMENT: {
    ...inApp,
    matches: (context) => isPartOfSplit(context, DOWN_PAYMENT),
    keys: FIRST_PAYMENT,
    paymentEndpoint: PAY_NOW,
    redirectOnErrorDefaultRoute: Screens.BILLS,
    shouldShowOAPaymentSuccessModal: true,
    // The nudge is shown only for bills paid by virtual card; undefined means none.
    inlineNudgeKey: ({ data }) =>
      data.multiBill?.orvaVozezarePayType === MultiBillStatusOrvaVozezarePayType.VIRTUAL_CARD
        ? 'multiBill.vc24hrNudge'
        : undefined,
  },
  MUTLI_BILL_EPISODIC_SECOND_PAYMENT: {
    ...inApp,
    matches: (context) => isPartOfSplit(context, REPAYMENT),
    keys: SECOND_PAYMENT,
    paymentEndpoint: CHARGE_PAYMENT,
    redirectOnErrorDefaultRoute: Screens.BILLS,
    shouldShowForm: false,
  },
  MUTLI_BILL_EPISODIC_PAY_IN_FULL: {
    ...inApp,
    // Matches whatever is left, including a bill with no payment yet, so any row placed below it
    // would never be reached.
    matches: () => true,
    keys: { 'screen.title': 'multiBill.title', description: 'multiBill.description.payInFull' },
    paymentEndpoint: PAY_NOW,
    redirectOnErrorDefaultRoute: Screens.BILLS,
  },
});
