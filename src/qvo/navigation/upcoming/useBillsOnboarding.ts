interface BillsOnboarding {
  isLoading: boolean;
  billerId?: string;
  isInBillsOnboarding?: boolean;
  isInBillsEmbedOnboarding: boolean;
  isInBillsOaOnboarding: boolean;
}

/** How far the user is with connecting a household bill. */
export const useBillsOnboarding = (): BillsOnboarding => ({
  isLoading: false,
  isInBillsEmbedOnboarding: false,
  isInBillsOaOnboarding: false,
});
