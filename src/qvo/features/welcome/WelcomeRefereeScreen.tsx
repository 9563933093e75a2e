/*
 * Passes the referral's details to the single welcome screen and labels its events with referee.
 */
import { useReferralParams } from './referralParams';
import { WelcomeSingleScreen } from './WelcomeSingleScreen';

export function WelcomeRefereeScreen() {
  const { referralInformation } = useReferralParams();
  return <WelcomeSingleScreen referralInformation={referralInformation} screenContext="referee" />;
}
