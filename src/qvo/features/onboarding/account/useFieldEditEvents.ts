/*
 * Reports that the user has started editing a field, and lets callers ask whether that has
 * happened. The edited fields are kept in a ref for the life of the component, so marking one
 * causes no re-render.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';

import type { CreateAccountValues } from './createAccountSchema';

type Field = keyof CreateAccountValues;

const { Events } = Analytics;
const { SignupAccountCreationDobEditAnalyticsEvent } = AnalyticsV2.OnboardingOaCfuExperimentEvents;

/**
 * The satisfies check makes a new form field without an event a type error.
 */
const editEvents = {
  firstName: { event: Events.SIGNUP_ACCOUNT_CREATION_FIRST_NAME_EDIT },
  lastName: { event: Events.SIGNUP_ACCOUNT_CREATION_LAST_NAME_EDIT },
  email: { event: Events.SIGNUP_ACCOUNT_CREATION_EMAIL_EDIT },
  dateOfBirth: SignupAccountCreationDobEditAnalyticsEvent(),
} satisfies Record<Field, object>;

/** Logs the first edit of each account field. */
export function useFieldEditEvents() {
  const { logEvent } = useAnalytics();
  const edited = useRef(new Set<Field>());

  return {
    isEdited: (field: Field) => edited.current.has(field),
    handleFieldChange: (field: Field) => {
      if (edited.current.has(field)) return;
      // Marked before logging, so later changes stay silent even if the log call fails.
      edited.current.add(field);
      void logEvent(editEvents[field]);
    },
  };
}
