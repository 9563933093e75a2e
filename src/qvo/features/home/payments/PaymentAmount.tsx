/*
 * Draws the amount of a payment and, for rows that can be pressed, a chevron after it. It handles
 * no presses itself; the surrounding row does that.
 */
import { ChevronRightIcon } from '@qvo/assets/icons';
import { Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();

interface Props {
  /**
   * Already formatted for display; it is shown as given.
   */
  amount: string;
  /**
   * Defaults to true, which PastDuePaymentItems relies on. Pass false for a row that opens
   * nothing.
   */
  interactive?: boolean;
  subdued?: boolean;
}

/** The trailing end of a payment row. */
export function PaymentAmount({ amount, interactive = true, subdued }: Props) {
  return (
    // A narrow phone needs the room for the date.
    <Columns alignY="center" space={spacing.stacks.spacing_25}>
      <Typography color={subdued ? 'tokens.text.subdued' : undefined}>{amount}</Typography>
      {interactive && (
        <ChevronRightIcon
          width={20}
          height={20}
          color={colors.tokens['icon.primary']}
          testID="right-icon"
        />
      )}
    </Columns>
  );
}
