/*
 * Shows a toggle card while the repayment autopay status is known to be disabled, and nothing
 * while it is loading, missing or already on. A press sends the request to enable it, and success
 * refetches the status, which removes the card once it reports another value.
 */
import { useTranslation } from 'react-i18next';

import { ArrowPathRoundedSquareIcon } from '@qvo/assets/icons';
import { ToggleCard } from '@qvo/design-system/cards/ToggleCard';
import { getTheme } from '@qvo/design-system/theme/theme';
import {
  useGetRepaymentAutopayStatus,
  useSetRepaymentAutopayStatus,
} from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';

const { tokens } = getTheme().colors;
const ICON_SIZE = 24;

/** Offers to turn on autopay while it is off. It never turns it off. */
export function RepaymentAutopayOffer({ onError }: { onError: () => void }) {
  const { t } = useTranslation('installmentPaymentModal');
  const { data, refetch } = useGetRepaymentAutopayStatus();
  const { mutate, isPending, isSuccess } = useSetRepaymentAutopayStatus();
  if (data?.status !== AutopayStatusStatus.DISABLED) return null;

  const turnOn = () => {
    // Drops a second press while the first request is still under way.
    if (isPending) return;
    mutate(
      { data: { status: AutopayStatusStatus.ENABLED } },
      { onSuccess: () => void refetch(), onError },
    );
  };

  // `isSuccess` shows the toggle as on in the time before the refetched status removes the card.
  // After a failure it stays off and can be pressed again.
  return (
    <ToggleCard
      status={isSuccess}
      setToggle={turnOn}
      header={t('autopay')}
      description={t('autopayDescription')}
      statusLabel={t(isSuccess ? 'autopayToggle_on' : 'autopayToggle_off')}
      Icon={ArrowPathRoundedSquareIcon}
      iconProps={{ width: ICON_SIZE, height: ICON_SIZE, color: tokens['icon.subdued'] }}
      backgroundColor={tokens['surface.subdued']}
      testID="payment-success-autopay-toggle-switch"
    />
  );
}
