/*
 * Draws a summary card for an installment paid in pieces: its full amount with a sign chosen by
 * category, its due date, and a sentence giving the paid and remaining amounts. It holds no state
 * and works everything out from the payment it is given. The two amounts come from shared helpers,
 * so the card does no arithmetic of its own.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { getOperationSymbol } from '@qvo/features/activity/getOperationSymbol';
import { Trans } from '@qvo/locales/Trans';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getPaidAmount } from '@qvo/utils/payments/getPaidAmount';

const { stacks } = getTheme().spacing;

/**
 * A label on the left and its value on the right. The value may shrink, so a long sentence wraps
 * inside the row instead of running past its edge; the status sentence below relies on this.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <Columns space={stacks.spacing_100} alignX="between">
    <Typography color="tokens.text.subdued">{label}</Typography>
    <Typography align="right" style={{ flexShrink: 1 }}>
      {children}
    </Typography>
  </Columns>
);

/** How much of an installment that is paid in parts is still open. */
export function CustomPaymentTransactionBreakdown({
  payment,
  testID,
}: {
  payment: PaymentStatusFull;
  testID: string;
}) {
  const { t } = useTranslation('transactionDetails');
  // The total is for the whole installment and does not go down as parts are paid; only the status
  // sentence reflects progress.
  const { totalAmountCents, category, dueDate } = payment;
  // The amount owed is computed over a list of payments, so this single one is wrapped in an
  // array. The bold component must keep its name, because the translated text refers to it by that
  // tag.
  return (
    <Surface
      variant="outlined"
      radius="xxxl"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      testID={testID}
    >
      <Columns space={stacks.spacing_50} alignY="center">
        <Column>
          <Typography type="section.title">{t('customPayment.title')}</Typography>
        </Column>
        <Typography type="title.number">
          {`${getOperationSymbol(category)} ${formatDollarAmount(totalAmountCents)}`}
        </Typography>
      </Columns>
      <Fact label={t('customPayment.dueTitle')}>{formatLocalDate(dueDate)}</Fact>
      <Fact label={t('customPayment.statusTile')}>
        <Trans
          t={t}
          i18nKey="customPayment.amountRemaining"
          values={{
            amountPaid: formatDollarAmount(getPaidAmount(payment)),
            amountRemaining: formatDollarAmount(getAmountOwed([payment])),
          }}
          components={{ bold: <Typography type="body.bold" /> }}
        />
      </Fact>
    </Surface>
  );
}
