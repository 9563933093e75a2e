/*
 * Reads and changes the rent reporting preference through the query cache. The cached status is
 * the only source of isEnabled, so writing to it moves the switch before the server has answered.
 * save keeps the earlier value for a rollback and clears isSaving whatever the outcome.
 */
import { useQueryClient } from '@tanstack/react-query';
import { Analytics } from '@varno/analytics';
import { useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import {
  getGetRentReportingStatusQueryKey,
  useGetRentReportingStatus,
  useSetRentReportingStatus,
} from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';
import { getUnread } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

const logger = getLogger('RentReporting');

/**
 * Shared by the page, its opt-out sheet and this hook, so that their events carry the same source.
 */
export const SOURCE = { source: 'rentReporting' };

/** Whether rent is reported. A change shows at once and is taken back if the server refuses it. */
export function useRentReportingPreference() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const query = useGetRentReportingStatus({ query: { retryOnMount: true } });
  const { mutateAsync: setStatus } = useSetRentReportingStatus();
  const [isSaving, setIsSaving] = useState(false);

  const save = useSingleFlight(async (isEnabled: boolean) => {
    const queryKey = getGetRentReportingStatusQueryKey();
    const status = isEnabled ? AutopayStatusStatus.ENABLED : AutopayStatusStatus.DISABLED;
    // Must be taken before the optimistic write below, or the rollback would restore the new
    // value.
    const previous = queryClient.getQueryData(queryKey);
    // A refetch that is already running would flip the switch back.
    void queryClient.cancelQueries({ queryKey });
    queryClient.setQueryData(queryKey, { status });
    setIsSaving(true);
    try {
      await setStatus({ data: { status } });
      // The server's own status replaces the optimistic one.
      void queryClient.invalidateQueries({ queryKey });
    } catch (error) {
      queryClient.setQueryData(queryKey, previous);
      // A lost response leaves open whether the change was saved, so the rolled-back value may be
      // wrong and the status is read again. A plain refusal needs no second read.
      if (isResponseLost(error)) void queryClient.invalidateQueries({ queryKey });
      void logEvent(Analytics.Events.RENT_REPORTING_OPT_IN_ERROR_CLOSE_CLICKED, SOURCE);
      logger.error('Error updating rent reporting status', undefined, error);
      openErrorModal();
    } finally {
      setIsSaving(false);
    }
  });

  return {
    isEnabled: query.data?.status === AutopayStatusStatus.ENABLED,
    unread: getUnread(query),
    isLoading: query.isLoading,
    isSaving,
    save,
  };
}
