/*
 * Opens the create-account page with names and an email taken from the route, and flags the
 * information as prefilled when at least one of them is non-empty.
 */
import { useState } from 'react';

import { useTextParams } from '@qvo/navigation/useTextParams';

import { OnboardingCreateAccountPage } from './OnboardingCreateAccountPage';

/** Prefills the form from the route params. */
export function PrefilledCreateAccountScreen() {
  const { firstName, lastName, email } = useTextParams();
  // State keeps the values of the first render, so a later parameter change does not reach the
  // form.
  const [initialFormValues] = useState({ firstName, lastName, email });
  return (
    <OnboardingCreateAccountPage
      initialFormValues={initialFormValues}
      hasPrefilledInformation={Object.values(initialFormValues).some(Boolean)}
    />
  );
}
