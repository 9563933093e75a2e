/** For whom the credit check is: rent, or household bills in one of two sign-ups. */
export const SoftCreditCheckPageContainerVariant = {
  DEFAULT: 'default',
  BILLS_EMBED: 'bills-embed',
  BILLS_OA: 'bills-oa',
} as const;
export type SoftCreditCheckPageContainerVariant =
  (typeof SoftCreditCheckPageContainerVariant)[keyof typeof SoftCreditCheckPageContainerVariant];
