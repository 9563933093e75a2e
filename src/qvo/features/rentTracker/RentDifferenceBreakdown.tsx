/*
 * Shows the charged rent, the estimate and the difference between them in one card. Amounts come
 * in as cents and are shown without them, and the labels fall back to translated defaults.
 */
import { useTranslation } from 'react-i18next';

import { Surface } from '@qvo/design-system/cards/Surface';
import { getTheme } from '@qvo/design-system/theme/theme';
import { AmountRow } from '@qvo/features/fees/AmountRow';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface Props {
  actualBalance?: number | null;
  estimatedBalance?: number | null;
  chargedLabel?: string;
  estimatedLabel?: string;
}

const format = (cents: number | null | undefined) =>
  formatDollarAmount(cents, { showCents: false });

/** The rent that was charged against the user's estimate. */
export function RentDifferenceBreakdown({
  actualBalance,
  estimatedBalance,
  chargedLabel,
  estimatedLabel,
}: Props) {
  const { t } = useTranslation('rentDifferenceBreakdown');
  // A missing amount counts as zero. With 210000 charged against 200000 the difference is 10000,
  // but without an estimate it is the full 210000.
  const difference = (actualBalance ?? 0) - (estimatedBalance ?? 0);
  // The sign is a translated prefix, so the amount below is made absolute to avoid a second minus.
  // No difference takes the positive prefix.
  const sign = t(difference >= 0 ? 'positiveAmountPrefix' : 'negativeAmountPrefix');

  return (
    <Surface variant="outlined" radius="xl" padding={stacks.spacing_100} gap={stacks.spacing_75}>
      <AmountRow label={chargedLabel ?? t('title')} amount={format(actualBalance)} isTitle />
      <AmountRow
        label={estimatedLabel ?? t('expected')}
        amount={format(estimatedBalance)}
        isSubdued
      />
      <AmountRow
        label={t('difference')}
        amount={`${sign} ${format(Math.abs(difference))}`}
        isSubdued
      />
    </Surface>
  );
}
