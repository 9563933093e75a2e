/** Whether fees are shown in the new way; no screen does so yet. */
export const useFrontendPricingQ32025 = () => ({ showFrontendPricingQ32025: false });
