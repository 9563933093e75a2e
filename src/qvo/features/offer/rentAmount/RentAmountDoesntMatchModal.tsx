/*
 * Asks the user to confirm a rent amount that doesn't match, in a warning sheet whose two buttons
 * call back to the caller. It decides nothing itself: the comparison, the loading state and the
 * closing are all the caller's.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { SolidExclamationTriangleIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { formatDollarAmount } from '@qvo/utils/money';

const { tokens } = getTheme().colors;
const ICON_SIZE = 40;

interface RentAmountDoesntMatchModalProps {
  /**
   * Handed on to the sheet, so the caller holds the handle that controls it.
   */
  ref?: Ref<ModalHandle>;
  /** In cents. */
  amount: number;
  handlePrimaryCtaPress: () => void;
  /**
   * Wired to the secondary button only.
   */
  handleClose: () => void;
  /**
   * Affects the primary button alone; the secondary one gets no loading state.
   */
  isLoading: boolean;
}

/** Warns that the amount differs from the one the property posted. */
export function RentAmountDoesntMatchModal({
  ref,
  amount,
  handlePrimaryCtaPress,
  handleClose,
  isLoading,
}: RentAmountDoesntMatchModalProps) {
  // The amount appears only in the primary button's label, where 90000 cents reads $900.00.
  const { t } = useTranslation('rentAmountDoesntMatchModal');
  return (
    <BottomSheet
      ref={ref}
      variant="status"
      testID="rent-amount-doesnt-match-modal"
      icon={
        <SolidExclamationTriangleIcon
          width={ICON_SIZE}
          height={ICON_SIZE}
          color={tokens['icon.warning']}
        />
      }
      title={t('title')}
      body={t('description')}
      primaryButtonText={t('primaryCta', { amount: formatDollarAmount(amount) })}
      onPrimaryPress={handlePrimaryCtaPress}
      primaryButtonLoading={isLoading}
      secondaryButtonText={t('secondaryCta')}
      onSecondaryPress={handleClose}
    />
  );
}
