/*
 * Turns a bill and its first and second payment into translated steps, a heading and a help link.
 * The card context is read by a hook of its own and handed in by the caller, while the planned and
 * actual payment rows are read here to find amounts that changed. A template then decides the
 * wording, and a plan without a down payment swaps the steps that name a payment for a list of its
 * repayments.
 */
import { useTranslation } from 'react-i18next';

import { useCCOAEarlyPayDDA } from '@qvo/features/bills/useCCOAEarlyPayDDA';
import { useCCOAVirtualCardTemplate } from '@qvo/features/bills/useCCOAVirtualCardTemplate';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { hasBillDifferentThanEstimated } from '@qvo/utils/payments/bills';
import { getCurrentAmount } from '@qvo/utils/payments/getCurrentAmount';
import { isZeroDownSchedule } from '@qvo/utils/payments/isZeroDownSchedule';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import { getBillAmount } from '../shared/billRoutes';
import { useBillPaymentRows } from '../shared/useBillPaymentRows';
import { ccoaRentTrackerTemplates, isVirtualCardBill } from './ccoaRentTrackerTemplates';

const { DOWN_PAYMENT, REPAYMENT } = PaymentStatusFullCategory;

const withoutCents = { showCents: false };

/** The first and second payment, as the card of the bill's pay type sees them. */
export function useCCOACardContext(oaBill: MultiBillStatus | undefined) {
  const isCard = isVirtualCardBill(oaBill);
  // Both hooks run on every render, as hooks must not be called conditionally. The one that
  // doesn't fit the pay type gets undefined in place of the bill, and its result is ignored.
  const card = useCCOAVirtualCardTemplate(isCard ? oaBill : undefined);
  const bankAccount = useCCOAEarlyPayDDA(isCard ? undefined : oaBill);
  const { context, isLoading, unread } = isCard ? card : bankAccount;
  return { context, isLoading, unread };
}

interface Options {
  oaBill?: MultiBillStatus;
  /**
   * While this is undefined, steps that name a payment are left out and the others still show.
   */
  context?: { downPayment?: PaymentStatusFull; repayment?: PaymentStatusFull };
}

/** A bill's payments as they are, and as they were planned on its estimate. */
function useMultiBillBalanceDifference(billerAccountPublicId: string | undefined) {
  const actual = useBillPaymentRows(billerAccountPublicId);
  const estimated = useBillPaymentRows(billerAccountPublicId, { generalizedSchedule: true });
  return { actual, estimated };
}

function useCCOARentTrackerTemplate({ oaBill, context: cardContext }: Options) {
  const { actual, estimated } = useMultiBillBalanceDifference(oaBill?.billerAccountPublicId);

  const hasServiceIssue = Boolean(oaBill && hasBillDifferentThanEstimated(oaBill));
  // Gives the estimated amount of a payment only if it differs from the actual one, else
  // undefined, which keeps the plain title. With 60000 cents estimated and 65000 actual on a
  // changed bill, the result is the formatted 60000; with 60000 in both it is undefined.
  const getPreviousAmount = (wanted: PaymentStatusFullCategory) => {
    // The order of this array decides which payment is "before" and which is "after". Only the
    // first payment of the category is compared.
    const [before, after] = [estimated, actual].map(({ payments }) =>
      payments.find(({ category }) => category === wanted),
    );
    // Until the estimate has loaded, "before" is undefined and would differ from any real amount,
    // so loading has to be ruled out.
    const hasChanged =
      hasServiceIssue &&
      !estimated.isLoading &&
      before?.totalAmountCents !== after?.totalAmountCents &&
      // The step names only the rest of such a payment, which can't be compared.
      after?.status !== PaymentStatusFullStatus.PARTIAL_PAID;
    return hasChanged ? formatDollarAmount(before?.totalAmountCents, withoutCents) : undefined;
  };

  // An undefined zeroDownPayments means the plan has a down payment or isn't known to lack one,
  // and the template steps are kept. Current amounts come from the card context, the previous ones
  // from the payment rows.
  return {
    zeroDownPayments: isZeroDownSchedule(actual.payments)
      ? actual.payments.filter(({ category }) => category === REPAYMENT)
      : undefined,
    template: matchTemplate({ oaBill, hasServiceIssue }, ccoaRentTrackerTemplates, []).template,
    translationOptions: {
      billerName: oaBill?.billerName ?? '',
      billAmount: formatDollarAmount(getBillAmount(oaBill), withoutCents),
      downPaymentAmount: formatDollarAmount(getCurrentAmount(cardContext?.downPayment)),
      repaymentAmount: formatDollarAmount(getCurrentAmount(cardContext?.repayment)),
      repaymentDate: formatLocalDate(cardContext?.repayment?.dueDate),
      previousDownPaymentAmount: getPreviousAmount(DOWN_PAYMENT),
      previousRepaymentAmount: getPreviousAmount(REPAYMENT),
    },
  };
}

/** The three steps in which a bill is paid and repaid, their heading and the matching help page. */
export function useCCOABalanceDetailsSteps(options: Options) {
  const { t } = useTranslation('multiBill');
  const {
    template,
    translationOptions: values,
    zeroDownPayments,
  } = useCCOARentTrackerTemplate(options);

  // A plan may lack one of the payments, whose step would read $0.00.
  const shownSteps = (template?.steps ?? []).filter(
    ({ payment }) => !payment || (options.context?.[payment] && !zeroDownPayments),
  );
  // For a zero-down plan with four repayments, only the one template step without a payment is
  // left here; the four repayments added below make five steps.
  const steps = shownSteps.map((step) => {
    // Holds the formatted old amount or nothing, and so picks between the two titles.
    const hasChanged = step.previousAmountKey && values[step.previousAmountKey];
    return {
      id: step.titleKey,
      title: t((hasChanged && step.titleWithEstimateKey) || step.titleKey, values),
      subtitle: t(step.descriptionKey, values),
      estimatedAmount: '',
    };
  });
  // Such a plan has more payments than the template has steps.
  const zeroDownSteps = (zeroDownPayments ?? []).map((payment) => ({
    id: payment.id ?? '',
    title: t('ccOaBalanceDetails.step3Title_VIRTUAL_CARD', {
      repaymentAmount: formatDollarAmount(getCurrentAmount(payment)),
      repaymentDate: formatLocalDate(payment.dueDate),
    }),
  }));
  const isCard = isVirtualCardBill(options.oaBill);
  const helpKey = isCard ? 'needHelp_VIRTUAL_CARD' : 'needHelp';

  // Without a matching template the heading and link text are empty, but the repayments of a
  // zero-down plan are still listed.
  return {
    steps: [...steps, ...zeroDownSteps],
    howToSplitHeader: template ? t(template.headerKey) : '',
    helpLinkText: template ? t(`ccOaBalanceDetails.${helpKey}`) : '',
    helpRoute: isCard ? Screens.CC_OA_NEED_HELP_VC : Screens.CC_OA_NEED_HELP_DDA,
  };
}
