/*
 * Prepares and sends the request that connects a property as a portal biller. The data comes from
 * the property loaded by its id if there is one, otherwise from what was typed. A caller that
 * can't be sure the load succeeded awaits `readAgain` first and passes its request to
 * `initiateBillerConnection`.
 */
import { ORVA_VOZEZARE_PUBLIC_BILLER_ID } from '@qvo/config/settings';
import { useFindProperty } from '@qvo/providers/api/codegen/billers/billers';
import type { Address, ConnectBillerRequest, Property } from '@qvo/providers/api/codegen/models';
import { isAnswer } from '@qvo/providers/api/failedReads';

import { useBillerConnect, type AnalyticsFlow, type AnalyticsOperation } from './useBillerConnect';

interface TypedProperty {
  name?: string;
  address: Address;
}

interface Options {
  propertyId?: number;
  /** The property is listed, and is paid through its rent portal. */
  isInNetwork?: boolean;
  property: TypedProperty;
  analyticsFlow: AnalyticsFlow;
  analyticsOperation: AnalyticsOperation;
}

/**
 * Missing parts become empty strings, even for an undefined address, so the request has all five
 * fields.
 */
const toRequestAddress = (address: Address = {}): Required<Address> => ({
  addressLine1: address.addressLine1 ?? '',
  addressLine2: address.addressLine2 ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  zipCode: address.zipCode ?? '',
});

/**
 * A typed property gets the shared public id and no `billerId`. `getPortalName` in
 * `useBillerConnect` compares that id to tell the two cases apart.
 */
function buildRequest(typed: TypedProperty, known: Property | undefined): ConnectBillerRequest {
  return known
    ? {
        billerId: known.identityBillerId,
        billerPublicId: known.publicId ?? '',
        ...toRequestAddress(known.address),
        propertyName: known.name,
      }
    : {
        billerPublicId: ORVA_VOZEZARE_PUBLIC_BILLER_ID,
        ...toRequestAddress(typed.address),
        propertyName: typed.name,
      };
}

export function useBillConnectOA({
  propertyId,
  isInNetwork = false,
  property: typed,
  analyticsFlow,
  analyticsOperation,
}: Options) {
  // Without an id, or out of network, the query stays off and the typed values are used.
  const isKnown = isInNetwork && Boolean(propertyId);
  const { data, isLoading, refetch } = useFindProperty(
    { propertyId },
    { query: { enabled: isKnown } },
  );
  const { initiateBillerConnection, isPending } = useBillerConnect({
    isOrvaVozezare: true,
    biller_type: 'portal',
    flow: analyticsFlow,
    operation: analyticsOperation,
  });

  const describe = (known: Property | undefined) => ({
    connectBillerRequest: buildRequest(typed, known),
    inNetworkproperty: known,
    /** Has no `addressLine1` when the property failed to load. */
    address: { ...(known?.address ?? typed.address), propertyName: known?.name ?? typed.name },
  });
  const current = describe((isKnown && data) || undefined);

  /** Retries a failed property request first. If it is lost again, the rest is a guess. */
  const readAgain = async (): Promise<typeof current & { isGuess: boolean }> => {
    // There is nothing to retry when no property is looked up or it has already loaded.
    if (!isKnown || data) return { ...current, isGuess: false };
    // Joins a request that is already running instead of cancelling it and starting another.
    const result = await refetch({ cancelRefetch: false });
    // An error that `isAnswer` accepts settles the matter, so using the typed values is then no
    // guess.
    const isGuess = result.isError && !isAnswer(result.error);
    return { ...describe(result.data ?? undefined), isGuess };
  };

  return { initiateBillerConnection, ...current, readAgain, isLoading: isLoading || isPending };
}
