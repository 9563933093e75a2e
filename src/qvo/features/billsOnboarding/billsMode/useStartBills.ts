import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import {
  storeBillsEntry,
  type BillsEntry,
} from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

interface Start extends BillsEntry {
  /** The category of the biller whose link the user followed. */
  categoryType?: ProductConnectionCategoryType;
}

const isChosenBill = ({ productType, status }: ProductConnection) =>
  productType === ProductConnectionProductType.MULTI_BILL &&
  status !== ProductConnectionStatus.CANCELED;

/** Starts the sign-up for household bills. A customer who has a bill goes on with that one. */
export function useStartBills() {
  const account = useMultiBillAccount();
  const { categoryType: current } = useProduct();
  const startProduct = useStartProduct();

  return async ({ categoryType, ...entry }: Start) => {
    // The sign-up reads the entry when it opens.
    if (!account.data?.productConnections?.some(isChosenBill)) await storeBillsEntry(entry);
    const currentBill = isMultiBillCategoryType(current) ? current : undefined;
    startProduct(
      account.categoryType ??
        categoryType ??
        currentBill ??
        ProductConnectionCategoryType.UTILITIES,
    );
  };
}
