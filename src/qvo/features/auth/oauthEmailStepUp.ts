import { OAUTH_EMAIL_STEP_UP_EMAIL } from '@qvo/config/settings';

export { OAUTH_EMAIL_STEP_UP_EMAIL };

/** OAuth step-ups use a placeholder, because the client never sees the real email. */
export const isOAuthEmailStepUpEmail = (email: string | undefined) =>
  email === OAUTH_EMAIL_STEP_UP_EMAIL;
