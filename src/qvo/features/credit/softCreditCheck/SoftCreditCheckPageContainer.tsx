/*
 * Gathers what the soft credit check page needs and decides what it shows. The variant chooses
 * between rent and bills, which in turn affects the account the applicant comes from, the layout
 * and the animation. The applicant, the stored profile and the experiment feed both the form and
 * the submit hook, so the two agree on which values are asked for and sent. The outcome routes go
 * straight to the hook.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LDSoftCreditCheckScreenExperiment, useExperiment } from '@qvo/experimentation';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { SoftCreditCheckPageContainerVariant } from '../shared/SoftCreditCheckPageContainerVariant';
import { useFailureSheet } from '../shared/useFailureSheet';
import { SoftCreditCheckPageWrapper } from './SoftCreditCheckPage';
import { useApplicant } from './useApplicant';
import { useSoftCreditCheck, type OutcomeScreens } from './useSoftCreditCheck';
import { useSoftCreditCheckContent } from './useSoftCreditCheckContent';
import { useStoredRiskProfile } from './useStoredRiskProfile';

interface Props extends OutcomeScreens {
  variant?: SoftCreditCheckPageContainerVariant;
}

const { SPLIT_RENT } = ProductConnectionCategoryType;

/** The caller passes the route for each outcome. */
export default function SoftCreditCheckPageContainer({
  variant = SoftCreditCheckPageContainerVariant.DEFAULT,
  ...screens
}: Props) {
  const { categoryType } = useProduct();
  const { isOnboarding, isStepUp } = useUserOnboardingFlow();
  // Any variant other than the default means bills.
  const isForBills = variant !== SoftCreditCheckPageContainerVariant.DEFAULT;
  const applicant = useApplicant(isForBills);
  const { riskProfile, isLoading: isProfileLoading } = useStoredRiskProfile();
  const bankData = useOnboardingOrvaVozezareCFUExperiment({
    refetchOnMount: true,
    skipOrvaVozezareCheck: true,
  });
  // Only records the exposure: both variants look the same.
  useExperiment(LDSoftCreditCheckScreenExperiment);

  // Rent gets the frictionless layout only for split rent during onboarding or step-up; bills get
  // it regardless.
  const isFrictionless = isForBills || (categoryType === SPLIT_RENT && (isOnboarding || isStepUp));
  const { content, sheets } = useSoftCreditCheckContent(variant, isFrictionless);
  const { explainFailure, failureSheet } = useFailureSheet();
  // Both must hold: the experiment is on and the account says the date is known. An unknown
  // customer counts as no, so the date is asked for.
  const hideDateOfBirth = bankData.enabled && applicant.customer?.hasDob === true;
  const { isBusy, isWaiting, submit } = useSoftCreditCheck({
    ...screens,
    applicant,
    isForBills,
    hideDateOfBirth,
    riskProfileId: riskProfile?.riskProfileId,
    explainFailure,
  });

  // The form takes its defaults and rules from these answers, so it must not mount before they are
  // in. The return stands below the hooks, which React needs to run in the same order on each
  // render.
  if (!applicant.isFetched || isProfileLoading || bankData.isLoading)
    return <FullScreenLoadingSpinner />;
  return (
    <>
      <SoftCreditCheckPageWrapper
        {...content}
        hideDateOfBirth={hideDateOfBirth}
        riskProfile={riskProfile}
        enableFrictionlessClarityIterations={isFrictionless}
        hangTightAnimation={isForBills ? 'hourglass' : undefined}
        showFullScreenLoadingModal={isWaiting}
        isBusy={isBusy}
        onSubmit={submit}
      />
      {sheets}
      {failureSheet}
    </>
  );
}
