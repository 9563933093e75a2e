/*
 * Shows the schedule as one outlined card of rows, built from the account's generalized payment
 * status. Each payment becomes a ScheduleRow: scheduleRows supplies the amount with its footnote
 * marks, and getSubtext picks the line below from the category and the autopay choice. The
 * footnotes passed in appear only when one of the amounts carries a mark, so marks and
 * explanations come and go together.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { Footnotes } from './Footnotes';
import { getMarkedAmount, getOrdinalDay, hasMarks } from './scheduleRows';
import { ScheduleRow } from './ScheduleRow';

const { stacks } = getTheme().spacing;
const { DOWN_PAYMENT, MMF, REPAYMENT } = PaymentStatusFullCategory;
/**
 * Stands in for the day of a repayment that has no due date, whose subtext then says "15th".
 */
const USUAL_REPAYMENT_DAY = 15;

interface PaymentSchedulePageAutopayOptOutVariantProps {
  feeText?: readonly ReactNode[];
  isAutopayOptedOut: boolean;
}

export function PaymentSchedulePageAutopayOptOutVariant({
  feeText,
  isAutopayOptedOut,
}: PaymentSchedulePageAutopayOptOutVariantProps) {
  const { t } = useTranslation('confirmSchedule');
  const { billerAccountPublicId } = useAccount();
  // The parent has already fetched the schedule.
  const { payments = [] } = usePaymentStatus(
    { billerAccountPublicId },
    { generalizedSchedule: true },
    { refetchOnMount: false },
  );

  // The checks run from the fixed texts to the general case: a category that is none of the three
  // named ones falls back to its own title, and only a repayment mentions autopay and a day.
  const getSubtext = ({ category, displayTitle, dueDate }: PaymentStatusFull) => {
    if (category === DOWN_PAYMENT) return t('confirmScheduleRentPaymentFirstPaymentLabel');
    if (category === MMF) return t('rentAutopayOptOut.confirmScheduleMembershipFeeSubtext');
    if (category !== REPAYMENT) return displayTitle;
    // Becomes part of the translation key, so the spelling must match the key names, and a search
    // for the full key won't lead here. A repayment due 2026-04-15 with autopay on uses
    // `confirmScheduleAutopayOnRepaymentSubtext` with "15th".
    const autopay = isAutopayOptedOut ? 'Off' : 'On';
    return t(`rentAutopayOptOut.confirmScheduleAutopay${autopay}RepaymentSubtext`, {
      ordinalDate: getOrdinalDay(dueDate, USUAL_REPAYMENT_DAY),
    });
  };

  // Without payments the surface is still drawn, but with no rows and no footnotes, since
  // `hasMarks` is false for an empty list.
  return (
    <Stack space={stacks.spacing_50}>
      <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
        <Stack space={stacks.spacing_100} divider={<Divider />}>
          {payments.map((payment, index) => (
            <ScheduleRow
              key={index}
              category={payment.category}
              label={
                payment.category === MMF
                  ? t('confirmScheduleMembershipFeeLabel')
                  : payment.displayItems?.ordinalLabel
              }
              amount={getMarkedAmount(payment)}
              amountType="number.bold"
              subtext={getSubtext(payment)}
              testID={`schedule-row-${index}`}
            />
          ))}
        </Stack>
      </Surface>
      {hasMarks(payments) && <Footnotes lines={feeText} />}
    </Stack>
  );
}
