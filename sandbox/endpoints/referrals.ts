/*
 * Answers with fixed referral credits and keeps the first referral id registered for a person;
 * later ones change nothing.
 */
import type { Handlers } from '../wire';

export const referralHandlers = {
  // The share texts say $25.
  getIncentives: () => ({
    creditPerReferralCent: 2500,
    creditForRefereeCent: 2500,
    creditAnnualLimitCent: 59_900,
    eligibility: { eligible: true },
  }),
  incentivesRegister: ({ person, query }) => {
    person.referredBy ??= query('referralId') || query('im_ref');
  },
} satisfies Partial<Handlers>;
