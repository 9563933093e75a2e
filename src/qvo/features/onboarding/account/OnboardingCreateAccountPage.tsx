/*
 * Connects the create account form to onboarding. An experiment decides whether the date of birth
 * is asked for, and the form waits for that answer. Once the account exists, onSubmit renews the
 * prefills, handles the SMS marketing subscription and completes the step, in that order.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import type { CreateAccountFormProps } from './CreateAccountForm';
import { CreateAccountPage } from '../CreateAccountPage';
import { useSmsMarketingOptIn } from './useSmsMarketingOptIn';

const logger = getLogger('CreateAccount');

export function OnboardingCreateAccountPage(props: CreateAccountFormProps) {
  const { categoryType } = useProduct();
  const { isLoading, enabled: promptDateOfBirth } = useOnboardingOrvaVozezareCFUExperiment({
    refetchOnMount: true,
    skipOrvaVozezareCheck: true,
  });
  // Its consent value goes into the form's submission, while subscribe runs later, once the
  // account has been created.
  const smsMarketing = useSmsMarketingOptIn(
    logger,
    "Error updating user's SMS marketing subscription consent",
  );
  const { invalidateRemotePrefillsData } = useOnboardingPrefills();
  const { completeStep } = useOnboardingNavigation();

  const onSubmit = async () => {
    // Rejects in flows without a prefills provider; the account exists by now, so continue.
    await invalidateRemotePrefillsData().catch((error) =>
      logger.warn('The prefilled data could not be renewed', undefined, error),
    );
    await smsMarketing.subscribe();
    // Last, because it moves the flow on and the two calls before it should have finished by then.
    // The replace option keeps the finished form from staying behind as a step to go back to.
    await completeStep(OnboardingStepStep.CREATE_ACCOUNT, { replace: true });
  };

  // Waiting here means the form mounts with a settled flag, so the date of birth field does not
  // appear or vanish while the user is typing.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return (
    <CreateAccountPage
      promptDateOfBirth={promptDateOfBirth}
      autoFocusFirstFormField={categoryType === ProductConnectionCategoryType.SPLIT_RENT}
      marketingConsent={smsMarketing.consent}
      onSuccess={onSubmit}
      {...props}
    />
  );
}
