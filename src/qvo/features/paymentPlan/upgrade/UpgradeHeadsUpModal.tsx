/*
 * Warns about what an upgrade involves and cancels the account when the user continues. The steps
 * run in a fixed order: raise the shared cancelling flag, send the cancellation, refetch the
 * account, then replace the screen with home. A failed request lowers the flag again and is
 * reported to the parent through onError.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getGetAccountQueryKey,
  useCancelAccount,
} from '@qvo/providers/api/codegen/account/account';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';

import { usePifReapplyStore } from '../usePifReapplyStore';

const { SplitRentUpgradeHeadsUpClosedAnalyticsEvent, SplitRentUpgradeHeadsUpViewedAnalyticsEvent } =
  AnalyticsV2.PaymentPlanEvents;

interface UpgradeHeadsUpModalProps {
  ref?: Ref<ModalHandle>;
  onError: () => void;
}

/** Cancels the account, which is the only way to apply for a credit line. */
export function UpgradeHeadsUpModal({ ref, onError }: UpgradeHeadsUpModalProps) {
  const { t } = useTranslation('paymentPlan');
  const { logEvent } = useAnalytics();
  // The parent opens the sheet through its own ref, while the secondary button closes it from in
  // here.
  const { modalRef, closeModal } = useOwnModal(ref);
  const setPifCancelling = usePifReapplyStore((state) => state.setPifCancelling);
  const { mutateAsync: cancelAccount } = useCancelAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { isBusy, run } = useBusyUntilAway();

  // Resolves to true once navigation has been started and to false after a failed request, which
  // tells run whether the user is leaving.
  const cancel = async () => {
    const refreshAccount = () => invalidateQueryPrefixes([getGetAccountQueryKey()]);
    // Raised before the request, so readers of the store already see it while the account changes.
    // Success leaves it raised.
    setPifCancelling(true);
    try {
      await cancelAccount({ data: {} });
    } catch (error) {
      // Without a response the cancellation may still have gone through, so the account is
      // refetched to find out.
      if (isResponseLost(error)) void refreshAccount();
      setPifCancelling(false);
      onError();
      return false;
    }
    // Awaited so that home does not open before the refetch is done.
    await refreshAccount();
    router.replace(Screens.HOME);
    return true;
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID="upgrade-heads-up-modal"
      title={t('upgradeHeadsUp.title')}
      body={t('upgradeHeadsUp.body')}
      primaryButtonText={t('upgradeHeadsUp.continueCta')}
      primaryButtonLoading={isBusy}
      onPrimaryPress={() => void run(cancel)}
      secondaryButtonText={t('upgradeHeadsUp.cancelCta')}
      secondaryButtonAsLink
      onSecondaryPress={closeModal}
      onOpen={() => void logEvent(SplitRentUpgradeHeadsUpViewedAnalyticsEvent())}
      onDismiss={() => void logEvent(SplitRentUpgradeHeadsUpClosedAnalyticsEvent())}
    />
  );
}
