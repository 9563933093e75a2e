/*
 * Sends the cancel request, clears the local bill status, refreshes the account and goes home. The
 * busy helper wraps the whole sequence, and its flag becomes the loading state of the sheet's
 * button.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getGetAccountQueryKey,
  useCancelAccount,
} from '@qvo/providers/api/codegen/account/account';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { getLogger } from '@qvo/utils/logger';

const { RelinkPifAccountCancelledAnalyticsEvent } = AnalyticsV2.RelinkBillConnectEvents;

const logger = getLogger('ReLinkConfirmScheduleScreen');

/** Cancels the account and goes home. Once the request has succeeded, nothing counts as failure. */
export function useCancelIneligibleAccount(closeSheet: () => void) {
  const queryClient = useQueryClient();
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { mutateAsync } = useCancelAccount();
  const { isBusy, run } = useBusyUntilAway();

  const cancelAccount = () =>
    run(async () => {
      try {
        await mutateAsync({ data: {} });
      } catch (error) {
        logger.error('Error canceling the account', undefined, error);
        // The sheet closes first, so the error modal does not open on top of it.
        closeSheet();
        openErrorModal();
        return false;
      }
      void logEvent(RelinkPifAccountCancelledAnalyticsEvent());
      useBillStatusStore.getState().clear();
      // Awaited so that home does not start from the account as it was before canceling. By
      // default invalidateQueries swallows refetch errors; throwOnError lets them reach the catch,
      // which logs them and carries on.
      await queryClient
        .invalidateQueries({ queryKey: getGetAccountQueryKey() }, { throwOnError: true })
        .catch((error) => logger.warn('Error refetching the canceled account', undefined, error));
      closeSheet();
      // Replacing the route keeps the back gesture from returning to the offer.
      router.replace(Screens.HOME);
      return true;
    });

  return { cancelAccount, isCanceling: isBusy };
}
