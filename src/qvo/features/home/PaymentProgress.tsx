/*
 * Shows the progress of a loan from two amounts in cents, deriving both the remaining sum and the
 * fraction of the bar from them. While loading, a spinner replaces everything. After that,
 * separate flags leave out the header, the amounts and the bar, and one pressable wraps whatever
 * remains. `isFullyPaid` comes from the caller and is not worked out from the amounts, so the
 * caller must keep them in step.
 */
import { useTranslation } from 'react-i18next';

import { CheckCircleIcon, ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { ProgressBar } from '@qvo/design-system/buttons/ProgressBar';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

interface Props {
  /** In cents, like `amountPaid`. */
  totalAmount: number;
  /**
   * Expected to lie between 0 and `totalAmount`, as neither the remainder nor the fraction is
   * clamped here.
   */
  amountPaid: number;
  /**
   * Without a handler the content still shows, but the pressable around it is disabled.
   */
  handlePress?: () => void;
  /** Leaves out the header row. */
  isDetails?: boolean;
  isLoading?: boolean;
  hideProgress?: boolean;
  /**
   * Replaces the two amounts with a pill in the header row. Together with `isDetails` there is no
   * header either, which leaves just the bar.
   */
  isFullyPaid?: boolean;
  testID?: string;
}

/** How much of a move-in loan is paid off. */
export function PaymentProgress({
  totalAmount,
  amountPaid,
  handlePress,
  isDetails,
  isLoading,
  hideProgress,
  isFullyPaid,
  testID = 'payment-progress',
}: Props) {
  const { t } = useTranslation('moveInHome');

  // Comes before any use of the amounts, so values that are not loaded yet do not appear as
  // progress. The outer `testID` is absent in this state; the spinner has its own.
  if (isLoading) {
    return (
      <Box alignX="center">
        <LoadingSpinner size="xs" color="light" testID="loading-indicator" />
      </Box>
    );
  }
  // With a total of 200000 and 50000 paid, the amounts are 50000 and 150000 cents and the bar gets
  // 0.25. A total of 0 gives a progress of 0 instead of a division by zero.
  return (
    <Box testID={testID}>
      <AnimatedPressable accessibilityRole="button" onPress={handlePress} disabled={!handlePress}>
        <Stack space={stacks.spacing_75}>
          {!isDetails && (
            <Columns alignY="center" space={stacks.spacing_50}>
              <Column>
                <Typography type="section.title" weight="extrabold">
                  {t('title')}
                </Typography>
              </Column>
              {isFullyPaid && (
                <Pill
                  label={t('paid')}
                  Icon={CheckCircleIcon}
                  backgroundColor={colors.tokens['surface.success.dark']}
                  iconColor={colors.tokens['icon.onDark']}
                  testID="payment-progress-paid-pill"
                />
              )}
              <ChevronRightIcon
                width={20}
                height={20}
                color={colors.tokens['icon.primary']}
                testID="move-in-details-arrow"
              />
            </Columns>
          )}
          {!isFullyPaid && (
            <Columns alignX="between">
              <Amount cents={amountPaid} caption={t('paid')} align="left" />
              <Amount cents={totalAmount - amountPaid} caption={t('leftToPay')} align="right" />
            </Columns>
          )}
          {!hideProgress && (
            <ProgressBar
              progress={totalAmount > 0 ? amountPaid / totalAmount : 0}
              width="100%"
              showColorChangeWhenComplete
              testID="progress-bar"
            />
          )}
        </Stack>
      </AnimatedPressable>
    </Box>
  );
}

interface AmountProps {
  /**
   * Formatted without the cents, so the figure on screen can be less exact than the value passed
   * in.
   */
  cents: number;
  caption: string;
  align: 'left' | 'right';
}

function Amount({ cents, caption, align }: AmountProps) {
  return (
    <Box alignX={align}>
      <Typography type="number.bold">{formatDollarAmount(cents, { showCents: false })}</Typography>
      <Typography type="body.sm" color="tokens.text.subdued">
        {caption}
      </Typography>
    </Box>
  );
}
