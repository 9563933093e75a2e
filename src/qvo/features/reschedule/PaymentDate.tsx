/*
 * Shows a heading on the left and the formatted payment date on the right. The heading changes
 * once the user has picked a date, while the date itself may also be the current due date.
 */
import { useTranslation } from 'react-i18next';

import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatToWeekdayMonthDay, type DateTime } from '@qvo/utils/dates';

const { stacks } = getTheme().spacing;

interface PaymentDateProps {
  /**
   * Without a date, a prompt to choose one takes its place.
   */
  date?: DateTime;
  /** Picked by the user. */
  isNew: boolean;
}

export function PaymentDate({ date, isNew }: PaymentDateProps) {
  // The second argument in the two heading calls is the text i18next uses when the key has no
  // translation.
  const { t } = useTranslation('reschedule');
  return (
    <Columns space={stacks.spacing_50} alignX="between" alignY="center">
      <Typography type="header.sm">
        {isNew
          ? t('newPaymentDateLabel', 'New payment date')
          : t('choosePaymentDateLabel', 'Choose payment date')}
      </Typography>
      <Typography color="tokens.text.subdued" testID="date-display-text">
        {date ? formatToWeekdayMonthDay(date) : t('chooseADate')}
      </Typography>
    </Columns>
  );
}
