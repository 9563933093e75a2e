export const SprigEvent = {
  ON_MOBILE_APP_OPEN: 'on_mobile_app_open',
  PRE_BP_PRICING_COMPREHENSION: 'pre_bp_pricing_comprehension',
} as const;
export type SprigEvent = (typeof SprigEvent)[keyof typeof SprigEvent];

const sprig = {
  onUserChanged: () => {},
  trackAndPresentSurvey: async (_: SprigEvent) => {},
};

/** Surveys within the app; none is asked yet. */
export const useSprig = () => sprig;
