/*
 * Draws one wallet card as a line with its badge, and turns it into a button when a press handler
 * is given. The same row content serves both forms, so they differ only in the pressable wrapper
 * and the chevron. A press is reported to analytics, if an event name was passed, before it
 * reaches the caller.
 */
import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { getTheme } from '@qvo/design-system/theme/theme';

import { CardBadgePill } from './CardBadgePill';
import type { CardBadge } from './getCardBadge';
import { PaymentMethodLineItem, type PaymentMethodLineItemProps } from './PaymentMethodLineItem';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

interface Props
  extends
    CardBadge,
    Pick<
      PaymentMethodLineItemProps,
      'brand' | 'cardType' | 'lastFourDigits' | 'analyticsEventName'
    > {
  /** Makes the row pressable and shows a chevron. */
  onPress?: () => void;
  /**
   * Defaults to true. In a stack of rows, where every row draws its own top divider, pass false
   * for all but the last to avoid double lines.
   */
  showBottomDivider?: boolean;
}

/** A compact card row between dividers. */
export function WalletCardRow({
  onPress,
  showBottomDivider = true,
  analyticsEventName,
  badgeLabel,
  badgeVariant,
  ...card
}: Props) {
  const { logEvent } = useAnalytics();

  const handlePress = () => {
    // The event name is optional, and the press still goes through without it. The promise is
    // dropped so that logging does not delay the caller.
    if (analyticsEventName)
      void logEvent(analyticsEventName, { object_name: ObjectType.CARD_INFO });
    onPress?.();
  };

  // Built once, outside the branches below. The rest object `card` holds the brand, type and last
  // digits, while the event name was taken out above and is not passed on to the line item.
  const row = (
    <Columns space={stacks.spacing_50} alignY="center" paddingY={stacks.spacing_100}>
      <Column>
        <PaymentMethodLineItem
          {...card}
          variant="card"
          showChangeButton={false}
          descriptionType="label"
          inline
        />
      </Column>
      <CardBadgePill badgeLabel={badgeLabel} badgeVariant={badgeVariant} />
      {onPress && <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.brand']} />}
    </Columns>
  );

  return (
    <Box>
      <Divider />
      {onPress ? (
        <AnimatedPressable
          accessibilityRole="button"
          testID="wallet-card-row"
          onPress={handlePress}
        >
          {row}
        </AnimatedPressable>
      ) : (
        row
      )}
      {showBottomDivider && <Divider />}
    </Box>
  );
}
