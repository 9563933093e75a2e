/*
 * Confirms that autopay is off and names the month concerned. The sheet doesn't close itself: its
 * button calls onDone, and the caller has to close it there.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Inserted into the body text as it comes, so it must already be fit for display.
   */
  month: string;
  /** An ordinal day, such as "1st". */
  membershipFeeDate?: string;
  onDone: () => void;
}

export function AutopayOffConfirmationModal({ ref, month, membershipFeeDate, onDone }: Props) {
  const { t } = useTranslation('paymentPlan', { keyPrefix: 'autopayOffConfirmation' });
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      testID="autopay-off-confirmation-modal"
      title={t('title')}
      body={t('body', { month })}
      nudge={
        membershipFeeDate && (
          <NudgeBanner intent={NudgeBannerIntent.INFO} size="md">
            {t('nudge', { date: membershipFeeDate })}
          </NudgeBanner>
        )
      }
      primaryButtonText={t('ctaDone')}
      onPrimaryPress={onDone}
    />
  );
}
