/*
 * Signs the embed's user in from a partner token, which comes either with the embed context or in
 * an SDK message from the host page. Both ways go through signIn, which has the backend validate
 * the token and hands the custom token it returns to Firebase. The outcome is shown in two flags:
 * a failure on either way is logged and sets isError instead of being thrown.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useOnboardingFunnelEvents } from '@qvo/analytics/funnel/useOnboardingFunnelEvents';
import { useValidatePartnerAuthToken } from '@qvo/providers/api/codegen/account/account';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { signInWithCustomToken } from '@qvo/providers/authentication/firebase';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedStore } from '@qvo/providers/embed/useEmbedStore';
import { getLogger } from '@qvo/utils/logger';

import { listenForSdkMessages, postReady, type SdkMessage } from './messaging';

const logger = getLogger('usePartnerEmbedMessaging');

export const useEmbedClientPersistentStateSetter = () =>
  useEmbedStore((state) => state.setEmbedClient);
export const useEmbedTokenPersistentStateSetter = () =>
  useEmbedStore((state) => state.setEmbedToken);
export const useEmbedFlowTypePersistentStateSetter = () =>
  useEmbedStore((state) => state.setEmbedFlowType);

const describe = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** The handshake with the host page, which trades the partner's token for a signed-in user. */
export function usePartnerEmbedMessaging() {
  const { initializing } = useAuthentication();
  const { token, clientId } = useEmbed();
  const setEmbedClient = useEmbedClientPersistentStateSetter();
  // With gcTime 0 the mutation result, which holds a sign-in token, leaves the cache as soon as
  // nothing uses it.
  const { mutateAsync: validate } = useValidatePartnerAuthToken({ mutation: { gcTime: 0 } });
  const { trackPhoneVerified } = useOnboardingFunnelEvents();
  const [isInitialized, setIsInitialized] = useState(false);
  const [isError, setIsError] = useState(false);

  const signIn = async (partnerToken: string) => {
    const response = await validate({ data: { token: partnerToken } });
    const { user } = await signInWithCustomToken(response.token ?? '');
    // A user without a phone number ends in isError on both ways.
    if (!user.phoneNumber) throw new Error('Missing phone number');
    return { id: user.uid, phone: user.phoneNumber };
  };

  const resolveEmbedToken = useEffectEvent(() =>
    signIn(token).then(
      () => setIsInitialized(true),
      (error) => {
        logger.error(`Error resolving embed token: ${describe(error)}`);
        setIsError(true);
      },
    ),
  );

  const handleMessage = useEffectEvent(async ({ type, payload }: SdkMessage) => {
    try {
      setEmbedClient(payload.clientId);
      const user = await signIn(payload.token);
      // Tracking has its own catch, so a failed event is only a warning and the signed-in user
      // still gets isInitialized.
      await trackPhoneVerified({ ...user, isNewUser: false }).catch((error) =>
        logger.warn('The sign-in was not tracked', undefined, error),
      );
      setIsInitialized(true);
    } catch (error) {
      logger.error(`Error processing message type ${type} with ${describe(error)}`);
      setIsError(true);
    }
  });

  useEffect(() => {
    if (initializing) return undefined;
    // Both values are needed here; a token without a client id still waits for the host.
    if (token && clientId) {
      void resolveEmbedToken();
      return undefined;
    }
    // The listener has to be in place before postReady, or a host that answers at once would find
    // nobody listening.
    const stopListening = listenForSdkMessages((message) => void handleMessage(message));
    postReady();
    return stopListening;
  }, [initializing, token, clientId]);

  return { isInitialized, isError };
}
