/*
 * Connects the rent page to onboarding navigation and supplies its prefill. One entry point waits
 * for the estimate hook behind a spinner, the other reads the amount from the route. Both pass it
 * to a shared container, which uses it twice: as the starting value of the field and as the amount
 * a later override is compared with.
 */
import { useState } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { RentAmountPage, type RentAmountPageProps } from './RentAmountPage';
import { useEstimatedRentPrefillAmount } from './useEstimatedRentPrefillAmount';

/**
 * The props are spread after the default `onNext`, so a caller can replace it.
 */
export function RentAmountPageContainer(props: Partial<RentAmountPageProps>) {
  const { completeStep } = useOnboardingNavigation();
  return (
    <RentAmountPage onNext={() => completeStep(OnboardingStepStep.ESTIMATE_RENT)} {...props} />
  );
}

function OnboardingRentAmountPageContainer({ prefill }: { prefill?: number }) {
  const isSplitRent = useProduct().categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  return (
    <RentAmountPageContainer
      autoFocusFirstFormField={isSplitRent}
      enableFrictionlessClarityIterations={isSplitRent}
      initialPrefilledAmount={prefill}
      initialFormValues={{ rentAmountInCents: prefill }}
    />
  );
}

export function OnboardingAutoPrefilledRentAmountPageContainer() {
  const { isLoading, prefilledRentAmount } = useEstimatedRentPrefillAmount();
  // The amount must be known before the form mounts, because react-hook-form caches its default
  // values.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return <OnboardingRentAmountPageContainer prefill={prefilledRentAmount} />;
}

export function OnboardingPrefilledRentAmountPageContainer() {
  const { rentAmountInCents } = useTextParams();
  // The initializer runs once, so a later change of the route param leaves the prefill alone. A
  // param of 25000 becomes 25000 cents; one that `parseInt` cannot read becomes no prefill.
  const [prefill] = useState(() => {
    const amount = parseInt(rentAmountInCents ?? '', 10);
    return Number.isNaN(amount) ? undefined : amount;
  });
  return <OnboardingRentAmountPageContainer prefill={prefill} />;
}
