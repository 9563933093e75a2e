/*
 * Decides whether a one-time reminder shows, and retires it for good through a persisted flag.
 * While the flag is 'false', the hook follows the payments and the bill status; once its done
 * condition holds, it stores 'true'. The flag is a string, so compare it with 'true' or 'false'
 * and do not test its truthiness.
 */
import { useEffect } from 'react';

import { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { isPreBP } from '@qvo/utils/dates';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

/**
 * An undefined pay type gives false, so nothing that depends on it shows without one.
 */
export const isBankAccountPayType = (payType: BillStatusOrvaVozezarePayType | undefined) =>
  payType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA ||
  payType === BillStatusOrvaVozezarePayType.STANDARD_DDA;

/** Whether to remind the user to add the Orva bank account to their portal before rent is due. */
export function useDDAOnboardingBanner() {
  const [hasShown, setHasShown] = usePersistentState({
    key: PersistKey.SHOWN_DDA_ONBOARDING_BANNER,
    defaultValue: 'false',
  });
  const isDue = hasShown === 'false';
  const { billerAccountPublicId } = useAccount();
  const { data: bill, billStatus, payType } = useBillStatus();
  const { payments } = usePaymentStatus(
    { billerAccountPublicId },
    { isActivity: true },
    { enabled: isDue },
  );

  const isDone =
    isDue && (payments?.length === 0 || billStatus === BillStatusBillStatus.PROCESSING);
  // Storing is a side effect, so it waits until after the render. Once the flag is 'true', `isDue`
  // and with it `isDone` turn false, so it is not written again.
  useEffect(() => {
    if (isDone) void setHasShown('true');
  }, [isDone, setHasShown]);

  return {
    showDDAOnboardingBanner: isDue && isBankAccountPayType(payType) && isPreBP(bill?.bpStartDate),
  };
}
