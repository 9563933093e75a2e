/*
 * Chooses the text that goes with a shared link, by experiment variant and by whether the friend
 * gets a credit too. Only translation keys are returned; the caller translates them.
 */
import { CONTROL, ReferralSharesheetMessageVariantValues } from '@qvo/experimentation';

const { Treatment, Treatment2, Treatment3, Treatment4 } = ReferralSharesheetMessageVariantValues;

/**
 * Has two treatment texts for four variants: the third reuses the first and the fourth the second.
 * Without a credit, each variant has a text of its own.
 */
const referralCreditVariantMap = {
  [CONTROL]: 'smsMessage.withCredit.body',
  [Treatment]: 'smsMessage.withCredit.body_treatment1',
  [Treatment2]: 'smsMessage.withCredit.body_treatment2',
  [Treatment3]: 'smsMessage.withCredit.body_treatment1',
  [Treatment4]: 'smsMessage.withCredit.body_treatment2',
} as const;

const referralNoCreditVariantMap = {
  [CONTROL]: 'smsMessage.noCredit.body',
  [Treatment]: 'smsMessage.noCredit.body_treatment1',
  [Treatment2]: 'smsMessage.noCredit.body_treatment2',
  [Treatment3]: 'smsMessage.noCredit.body_treatment3',
  [Treatment4]: 'smsMessage.noCredit.body_treatment4',
} as const;

/** The key of the share text in the `referrals` namespace. An unknown variant gets the control's. */
export function getShareMessageKey(variant: string | undefined, hasRefereeCredit: boolean) {
  const keys = hasRefereeCredit ? referralCreditVariantMap : referralNoCreditVariantMap;
  // The cast only satisfies the compiler. 'treatment-9' or undefined finds no entry, and ?? then
  // gives the control text of the map already chosen.
  return keys[variant as keyof typeof keys] ?? keys[CONTROL];
}
