/*
 * Lists the paid parts of an installment in the order the helper returns them, each with its
 * completion date and amount. A last row shows what is still owed, with the due date and fee, and
 * appears only while something is owed. Dividers are placed by the stack between the rows.
 */
import { useTranslation } from 'react-i18next';

import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmountRow } from '@qvo/features/fees/AmountRow';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { LineItemLineItemType } from '@qvo/providers/api/codegen/schemas/lineItemLineItemType';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';

import { getPaidParts } from './getPaidParts';

const { stacks } = getTheme().spacing;

/**
 * Accepts only a string, so dates and fee texts must be formatted before they are passed in.
 */
const Detail = ({ children }: { children: string }) => (
  <Typography type="body.md" color="tokens.text.subdued">
    {children}
  </Typography>
);

interface CustomPaymentTransactionListProps {
  payment: PaymentStatusFull;
  testID: string;
}

/** The parts of an installment that are paid, then what is left of it. */
export function CustomPaymentTransactionList({
  payment,
  testID,
}: CustomPaymentTransactionListProps) {
  const { t } = useTranslation('transactionDetails');
  const { lineItems, dueDate } = payment;
  // In cents, like the parts' amounts, since it goes through the same formatter. At 0 the upcoming
  // row is dropped and only the paid parts remain.
  const remaining = getAmountOwed([payment]);
  // Takes the first origination fee among the line items. It is undefined when there is none or
  // when the payment has no line items, and the formatter then receives undefined.
  const fee = lineItems?.find(
    ({ lineItemType }) => lineItemType === LineItemLineItemType.ORIGINATION_FEE,
  );
  // With two paid parts and 5000 cents owed, this gives three rows, the last one for $50. Parts
  // are keyed by position, so the rows should stay free of local state if the order of the parts
  // can change.
  return (
    <Surface variant="outlined" radius="xxxl" padding={stacks.spacing_100} testID={testID}>
      <Stack space={stacks.spacing_75} divider={<Divider />}>
        {getPaidParts(payment).map(({ completionDate, amountCents }, index) => (
          <AmountRow
            key={index}
            label={t('customPayment.customPaymentTitle')}
            detail={<Detail>{formatLocalDate(completionDate)}</Detail>}
            amount={formatDollarAmount(amountCents)}
          />
        ))}
        {remaining > 0 && (
          <AmountRow
            label={t('customPayment.upcomingPaymentTitle')}
            detail={
              <>
                <Detail>{formatLocalDate(dueDate)}</Detail>
                <Detail>
                  {t('customPayment.upcomingPaymentFee', {
                    feeAmount: formatDollarAmount(fee?.amountCents),
                  })}
                </Detail>
              </>
            }
            amount={formatDollarAmount(remaining)}
          />
        )}
      </Stack>
    </Surface>
  );
}
