/*
 * Parses the link's raw parameters into an authorization request, has the server validate it, and
 * reduces everything to one status. An effect starts the validation when the flag, the parsed
 * request and the sign-in state allow it, and a valid response copies four request fields into the
 * shared OAuth params. The status is derived on each render rather than stored, so it follows its
 * sources.
 */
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

/** How long to wait for feature flags on a cold start. */
const FLAG_WAIT_MS = 5_000;

const text = z.string().min(1);
/**
 * An empty or malformed value becomes undefined here instead of failing the whole request, unlike
 * `text`, where `state=` counts as missing.
 */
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

/** Validates the link's request with the server and stores it for the consent screen. */
export function useOAuthAuthorize(): { status: AuthorizeStatus } {
  const { isOAuthFlowEnabled, isFlagKnown } = useOAuthFlowFF();
  const isFlagAwaited = !useHasPassed(FLAG_WAIT_MS) && !isFlagKnown;
  const { user, initializing, isLoggingOut } = useAuthentication();
  const { setParams } = useOAuthParams();
  const { data: request } = requestSchema.safeParse(useRawParams());
  const validation = useValidateAuthorizationRequest({
    mutation: {
      onSuccess: (response, { data }) => {
        if (response?.valid !== true) return;
        const { client_id: clientId, redirect_uri: redirectUri, scope, state } = data;
        setParams({ clientId, redirectUri, scope, state });
      },
    },
  });

  // Sign-out and the first launch both clear storage, so wait for them to finish.
  const isDue =
    isOAuthFlowEnabled && Boolean(request) && !initializing && !isLoggingOut && validation.isIdle;
  // Parsing builds a new request object on each render, so as an effect dependency it would rerun
  // the effect. Starting the mutation ends `isIdle`, which turns `isDue` off, so a failed
  // validation isn't sent again.
  const validate = useEffectEvent(() => {
    if (request) validation.mutate({ data: request });
  });
  useEffect(() => {
    if (isDue) validate();
  }, [isDue]);

  const getStatus = (): AuthorizeStatus => {
    // The enabled flag is checked before the wait, so a flag that turns on after the five seconds
    // still moves the status from 'disabled' to the normal flow.
    if (!isOAuthFlowEnabled) return isFlagAwaited ? 'pending' : 'disabled';
    if (!request) return 'missing_params';
    if (validation.isIdle || validation.isPending) return 'pending';
    // A failed call leaves `data` undefined, so it ends as 'invalid' too.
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
