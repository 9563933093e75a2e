/*
 * Lays out the bills page from two reads, the bill statuses and the payments. The statuses are
 * given image addresses first, because the payments hook and the sections below share that same
 * list. The spinner waits for both reads, and the page then shows either the sections or the empty
 * state.
 */
import { useMemo } from 'react';

import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';

import { useBillerImageUrlBuilder } from '../useBillerImageUrlBuilder';
import { BillServiceIssues } from './BillServiceIssues';
import { ConnectedBillsCarousel } from './ConnectedBillsCarousel';
import { NoBills } from './NoBills';
import { Payments } from './Payments';
import { PendingBills } from './PendingBills';
import { useMultiBillPayments } from './useMultiBillPayments';

const { stacks } = getTheme().spacing;

/** All household bills in one place: their issues, their payments and their billers. */
export function BillHub({ hasBills }: { hasBills: boolean }) {
  const statuses = useMultiBillStatuses();
  const buildImageUrls = useBillerImageUrlBuilder();
  // Memoised so that the list keeps its identity until the statuses or the URL builder change.
  const bills = useMemo(
    () =>
      statuses.billStatuses.map((bill) => ({
        ...bill,
        imageUrl: buildImageUrls(bill.billerId, bill.aggregateId).iconRound40 ?? '',
      })),
    [statuses.billStatuses, buildImageUrls],
  );
  const status = useMultiBillPayments(bills);
  const { payments } = status;
  // If payment data could not be read, a notice replaces the two sections built on it. The service
  // issues and the carousel do not need payments and stay visible.
  const unread = getUnread(status);

  return (
    <BehindSpinner isLoading={statuses.isLoading || status.isLoading}>
      {hasBills ? (
        <Stack space={stacks.spacing_200} testID="bill-hub">
          <BillServiceIssues />
          {unread.length > 0 ? (
            <NotLoaded reads={unread} />
          ) : (
            <>
              <PendingBills bills={bills} payments={payments} />
              <Payments payments={payments} />
            </>
          )}
          <ConnectedBillsCarousel bills={bills} />
        </Stack>
      ) : (
        <NoBills />
      )}
    </BehindSpinner>
  );
}
