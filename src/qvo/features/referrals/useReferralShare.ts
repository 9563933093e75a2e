/*
 * Feeds the shared referral action a fixed source, a translated message and two event loggers. The
 * experiment variant and the presence of a friend's credit choose the message, and both values go
 * with each event. No error callback is passed, so a failed share is left to useShareOrva.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useReferralSharesheetMessageExperiment } from '@qvo/experimentation';

import { getShareMessageKey } from './share/shareMessages';
import { useIncentives } from './useIncentives';
import { useShareOrva, type ReferralAnalyticsData } from './useShareOrva';

/** `useShareOrva` with the message and events that the share page and the settings row both use. */
export function useReferralShare() {
  const { t } = useTranslation('referrals');
  const { logEvent } = useAnalytics();
  const { variant } = useReferralSharesheetMessageExperiment();
  // A credit of 0 counts as none, as do terms that are not loaded.
  const creditForReferee = Boolean(useIncentives().creditForRefereeCent);

  const log = (event: string) => (data: ReferralAnalyticsData) =>
    void logEvent(event, { ...data, variant, creditForReferee });

  return useShareOrva({
    source: 'settings-screen-refer-a-friend',
    shareMessage: t(getShareMessageKey(variant, creditForReferee)),
    onShareSheetShared: log(Analytics.Events.REFERRALS_SHARE_SUCCEEDED),
    onShareSheetDismissed: log(Analytics.Events.REFERRALS_SHARE_SHEET_DISMISSED),
  });
}
