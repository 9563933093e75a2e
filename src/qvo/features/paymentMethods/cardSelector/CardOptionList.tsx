/*
 * Renders cards as a radio group in which one row is highlighted and some may be disabled. The
 * selection belongs to the caller, but a press is shown at once from local state and then reported
 * through `onSelect`. When the caller names a different card, the local highlight gives way to it.
 */
import { useState } from 'react';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { CardBadgePill } from '../CardBadgePill';
import { PaymentMethodIcon } from '../PaymentMethodIcon';
import type { CardOption } from './mapCardsToOptions';
import { useCardLabel } from './useCardLabel';

const { spacing } = getTheme();
const { stacks } = spacing;

const styles = createStyleSheet(() => ({ disabled: { opacity: 0.4 } }));

export interface CardOptionListProps {
  cards: CardOption[];
  /**
   * When left out, the first card of the list is highlighted, without a call to `onSelect`.
   */
  selectedCardId?: string;
  /**
   * Matched against the ids in `cards`; these rows stay visible but faded, and cannot be pressed.
   */
  disabledCardIds?: string[];
  onSelect: (id: string) => void;
}

export function CardOptionList({
  cards,
  selectedCardId,
  disabledCardIds = [],
  onSelect,
}: CardOptionListProps) {
  const getCardLabel = useCardLabel();
  const givenId = selectedCardId ?? cards[0]?.id;
  // A press highlights its row until the caller names another card.
  const [highlight, setHighlight] = useState({ givenId, id: givenId });
  // State is set during rendering, so React renders again before showing the outdated row. The
  // condition ends the loop, because the new state holds the current `givenId`. Example: with "a"
  // given, a press on "b" stores "a" and "b"; the highlight stays on "b" until the caller gives
  // something other than "a".
  if (highlight.givenId !== givenId) setHighlight({ givenId, id: givenId });

  // Keeps the current `givenId`, otherwise the check above would undo the highlight on the next
  // render.
  const select = (id: string) => {
    setHighlight({ givenId, id });
    onSelect(id);
  };

  return (
    <Stack divider={<Divider />} accessibilityRole="radiogroup">
      {cards.map((card) => {
        const isDisabled = disabledCardIds.includes(card.id);
        // Independent of `isDisabled`: a card that the caller names is highlighted even if it
        // cannot be pressed.
        const isSelected = card.id === highlight.id;
        return (
          <AnimatedPressable
            key={card.id}
            accessibilityRole="radio"
            aria-checked={isSelected}
            disabled={isDisabled}
            testID={`card-option-${card.lastFourDigits}`}
            onPress={() => select(card.id)}
          >
            <Columns
              space={stacks.spacing_75}
              paddingY={stacks.spacing_100}
              alignY="center"
              style={isDisabled && styles.disabled}
            >
              <Box width={spacing.spacing_200} alignX="center">
                <PaymentMethodIcon variant="card" brand={card.brand} />
              </Box>
              <Column>
                <SessionReplayMaskAll>
                  <Typography type="label">
                    {getCardLabel(card.cardType, card.lastFourDigits)}
                  </Typography>
                </SessionReplayMaskAll>
              </Column>
              <CardBadgePill badgeLabel={card.badgeLabel} badgeVariant={card.badgeVariant} />
              <RadioIcon selected={isSelected} disabled={isDisabled} />
            </Columns>
          </AnimatedPressable>
        );
      })}
    </Stack>
  );
}
