/*
 * Shows the content of the review page for a loan: the payment schedule, the amounts of the plan
 * and the autopay card. One list of payments feeds both the schedule and the breakdown, each
 * narrowed to the selected plan type. The autopay value is passed through to the card and its
 * changes are passed back up, so no state is kept here.
 */
import { useTranslation } from 'react-i18next';

import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import type { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import {
  getPlanPayments,
  useGetInstallmentPlanBreakdown,
} from '@qvo/features/fees/useGetInstallmentPlanBreakdown';

import { AutopayCard } from './AutopayCard';
import { getLoanSchedule } from './loanSchedule';
import { PaymentLoanDurationBreakdown } from './PaymentLoanDurationBreakdown';
import { PaymentLoanScheduleItem } from './PaymentLoanScheduleItem';

const { stacks } = getTheme().spacing;

interface ReviewAndPayLoanContentProps {
  payments?: readonly PaymentStatusFull[];
  /**
   * While this is undefined, the breakdown has no rows.
   */
  selectedInstallmentPlanType?: PaymentStatusFullInstallmentPlanType;
  autopayEnabled: boolean;
  onUpdateAutopay: (isEnabled: boolean) => void;
}

export function ReviewAndPayLoanContent({
  payments,
  selectedInstallmentPlanType,
  autopayEnabled,
  onUpdateAutopay,
}: ReviewAndPayLoanContentProps) {
  const { t } = useTranslation('makePayment');
  // The hook returns a function, which is then called with the plan type, so the choice of plan is
  // not an input of the hook itself.
  const getBreakdown = useGetInstallmentPlanBreakdown(payments);
  // getPlanPayments first picks the payments of the selected plan; without that step the
  // percentages would be counted against the payments of other plans too.
  const schedule = getLoanSchedule(getPlanPayments(payments, selectedInstallmentPlanType));
  const { dueToday, monthlyPayment, total } = getBreakdown(selectedInstallmentPlanType);
  // The order matters to PaymentLoanDurationBreakdown: the first row is bold and the last gets the
  // divider. Undefined entries are filtered out before that, so if dueToday were absent, the
  // monthly payment would move to index 0 and become the bold row.
  const items = selectedInstallmentPlanType ? [dueToday, monthlyPayment, total] : [];

  return (
    <Stack space={stacks.spacing_100}>
      <Typography type="page.title" align="center" testID="review-and-pay-title">
        {t('screen.title.loan')}
      </Typography>
      <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
        <Stack space={stacks.spacing_75}>
          {schedule.map((payment, index) => (
            <PaymentLoanScheduleItem key={index} {...payment} />
          ))}
        </Stack>
      </Surface>
      <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100}>
        <PaymentLoanDurationBreakdown
          items={items.filter((item) => item !== undefined)}
          emphasize
        />
      </Surface>
      <AutopayCard autopayEnabled={autopayEnabled} onUpdateAutopay={onUpdateAutopay} />
    </Stack>
  );
}
