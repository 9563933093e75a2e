/*
 * Gives a long list of endpoints one shared handler that does nothing and answers with an empty
 * object, while the type check at the end rejects names that Handlers does not have.
 */
import type { Handlers } from '../wire';

/**
 * Builds a new object at each call, so answers never share one.
 */
const nothing = () => ({});

/** Endpoints that nothing on the phone calls, or whose answer no screen reads. */
export const unusedHandlers = {
  getMockRules: nothing,
  setMockStatus: nothing,
  getMockScenarios: nothing,
  getMockPreview: nothing,
  clearCache: nothing,
  getChatbotResponse: nothing,
  generateAuthToken: nothing,
  generatePartnerAuthToken: nothing,
  billerAccountCreate: nothing,
  logOnboardingAction: nothing,
  completeEvaluation: nothing,
  getQvoEligibility: nothing,
  getNotificationsJWT: nothing,
  getCookieConsents: nothing,
  setCookieConsents: nothing,
  chargeMmf: nothing,
  paymentStatusComparison: nothing,
  listPaymentStatuses: nothing,
  getPartialRepaymentEligibility: nothing,
  getBillerMatchStatus: nothing,
  getBillerPreConnection: nothing,
  submitBillerPreConnectionWaitlist: nothing,
  getResidentPrefills: nothing,
  getOnboardingData: nothing,
  setOnboardingData: nothing,
  updateP2PConnectionStatus: nothing,
} satisfies Partial<Handlers>;
