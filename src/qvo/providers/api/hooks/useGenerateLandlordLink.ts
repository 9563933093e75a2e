import { useCallback, useEffect, useRef } from 'react';

import { useGenerateLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useGenerateLandlordLink');

/** The landlord's sign-up link, empty until the server returns it. */
export function useGenerateLandlordLink(billerAccountPublicId: string | undefined) {
  // The mutation only tracks its latest call, so a late response for another account is ignored.
  const { mutateAsync, reset, data, error, isPending } = useGenerateLandlordInviteLink({
    mutation: {
      onError: (reason) => logger.error('Error generating landlord invite link', undefined, reason),
    },
  });
  const lastRequest = useRef<Promise<unknown>>(undefined);
  const generate = useCallback(async () => {
    if (!billerAccountPublicId) return;
    lastRequest.current = mutateAsync({ pathParams: { billerAccountPublicId } }).catch(() => {});
    await lastRequest.current;
  }, [billerAccountPublicId, mutateAsync]);
  useEffect(() => void generate(), [generate]);

  return {
    inviteLink: data?.link ?? '',
    isLoading: isPending,
    error,
    /** Requests the link again, unless a request is running. */
    retry: async () => {
      if (!isPending) await generate();
    },
    /** Await this before canceling the invite, which a request under way would open again. */
    settle: async () => void (await lastRequest.current),
    /** Call after canceling the invite. */
    forget: reset,
  };
}
