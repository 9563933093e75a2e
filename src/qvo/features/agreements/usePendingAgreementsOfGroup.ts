import { useGetAgreements } from '@qvo/providers/api/codegen/account/account';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';

import { useGetAgreementsContent } from './useGetAgreementsContent';

/** The agreements of a server-side group that the account has yet to accept. */
export function usePendingAgreementsOfGroup(group: GetAgreementsGroup, enabled: boolean) {
  const { productConnection, isLoading: isConnectionLoading } = useProductConnection();
  const lookup = useGetAgreements({ group }, { query: { enabled } });
  const filter = (lookup.data?.pending ?? []).map(({ type }) => type);
  const content = useGetAgreementsContent({ params: { filter }, isPreview: true });
  // Before the session or the product is known, neither is being fetched.
  const hasData = lookup.data !== undefined && (filter.length === 0 || content.hasData);

  return {
    accountIsActive: productConnection?.status === ProductConnectionStatus.ACTIVE,
    isReady:
      hasData &&
      !content.isFetching &&
      !lookup.isFetching &&
      !isConnectionLoading &&
      !content.isError,
    isError: lookup.isError || content.isError,
    pendingAgreements: content.pendingAgreements,
    reads: [lookup, ...content.reads],
    refetchAgreements: content.refetchAgreements,
    /** Repeats the group lookup and the preview, unlike `refetchAgreements`. True if both worked. */
    retry: async () => {
      const results = await Promise.all([
        lookup.refetch(),
        ...(filter.length > 0 ? [content.retry()] : []),
      ]);
      return results.every(({ isError }) => !isError);
    },
  };
}
