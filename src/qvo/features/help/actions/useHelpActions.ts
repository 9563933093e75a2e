import { useTranslation } from 'react-i18next';

import { useSelfHelpTier1Tier2Experiment } from '@qvo/experimentation';
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { getHelpActions } from './getHelpActions';
import { getPaymentActionEligibility } from './paymentActionEligibility';

export function useHelpActions() {
  const { t } = useTranslation('help');
  const { isSelfHelpTier1Tier2Enabled } = useSelfHelpTier1Tier2Experiment();
  const { billerAccountPublicId, productStatus } = useAccount();
  const bill = useBillStatus();
  const { payments = [] } = usePaymentStatus({ billerAccountPublicId });
  const { billStatuses } = useMultiBillStatuses();
  const { rentOutstandingBalance } = useOutstandingBalance();
  const { defaultCard } = usePaymentMethods();

  const context = {
    account: { billerAccountPublicId },
    billStatus: bill,
    paymentEligibility: getPaymentActionEligibility({ payments, bill, productStatus }),
    serviceIssueCode: bill.serviceIssueCode,
    productStatus,
    isMultiBill: billStatuses.length > 0,
    rentOutstandingBalance,
    isOrvaVozezare: bill.isOrvaVozezare,
    payType: bill.payType,
    defaultPaymentCardMask: defaultCard?.cardMask,
  };
  return getHelpActions(t, context, isSelfHelpTier1Tier2Enabled);
}
