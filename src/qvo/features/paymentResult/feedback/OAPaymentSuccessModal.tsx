/*
 * Connects the success content to its data, once for rent and once for a household bill. Each
 * wrapper loads the payments its own way and passes them on with the namespace that fits. Both
 * spread the caller's props first, so the payments and namespace set here take effect.
 */
import { readNumberParam } from '@qvo/navigation/numberParams';
import { usePaymentStatus as usePaymentStatusQuery } from '@qvo/providers/api/codegen/payments/payments';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { paymentsOfBill } from '@qvo/utils/payments/paymentsOfBill';

import {
  OAPaymentSuccessContent,
  type OAPaymentSuccessContentProps,
} from './OAPaymentSuccessContent';

/**
 * The two omitted props are the ones each wrapper supplies, so a caller cannot choose payments and
 * texts that do not belong together.
 */
type Props = Omit<OAPaymentSuccessContentProps, 'payments' | 'translationNamespace'>;

/** Says that the card or bank account for the rent portal is ready. */
export function OAPaymentSuccessModal(props: Props) {
  const { billerAccountPublicId } = useAccount();
  // The bill amount arrives as a string of cents and is turned into a number for the override. The
  // account id comes from the signed-in account, not from the caller.
  const { nonMembershipPayments } = usePaymentStatus(
    { billerAccountPublicId },
    {
      generalizedSchedule: true,
      overrideEstimatedBillAmountCent: readNumberParam(props.fullPaymentAmount),
      isEnableOverlimitPreview: true,
    },
  );
  return (
    <OAPaymentSuccessContent
      {...props}
      payments={nonMembershipPayments}
      translationNamespace="oaPaymentSuccess"
    />
  );
}

/** The same for a household bill. */
export function CCOAPaymentSuccessModal({
  billerAccountPublicId,
  ...props
}: Props & { billerAccountPublicId?: string }) {
  // Without an account id the query stays disabled and `data` falls back to an empty list, as it
  // does during loading. The content then renders without payments and fills in once they arrive.
  const { data = [] } = usePaymentStatusQuery(
    { billerAccountPublicId },
    { product: ProductConnectionProductType.MULTI_BILL },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  return (
    <OAPaymentSuccessContent
      {...props}
      payments={paymentsOfBill(data, billerAccountPublicId)}
      translationNamespace="ccOaPaymentSuccess"
    />
  );
}
