/*
 * Returns the function to run once an offer is accepted: it reads the accepted bill, reports the
 * acceptance and then calls the caller's callback with the biller type. The callback comes last
 * because it may leave the page.
 */
import type { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

import { attempt } from '../useAcceptance';
import { useReadAcceptedBill } from '../useReadAcceptedBill';
import { useReportAcceptance } from '../useReportAcceptance';

export type OnAcceptOfferSuccess = (
  billerType: BillerConnectionBillerType | undefined,
) => Promise<void> | void;

/** What follows an accepted offer. Each part is done whatever becomes of the others. */
export function useFinishAcceptance(onAcceptOfferSuccess?: OnAcceptOfferSuccess) {
  const { billerType } = useAccount();
  const readAcceptedBill = useReadAcceptedBill();
  const reportAcceptance = useReportAcceptance();

  return async () => {
    await readAcceptedBill();
    reportAcceptance({ autopay: true });
    // Awaited so that the returned promise also covers an asynchronous callback.
    await attempt(() => onAcceptOfferSuccess?.(billerType));
  };
}
