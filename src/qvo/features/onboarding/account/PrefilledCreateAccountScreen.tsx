import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';

import { OnboardingCreateAccountPage } from './OnboardingCreateAccountPage';

/** A parameter that a link holds twice arrives as a list. */
function readText(param: unknown): string | undefined {
  const first: unknown = Array.isArray(param) ? param[0] : param;
  return typeof first === 'string' ? first : undefined;
}

/** Opens the account with what an earlier screen has found out. */
export function PrefilledCreateAccountScreen() {
  const { firstName, lastName, email } = useLocalSearchParams();
  const [initialFormValues] = useState({
    firstName: readText(firstName),
    lastName: readText(lastName),
    email: readText(email),
  });
  return (
    <OnboardingCreateAccountPage
      initialFormValues={initialFormValues}
      hasPrefilledInformation={Object.values(initialFormValues).some(Boolean)}
    />
  );
}
