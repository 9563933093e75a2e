import { useCallback, useEffect } from 'react';

import { useGenerateLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useGenerateLandlordLink');

/** The link with which a landlord signs up; empty until the server has made one. */
export function useGenerateLandlordLink(billerAccountPublicId: string | undefined) {
  // Only the latest request counts, so an answer for an earlier account changes nothing.
  const { mutateAsync, reset, data, error, isPending } = useGenerateLandlordInviteLink({
    mutation: {
      onError: (reason) => logger.error('Error generating landlord invite link', undefined, reason),
    },
  });
  const generate = useCallback(async () => {
    if (!billerAccountPublicId) return '';
    const response = await mutateAsync({ pathParams: { billerAccountPublicId } }).catch(() => {});
    return response?.link ?? '';
  }, [billerAccountPublicId, mutateAsync]);
  useEffect(() => void generate(), [generate]);

  return {
    inviteLink: data?.link ?? '',
    isLoading: isPending,
    error,
    /** Requests the link again, unless a request is running. Resolves to the link, or empty. */
    retry: async () => (isPending ? '' : generate()),
    /** For a link that no longer holds. */
    forget: reset,
  };
}
