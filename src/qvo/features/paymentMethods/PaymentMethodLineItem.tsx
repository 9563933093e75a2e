/*
 * Lays out an icon, a description and optional trailing controls for one payment method, and
 * decides where a press leads. The component reads its display flags from the props and hands the
 * same props to `useLineItemPress`, which returns a single handler. That handler serves the Change
 * link, the add-funds link and the pressable row alike, so the destination depends on variant,
 * origin and experiment, not on which control was pressed. A caller's `onPress` takes over the
 * handler completely.
 */
import { useGlobalSearchParams } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { ChevronRightIcon, InfoCircleIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { IconButton } from '@qvo/design-system/buttons/IconButton';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Columns } from '@qvo/design-system/layout/Columns';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useMultiCardsPhaseOne } from '@qvo/experimentation/eligibility/useMultiCardsPhaseOne';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { formatDollarAmount } from '@qvo/utils/money';

import {
  PaymentMethodDescription,
  type PaymentMethodDescriptionProps,
} from './PaymentMethodDescription';
import { PaymentMethodIcon } from './PaymentMethodIcon';
import { strings } from './strings';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * `link` and the two text entries are names that the components resolve, while `chevron` is an
 * already resolved colour for the icon. `as const` keeps the names as literal types instead of
 * widening them to string.
 */
const themes = {
  primary: {
    link: 'primary',
    amount: 'tokens.text.default',
    backupLabel: 'tokens.text.default',
    chevron: colors.tokens['icon.primary'],
  },
  brand: {
    link: 'jewelPurple',
    amount: 'tokens.text.link.inline',
    backupLabel: 'tokens.text.link',
    chevron: colors.tokens['icon.brand'],
  },
} as const;

const styles = createStyleSheet(() => ({
  row: { minHeight: spacing.spacing_300 },
  description: { flexShrink: 1 },
  trailing: { marginLeft: 'auto' },
}));

/**
 * The description's `showInOrvaFunds` is left out because this row exposes the same switch as
 * `showAmountInOrvaFunds` and passes it on under the other name.
 */
export interface PaymentMethodLineItemProps extends Omit<
  PaymentMethodDescriptionProps,
  'showInOrvaFunds'
> {
  brand?: string;
  /** Off: "Orva Funds" without the amount. */
  showAmountInOrvaFunds?: boolean;
  /**
   * On by default, so a row without a change control has to pass false.
   */
  showChangeButton?: boolean;
  showAddButton?: boolean;
  /** Also makes the whole row pressable. */
  showChangeChevron?: boolean;
  showRightAlignedAmount?: boolean;
  /**
   * Adds two things: an info button beside the description and a label at the end of the row.
   */
  isBackupCard?: boolean;
  /** Replaces the row's own navigation and its analytics event. */
  onPress?: () => void;
  /**
   * Used by the info button, which is rendered just for a backup card.
   */
  onInfoPress?: () => void;
  analyticsEventName?: string;
  /**
   * Takes precedence over the theme's chevron colour.
   */
  chevronColor?: string;
  /** For a row inside another row: no minimum height, nothing pushed to the right edge. */
  inline?: boolean;
  /** Puts the row in a bordered card. */
  wrapped?: boolean;
  /**
   * Affects cards alone: 'bills' leads to the bill's own change-card screen, and any other value
   * or none to the general one.
   */
  origin?: 'default' | 'bills';
  multiBillBillerAccountPublicId?: string;
}

