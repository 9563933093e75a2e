/*
 * Turns a help URL into one that carries the customer's id, flags and chat token, and opens it.
 * Both the chat and the page route go through buildAuthenticatedUrl, which reuses or fetches the
 * token and throws when there is none; the callers catch that and fall back to a link without
 * identity. The chat opens through openLink and pages through openUrl, and a page that
 * mayKnowCustomer turns down is opened unchanged, without a token request.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { IS_PRODUCTION } from '@qvo/config/environment';
import {
  AIChatbotExperiment,
  useExperiment,
  useLorikeetChatbotExperiment,
} from '@qvo/experimentation';
import { useGenerateChatbotToken } from '@qvo/providers/api/codegen/account/account';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { getCurrentUserId } from '@qvo/providers/authentication/firebase';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { getLogger } from '@qvo/utils/logger';
import { openUrl } from '@qvo/utils/links/openUrl';

import {
  buildChatbotUrl,
  buildHelpLink,
  getAIChatbotProvider,
  HELP_HOME,
  mayKnowCustomer,
} from './helpSite';

const logger = getLogger('useHelpLinks');

const provider = getAIChatbotProvider();

/** Opens help-site pages and the chat with the customer's identity attached. Never rejects. */
export function useHelpLinks() {
  const { logEvent } = useAnalytics();
  const { user } = useAuthentication();
  const { billerAccountPublicId } = useAccount();
  const variant = useExperiment(AIChatbotExperiment);
  const { isExperimentVariant } = useLorikeetChatbotExperiment();
  // Requested with the first link, then cached until sign-out.
  const chatbotToken = useGenerateChatbotToken({ provider }, { query: { enabled: false } });

  const getFlags = (openChatBot: boolean) => ({
    openChatBot,
    test: !IS_PRODUCTION,
    experiment: isExperimentVariant,
  });

  const buildAuthenticatedUrl = async (url: string, openChatBot = false) => {
    const flags = getFlags(openChatBot);
    const uid = getCurrentUserId();
    // All three are needed for an identified link. A missing one is not an error: the page gets
    // its flags, and no token is requested.
    if (!uid || !user || !billerAccountPublicId) return buildHelpLink(url, flags);

    // A cached token is used first. With `cancelRefetch: false`, a second press joins a request
    // already under way instead of restarting it. By default refetch resolves even if the request
    // fails, so the check below is what turns a missing token into an error.
    const tokenData =
      chatbotToken.data ?? (await chatbotToken.refetch({ cancelRefetch: false })).data;
    if (!tokenData?.token) throw new Error('Failed to fetch chatbot token');

    const link = buildChatbotUrl({
      baseUrl: url,
      chatbotTokenData: tokenData,
      uid,
      provider,
      ...flags,
    });
    // Logged only for identified links, once the link exists. An absent variant is sent as an
    // empty string, not as the text "undefined".
    void logEvent(Analytics.Events.CHATBOT_LINK_CREATED, {
      provider,
      variant: String(variant ?? ''),
      ...flags,
    });
    return link;
  };

  const getChatbotLink = async () => {
    try {
      return { link: await buildAuthenticatedUrl(HELP_HOME, true) };
    } catch (error) {
      const { message } = error as Error;
      logger.error(`Failed to build chatbot URL in getChatbotLink: ${message}`, undefined, error);
      logger.warn('Returning unauthenticated link');
      // Keeps `openChatBot: true`, so even the link without identity still asks for the chat.
      return { link: buildHelpLink(HELP_HOME, getFlags(true)) };
    }
  };

  const openChatbot = async () => {
    const { link } = await getChatbotLink();
    await openLink(link);
  };

  const openHelpLink = async (link: string) => {
    if (!mayKnowCustomer(link)) return openUrl(link);
    try {
      openUrl(await buildAuthenticatedUrl(link));
    } catch (error) {
      const { message } = error as Error;
      logger.error(`Failed to build chatbot URL: ${message}`, undefined, error);
      logger.warn('Using fallback link without authentication');
      // Unlike the chat fallback this passes no flags, though buildHelpLink still adds
      // `orvaContext` on the service's own pages.
      openUrl(buildHelpLink(link));
    }
  };

  return { getChatbotLink, openChatbot, openHelpLink };
}
