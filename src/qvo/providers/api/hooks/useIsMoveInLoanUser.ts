import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { usePaymentStatus } from '@qvo/providers/api/codegen/payments/payments';
import { BillerConnectionReason } from '@qvo/providers/api/codegen/schemas/billerConnectionReason';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { isLoanProduct } from '@qvo/utils/payments';

const { CANCELED, PENDING } = ProductConnectionStatus;

/** Whether the user repays move-in costs in installments, or has done so. */
export default function useIsMoveInLoanUser({ enabled = true }: { enabled?: boolean } = {}) {
  const { accountData, isLoading, isLoadingError } = useAccount({ enabled });
  const moveIns = accountData?.productConnections?.filter(
    ({ categoryType }) => categoryType === ProductConnectionCategoryType.MOVE_IN,
  );
  const open = useLoanTest(
    moveIns?.find(({ status }) => status !== PENDING && status !== CANCELED),
    enabled,
  );
  const paidOff = useLoanTest(
    moveIns?.find(
      ({ status, billerConnection }) =>
        status === CANCELED && billerConnection?.reason === BillerConnectionReason.COMPLETE,
    ),
    enabled,
  );

  const isAnyLoading = isLoading || open.isLoading || paidOff.isLoading;
  return {
    isMoveInLoanUser: isAnyLoading ? undefined : open.isLoan,
    isFullyPaidMoveInLoanUser: isAnyLoading ? undefined : paidOff.isLoan,
    isLoading: isAnyLoading,
    isError: isLoadingError || open.isError || paidOff.isError,
  };
}

function useLoanTest(connection: ProductConnection | undefined, enabled: boolean) {
  const offerId = connection?.offerId;
  const billerAccountPublicId = connection?.billerConnection?.billerAccountPublicId;
  const offer = useGetOffer({ offerId }, { query: { enabled: enabled && Boolean(offerId) } });
  const payments = usePaymentStatus(
    { billerAccountPublicId },
    { product: ProductConnectionCategoryType.MOVE_IN, generalizedSchedule: true },
    { query: { enabled: enabled && Boolean(billerAccountPublicId) } },
  );
  return {
    isLoan: Boolean(
      connection &&
      offer.data &&
      payments.data &&
      isLoanProduct(connection, offer.data, payments.data),
    ),
    isLoading: offer.isLoading || payments.isLoading,
    // Queries without an id share one cache entry, whose error is another screen's.
    isError:
      (Boolean(offerId) && offer.isLoadingError) ||
      (Boolean(billerAccountPublicId) && payments.isLoadingError),
  };
}
