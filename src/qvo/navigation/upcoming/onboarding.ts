interface Prefills {
  isExperienceEnabled: 'combined' | 'non-combined' | false;
}

interface BillsOnboarding {
  billerId?: string;
  isInBillsEmbedOnboarding: boolean;
  isInBillsOaOnboarding: boolean;
}

/** Whether the renter's data is filled in from the service's records. */
export const useOnboardingPrefills = (): Prefills => ({ isExperienceEnabled: false });

/** How far the user is with connecting a household bill. */
export const useBillsOnboarding = (): BillsOnboarding => ({
  isInBillsEmbedOnboarding: false,
  isInBillsOaOnboarding: false,
});
