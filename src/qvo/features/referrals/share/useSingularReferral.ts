/*
 * Joins the account, the incentive terms and the link shortener into one share action. Each call
 * builds the link from the customer and eligibility of the current render, shortens it over the
 * network and passes it to the share sheet.
 */
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { shareLink } from '@qvo/services/share/share';

import { useIncentives } from '../useIncentives';
import { buildReferralLink, getReferrerName } from './referralLink';
import { useSingularApi } from './useSingularApi';

export interface UseSingularReferralHookProps {
  source: string;
  shareMessage: string;
}

export type UseSingularReferralHookReturn = ReturnType<typeof useSingularReferral>;

/** Builds the customer's referral link, shortens it and shares it. Nothing is cached. */
export function useSingularReferral({ source, shareMessage }: UseSingularReferralHookProps) {
  const { customer } = useAccount();
  const { shortenLink } = useSingularApi();
  const { isIncentivesEligible: isReferralsEnabled } = useIncentives();

  const getLink = (amount: string) =>
    shortenLink(buildReferralLink({ source, isReferralsEnabled, customer, amount }));

  const showShareSheet = async (amount = '') => {
    // A failed shortening rejects here, before the sheet opens, so the caller has to handle it.
    const url = await getLink(amount);
    return shareLink({ message: `${shareMessage} ${url}`, url });
  };

  // Both ids are undefined while there is no customer.
  const analyticsData = {
    canonicalIdentifier: getReferrerName(customer),
    referrerId: customer?.referralId,
    uid: customer?.publicId,
  };
  return { getLink, showShareSheet, analyticsData };
}
