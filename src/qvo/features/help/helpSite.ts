import { IS_PRODUCTION } from '@qvo/config/environment';
import { apiHosts } from '@qvo/config/settings';
import { ChatbotTokenRequestProvider } from '@qvo/providers/api/codegen/schemas/chatbotTokenRequestProvider';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { buildUrlWithParams } from '@qvo/utils/links/urls';

type LinkParams = Parameters<typeof buildUrlWithParams>[1];

export const HELP_HOME = IS_PRODUCTION ? OrvaLink.HELP_HOME : OrvaLink.HELP_HOME_TEST;

export const getAIChatbotProvider = () => ChatbotTokenRequestProvider.LORIKEET;

const getOrvaContext = () => 'mobile-webview';

function originOf(url: string): string | undefined {
  try {
    return new URL(url).origin.toLowerCase();
  } catch {
    return undefined;
  }
}

/** Whether a URL is on the service's own domain, over https. */
export function isOrvaLink(url: string): boolean {
  const origin = originOf(url);
  if (!origin?.startsWith('https://')) return false;
  const domain = apiHosts.serviceDomain;
  return origin === `https://${domain}` || origin.endsWith(`.${domain}`);
}

/** Whether a URL may carry the customer's identity and chat token. */
export const mayKnowCustomer = (url: string) =>
  isOrvaLink(url) || originOf(url) === originOf(OrvaLink.HELP_HOME_TEST);

/** Tells the service's own pages that the app is showing them. */
const addOrvaContextIfNeeded = (params: LinkParams, url: string): LinkParams =>
  isOrvaLink(url) ? { ...params, orvaContext: params.orvaContext ?? getOrvaContext() } : params;

export const buildHelpLink = (url: string, params: LinkParams = {}) =>
  buildUrlWithParams(url, addOrvaContextIfNeeded(params, url));

interface ChatbotUrlParts {
  baseUrl: string;
  openChatBot: boolean;
  test: boolean;
  experiment: boolean;
  uid: string;
  provider: string;
  chatbotTokenData: {
    token?: string;
    providerToken?: string | null;
    providerTokenEpoch?: number | null;
  };
}

/** A help link that identifies the customer to the chat assistant. */
export function buildChatbotUrl(parts: ChatbotUrlParts) {
  const { baseUrl, openChatBot, test, experiment, uid, provider, chatbotTokenData } = parts;
  return buildHelpLink(baseUrl, {
    openChatBot,
    test,
    experiment,
    uid,
    provider: provider.toLowerCase(),
    ada_token: chatbotTokenData.token,
    provider_token: chatbotTokenData.providerToken || undefined,
    provider_token_epoch: chatbotTokenData.providerTokenEpoch,
  });
}
