/*
 * Lays out the plan as a timeline of down payment, repayment and membership fee, each with a
 * smaller second line. The amounts arrive ready in `data` and are only formatted here.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { useFeeNamingContext } from '@qvo/features/fees/useFeeNamingContext';
import { formatDollarAmount } from '@qvo/utils/money';

import { DataTable, TimelineTable } from '../../kit/tables';
import { Typography } from '../../kit/Typography';
import type { ConfirmScheduleInformation } from './usePartnerConfirmScheduleInformation';

const StackedTextContent = ({ primary, secondary }: { primary: string; secondary: string }) => (
  <>
    <Typography>{primary}</Typography>
    <Typography type="body.xs" color="text.subdued">
      {secondary}
    </Typography>
  </>
);

export function ScheduleTable({ data }: { data: ConfirmScheduleInformation }) {
  const { t } = useTranslation('partnerConfirmSchedule', { keyPrefix: 'paymentScheduleTable' });
  const { feeNamingContext: context } = useFeeNamingContext();
  const { downPayment, repayment, membershipFee } = data;

  // Both payments share this row. Its argument is typed from `downPayment`, so the repayment must
  // keep the same fields. i18next uses `context` to choose a variant of the fee text.
  const paymentRow = (
    testID: string,
    { title, amountInCents, billPaymentFeePercent }: typeof downPayment,
  ) => (
    <DataTable.Row
      testID={testID}
      left={
        <StackedTextContent
          primary={title}
          secondary={t('billPaymentFee', { context, billPaymentFeePercent })}
        />
      }
      right={formatDollarAmount(amountInCents)}
    />
  );

  // The numbers depend on the row order: index 0 is the down payment, and the one trailing row is
  // the membership fee. Adding or moving a row means checking both.
  return (
    <Stack space={3}>
      <Typography type="body.bold">{t('title')}</Typography>
      <TimelineTable testID="payment-schedule-timeline" activeIndex={0} staticTrailingRowCount={1}>
        {paymentRow('down-payment-row', downPayment)}
        {paymentRow('repayment-row', repayment)}
        <DataTable.Row
          testID="membership-fee-row"
          left={
            <StackedTextContent
              primary={t('membershipFee', { partialTitle: membershipFee.partialTitle })}
              secondary={t('membershipFeeSubline')}
            />
          }
          right={formatDollarAmount(membershipFee.amountInCents)}
        />
      </TimelineTable>
    </Stack>
  );
}
