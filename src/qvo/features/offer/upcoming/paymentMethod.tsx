/*
 * Shows the payment card in use and offers a way to change it. The line item puts the icon, the
 * masked description and the button in a row; the icon and the description are exported too, for
 * layouts of their own.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { OutlineCreditCardIcon } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import type { WalletCard } from '@qvo/providers/api/codegen/models';
import { capitalizeFirstLetter } from '@qvo/utils/text';

const { stacks } = getTheme().spacing;

export const PaymentMethodIcon = () => <OutlineCreditCardIcon width={24} height={24} />;

/**
 * Needs both parts: a missing or empty type or number gives the plain "Payment Method", never half
 * a description. The mask for session replays wraps both outcomes.
 */
export const PaymentMethodDescription = ({
  cardType,
  lastFourDigits,
}: {
  cardType?: string;
  lastFourDigits?: string;
}) => (
  <SessionReplayMaskAll>
    <Typography>
      {cardType && lastFourDigits
        ? `${capitalizeFirstLetter(cardType)} ${lastFourDigits}`
        : 'Payment Method'}
    </Typography>
  </SessionReplayMaskAll>
);

interface PaymentMethodLineItemProps {
  /**
   * `cardMask` is handed on as the last four digits without being cut, so it has to hold just the
   * digits that may be shown.
   */
  card: WalletCard;
  /**
   * Replaces the default navigation to the card screen rather than running before it.
   */
  onPress?: () => void;
}

/** A card, with a way to another one. */
export const PaymentMethodLineItem = ({
  card,
  onPress = () => router.push(Screens.CHANGE_CARD),
}: PaymentMethodLineItemProps) => (
  <Columns space={stacks.spacing_50} alignY="center">
    <PaymentMethodIcon />
    <Column>
      <PaymentMethodDescription cardType={card.cardType} lastFourDigits={card.cardMask} />
    </Column>
    <LinkButton size="smWithoutPadding" label="Change" testID="change-cta" onPress={onPress} />
  </Columns>
);
