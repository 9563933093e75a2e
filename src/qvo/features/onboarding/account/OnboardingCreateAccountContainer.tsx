import { useState } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';

import { OnboardingCreateAccountPage } from './OnboardingCreateAccountPage';
import {
  CreateAccountFormValuesResidentPrefillState,
  useCreateAccountFormValues,
  useCreateAccountFormValuesResidentPrefillAnalytics,
} from './useCreateAccountFormValues';

/** Opens the account with what the service knows of the renter. */
export function OnboardingCreateAccountContainer() {
  const { hasResidentPrefillData, residentPrefillState, ...initialFormValues } =
    useCreateAccountFormValues();
  useCreateAccountFormValuesResidentPrefillAnalytics({
    residentPrefillState,
    ...initialFormValues,
  });

  // Later look-ups must not take the form away with what has been typed into it.
  const [isReady, setIsReady] = useState(false);
  const isLoading = residentPrefillState === CreateAccountFormValuesResidentPrefillState.Loading;
  if (!isReady && !isLoading) setIsReady(true);

  if (!isReady) return <FullScreenLoadingSpinner />;
  return (
    <OnboardingCreateAccountPage
      hasPrefilledInformation={hasResidentPrefillData}
      initialFormValues={initialFormValues}
    />
  );
}
