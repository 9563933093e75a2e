/*
 * Runs an async redemption at most once per token, as long as it doesn't fail. The effect fires
 * when the screen becomes due or the token changes, and a ref remembers the token in use across
 * renders.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useIsFocused } from '@qvo/utils/useIsFocused';

interface Handlers {
  redeem: (token: string) => Promise<void>;
  onError: (error: unknown) => void;
}

/** Redeems the token once the screen is focused and auth has settled. Only a failed one is retried. */
export function useOneTimeToken(token: string | undefined, { redeem, onError }: Handlers) {
  const spentToken = useRef<string>(undefined);
  const { initializing } = useAuthentication();
  const isFocused = useIsFocused();
  const isDue = isFocused && !initializing;

  const redeemOnce = useEffectEvent(async () => {
    // A missing token passes this check on purpose, so that it reaches onError through the catch
    // below.
    if (token !== undefined && spentToken.current === token) return;
    spentToken.current = token;
    try {
      if (token === undefined) throw new Error('The link is not complete');
      await redeem(token);
    } catch (error) {
      // Forgetting the token lets a later focus or auth change try it again; nothing retries at
      // once.
      spentToken.current = undefined;
      onError(error);
    }
  });
  useEffect(() => {
    if (isDue) void redeemOnce();
  }, [isDue, token]);
}
