import { useRef } from 'react';

import type { DataOf } from '@qvo/providers/api/codegen/endpoints';
import { useAcceptOffer, useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { OrvaError } from '@qvo/providers/api/errors';

/**
 * Accepts an offer, once: a call during or after an acceptance joins it. When the answer is lost, the
 * offer itself tells whether the acceptance arrived; as long as that is not known, the next attempt
 * begins with the same question.
 */
export function useAcceptOfferOnce(offerId: string | undefined) {
  const { mutateAsync } = useAcceptOffer();
  const { refetch } = useGetOffer({ offerId }, { query: { enabled: false } });
  const acceptance = useRef<Promise<void>>(undefined);
  const isAnswerLost = useRef(false);

  const send = async (data: DataOf<'acceptOffer'>) => {
    if (!offerId) throw new Error('There is no offer to accept');
    const isAccepted = async () => {
      const { data: offer } = await refetch({ throwOnError: true });
      return offer?.offerState === RiskOfferOfferState.ACTIVE;
    };
    if (isAnswerLost.current && (await isAccepted())) return;

    try {
      await mutateAsync({ pathParams: { offerId }, data });
    } catch (error) {
      isAnswerLost.current = !(error instanceof OrvaError);
      const hasArrived = isAnswerLost.current && (await isAccepted().catch(() => false));
      if (!hasArrived) throw error;
    }
  };

  return (data: DataOf<'acceptOffer'>): Promise<void> => {
    acceptance.current ??= send(data).catch((error) => {
      acceptance.current = undefined;
      throw error;
    });
    return acceptance.current;
  };
}
