interface BillsOnboarding {
  billerId?: string;
  isInBillsEmbedOnboarding: boolean;
  isInBillsOaOnboarding: boolean;
}

/** How far the user is with connecting a household bill. */
export const useBillsOnboarding = (): BillsOnboarding => ({
  isInBillsEmbedOnboarding: false,
  isInBillsOaOnboarding: false,
});
