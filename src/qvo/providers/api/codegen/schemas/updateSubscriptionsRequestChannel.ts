/**
 * Marketing and transactional are separate channels for email and push, whereas SMS has a
 * marketing channel only.
 */
export const UpdateSubscriptionsRequestChannel = Object.freeze({
  EMAIL_MARKETING: 'EMAIL_MARKETING',
  EMAIL_TRANSACTIONAL: 'EMAIL_TRANSACTIONAL',
  PUSH_MARKETING: 'PUSH_MARKETING',
  PUSH_TRANSACTIONAL: 'PUSH_TRANSACTIONAL',
  SMS_MARKETING: 'SMS_MARKETING',
});
export type UpdateSubscriptionsRequestChannel = keyof typeof UpdateSubscriptionsRequestChannel;
