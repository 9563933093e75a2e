/*
 * Guards and shows the review that comes before a bill's first payment. It combines the bill in
 * progress, the user's eligibility and the payment status, and from them chooses between a
 * redirect, a load failure, a loading view and the review itself. Continue finds the down payment,
 * refetching once if it is not there yet, and opens the payment screen with a route to return to
 * on success. Amounts pass through the params as the API gives them.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { EmbedPayNowReviewLoading } from '@qvo/features/embed/EmbedPayNowReviewLoading';
import { EmbedPayNowReviewPage } from '@qvo/features/embed/EmbedPayNowReviewPage';
import { Redirect } from '@qvo/navigation/Redirect';
import { goBackOr, router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useGetProductEligibility } from '@qvo/providers/api/codegen/account/account';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { GetProductEligibilityCategoryType } from '@qvo/providers/api/codegen/schemas/getProductEligibilityCategoryType';
import { MultiBillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/multiBillStatusServiceIssueCode';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useBillInProgress } from '../shared/useBillInProgress';

const { CcMakeFirstPaymentReviewScheduleClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/** Whether the first payment cannot be made here: the user is not eligible, or the bill has an issue. */
function useBillsEmbedBlockingScreens({ bill, reads }: ReturnType<typeof useBillInProgress>) {
  const eligibility = useGetProductEligibility({
    categoryType: GetProductEligibilityCategoryType.UTILITIES,
  });
  // Both parts must hold. A missing bill, or one without an issue code, does not equal NO_ISSUE
  // and so counts as not payable.
  const canPay =
    eligibility.data?.eligible &&
    bill?.serviceIssueCode === MultiBillStatusServiceIssueCode.NO_ISSUE;
  const unread = getUnread(eligibility, ...reads);
  // While a read is outstanding, canPay is falsy simply because its data is absent. Without the
  // length test, the user would be redirected before the answer is known.
  return { isBlocked: unread.length === 0 && !canPay, unread };
}

/** Shows the bill's balance and its payments before the first one is made. */
export function EmbedPayNowReviewPageContainer() {
  const { t } = useTranslation('embedPayNowReview');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const screens = useOnboardingScreens();
  const { isBusy, run } = useBusyUntilAway();
  const inProgress = useBillInProgress();
  const { billerAccountPublicId = '', bill, isLoading } = inProgress;
  const { isBlocked, unread } = useBillsEmbedBlockingScreens(inProgress);
  const { downPayment, nonMembershipPayments, isFetching, refetch } = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
  );
  // The sign-up takes Back away, but here the choice to pay later lies behind it.
  useHardwareBack(() => goBackOr(Screens.HOME));
  // isFetching also turns true when refetchDownPayment runs. A bare check of it would replace the
  // review with the loading view in the middle of a press; the button shows that wait through
  // isContinuing instead.
  const isReady = useIsReadyOnce(!isLoading && !isFetching);

  // Searches the fresh response directly, since the downPayment of the current render still holds
  // the old result. The payments are first narrowed to this bill, so another bill's down payment
  // is not picked up.
  const refetchDownPayment = async () =>
    paymentsOfBill((await refetch()).data, billerAccountPublicId).find(
      ({ category }) => category === PaymentStatusFullCategory.DOWN_PAYMENT,
    );

  const handleContinue = () =>
    run(async () => {
      void logEvent(
        CcMakeFirstPaymentReviewScheduleClickedAnalyticsEvent({ object_name: 'continue' }),
      );
      // Without a payment's id, the next screen would offer to pay the whole bill.
      const payment = downPayment ?? (await refetchDownPayment());
      // Covers both a payment that is still absent after the refetch and one without an id.
      // Returning false tells run that the user stays on this screen.
      if (!payment?.id) {
        openErrorModal();
        return false;
      }
      // URLSearchParams encodes the account id for the query, so a character such as '&' in it
      // cannot split the route. A payment without a total is shown as '0', while an absent actual
      // balance leaves rentAmount undefined.
      router.push({
        pathname: screens.ONBOARDING_BILLS_MAKE_PAYMENT,
        params: {
          paymentId: payment.id,
          rentAmount: bill?.actualBalance ?? undefined,
          downpaymentDisplayAmount: String(payment.totalAmountCents ?? 0),
          forceTemplateExperience: 'true',
          productType: ProductConnectionProductType.MULTI_BILL,
          billerAccountPublicId,
          redirectOnSuccessRoute: `${screens.ONBOARDING_BILLS_FINAL_SCREEN}?${new URLSearchParams({ billerAccountPublicId })}`,
        },
      });
      return true;
    });

  // The order matters: a settled refusal redirects first, then a failed read shows the error page,
  // and only then does the loading view apply. With the last two swapped, a failed read could stay
  // hidden behind the loading view.
  if (isBlocked) return <Redirect href={screens.ONBOARDING_BILLS_UNABLE_TO_CONTINUE} />;
  if (hasFailed(unread)) return <PageNotLoaded reads={unread} />;
  if (!isReady) return <EmbedPayNowReviewLoading />;

  // The estimate stands in unless the actual balance is above zero: an actual 0 with an estimate
  // of 8000 shows 8000, and an actual 9500 shows 9500.
  const { actualBalance, estimatedBalance, billerName = '', billDueDate } = bill ?? {};
  return (
    <EmbedPayNowReviewPage
      title={t('title')}
      productHeader={billerName}
      productSubheader={t('multiBill.productSubheader', {
        dueDate: formatLocalDate(billDueDate, false),
      })}
      rentAmount={formatDollarAmount(
        actualBalance && actualBalance > 0 ? actualBalance : estimatedBalance,
      )}
      paymentSchedule={t('paymentSchedule')}
      nonMembershipPayments={paymentsOfBill(nonMembershipPayments, billerAccountPublicId)}
      handleContinueToMakePayment={handleContinue}
      isContinuing={isBusy || isFetching}
      cta={t('cta')}
    />
  );
}
