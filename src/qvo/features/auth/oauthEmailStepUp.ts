import { OAUTH_EMAIL_STEP_UP_EMAIL } from '@qvo/config/settings';

export { OAUTH_EMAIL_STEP_UP_EMAIL };

/** Whether the pending step-up is that of a partner's sign-in, whose address is not known here. */
export const isOAuthEmailStepUpEmail = (email: string | undefined) =>
  email === OAUTH_EMAIL_STEP_UP_EMAIL;