/** The row that names a card or Orva Funds wherever a payment method is shown. */
export function PaymentMethodLineItem(props: PaymentMethodLineItemProps) {
  const {
    variant,
    brand,
    amount,
    showAmountInOrvaFunds,
    showChangeButton = true,
    showAddButton,
    showChangeChevron,
    showRightAlignedAmount,
    isBackupCard,
    onInfoPress,
    theme = 'primary',
    chevronColor,
    inline,
    wrapped,
  } = props;
  const { t } = useTranslation('paymentMethods');
  const handlePress = useLineItemPress(props);
  const look = themes[theme];
  // Has to cover each flag that renders something in the trailing column. A control whose flag is
  // missing here would not appear when it is the row's sole trailing item.
  const hasTrailing =
    showChangeButton ||
    showChangeChevron ||
    showRightAlignedAmount ||
    showAddButton ||
    isBackupCard;

  const link = (label: string, testID: string, subject?: string) => (
    <LinkButton
      size="smWithoutPadding"
      color={look.link}
      label={label}
      subject={subject}
      testID={testID}
      onPress={handlePress}
    />
  );

  // `showInOrvaFunds` comes after the spread props. When the caller leaves `showAmountInOrvaFunds`
  // undefined, the description's own default of true applies, so the amount is shown.
  const row = (
    <Columns space={stacks.spacing_50} alignY="center" style={!inline && styles.row}>
      <Box width={spacing.spacing_200} alignX="center">
        <PaymentMethodIcon variant={variant} brand={brand} />
      </Box>
      <Box style={styles.description}>
        <PaymentMethodDescription {...props} showInOrvaFunds={showAmountInOrvaFunds} />
      </Box>
      {isBackupCard && (
        <IconButton
          Icon={InfoCircleIcon}
          hitSlop={spacing.spacing_75}
          accessibilityLabel={t('backupCard')}
          testID="backup-card-info"
          onPress={onInfoPress}
        />
      )}
      {hasTrailing && (
        <Columns space={stacks.spacing_50} alignY="center" style={!inline && styles.trailing}>
          {showChangeButton &&
            link(
              strings.change,
              'change-cta',
              variant === 'card' ? strings.cardOnFile : strings.orvaFunds,
            )}
          {showChangeChevron && (
            <ChevronRightIcon width={20} height={20} color={chevronColor ?? look.chevron} />
          )}
          {showRightAlignedAmount && (
            <Typography type="number" color={look.amount}>
              {formatDollarAmount(amount)}
            </Typography>
          )}
          {showAddButton && link(t('addFundsCTA'), 'add-funds-cta')}
          {isBackupCard && (
            <Box
              background="tokens.surface.brand.subdued"
              radius="md"
              paddingX={stacks.spacing_50}
              paddingY={stacks.spacing_25}
            >
              <Typography type="caption" color={look.backupLabel}>
                {t('backupCard')}
              </Typography>
            </Box>
          )}
        </Columns>
      )}
    </Columns>
  );

  // The card border goes inside the pressable below, so a wrapped row with a chevron responds to
  // presses on its whole surface, padding included.
  const content = wrapped ? (
    <Surface
      variant="outlined"
      radius="lg"
      paddingX={stacks.spacing_100}
      paddingY={stacks.spacing_50}
    >
      {row}
    </Surface>
  ) : (
    row
  );
  // Without the chevron the row itself takes no presses; the links inside it still do.
  if (!showChangeChevron) return content;
  return (
    <AnimatedPressable
      // A button inside a button is invalid on the web and hidden from screen readers.
      accessibilityRole={showChangeButton || showAddButton ? undefined : 'button'}
      testID="payment-method-row"
      onPress={handlePress}
    >
      {content}
    </AnimatedPressable>
  );
}

/**
 * Builds the press handler. Hooks can't be called inside an event handler, so analytics,
 * experiment and route params are read during render and captured by the returned function.
 */
function useLineItemPress({
  variant,
  origin,
  onPress,
  analyticsEventName,
  multiBillBillerAccountPublicId,
}: PaymentMethodLineItemProps) {
  const { logEvent } = useAnalytics();
  const { isMultiCardsPhaseOneEnabled } = useMultiCardsPhaseOne();
  // The row is also shown in sheets, which render outside their screen's route.
  const currentParams = useGlobalSearchParams();

  // The order matters: the caller's handler ends the press before anything is logged, and logging
  // is started but not awaited, so it does not delay navigation.
  return () => {
    if (onPress) return onPress();
    if (analyticsEventName) {
      void logEvent(analyticsEventName, {
        object_name: variant === 'card' ? ObjectType.CHANGE_CARD : ObjectType.ADD_FUNDS,
        is_multi_card: isMultiCardsPhaseOneEnabled,
      });
    }

    // Without a biller id this stays an empty object, so the spread below adds no undefined key
    // that would overwrite an id already in the current params.
    const bill = multiBillBillerAccountPublicId ? { multiBillBillerAccountPublicId } : {};
    // Funds leave before the current route's params are merged, so the funds screen receives the
    // biller id at most, and `origin` is not consulted.
    if (variant === 'orvaFunds') return router.push({ pathname: Screens.ADD_FUNDS, params: bill });

    // The later spread wins: a biller id from the props replaces one of the same name in the
    // current route.
    const params = { ...currentParams, ...bill };
    if (origin === 'bills') {
      return router.push({ pathname: Screens.BILL_CONNECT_CHANGE_CARD, params });
    }
    // `useCase` is written last for the same reason. Params of `{ useCase: 'addCard' }` from the
    // current route become `{ useCase: 'updatePrimary' }` when the experiment is on.
    router.push({
      pathname: Screens.CHANGE_CARD,
      params: isMultiCardsPhaseOneEnabled ? { ...params, useCase: 'updatePrimary' } : params,
    });
  };
}
