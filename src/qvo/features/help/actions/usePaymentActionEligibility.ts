import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { getPaymentActionEligibility } from './paymentActionEligibility';

export function usePaymentActionEligibility() {
  const { billerAccountPublicId, productStatus } = useAccount();
  const bill = useBillStatus();
  const { payments = [] } = usePaymentStatus({ billerAccountPublicId });
  return getPaymentActionEligibility({ payments, bill, productStatus });
}
