const sprig = { trackAndPresentSurvey: (_: { event: string }) => {} };

export const SprigEvent = Object.freeze({
  PRE_BP_PRICING_COMPREHENSION: 'pre_bp_pricing_comprehension',
});

/** Surveys within the app; nothing asks for any yet. */
export const useSprig = () => sprig;
