/*
 * Shows one payment as a row with its description at the start and its amount at the end. While
 * loading, two placeholder blocks take the place of both inside the same outer Box, so padding and
 * test ID stay the same. Otherwise the icon, texts and pill appear only if given, while the
 * amount's text element is rendered in any case.
 */
import type { ReactNode } from 'react';

import { LoadingPaymentCardAmount } from '@qvo/design-system/cards/LoadingPaymentCardAmount';
import { LoadingPaymentCardText } from '@qvo/design-system/cards/LoadingPaymentCardText';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Box } from '@qvo/design-system/layout/Box';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { Theme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { stacks } = getTheme().spacing;

interface PaymentScheduleCardProps {
  paymentStatusLabel?: ReactNode;
  subtext?: ReactNode;
  paymentAmount?: ReactNode;
  icon?: ReactNode;
  pillLabel?: ReactNode;
  /**
   * Takes precedence over the content: labels and amounts passed along are not shown until it is
   * false.
   */
  isLoading?: boolean;
  /**
   * A key of the theme's spacing, not a number; 'spacing_100' is looked up as
   * `stacks.spacing_100`.
   */
  paddingSize?: keyof Theme['spacing']['stacks'];
  /**
   * The default keeps the prefix of the inner test IDs defined, as in
   * 'payment-schedule-card-amount'. Cards shown together need their own values to be told apart.
   */
  testID?: string;
}

/** One payment of a schedule with its amount. */
export const PaymentScheduleCard = ({
  paymentStatusLabel,
  subtext,
  paymentAmount,
  icon,
  pillLabel,
  isLoading = false,
  paddingSize = 'spacing_100',
  testID = 'payment-schedule-card',
}: PaymentScheduleCardProps) => (
  <Box direction="row" alignX="between" alignY="top" padding={stacks[paddingSize]} testID={testID}>
    {isLoading ? (
      <>
        <LoadingPaymentCardText />
        <LoadingPaymentCardAmount />
      </>
    ) : (
      <>
        <Box
          direction="row"
          alignY="top"
          style={{ flexShrink: 1 }}
          testID={`${testID}-label-container`}
        >
          {icon ? (
            <Box paddingRight={stacks.spacing_50} testID={`${testID}-icon`}>
              {icon}
            </Box>
          ) : null}
          <Box style={{ flexShrink: 1 }}>
            {paymentStatusLabel ? (
              <Typography testID={`${testID}-label`}>{paymentStatusLabel}</Typography>
            ) : null}
            {subtext ? (
              <Typography type="body.md" color="tokens.text.subdued" testID={`${testID}-subtext`}>
                {subtext}
              </Typography>
            ) : null}
          </Box>
          {pillLabel ? (
            <Box paddingX={stacks.spacing_50} testID={`${testID}-pill`}>
              <Pill label={pillLabel} testID="payment-card-header" />
            </Box>
          ) : null}
        </Box>
        <Typography testID={`${testID}-amount`}>{paymentAmount}</Typography>
      </>
    )}
  </Box>
);
