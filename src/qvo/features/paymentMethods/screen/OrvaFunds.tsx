/*
 * Shows the funds balance, an optional message, the limit banners and the buttons to add or
 * withdraw. The caller passes balances, permissions and press handlers, while the transaction
 * limits are fetched here. The limits feed three things: the banners, the disabled state of the
 * buttons, and analytics events that an effect sends when the remaining counts change. A button
 * therefore works only if the caller allows the action and its limit is not reached.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { InfoCircleIcon, PigIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { Card } from '@qvo/design-system/cards/Card';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatDollarAmount } from '@qvo/utils/money';
import { useGetTransactionLimits } from '@qvo/providers/api/hooks/useGetTransactionLimits';

import { DepositWithdrawalLimitNudges } from './DepositWithdrawalLimitNudges';
import { getLimitEvents } from './limitEvents';

const { spacing } = getTheme();
const { stacks } = spacing;

const styles = createStyleSheet(() => ({ onBaseline: { alignItems: 'baseline' } }));

/**
 * Takes cents and leaves them out of the text, so 2000 is shown as 20 dollars.
 */
const formatBalance = (cents: number) => formatDollarAmount(cents, { showCents: false });

interface Balances {
  /** What can be spent now, in cents. */
  availableBalance: number;
  /** Including what is held back, in cents. */
  fullBalance: number;
}

interface Props extends Balances {
  /** Why the user cannot add or withdraw. */
  message?: ReactNode;
  /**
   * If both this and onWithdrawFundsPress are missing, the button row is left out. One of them is
   * enough to draw both buttons.
   */
  onAddFundsPress?: () => void;
  onWithdrawFundsPress?: () => void;
  onInfoPress?: () => void;
  /**
   * This and the withdraw permission default to false, so a button stays disabled until the caller
   * allows it.
   */
  eligibleToAddFunds?: boolean;
  eligibleToWithdrawFunds?: boolean;
  /**
   * Changes only the header: a larger title, and the info button next to it instead of at the far
   * edge.
   */
  isRedesignEnabled?: boolean;
}

/** The Orva Funds balance with its limits and its two actions. */
export function OrvaFunds({
  message,
  onAddFundsPress,
  onWithdrawFundsPress,
  onInfoPress,
  eligibleToAddFunds = false,
  eligibleToWithdrawFunds = false,
  isRedesignEnabled = false,
  ...balances
}: Props) {
  const { t } = useTranslation('paymentMethods');
  const { logEvent } = useAnalytics();
  // The fields can be undefined, and the limit banners then stay hidden.
  const limits = useGetTransactionLimits();
  const { depositsRemaining, withdrawalsRemaining, depositLimitReached, withdrawalLimitReached } =
    limits;

  // An effect event uses the logEvent of the latest render without being a dependency, so a new
  // logEvent function does not send the events a second time.
  const log = useEffectEvent((name: string) => void logEvent(name));
  // Runs on mount and when either count changes. A render with the same counts logs nothing.
  useEffect(() => {
    getLimitEvents(depositsRemaining, withdrawalsRemaining).forEach((name) => log(name));
  }, [depositsRemaining, withdrawalsRemaining]);

  // One reached limit keeps the row and disables only its own button. With both reached, neither
  // button could work, so the row goes away. For example, 0 deposits and 2 withdrawals left still
  // shows both, with adding disabled.
  const hasButtons =
    (onAddFundsPress || onWithdrawFundsPress) && !(depositLimitReached && withdrawalLimitReached);

  return (
    <Stack space={stacks.spacing_50} testID="orva-funds">
      <Columns
        space={stacks.spacing_50}
        alignY="center"
        alignX={isRedesignEnabled ? 'left' : 'between'}
      >
        <Columns space={stacks.spacing_50} alignY="center">
          <PigIcon width={24} height={24} />
          <Typography type={isRedesignEnabled ? 'section.title' : 'label'}>
            {t('fundsCardTitle')}
          </Typography>
        </Columns>
        <IconButton
          Icon={InfoCircleIcon}
          hitSlop={spacing.spacing_75}
          accessibilityLabel="Orva Funds information"
          accessibilityHint="Learn more about Orva Funds"
          testID="orva-funds-info"
          onPress={onInfoPress}
        />
      </Columns>
      <Surface variant="outlined" radius="lg" padding={stacks.spacing_100} gap={stacks.spacing_100}>
        <Balance {...balances} />
        {message ? (
          <Card color="tokens.background.dark">
            {typeof message === 'string' ? (
              <Typography type="body.md">{message}</Typography>
            ) : (
              message
            )}
          </Card>
        ) : null}
        <DepositWithdrawalLimitNudges
          nudges={[
            { type: 'deposits', limit: limits.depositLimit, remaining: depositsRemaining },
            { type: 'withdrawals', limit: limits.withdrawalLimit, remaining: withdrawalsRemaining },
          ]}
        />
        {hasButtons && (
          <Columns space={stacks.spacing_50}>
            <Column>
              <Button
                label={t('addFundsCTA')}
                disabled={depositLimitReached || !eligibleToAddFunds}
                testID="add-funds-button"
                onPress={onAddFundsPress}
              />
            </Column>
            <Column>
              <Button
                color="secondary"
                label={t('withdrawFundsCTA')}
                disabled={withdrawalLimitReached || !eligibleToWithdrawFunds}
                testID="withdraw-funds-button"
                onPress={onWithdrawFundsPress}
              />
            </Column>
          </Columns>
        )}
      </Surface>
    </Stack>
  );
}

/**
 * Used both alone and as the first half of the "of" text, so the test ID is the same in both
 * layouts.
 */
const AvailableBalanceOnly = ({ availableBalance }: Pick<Balances, 'availableBalance'>) => (
  <Typography type="hero.lg.number" testID="funds-balance">
    {formatBalance(availableBalance)}
  </Typography>
);

/**
 * With 2000 available of 5000 cents it reads "$20 of $50", with 5000 of 5000 just "$50".
 */
function Balance({ availableBalance, fullBalance }: Balances) {
  // A full balance of 0 also ends here, so there is no "of $0" text.
  if (availableBalance === fullBalance || fullBalance === 0)
    return <AvailableBalanceOnly availableBalance={availableBalance} />;
  // Reached only when the full balance is not 0. With 0 available of 5000 no amount is shown at
  // all, and the rest of the card still renders.
  if (availableBalance === 0) return null;
  // Aligned on the baseline because the two texts differ in size.
  return (
    <Inline space={stacks.spacing_50} style={styles.onBaseline}>
      <AvailableBalanceOnly availableBalance={availableBalance} />
      <Typography color="tokens.text.subdued">{`of ${formatBalance(fullBalance)}`}</Typography>
    </Inline>
  );
}
