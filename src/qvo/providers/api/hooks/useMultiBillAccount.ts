/*
 * Loads the account as the household bills product needs it and derives the details of its bills:
 * the first one, a pending one, one connection for each of three categories and a lookup of biller
 * names. The request's parameters depend on the product that the user is in. The returned
 * `queryKey` is built from the same parameters, so it addresses exactly this cached query.
 * Everything derived is added to the query's result through `extendResult`.
 */
import { useCallback, useMemo } from 'react';

import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isKnownCategoryType, isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { getGetAccountQueryKey, useGetAccount } from '../codegen/account/account';
import type { QueryOptionsOf } from '../codegen/hooks';
import type { PaymentStatusFull } from '../codegen/models';
import { BillerConnectionBillerType } from '../codegen/schemas/billerConnectionBillerType';
import { GetAccountProductType } from '../codegen/schemas/getAccountProductType';
import { ProductConnectionCategoryType } from '../codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '../codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '../codegen/schemas/productConnectionStatus';
import { extendResult } from '../extendResult';
import { getCustomerName } from './useAccount';

/** The signed-in customer's account, for the household bills product. */
export function useMultiBillAccount(queryOptions?: QueryOptionsOf<'getAccount'>) {
  const { categoryType } = useProduct();
  // Outside the bills categories the category alone wouldn't ask for household bills, so
  // `productType` is added. The object is memoized because `queryKey` depends on it and would
  // otherwise be rebuilt on each render.
  const params = useMemo(
    () => ({
      categoryType,
      ...(!isMultiBillCategoryType(categoryType) && {
        productType: GetAccountProductType.MULTI_BILL,
      }),
    }),
    [categoryType],
  );
  const query = useGetAccount(params, { query: queryOptions });
  const { data: accountData } = query;

  const connections = useMemo(() => {
    const all = accountData?.productConnections ?? [];
    const multiBill = all.filter(
      ({ productType }) => productType === ProductConnectionProductType.MULTI_BILL,
    );
    // This searches all connections, not just the household bills, so a connection in `byCategory`
    // need not be in `bills`.
    const getFirst = (category: ProductConnectionCategoryType) =>
      all.find((connection) => connection.categoryType === category);
    // `first` is taken in the server's order whatever its status, so a pending or canceled bill
    // also makes `hasMultiBillProductConnection` true. If a bill of an unknown category comes
    // before one of a known category, `first` is the former and `firstKnown` the latter. The
    // returned `offerId` and `categoryType` then belong to different connections.
    return {
      bills: multiBill,
      first: multiBill[0],
      firstKnown: multiBill.find(({ categoryType: category }) => isKnownCategoryType(category)),
      pending: multiBill.find(({ status }) => status === ProductConnectionStatus.PENDING),
      orvaVozezare: multiBill.find(
        ({ billerConnection }) =>
          billerConnection?.billerType === BillerConnectionBillerType.ORVA_VOZEZARE,
      ),
      byCategory: {
        UTILITIES: getFirst(ProductConnectionCategoryType.UTILITIES),
        TELECOM: getFirst(ProductConnectionCategoryType.TELECOM),
        INSURANCE: getFirst(ProductConnectionCategoryType.INSURANCE),
      },
    };
  }, [accountData]);
  /** Of a household bill, also a removed one, which the list of bills leaves out. Rent has none. */
  const getBillerName = useCallback(
    ({ billerAccountPublicId }: Pick<PaymentStatusFull, 'billerAccountPublicId'>) =>
      connections.bills.find(
        ({ billerConnection }) => billerConnection?.billerAccountPublicId === billerAccountPublicId,
      )?.billerConnection?.billerName,
    [connections],
  );
  const queryKey = useMemo(() => getGetAccountQueryKey(params), [params]);

  return extendResult(query, {
    billerAccountPublicId: connections.first?.billerConnection?.billerAccountPublicId,
    categoryType: connections.firstKnown?.categoryType,
    offerId: connections.first?.offerId,
    customerName: getCustomerName(accountData?.customer),
    multiBillProductConnections: connections.byCategory,
    hasMultiBillProductConnection: Boolean(connections.first),
    /** False in another product, which a customer with a removed or unfinished bill may be in. */
    isBillsCustomer: Boolean(connections.first) && isMultiBillCategoryType(categoryType),
    pendingMultiBillProductConnection: connections.pending,
    orvaVozezareMultiBillConnection: connections.orvaVozezare,
    customer: accountData?.customer,
    getBillerName,
    queryKey,
  });
}
