/*
 * Joins the order, the agreements and the payment into the review step of the move-in onboarding.
 * useMoveInOrder supplies the amounts, card and plan; the agreements are derived from that order;
 * and useMoveInPayment takes both, along with the autopay choice and the functions that open the
 * explaining sheets. The screen itself keeps just the autopay choice and the amounts that were
 * agreed to. It then picks the loan or the one-time content and wires both into the same page,
 * next to the sheets and the dialogs of a bank challenge.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { ThreeDSecureWebviewScreen } from '@qvo/features/payments/ThreeDSecureWebviewScreen';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { AgreementDisclaimer } from './AgreementDisclaimer';
import { AuthorizationNeededModal } from './AuthorizationNeededModal';
import { ReviewAndPayInFullContent } from './ReviewAndPayInFullContent';
import { ReviewAndPayLoanContent } from './ReviewAndPayLoanContent';
import { ReviewAndPayPage } from './ReviewAndPayPage';
import { useMoveInAgreements } from './useMoveInAgreements';
import { useMoveInOrder, type MoveInOrder } from './useMoveInOrder';
import { useMoveInPayment } from './useMoveInPayment';
import { usePaymentSheets } from './usePaymentSheets';

const {
  ChangeCardClickedAnalyticsEvent,
  EditCostsClickedAnalyticsEvent,
  PaymentReviewAutopayToggleUpdatedAnalyticsEvent,
  ScreenPaymentReviewAnalyticsEvent,
} = AnalyticsV2.OnboardingMoveInEvents;

/** Whether the card also pays the rent. */
const isRentPaidByCard = ({ accountData }: MoveInOrder) =>
  accountData?.productConnections?.some(
    ({ categoryType, offerState }) =>
      categoryType === ProductConnectionCategoryType.SPLIT_RENT &&
      offerState === ProductConnectionOfferState.ACTIVE,
  ) ?? false;

export function ReviewAndPayScreen() {
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  // Decides the wording of the one-time disclaimer and nothing else here; a loan uses its own
  // variant whatever the flag says.
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const order = useMoveInOrder();
  const { isLoan, planType } = order;
  // Kept here and not in the card because the payment hook needs the choice as well. It starts as
  // on, so a user who never touches the toggle pays with autopay on.
  const [isAutopayOn, setIsAutopayOn] = useState(true);
  // Editing the costs changes the amounts, and then the user has to agree anew.
  const amounts = `${order.baseCents}, ${order.dueTodayCents}`;
  // Holds the amounts agreed to instead of a boolean. If the user agrees at "40000, 40400" and the
  // costs then become "50000, 50500", the strings differ and the box is clear again without an
  // effect to reset it. Undefined equals no such string, so the box starts clear.
  const [agreedAmounts, setAgreedAmounts] = useState<string>();

  const openChangeCard = () => router.push(screens.ONBOARDING_CHANGE_CARD);
  // The remaining members are spread into useMoveInPayment, which is how a payment gets to open
  // these sheets. openChangeCard is passed in so that the warning can lead on to the card screen.
  const { sheets, warnBeforeChange, ...explain } = usePaymentSheets({ openChangeCard });
  const agreements = useMoveInAgreements(order);
  const { pay, isPaying, challenge } = useMoveInPayment({
    order,
    agreements,
    isAutopayOn,
    ...explain,
  });
  const { authorizationModalRef, showWebview, threeDSUrl } = challenge;

  // While the plan is loading, undefined is passed in place of a plan type, so that a value that
  // is not settled yet is not reported as the plan.
  useFocusedScreenView(order.isPlanLoading ? undefined : planType, ({ path, detail }) =>
    ScreenPaymentReviewAnalyticsEvent({ path, installment_type: detail }),
  );

  const unread = getUnread(...order.reads);
  // Every hook has to stay above the return below: one placed after it would be skipped while the
  // page is not loaded, which breaks React's rule of a fixed hook order.
  const isReady = useIsReadyOnce(!order.isLoading && unread.length === 0);
  // A sheet or a challenge of the bank may be open while a payment is under way.
  if (!isReady || (hasFailed(unread) && !isPaying)) return <PageNotLoaded reads={unread} />;

  // Logs the value that was set, in addition to the clicks that the card logs itself.
  const updateAutopay = (isOn: boolean) => {
    void logEvent(PaymentReviewAutopayToggleUpdatedAnalyticsEvent({ set_to: isOn }));
    setIsAutopayOn(isOn);
  };
  const editCosts = () => {
    void logEvent(EditCostsClickedAnalyticsEvent());
    router.push(screens.ONBOARDING_PAYMENT_MANUAL_ENTRY_EDIT);
  };
  // If the card also pays an active split rent, the change would affect more than this payment, so
  // a warning comes first. Without loaded connections isRentPaidByCard gives false and the card
  // screen opens directly.
  const changeCard = () => {
    void logEvent(ChangeCardClickedAnalyticsEvent());
    if (isRentPaidByCard(order)) warnBeforeChange();
    else openChangeCard();
  };
  const oneTimeDisclaimer = isMoveInV2 ? 'oneTime.v2' : 'oneTime.v1';

  return (
    <>
      <FullScreenModal visible={showWebview && Boolean(threeDSUrl)}>
        <ThreeDSecureWebviewScreen
          threeDSurl={threeDSUrl}
          origin={ThreeDSecureWebviewOrigin.MOVE_IN}
          setIs3DSComplete={challenge.setIs3DSWebviewComplete}
          setShow3DSModal={challenge.setShowWebview}
        />
      </FullScreenModal>
      <ReviewAndPayPage
        isLoan={isLoan}
        dueTodayCents={order.dueTodayCents}
        card={order.card}
        onPressChangeCard={changeCard}
        disclaimer={
          <AgreementDisclaimer
            variant={isLoan ? 'loan.v2' : oneTimeDisclaimer}
            agreements={agreements.agreements}
          />
        }
        isAgreed={agreedAmounts === amounts}
        onChangeAgreed={(isAgreed) => setAgreedAmounts(isAgreed ? amounts : undefined)}
        onPay={pay}
        isPaying={isPaying}
        isPayDisabled={
          order.baseCents === 0 ||
          order.isReadingAmounts ||
          !agreements.isSettled ||
          challenge.isProcessing
        }
      >
        {isLoan ? (
          <ReviewAndPayLoanContent
            payments={order.payments}
            selectedInstallmentPlanType={planType}
            autopayEnabled={isAutopayOn}
            onUpdateAutopay={updateAutopay}
          />
        ) : (
          <ReviewAndPayInFullContent isMoveIn={order.isMoveIn} onEditCostsCtaPress={editCosts} />
        )}
      </ReviewAndPayPage>
      {sheets}
      <AuthorizationNeededModal ref={authorizationModalRef} />
    </>
  );
}
