/*
 * Gathers the account, bills, product and token association, asks the backend whether this
 * embedded user may pay, and turns the answer into a flag for the caller. The decision itself is
 * made by checkEligibility; a blocking result is passed to useFollowBlock, so using this hook can
 * replace the current screen. The eligibility request waits until the association has settled.
 */
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useGetEmbedEligibility } from '@qvo/providers/api/codegen/bills/bills';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedAssociateToken } from '@qvo/providers/embed/useEmbedAssociateToken';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { checkEligibility } from './blockingRoutes';
import { useFollowBlock } from './useFollowBlock';

/**
 * The request goes out when three things hold: the app runs embedded, the caller allows it, and an
 * account id is known.
 */
function useEmbedGetEligibility(enabled: boolean) {
  const { isEmbed, clientId: client, token } = useEmbed();
  const { billerAccountPublicId } = useAccount();
  return useGetEmbedEligibility(
    { billerAccountPublicId },
    { client, token },
    { query: { enabled: isEmbed && enabled && Boolean(billerAccountPublicId) } },
  );
}

/** Whether the embedded user may pay here. One who may not is sent to the page that says why. */
export function useEmbedEligibility() {
  const association = useEmbedAssociateToken();
  const account = useAccount();
  const bills = useMultiBillAccount();
  const eligibility = useEmbedGetEligibility(association.isSettled);
  const { productType } = useProduct();
  // Either sign is enough: the current product is multi-bill, or the account has such a
  // connection.
  const isMultiBill =
    productType === ProductConnectionProductType.MULTI_BILL || bills.hasMultiBillProductConnection;

  const result = checkEligibility({
    error: account.error ?? eligibility.error,
    eligibility: eligibility.data,
    productStatus: account.productStatus,
    isMultiBill: bills.isLoading ? undefined : isMultiBill,
    billsDeadEnd: useOnboardingScreens().ONBOARDING_BILLS_UNABLE_TO_CONTINUE,
  });
  // The string results 'eligible' and 'undecided' are not blocks, so nothing is logged or replaced
  // for them.
  useFollowBlock(typeof result === 'object' ? result : undefined);

  return {
    isEmbedEligible: useIsReadyOnce(result === 'eligible'),
    isLoading:
      account.isLoading || eligibility.isLoading || association.isPending || bills.isLoading,
  };
}
