import { useEffect, useEffectEvent, useState } from 'react';
import { z } from 'zod';

import { useRawParams } from '@qvo/navigation/useTextParams';
import { useValidateAuthorizationRequest } from '@qvo/providers/api/codegen/billers/billers';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';

import { useOAuthFlowFF } from './useOAuthFlowFF';

type AuthorizeStatus =
  | 'disabled'
  | 'missing_params'
  | 'pending'
  | 'invalid'
  | 'redirect_to_consent'
  | 'waiting_for_auth';

/** How long an app that a link has started may take to learn its flags. */
const FLAG_WAIT_MS = 5_000;

const text = z.string().min(1);
const optionalText = text.optional().catch(undefined);
const requestSchema = z.object({
  client_id: text,
  redirect_uri: text,
  response_type: text.catch('code'),
  scope: text,
  state: text,
  code_challenge: optionalText,
  code_challenge_method: optionalText,
});

/** Has the server check the request that the open link makes, and keeps it for the consent. */
export function useOAuthAuthorize(): { status: AuthorizeStatus } {
  const { isOAuthFlowEnabled, isFlagKnown } = useOAuthFlowFF();
  const isFlagAwaited = !useHasPassed(FLAG_WAIT_MS) && !isFlagKnown;
  const { user, initializing, isLoggingOut } = useAuthentication();
  const { setParams } = useOAuthParams();
  const { data: request } = requestSchema.safeParse(useRawParams());
  const validation = useValidateAuthorizationRequest({
    mutation: {
      onSuccess: (answer, { data }) => {
        if (answer?.valid !== true) return;
        const { client_id: clientId, redirect_uri: redirectUri, scope, state } = data;
        setParams({ clientId, redirectUri, scope, state });
      },
    },
  });

  // The end of a sign-out, and the first start of all, would remove what is kept before it.
  const isDue =
    isOAuthFlowEnabled && Boolean(request) && !initializing && !isLoggingOut && validation.isIdle;
  const validate = useEffectEvent(() => {
    if (request) validation.mutate({ data: request });
  });
  useEffect(() => {
    if (isDue) validate();
  }, [isDue]);

  const getStatus = (): AuthorizeStatus => {
    if (!isOAuthFlowEnabled) return isFlagAwaited ? 'pending' : 'disabled';
    if (!request) return 'missing_params';
    if (validation.isIdle || validation.isPending) return 'pending';
    if (validation.data?.valid !== true) return 'invalid';
    return user ? 'redirect_to_consent' : 'waiting_for_auth';
  };
  return { status: getStatus() };
}

function useHasPassed(ms: number): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), ms);
    return () => clearTimeout(timer);
  }, [ms]);
  return hasPassed;
}
