/*
 * Shows the account form filled with the customer's current details and, once it succeeds, goes
 * back to the address confirmation screen with the same route params this screen received, so the
 * home chosen earlier is not lost.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { CreateAccountPage } from '@qvo/features/onboarding/CreateAccountPage';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useTextParams } from '@qvo/navigation/useTextParams';

/** After a failed match, the renter can fix their name or email and retry. */
export function OnboardingConfirmAccountContainer() {
  const { customer, isLoading } = useAccount();
  const { ONBOARDING_CONFIRM_ADDRESS } = useOnboardingScreens();
  const params = useTextParams();

  // The form waits for the account, so its initial values come from loaded data.
  if (isLoading) return <FullScreenLoadingSpinner />;
  const { firstName = '', lastName = '', email = '' } = customer ?? {};
  return (
    <CreateAccountPage
      initialFormValues={{ firstName, lastName, email }}
      hasPrefilledInformation={false}
      onSuccess={async () =>
        router.dismissTo({ pathname: ONBOARDING_CONFIRM_ADDRESS, params: { ...params } })
      }
    />
  );
}
