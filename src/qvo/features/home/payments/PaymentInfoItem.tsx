/*
 * Renders a divider with an icon and one translated sentence below it. The caller picks the icon,
 * and both test IDs carry the payment's id so that several such lines on one screen can be told
 * apart.
 */
import { useTranslation } from 'react-i18next';

import type { Drawing } from '@qvo/assets/icons';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { formatDollarAmount } from '@qvo/utils/money';

const { stacks } = getTheme().spacing;

interface Props {
  /**
   * The credit itself, not the repayment it is shown under.
   */
  payment: PaymentStatusFull;
  icon: Drawing;
}

/** The line under a repayment that says a referral credit was applied to it. */
export function PaymentInfoItem({ payment, icon: Icon }: Props) {
  const { t } = useTranslation('makePayment');
  // The amount is the credit's own total without cents, so 2,500 cents reads $25.
  const creditAmount = formatDollarAmount(payment.totalAmountCents, { showCents: false });

  return (
    <Box paddingX={stacks.spacing_100} testID={`payment-info-item-${payment.id}`}>
      <Divider />
      <Columns alignY="center" space={stacks.spacing_75} paddingY={stacks.spacing_100}>
        <Icon width={24} height={24} />
        <Column>
          <Typography testID={`payment-info-item-text-${payment.id}`}>
            {t('referrals.creditApplied', { creditAmount })}
          </Typography>
        </Column>
      </Columns>
    </Box>
  );
}
