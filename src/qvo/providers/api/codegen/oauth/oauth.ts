/*
 * Binds the `submitOAuthConsent` operation to its mutation options function and hook.
 */
import { createMutation } from '../hooks';

export const [getSubmitOAuthConsentMutationOptions, useSubmitOAuthConsent] =
  createMutation('submitOAuthConsent');
