/*
 * Merges three sources into the rental to display: the landlord's unconfirmed changes, the offer,
 * and the address already known for the customer. A landlord value wins over the stored one,
 * separately for address and rent, so one can be new while the other is not. Nothing counts as
 * updated until the unconfirmed changes are ready.
 */
import type { Address } from '@qvo/providers/api/codegen/models';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getUnread } from '@qvo/providers/api/reads';

/** The subtitle and analytics value for each kind of change. */
const changes = {
  both: { subtitleKey: 'updatedBothSubtitle', screenType: 'address_rent' },
  address: { subtitleKey: 'updatedAddressSubtitle', screenType: 'address' },
  rent: { subtitleKey: 'updatedRentSubtitle', screenType: 'rent' },
  none: { subtitleKey: undefined, screenType: 'generic' },
} as const;

/** Address and rent as the landlord confirmed them. */
export function useConfirmedRental() {
  const unconfirmed = useUnconfirmedChanges();
  // Before the changes are ready both values are undefined, which selects the 'none' texts and the
  // fallback address and rent.
  const { unconfirmedAddress, unconfirmedRentAmount } = unconfirmed.isReady ? unconfirmed : {};
  const { offerId } = useAccount();
  const offer = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const knownAddress = useKnownAddress();

  const isAddressUpdated = Boolean(unconfirmedAddress);
  const isRentUpdated = Boolean(unconfirmedRentAmount);
  // Address comes first here, so two updates give 'address'; the lookup below replaces that with
  // 'both'. A rent update alone gives 'rent'.
  const changed = isAddressUpdated ? 'address' : isRentUpdated ? 'rent' : 'none';
  return {
    unread: unconfirmed.isReady ? getUnread(offer) : unconfirmed.reads,
    unconfirmed,
    isAddressUpdated,
    isRentUpdated,
    change: changes[isAddressUpdated && isRentUpdated ? 'both' : changed],
    address: unconfirmedAddress ?? knownAddress,
    rentCents: unconfirmedRentAmount?.rentAmountCents ?? offer.data?.estimatedBillAmountCent,
  };
}

/**
 * Derived from the hook, so useAcceptChanges follows any change to the returned shape.
 */
export type ConfirmedRental = ReturnType<typeof useConfirmedRental>;

function useKnownAddress(): Address {
  const { isOnboarding } = useUserOnboardingFlow();
  const { customerAddress } = useAccount();
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);
  // An existing customer's address only changes once the new offer is accepted.
  const newAddress = isOnboarding ? undefined : productConnection?.billerConnection?.billerAddress;
  return newAddress ?? customerAddress;
}
