import { useCallback, useEffect, useRef, useState } from 'react';

import { useSupportedBiller } from '@qvo/features/providerSelection/useSupportedBiller';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { useIsFocused } from '@qvo/utils/useIsFocused';

const POLL_INTERVAL_MS = 5_000;

const SCREEN_BY_STATUS: Partial<Record<MultiBillStatusBillStatusGeneral, string>> = {
  AVAILABLE: Screens.BILL_CONNECT_CONFIRMATION,
  NOT_AVAILABLE: Screens.BILL_CONNECT_BILL_UNAVAILABLE,
};

interface Options {
  billerAccountPublicId: string | undefined;
  billerName: string | undefined;
}

/** Waits for the server to fetch the bill from the biller, then opens the screen for the result. */
export function useMultiBillPull({ billerAccountPublicId, billerName }: Options) {
  const [inBillPullState, setInBillPullState] = useState(false);
  // A status cached from before the login says nothing about this pull.
  const [hasPolled, setHasPolled] = useState(false);
  const isFocused = useIsFocused();
  const { refetch: refetchSupportedBillers } = useSupportedBiller();
  const { billStatuses, refetch } = useMultiBillStatuses({
    params: { billerAccountPublicId },
    enabled: false,
  });

  const status = billStatuses.find(
    (bill) => bill.billerAccountPublicId === billerAccountPublicId,
  )?.billStatusGeneral;
  const target = hasPolled && status ? SCREEN_BY_STATUS[status] : undefined;

  useEffect(() => {
    if (!inBillPullState || target) return undefined;
    // On a slow connection a poll joins the request in flight instead of canceling it.
    const poll = () =>
      void refetch({ cancelRefetch: false }).then(({ isSuccess }) => {
        if (isSuccess) setHasPolled(true);
      });
    poll();
    const timer = setInterval(poll, POLL_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [inBillPullState, target, refetch]);

  const hasLeft = useRef(false);
  useEffect(() => {
    if (!target || !isFocused || hasLeft.current) return;
    hasLeft.current = true;
    void refetch();
    void refetchSupportedBillers();
    router.replace({ pathname: target, params: { billerAccountPublicId, billerName } });
  }, [target, isFocused, billerAccountPublicId, billerName, refetch, refetchSupportedBillers]);

  const startBillPull = useCallback(() => setInBillPullState(true), []);
  return { inBillPullState, startBillPull };
}
