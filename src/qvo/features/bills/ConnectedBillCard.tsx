/*
 * Draws a bill as a row with logo, name, status line, balance and pill, optionally followed by a
 * button and a pane below. Two template hooks turn the inputs into plain data, and the markup here
 * follows their flags. The row is built once and then placed either inside a pressable or directly
 * on the tile. The one piece of local state is the measured width of the text column, which sizes
 * the loading bar.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import LoadingBarAnimation from '@qvo/assets/animations/LoadingBarAnimation';
import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { Pill } from '@qvo/design-system/cards/Pill';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { NudgeBannerGraphic } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { formatToDollarAmount } from '@qvo/utils/money';

import { BillerImage } from './BillerImage';
import { BillBottomPane } from './connectedBillCard/BillBottomPane';
import type { BillCardInputs } from './connectedBillCard/templates';
import {
  useBottomPaneTemplate,
  useConnectedBillCardTemplate,
} from './connectedBillCard/useCardTemplates';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

const textColor = (isMuted?: boolean) => (isMuted ? 'tokens.text.subdued' : 'tokens.text.default');

/**
 * Everything beyond these three props is collected as `inputs` and handed to the card template.
 */
interface Props extends BillCardInputs {
  /**
   * Attached just when the template marks the card as pressable; otherwise the row is plain
   * content and this is never called.
   */
  onPress?: () => void;
  /**
   * Suppresses the drawing of the pane. Its template is matched regardless, because hooks must run
   * in the same order on every render.
   */
  hideBottomPane?: boolean;
  testID?: string;
}

/** One connected bill as a tile. The template tables decide what it says. */
export function ConnectedBillCard({
  onPress,
  hideBottomPane = false,
  testID = 'connected-bill-card',
  ...inputs
}: Props) {
  const { bill } = inputs;
  const { t } = useTranslation('connectedBillCard');
  const card = useConnectedBillCardTemplate(inputs);
  // The pane is matched on the bill alone, so the other inputs can change the card's texts without
  // changing the pane. Its translation options are separate from the card's for the same reason.
  const { bottomPane, translationOptions: paneOptions } = useBottomPaneTemplate({ bill });
  // Undefined until the first layout pass, so the loading bar may render once without a width.
  // Layout events then keep it in step with the column.
  const [textWidth, setTextWidth] = useState<number>();
  const { subheader, pillData, isLoading, pressable } = card;

  // While loading, the bar takes the place of the subheader, and the balance and chevron are left
  // out; the pill does not depend on loading. A missing balance is formatted as 0.
  const row = (
    <Columns space={stacks.spacing_75} alignY="center" paddingX={stacks.spacing_50}>
      <BillerImage imageUrl={bill.imageUrl} serviceType={bill.serviceType} />
      <Column onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}>
        <Typography type="header.sm">{bill.billerName}</Typography>
        {isLoading && <LoadingBarAnimation width={textWidth} />}
        {!isLoading && subheader && (
          <Columns space={stacks.spacing_25} alignY="center">
            {subheader.icon && (
              <subheader.icon width={12} height={12} color={colors.tokens['icon.subdued']} />
            )}
            <Typography type="body.md" color={textColor(subheader.muted)}>
              {t(subheader.key, card.translationOptions)}
            </Typography>
          </Columns>
        )}
      </Column>
      <Stack space={stacks.spacing_25} align="right">
        <Columns space={stacks.spacing_25} alignY="center">
          {!isLoading && !card.hideBalance && (
            <Typography type="number" color={textColor(card.mutedBalance)}>
              {formatToDollarAmount(bill.actualBalance ?? 0)}
            </Typography>
          )}
          {!isLoading && pressable && !card.hideChevron && (
            <ChevronRightIcon width={20} height={20} color={colors.tokens['icon.primary']} />
          )}
        </Columns>
        {pillData && (
          <Pill
            label={t(`pillStatus.${pillData.key}`)}
            backgroundColor={pillData.backgroundColor}
            color={pillData.color}
          />
        )}
      </Stack>
    </Columns>
  );

  // The pane falls back with `||`, unlike the row: with an actual balance of 0 and an estimate of
  // 120, the row formats 0 while the pane receives 120.
  return (
    <StackCard testID={testID}>
      <StackCard.Tile>
        <Stack space={stacks.spacing_100}>
          {pressable ? (
            <AnimatedPressable accessibilityRole="button" onPress={onPress}>
              {row}
            </AnimatedPressable>
          ) : (
            row
          )}
          {card.onSecondaryCtaPress && card.secondaryCtaLabel ? (
            <Button label={t(card.secondaryCtaLabel)} onPress={card.onSecondaryCtaPress} />
          ) : null}
        </Stack>
      </StackCard.Tile>
      {bottomPane && !hideBottomPane && (
        <BillBottomPane
          size="md"
          nested
          messageKey={bottomPane.key}
          translationOptions={paneOptions}
          cta={bottomPane.cta}
          billerAccountPublicId={bill.billerAccountPublicId}
          billerName={bill.billerName}
          billAmount={bill.actualBalance || bill.estimatedBalance}
          graphic={bottomPane.graphic ?? NudgeBannerGraphic.NONE}
          backgroundColor={bottomPane.backgroundColor}
          overrideCtaChevron={bottomPane.overrideCtaChevron}
        />
      )}
    </StackCard>
  );
}
