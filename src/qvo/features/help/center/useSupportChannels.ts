/*
 * Gives the ways to reach support as handlers that log a click event and then open the phone
 * dialler, the chat or the help home page. Neither step is awaited, so a slow analytics request
 * does not hold up the opening, and callers get nothing back to wait for.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { openLink } from '@qvo/services/linkOpener/linkOpener';

import { HELP_HOME } from '../helpSite';
import { useHelpLinks } from '../useHelpLinks';

const {
  HelpBrowseArticlesClickedAnalyticsEvent,
  HelpChatClickedAnalyticsEvent,
  HelpGetHelpCallUsClickedAnalyticsEvent,
} = AnalyticsV2.HelpCenterEvents;

export function useSupportChannels() {
  const { logEvent } = useAnalytics();
  const { openChatbot, openHelpLink } = useHelpLinks();
  return {
    call: (phoneNumber: string) => {
      void logEvent(HelpGetHelpCallUsClickedAnalyticsEvent());
      void openLink(`tel:${phoneNumber}`);
    },
    chat: () => {
      void logEvent(HelpChatClickedAnalyticsEvent());
      void openChatbot();
    },
    browseArticles: () => {
      void logEvent(HelpBrowseArticlesClickedAnalyticsEvent());
      void openHelpLink(HELP_HOME);
    },
  };
}
