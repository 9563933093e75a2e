import { useState } from 'react';

import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useConnectionBeingLeft } from '@qvo/providers/api/hooks/useConnectionBeingLeft';
import { getUnread } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

/**
 * The offer for the new property, from the account's first load. Later loads are ignored: after
 * the acceptance the new connection is the active one, and nothing is pending.
 */
export function useRelinkOffer() {
  const account = useAccount({ refetchOnMount: 'always' });
  const oldBillerType = useConnectionBeingLeft()?.billerType;
  const [relink, setRelink] = useState<{ offerId?: string }>();
  if (!relink && account.isFetchedAfterMount) setRelink({ offerId: account.offerId });

  const offerId = relink?.offerId;
  const query = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const { data: offer } = query;
  const isRefused = query.isError && isAnswer(query.error);
  const hasFailed = useIsReadyOnce(Boolean(relink) && !offer && (!offerId || isRefused));

  return { offer, unread: getUnread(query), hasFailed, oldBillerType };
}
