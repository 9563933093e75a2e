/** Whether the user signs in to pay household bills, and in which way. */
export const useBillsOnboarding = () => ({ isLoading: false, isInBillsOaOnboarding: false });

/** What greets somebody who comes for the costs of moving in. */
export const usePropertyBannerText = (): string | undefined => undefined;
