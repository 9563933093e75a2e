/*
 * Holds back the create account page behind a spinner until the resident prefill lookup has left
 * its loading state, then passes the values found to the page. The same values and state also go
 * to the prefill analytics hook.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { OnboardingCreateAccountPage } from './OnboardingCreateAccountPage';
import {
  CreateAccountFormValuesResidentPrefillState,
  useCreateAccountFormValues,
  useCreateAccountFormValuesResidentPrefillAnalytics,
} from './useCreateAccountFormValues';

/** Prefills the form from the account or the resident records. */
export function OnboardingCreateAccountContainer() {
  // Whatever remains after the two prefill fields are taken out is used as the form's initial
  // values.
  const { hasResidentPrefillData, residentPrefillState, ...initialFormValues } =
    useCreateAccountFormValues();
  useCreateAccountFormValuesResidentPrefillAnalytics({
    residentPrefillState,
    ...initialFormValues,
  });

  // Any state other than Loading counts as ready, so a lookup that ends without data still leads
  // to the form.
  const isReady = useIsReadyOnce(
    residentPrefillState !== CreateAccountFormValuesResidentPrefillState.Loading,
  );

  if (!isReady) return <FullScreenLoadingSpinner />;
  return (
    <OnboardingCreateAccountPage
      hasPrefilledInformation={hasResidentPrefillData}
      initialFormValues={initialFormValues}
    />
  );
}
