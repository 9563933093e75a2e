/*
 * Gives the soft credit check one view of the applicant, whether the offer is for rent or for
 * bills. Both account hooks are called on each render, as React requires, but isForBills enables
 * just one of them and picks the one whose fields are returned.
 */
import type { Customer } from '@qvo/providers/api/codegen/models';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useProduct } from '@qvo/providers/product/ProductProvider';

export interface Applicant {
  isFetched: boolean;
  billerAccountPublicId?: string;
  offerId?: string;
  customer?: Customer;
  categoryType?: ProductConnectionCategoryType;
  refetch: () => Promise<unknown>;
}

/** Refetches on every mount, because changing the rent creates a new offer. */
export function useApplicant(isForBills: boolean): Applicant {
  const { categoryType } = useProduct();
  const rent = useAccount({ enabled: !isForBills, refetchOnMount: 'always' });
  const bills = useMultiBillAccount({ enabled: isForBills, refetchOnMount: 'always' });

  const { isFetched, billerAccountPublicId, offerId, customer, refetch } = isForBills
    ? bills
    : rent;
  // For rent the category comes from the current product, for bills from the bills account itself.
  return {
    isFetched,
    billerAccountPublicId,
    offerId,
    customer,
    categoryType: isForBills ? bills.categoryType : categoryType,
    refetch,
  };
}
