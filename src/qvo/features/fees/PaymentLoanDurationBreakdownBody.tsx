/*
 * Lists a plan's down payment and fees in two sections, each with a divider above it. The sections
 * are independent: one with nothing to show is left out together with its divider.
 */
import { useTranslation } from 'react-i18next';

import { Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface PaymentLoanDurationBreakdownBodyProps {
  /** In cents. */
  downPaymentAmount?: number;
  /**
   * Finished texts, shown as they come. Each one is also the React key of its row, so the texts in
   * a list must differ.
   */
  fees?: readonly string[];
}

/**
 * A down payment of 0 still gets its row, because the test is for `undefined` and not for a falsy
 * value. An empty `fees` list counts as no fees.
 */
export function PaymentLoanDurationBreakdownBody({
  downPaymentAmount,
  fees = [],
}: PaymentLoanDurationBreakdownBodyProps) {
  const { t } = useTranslation('paymentLoanDurationBreakdown');
  return (
    <Stack space={stacks.spacing_75}>
      {downPaymentAmount !== undefined && (
        <>
          <Divider />
          <Columns alignX="between">
            <Typography>{t('downPaymentLabel')}</Typography>
            <Typography type="number">{formatDollarAmount(downPaymentAmount)}</Typography>
          </Columns>
        </>
      )}
      {fees.length > 0 && (
        <>
          <Divider />
          <Stack space={stacks.spacing_25}>
            <Typography type="body.bold">{t('feesLabel')}</Typography>
            {fees.map((fee) => (
              <Typography key={fee} type="body.md">
                {fee}
              </Typography>
            ))}
          </Stack>
        </>
      )}
    </Stack>
  );
}
