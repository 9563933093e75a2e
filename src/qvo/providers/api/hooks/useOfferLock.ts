import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { usePaymentLock, type RunOptions } from '@qvo/providers/api/hooks/usePaymentLock';
import type { Read } from '@qvo/providers/api/reads';

/** Like the lock's own `send`, for the one request that it is there for. */
export type SendAcceptance = (request: () => Promise<unknown>) => Promise<unknown>;

/** The lock under which an offer is accepted. After a lost response it reads the offer back. */
export function useOfferLock(offerId: string | undefined, terms: Read[]) {
  const { refetch } = useGetOffer({ offerId }, { query: { enabled: false } });
  const lock = usePaymentLock({ key: `offer:${offerId}`, terms });

  const readBack = async () => {
    const { data: offer } = await refetch({ throwOnError: true });
    return offer?.offerState === RiskOfferOfferState.ACTIVE;
  };
  const run = (accept: (send: SendAcceptance) => Promise<boolean>, options?: RunOptions) =>
    lock.run((send) => accept((request) => send(request, { readBack })), options);

  return { isBusy: lock.isBusy, run };
}
