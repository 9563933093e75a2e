/*
 * Adapts the general selector row to a card: it builds the label, brand icon and badge and passes
 * the remaining row props through. The whole row sits inside the session replay mask, so the
 * card's digits are covered wherever the row is used.
 */
import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { SelectorCard, type SelectorCardProps } from '@qvo/design-system/cards/SelectorCard';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';

import { CardBadgePill } from '../CardBadgePill';
import type { CardBadge } from '../getCardBadge';
import { PaymentMethodIcon } from '../PaymentMethodIcon';
import { useCardLabel } from './useCardLabel';

/**
 * Lists the row props that callers may set; `label`, `leading` and `badge` are left out because
 * they are derived from the card.
 */
interface Props
  extends
    CardBadge,
    Pick<
      SelectorCardProps,
      | 'onPress'
      | 'disabled'
      | 'selected'
      | 'indicator'
      | 'compact'
      | 'alignContent'
      | 'borderRadius'
      | 'leadingSize'
      | 'testID'
    > {
  brand?: string;
  /**
   * Decides whether the row counts as filled: without it there is no icon, and the placeholder is
   * shown even if `lastFourDigits` is given.
   */
  cardType?: CardCardType;
  lastFourDigits?: string;
  /** The label when there is no `cardType`. */
  placeholder?: string;
}

/** A pressable row that shows one card. */
export function CardSelector({
  brand,
  cardType,
  lastFourDigits,
  placeholder = '',
  badgeLabel,
  badgeVariant = 'success',
  indicator = 'chevron',
  compact = true,
  alignContent = 'center',
  ...rowProps
}: Props) {
  const getCardLabel = useCardLabel();
  // A debit card ending in 4242 reads "Debit 4242".
  const label = cardType ? getCardLabel(cardType, lastFourDigits) : placeholder;
  return (
    <SessionReplayMaskAll>
      <SelectorCard
        {...rowProps}
        // The row's own disabled color is too faint to tell which card it is.
        label={rowProps.disabled ? <Typography type="label">{label}</Typography> : label}
        leading={cardType && <PaymentMethodIcon variant="card" brand={brand} />}
        badge={badgeLabel && <CardBadgePill badgeLabel={badgeLabel} badgeVariant={badgeVariant} />}
        indicator={indicator}
        compact={compact}
        alignContent={alignContent}
      />
    </SessionReplayMaskAll>
  );
}
