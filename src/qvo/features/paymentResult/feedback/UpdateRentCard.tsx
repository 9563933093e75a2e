/*
 * Shows a switch that saves the month's actual balance as the estimated bill amount of the
 * customer's offer. The bill is refetched on each focus, and the switch turns on only after the
 * update has succeeded.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { ArrowPathRoundedSquareIcon } from '@qvo/assets/icons';
import { ToggleCard } from '@qvo/design-system/cards/ToggleCard';
import { useUpdateOffer } from '@qvo/features/offer/useUpdateOffer';
import { useBalanceDifference } from '@qvo/features/rentTracker/useBalanceDifference';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

/** Offers to make this month's unexpected rent the amount to plan with from now on. */
export function UpdateRentCard() {
  const { t } = useTranslation('paymentResponses');
  const { offerId } = useAccount();
  const { refetch: refetchBill } = useBillStatus();
  const { actualBalanceCents } = useBalanceDifference();
  const { updateOffer } = useUpdateOffer();
  // Kept locally and not read from the offer, so the switch starts off whenever the card is
  // mounted.
  const [isUpdated, setIsUpdated] = useState(false);
  // `useCallback` keeps the effect stable; a new function on each render would refetch on each
  // render while focused. `void` drops the promise, since an effect may return only a cleanup
  // function.
  useFocusEffect(useCallback(() => void refetchBill(), [refetchBill]));

  // Single flight keeps a second press from starting another update while one is running.
  const updateRentOffer = useSingleFlight(async () => {
    // A balance difference of zero is treated like one not loaded yet: nothing is sent and the
    // switch stays as it was.
    if (!actualBalanceCents || !offerId) return;
    // The second handler takes up a failure, so the promise does not reject and the switch shows
    // off.
    await updateOffer({ offerId, data: { estimatedBillAmountCent: actualBalanceCents } }).then(
      () => setIsUpdated(true),
      () => setIsUpdated(false),
    );
  });

  return (
    <ToggleCard
      border
      testID="update-rent-toggle-card"
      Icon={ArrowPathRoundedSquareIcon}
      header={t('rentConfirmed.earlyPayOutOfRangeLabel')}
      description={t('rentConfirmed.earlyPayOutOfRangeInfoCopy', {
        amount: formatDollarAmount(actualBalanceCents, { showCents: false }),
      })}
      statusLabel={t(isUpdated ? 'rentConfirmed.yesLabel' : 'rentConfirmed.noLabel')}
      status={isUpdated}
      setToggle={() => void updateRentOffer()}
    />
  );
}
