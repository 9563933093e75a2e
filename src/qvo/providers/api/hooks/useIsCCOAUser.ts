import { MultiBillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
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

  // A bill that is still being connected has no card or bank account to show yet.
  const idsWithoutOffer = (account.data?.productConnections ?? [])
    .filter(({ status, offerId }) => status === ProductConnectionStatus.PENDING && !offerId)
    .map(({ billerConnection }) => billerConnection?.billerAccountPublicId);
  const firstPaidBy = (payType: string) =>
    statuses.billStatuses.find(
      (bill) =>
        bill.orvaVozezarePayType === payType &&
        !idsWithoutOffer.includes(bill.billerAccountPublicId),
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
