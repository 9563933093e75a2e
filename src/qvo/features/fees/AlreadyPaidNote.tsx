import { useTranslation } from 'react-i18next';

import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { formatDollarAmount } from '@qvo/utils/money';

/** Explains why the lines of a partly paid payment add up to more than what is left of it. */
export function AlreadyPaidNote({ paid, remaining }: { paid: number; remaining: number }) {
  const { t } = useTranslation('transactionDetails');
  return (
    <Typography align="center" testID="already-paid-note">
      <Trans
        t={t}
        i18nKey="customPayment.amountRemaining"
        values={{
          amountPaid: formatDollarAmount(paid),
          amountRemaining: formatDollarAmount(remaining),
        }}
        components={{ bold: <Typography type="body.bold" /> }}
      />
    </Typography>
  );
}
