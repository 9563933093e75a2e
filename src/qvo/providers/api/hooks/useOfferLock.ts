import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { RiskOfferOfferState } from '@qvo/providers/api/codegen/schemas/riskOfferOfferState';
import { usePaymentLock } from '@qvo/providers/api/hooks/usePaymentLock';

/** The lock under which an offer is accepted. After a lost response it reads the offer back. */
export function useOfferLock(offerId: string | undefined) {
  const { refetch } = useGetOffer({ offerId }, { query: { enabled: false } });
  return usePaymentLock({
    key: `offer:${offerId}`,
    operation: 'acceptance',
    readBack: async () => {
      const { data: offer } = await refetch({ throwOnError: true });
      return offer?.offerState === RiskOfferOfferState.ACTIVE;
    },
  });
}
