/*
 * Joins the route's parameters with two queries to describe a single bill. The biller account id
 * is settled first, from the route or else from the account, and the status query waits until
 * there is one. The offer id and the biller name also prefer the route and fall back on fetched
 * data.
 */
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';

/** The bill that a screen is about: the one its route names, else the account's first. */
export function useBillInProgress({ enabled = true } = {}) {
  const params = useTextParams();
  const needsAccount = !params.billerAccountPublicId;
  const account = useMultiBillAccount({ enabled });
  const billerAccountPublicId = params.billerAccountPublicId || account.billerAccountPublicId;

  const statuses = useMultiBillStatuses({
    params: { billerAccountPublicId },
    enabled: enabled && Boolean(billerAccountPublicId),
  });
  const bill = statuses.billStatuses.find(
    (entry) => entry.billerAccountPublicId === billerAccountPublicId,
  );
  const connection = account.data?.productConnections?.find(
    ({ billerConnection }) =>
      billerAccountPublicId && billerConnection?.billerAccountPublicId === billerAccountPublicId,
  );

  // A slow account holds up isLoading only while it may still have to supply the id or the offer.
  return {
    billerAccountPublicId,
    offerId: params.offerId || connection?.offerId,
    billerName: params.billerName || bill?.billerName,
    bill,
    isLoading: statuses.isLoading || (account.isLoading && (needsAccount || !params.offerId)),
    isRefetching: statuses.isRefetching,
    reads: [statuses, account],
  };
}
