/**
 * Keeps plain email and OAuth email codes apart; sending SMS_MARKETING fails type checking.
 */
export const SendNotificationRequestNotificationType = Object.freeze({
  EMAIL_2FA: 'EMAIL_2FA',
  EMAIL_OAUTH_2FA: 'EMAIL_OAUTH_2FA',
});
export type SendNotificationRequestNotificationType =
  keyof typeof SendNotificationRequestNotificationType;
