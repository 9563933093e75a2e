/*
 * Requests an invite link from the server when a biller account id is present, and keeps the link
 * or the error in local state. A changed id starts a new request and retires the old one.
 */
import { useEffect, useState } from 'react';

import { useGenerateLandlordInviteLink } from '@qvo/providers/api/codegen/billers/billers';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useGenerateLandlordLink');

/** The link with which a landlord signs up; empty until the server has made one. */
export function useGenerateLandlordLink(billerAccountPublicId: string | undefined) {
  const { mutateAsync: generate, isPending } = useGenerateLandlordInviteLink();
  const [inviteLink, setInviteLink] = useState('');
  const [error, setError] = useState<Error>();

  useEffect(() => {
    if (!billerAccountPublicId) return undefined;
    // Belongs to this run of the effect. The cleanup clears it on unmount or a new id, so a late
    // answer for an earlier account cannot overwrite the state.
    let isLatest = true;
    generate({ pathParams: { billerAccountPublicId } }).then(
      ({ link }) => {
        if (isLatest && link) setInviteLink(link);
      },
      (reason) => {
        logger.error('Error generating landlord invite link', undefined, reason);
        if (isLatest) setError(reason instanceof Error ? reason : new Error(String(reason)));
      },
    );
    return () => {
      isLatest = false;
    };
  }, [billerAccountPublicId, generate]);

  return { inviteLink, isLoading: isPending, error };
}
