/*
 * Compares a chosen custom amount with the next payment and renders a hint banner, or nothing.
 * Both amounts are in cents. A larger amount gives the "more" hint. A smaller one gives the "less"
 * hint with the remainder and its date, unless the payment is already due.
 */
import { useTranslation } from 'react-i18next';

import {
  NudgeBanner,
  NudgeBannerIcon,
  NudgeBannerIntent,
} from '@qvo/design-system/pickers/NudgeBanner';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { isDue } from '@qvo/utils/payments/installments';

interface NextPaymentComparisonProps {
  payment?: PaymentStatusFull;
  nextPaymentCents?: number;
  isAutopayOn: boolean;
}

/** Says whether the custom amount is more or less than the next payment. */
export function NextPaymentComparison({
  payment,
  nextPaymentCents,
  isAutopayOn,
}: NextPaymentComparisonProps) {
  const { t } = useTranslation('makeInstallmentPayment');
  const charged = payment?.cardChargeAmount;
  // Zero counts as missing here. A nonzero charge also proves that payment is set, which the
  // dueDate reads below rely on.
  if (!charged || !nextPaymentCents || charged === nextPaymentCents) return null;

  if (charged > nextPaymentCents) {
    return (
      <NudgeBanner
        intent={NudgeBannerIntent.TIP}
        icon={NudgeBannerIcon.BANKNOTES}
        testID="paying-more-hint"
      >
        {t('confirm.nudge.more')}
      </NudgeBanner>
    );
  }
  // What is overdue is not waiting for a day.
  if (isDue(payment.dueDate)) return null;
  // Paying 10,000 of 53,040 cents leaves 43,040, shown as $430.40. The context picks the wording
  // for autopay on or off.
  return (
    <NudgeBanner
      intent={NudgeBannerIntent.TIP}
      icon={NudgeBannerIcon.LIGHTBULB}
      testID="paying-less-hint"
    >
      {t('confirm.nudge.less', {
        context: isAutopayOn ? 'autoPayOn' : 'autoPayOff',
        remainingAmount: formatDollarAmount(nextPaymentCents - charged),
        nextPaymentDate: formatLocalDate(payment.dueDate),
      })}
    </NudgeBanner>
  );
}
