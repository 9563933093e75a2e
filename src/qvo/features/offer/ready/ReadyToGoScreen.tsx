import { useState } from 'react';

import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { getMonthNameFromDate } from '@qvo/utils/dates';

import { ReadyToGoPage } from './ReadyToGoPage';

/** The last screen of reapply and step-up. */
export function ReadyToGoScreen() {
  const { billerAccountPublicId } = useAccount();
  const { downPayment, isLoading } = usePaymentStatus({ billerAccountPublicId });

  // Kept once known: the next account refetch no longer lists the connection as pending.
  const [startingMonth, setStartingMonth] = useState<string>();
  const month = getMonthNameFromDate(downPayment?.billPayMonth?.slice(0, 10));
  if (month && !startingMonth) setStartingMonth(month);

  return (
    <BehindSpinner isLoading={isLoading && !startingMonth}>
      <ReadyToGoPage startingMonth={startingMonth} />
    </BehindSpinner>
  );
}
