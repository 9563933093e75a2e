import { MultiBillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';

const { EARLY_PAY_DDA, VIRTUAL_CARD } = MultiBillStatusOrvaVozezarePayType;

/**
 * Finds the household bill that the user pays in the biller's own portal, if there is one. Whoever is
 * in the home of the rent is no such user there.
 */
export function useIsCCOAUser() {
  const account = useMultiBillAccount();
  const { hasMultiBillProductConnection, isBillsCustomer } = account;
  const statuses = useMultiBillStatuses({ enabled: hasMultiBillProductConnection });

  const connections = account.data?.productConnections ?? [];
  const isPending = ({ status }: ProductConnection) => status === ProductConnectionStatus.PENDING;
  const isFurtherBill = connections.some(
    (each) => each.productType === ProductConnectionProductType.MULTI_BILL && !isPending(each),
  );
  // A further bill has no card or bank account until it is accepted, a first one until its offer.
  const idsInSetUp = connections
    .filter((each) => isPending(each) && (isFurtherBill || !each.offerId))
    .map(({ billerConnection }) => billerConnection?.billerAccountPublicId);
  const firstPaidBy = (payType: string) =>
    statuses.billStatuses.find(
      (bill) =>
        bill.orvaVozezarePayType === payType && !idsInSetUp.includes(bill.billerAccountPublicId),
    );
  const oaDDABill = firstPaidBy(EARLY_PAY_DDA);
  const oaVCBill = firstPaidBy(VIRTUAL_CARD);
  const oaBill = oaDDABill ?? oaVCBill;

  return {
    oaBill,
    oaDDABill,
    oaVCBill,
    isCCOAUser: isBillsCustomer && Boolean(oaBill),
    isCCOADDAUser: Boolean(oaDDABill),
    isCCOAVCUser: Boolean(oaVCBill),
    isLoading: account.isLoading || (hasMultiBillProductConnection && statuses.isLoading),
    hasMultiBillProductConnection,
  };
}
