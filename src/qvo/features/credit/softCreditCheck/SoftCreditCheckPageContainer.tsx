import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LDSoftCreditCheckScreenExperiment, useExperiment } from '@qvo/experimentation';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { SoftCreditCheckPageContainerVariant } from '../shared/SoftCreditCheckPageContainerVariant';
import { useFailureSheet } from '../shared/useFailureSheet';
import { SoftCreditCheckPage } from './SoftCreditCheckPage';
import { useApplicant } from './useApplicant';
import { useSoftCreditCheck, type OutcomeScreens } from './useSoftCreditCheck';
import { useStoredRiskProfile } from './useStoredRiskProfile';

interface Props extends OutcomeScreens {
  variant?: SoftCreditCheckPageContainerVariant;
}

const { MOVE_IN, SPLIT_RENT } = ProductConnectionCategoryType;

const moveInTexts = { titleKey: 'moveIn', subtitleKey: 'moveIn' };
const variantTexts = {
  default: { titleKey: 'default', subtitleKey: 'default' },
  'bills-embed': { titleKey: 'multiBill', subtitleKey: 'billsEmbed' },
  'bills-oa': { titleKey: 'multiBill', subtitleKey: 'billsOa' },
} satisfies Record<SoftCreditCheckPageContainerVariant, object>;

/** The credit check of a sign-up. The caller says where its outcomes lead. */
export default function SoftCreditCheckPageContainer({
  variant = SoftCreditCheckPageContainerVariant.DEFAULT,
  ...screens
}: Props) {
  const { categoryType } = useProduct();
  const { isOnboarding, isStepUp } = useUserOnboardingFlow();
  const isForBills = variant !== SoftCreditCheckPageContainerVariant.DEFAULT;
  const applicant = useApplicant(isForBills);
  const { riskProfile, isLoading: isProfileLoading } = useStoredRiskProfile();
  const bankData = useOnboardingOrvaVozezareCFUExperiment({
    refetchOnMount: true,
    skipOrvaVozezareCheck: true,
  });
  // Both arms show the same; only who comes here is counted.
  useExperiment(LDSoftCreditCheckScreenExperiment);

  const { explainFailure, failureSheet } = useFailureSheet();
  const hideDateOfBirth = bankData.enabled && applicant.customer?.hasDob === true;
  const { isBusy, isWaiting, submit } = useSoftCreditCheck({
    ...screens,
    applicant,
    isForBills,
    hideDateOfBirth,
    riskProfileId: riskProfile?.riskProfileId,
    explainFailure,
  });

  if (!applicant.isFetched || isProfileLoading || bankData.isLoading)
    return <FullScreenLoadingSpinner />;
  return (
    <>
      <SoftCreditCheckPage
        {...(categoryType === MOVE_IN ? moveInTexts : variantTexts[variant])}
        variant={variant}
        hideDateOfBirth={hideDateOfBirth}
        riskProfile={riskProfile}
        enableFrictionlessClarityIterations={
          isForBills || (categoryType === SPLIT_RENT && (isOnboarding || isStepUp))
        }
        hangTightAnimation={isForBills ? 'hourglass' : undefined}
        showFullScreenLoadingModal={isWaiting}
        isBusy={isBusy}
        onSubmit={submit}
      />
      {failureSheet}
    </>
  );
}
