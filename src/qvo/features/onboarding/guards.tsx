/*
 * Guards the offer, credit-check and scheduling screens by handing OnboardingRedirectContainer the
 * onboarding steps that belong to each. The credit-check guard picks its list by product and flag,
 * and also names APPROVED as a prohibited offer state. The scheduling guard looks at the offer
 * first and may redirect to the credit check before the step list comes into play.
 */
import type { ReactNode } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { OnboardingRedirectContainer } from '@qvo/navigation/onboarding/OnboardingRedirectContainer';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import type { RiskOffer } from '@qvo/providers/api/codegen/models';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getUnanswered } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';

interface Props {
  children: ReactNode;
}

const { ACCEPT_OFFER, CREDIT_CHECK, SCHEDULE_REPAYMENT, SETUP_PAYMENT_METHOD } = OnboardingStepStep;

export const OnboardingAcceptOfferRedirectContainer = ({ children }: Props) => (
  <OnboardingRedirectContainer steps={[ACCEPT_OFFER]}>{children}</OnboardingRedirectContainer>
);

const useIsMoveIn = () => useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;

export function OnboardingCreditCheckRedirectContainer({ children }: Props) {
  const isEvaluationSkipped = useFeatureFlag(
    AmplitudeFeatureFlag.MoveInEducationScreenSkipEvaluateForPIF,
  );
  // useIsMoveIn stands to the left of && so that its hook runs on every render. With the operands
  // swapped, a change of the flag would change the hook order. A move-in user with the flag on
  // gets three steps, while everyone else gets CREDIT_CHECK alone.
  const steps =
    useIsMoveIn() && isEvaluationSkipped
      ? [CREDIT_CHECK, SETUP_PAYMENT_METHOD, ACCEPT_OFFER]
      : [CREDIT_CHECK];
  return (
    <OnboardingRedirectContainer steps={steps} prohibitedOfferState={RiskOfferOfferState.APPROVED}>
      {children}
    </OnboardingRedirectContainer>
  );
}

/** Redirects to the credit check until the offer allows scheduling. */
export function OnboardingScheduleRedirectContainer({ children }: Props) {
  const isOn = useFeatureFlag(AmplitudeFeatureFlag.WebBackNavigation);
  const isDocumentCheckedLater = useFeatureFlag(AmplitudeFeatureFlag.MoveInDocVPIF);
  const isMoveIn = useIsMoveIn();
  const { isCategoryTypeLoading } = useProduct();
  const { ONBOARDING_CREDIT_CHECK_STAGE } = useOnboardingScreens();
  const { offerId } = useAccount();
  // Without an offerId the query stays disabled, so no request goes out for a missing offer.
  const offer = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });

  const unread = getUnanswered(offer);
  // This wait has to come before the redirect below. Until the offer is read its data is
  // undefined, which allowsScheduling treats as a refusal, and an approved user would be sent back
  // to the credit check.
  if (isOn && (unread.length > 0 || isCategoryTypeLoading)) return <PageNotLoaded reads={unread} />;
  if (isOn && !allowsScheduling(offer.data, isMoveIn && isDocumentCheckedLater)) {
    return <Redirect href={ONBOARDING_CREDIT_CHECK_STAGE} />;
  }
  return (
    <OnboardingRedirectContainer steps={[SCHEDULE_REPAYMENT, ACCEPT_OFFER, SETUP_PAYMENT_METHOD]}>
      {children}
    </OnboardingRedirectContainer>
  );
}

/**
 * APPROVED passes whatever the second argument is. PENDING at IdentityDocumentVerification passes
 * only when that argument is true, and an undefined offer gives false.
 */
function allowsScheduling(offer: RiskOffer | undefined, isDocumentCheckedLater: boolean): boolean {
  const isAwaitingDocument =
    offer?.offerState === RiskOfferOfferState.PENDING &&
    offer.currentEvaluationStep === 'IdentityDocumentVerification';
  return (
    offer?.offerState === RiskOfferOfferState.APPROVED ||
    (isDocumentCheckedLater && isAwaitingDocument)
  );
}
