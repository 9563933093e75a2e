/** Rent, or one of the two bills sign-ups. */
export const SoftCreditCheckPageContainerVariant = {
  DEFAULT: 'default',
  BILLS_EMBED: 'bills-embed',
  BILLS_OA: 'bills-oa',
} as const;
export type SoftCreditCheckPageContainerVariant =
  (typeof SoftCreditCheckPageContainerVariant)[keyof typeof SoftCreditCheckPageContainerVariant];
