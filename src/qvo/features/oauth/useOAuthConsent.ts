/*
 * Takes the user's answer to an OAuth request and sends them back to the client with it. Allowing
 * submits the stored params together with the user and opens the redirect URI from the response;
 * denying builds an `access_denied` redirect locally and leaves the flow. Both share one answered
 * flag, and the params decide whether there is anything to ask.
 */
import { useRef, useState } from 'react';

import { useSubmitOAuthConsent } from '@qvo/providers/api/codegen/oauth/oauth';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import {
  useAuthentication,
  type AuthenticatedUser,
} from '@qvo/providers/authentication/AuthenticationContext';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import type { OAuthParams } from '@qvo/providers/authentication/oauth/useOAuthFlowParamsStore';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { buildUrlWithParams } from '@qvo/utils/links/urls';
import { getLogger } from '@qvo/utils/logger';
import { setOAuthConsentRedirectInitiatedPersist } from '@qvo/utils/oauth/oauth-consent-redirect-flag';

import { useLeaveOAuth } from './useLeaveOAuth';

type ConsentStatus = 'missing_params' | 'waiting_for_user' | 'asking' | 'pending' | 'error';

const logger = getLogger('useOAuthConsent');

/** Submits the user's decision and redirects back to the OAuth client. */
export function useOAuthConsent() {
  const { params } = useOAuthParams();
  const { user } = useAuthentication();
  const { mutateAsync: submitConsent } = useSubmitOAuthConsent();
  const leave = useLeaveOAuth();
  const [progress, setProgress] = useState<'asking' | 'pending' | 'error'>('asking');
  // A ref changes at once, so a second tap before the next render is ignored. It isn't reset, so
  // the first answer counts for as long as the hook is mounted, even if submitting it fails.
  const isAnswered = useRef(false);

  // Resolves to true once the redirect has opened. The stored scope is one string, so 'a b' is
  // sent as ['a', 'b'], and an empty `id` falls back to the phone.
  const submit = async (request: OAuthParams, { id, phone }: AuthenticatedUser) => {
    const { clientId, redirectUri, scope, state } = request;
    const response = await submitConsent({
      data: {
        client_id: clientId,
        redirect_uri: redirectUri,
        scopes: scope.split(' '),
        state,
        user_id: id || phone || undefined,
      },
    });
    if (response?.redirect_uri) return sendBack(response.redirect_uri);
    logger.error('No redirect URI returned from OAuth consent');
    return false;
  };

  const allow = async () => {
    if (!params || !user || isAnswered.current) return;
    isAnswered.current = true;
    setProgress('pending');
    try {
      // After a successful redirect the progress stays 'pending', so the question doesn't come
      // back.
      if (!(await submit(params, user))) setProgress('error');
    } catch (error) {
      logger.error('Error submitting OAuth consent', undefined, error);
      setProgress('error');
      // Just this error code is reported to the client as `server_error`. Other failures leave the
      // user on the error status without a redirect.
      if (!(error instanceof OrvaError) || error.code !== ResponseErrorCode.G20000) return;
      const refusal = buildRefusal(params, {
        error: 'server_error',
        error_description: 'An unexpected error occurred',
      });
      if (refusal) await sendBack(refusal);
    }
  };

  // Needs no user, unlike `allow`. The redirect isn't awaited, so the user leaves the flow even if
  // the link fails to open.
  const deny = () => {
    if (!params || isAnswered.current) return;
    isAnswered.current = true;
    const refusal = buildRefusal(params, { error: 'access_denied' });
    if (refusal) void redirectToClientRedirectUri(refusal);
    leave();
  };

  const getStatus = (): ConsentStatus => {
    // Checked first because leaving clears the params, whatever the progress was.
    if (!params) return 'missing_params';
    return user ? progress : 'waiting_for_user';
  };
  return { status: getStatus(), params, allow: () => void allow(), deny };
}

/** The client's redirect URI with the error added, or nothing if the URI is invalid. */
function buildRefusal({ redirectUri, state }: OAuthParams, reason: Record<string, string>) {
  try {
    return buildUrlWithParams(redirectUri, { ...reason, state });
  } catch {
    return undefined;
  }
}

/** Returns false if the redirect failed. */
async function sendBack(url: string): Promise<boolean> {
  try {
    await setOAuthConsentRedirectInitiatedPersist();
  } catch (error) {
    // A flag that can't be saved is logged, and the redirect still goes ahead.
    logger.error('Failed to persist OAuth consent redirect flag', undefined, error);
  }
  return redirectToClientRedirectUri(url);
}

async function redirectToClientRedirectUri(url: string): Promise<boolean> {
  const isOpen = await openLink(url);
  // The URL contains the authorization code, so don't log it.
  if (!isOpen) logger.error('Failed to open redirect URI');
  return isOpen;
}
