/*
 * Assembles the one object that describes a visit. Route parameters come first, then the flags
 * they allow, then the queries which those flags steer, and last the full flags, which need the
 * loaded payment. `isVisitLoading` reads the finished object and stays true while one of its four
 * loading states is on.
 */
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { getMoveInProgress, type MoveInProgress } from '../amounts/moveInProgress';
import { getFlags, getPreOrchestrationFlags, type MakePaymentFlags } from './flags';
import { useMakePaymentSearchParams, type MakePaymentSearchParams } from './searchParams';
import { useMakePaymentQueries, type MakePaymentData } from './useMakePaymentQueries';

/** One visit to the make-payment screen. Both screens decide everything from this. */
export interface MakePaymentTemplateContext {
  searchParams: MakePaymentSearchParams;
  flags: MakePaymentFlags;
  data: MakePaymentData;
  moveIn?: MoveInProgress;
}

export function useMakePaymentContext(): MakePaymentTemplateContext {
  const searchParams = useMakePaymentSearchParams();
  const { categoryType } = useProduct();
  const { productConnection } = useProductConnection();
  const visitFlags = getPreOrchestrationFlags(searchParams, productConnection, { categoryType });
  // `productConnection` is joined to the query results because `getFlags` takes it from `data`, to
  // judge the payment against the connection's status.
  const data = { ...useMakePaymentQueries(searchParams, visitFlags), productConnection };

  return {
    searchParams,
    data,
    flags: getFlags(visitFlags, searchParams, data),
    moveIn: visitFlags.isMoveIn
      ? getMoveInProgress(data, searchParams.numberOfInstallments)
      : undefined,
  };
}

/** Whether it is still open which payment the visit is about. */
export const isVisitLoading = ({ data }: MakePaymentTemplateContext) =>
  data.isBillListLoading ||
  data.isPaymentStatusFetching ||
  data.isPartialPaymentEligibilityFetching ||
  data.isMmfLoading;
