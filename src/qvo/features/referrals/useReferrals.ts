/*
 * Combines eligibility for the referral program with the user's acceptance of its two agreements.
 * Eligibility leads: it enables the agreements read and also gates both acceptance flags. The
 * press handler logs the click and opens the referral page.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

import { useIncentives } from './useIncentives';

const { REFERRALS_TERMS_AND_CONDITIONS, REFERRALS_SWEEPSTAKES_TERMS_AND_CONDITIONS } =
  AgreementType;

/**
 * Both types are fetched in one read, and hasAccepted tells them apart by type.
 */
const REFERRAL_AGREEMENTS = [
  REFERRALS_TERMS_AND_CONDITIONS,
  REFERRALS_SWEEPSTAKES_TERMS_AND_CONDITIONS,
];

/** Whether the referral program is open to the user, and the state of its two agreements. */
export function useReferrals() {
  const { logEvent } = useAnalytics();
  const { isIncentivesEligible, isFetching } = useIncentives();
  const agreements = useGetAgreementsContent({
    params: { filter: REFERRAL_AGREEMENTS },
    enabled: isIncentivesEligible,
  });
  // The eligibility test keeps the flag false for an ineligible user even if accepted agreements
  // are still held from an earlier read.
  const hasAccepted = (wanted: AgreementType) =>
    isIncentivesEligible && agreements.acceptedAgreements.some(({ type }) => type === wanted);

  return {
    isReferralsEnabled: isIncentivesEligible,
    showReferralCard: isIncentivesEligible,
    referralsAgreement: agreements.referralsAgreement,
    raffleAgreement: agreements.raffleAgreement,
    agreementReads: agreements.reads,
    hasAcceptedReferralsAgreement: hasAccepted(REFERRALS_TERMS_AND_CONDITIONS),
    hasAcceptedRaffleAgreement: hasAccepted(REFERRALS_SWEEPSTAKES_TERMS_AND_CONDITIONS),
    isFetching: isFetching || agreements.isFetching,
    refetchReferralsAgreements: agreements.refetchAgreements,
    // The event is not awaited, so logging does not delay the navigation.
    onPressReferAFriendCTA: () => {
      void logEvent(Analytics.Events.HOME_REFERRAL_CARD_CLICKED, { variant: 'phaseII' });
      router.push(Screens.REFER_A_FRIEND);
    },
  };
}
