/*
 * Draws a bill's header, balance and status line as one pressable block inside a frame; the
 * caller's children sit in the same frame but outside the press area. The framing props pass
 * through to Frame, which picks an outlined surface, a bare box or a card, while the others shape
 * the text. Without `onPress` the block is disabled and shows no arrow.
 */
import type { ReactNode } from 'react';

import { ChevronRightIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Card, type CardProps } from '@qvo/design-system/cards/Card';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { RichText } from '@qvo/design-system/theme/RichText';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography, type TypographyProps } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

interface FrameProps {
  testID?: string;
  elevated?: boolean;
  renderWithoutCard?: boolean;
  /**
   * Reaches only the plain Card, where it is spread last and can therefore override the padding,
   * gap and colour. The other two frames ignore it.
   */
  cardProps?: CardProps;
  children?: ReactNode;
}

interface Props extends FrameProps {
  translationKeys: { header: string };
  translationNamespace: string;
  translationOptions?: Record<string, unknown>;
  /**
   * Displayed exactly as passed in. An empty string counts as no balance, which hides the amount
   * and sets the header in the hero type.
   */
  balance?: string;
  statusTranslationKey?: string;
  onPress?: () => void;
  /** Puts the balance beside the header instead of below it. */
  inline?: boolean;
  textAlign?: TypographyProps['align'];
}

/** The rent of a month: header, balance and status line, with `children` below them. */
export function BillStatus({
  translationKeys,
  translationNamespace,
  translationOptions,
  balance,
  statusTranslationKey,
  onPress,
  inline = false,
  textAlign = 'left',
  children,
  ...frame
}: Props) {
  // Read here and forwarded as well: the pressable takes the plain testID, and `elevated` also
  // lowers the header's weight.
  const { testID, elevated } = frame;
  // Shared by the header and the status line, so both keys are looked up in one namespace with the
  // same values.
  const text = { ns: translationNamespace, values: translationOptions, align: textAlign };

  return (
    <Frame {...frame}>
      <AnimatedPressable
        accessibilityRole="button"
        onPress={onPress}
        disabled={!onPress}
        testID={testID}
      >
        <Columns alignY="center" space={stacks.spacing_50}>
          <Column>
            <RichText
              {...text}
              i18nKey={translationKeys.header}
              type={balance ? 'section.title' : 'hero.md'}
              weight={elevated ? 'medium' : 'extrabold'}
            />
          </Column>
          {inline && balance ? (
            <Typography type="title.number" testID={`${testID}-inline-balance`}>
              {balance}
            </Typography>
          ) : null}
          {onPress ? (
            <ChevronRightIcon
              width={20}
              height={20}
              color={colors.tokens['icon.primary']}
              testID={`${testID}-arrow`}
            />
          ) : null}
        </Columns>
        {statusTranslationKey ? (
          <RichText
            {...text}
            i18nKey={statusTranslationKey}
            type="body.md"
            color="tokens.text.subdued"
          />
        ) : null}
        {!inline && balance ? (
          <Box marginTop={stacks.spacing_75}>
            <Typography type="hero.lg.number" align={textAlign} testID={`${testID}--balance`}>
              {balance}
            </Typography>
          </Box>
        ) : null}
      </AnimatedPressable>
      {children}
    </Frame>
  );
}

/**
 * `elevated` is tested first and so wins over `renderWithoutCard` when both are set.
 */
function Frame({ testID, elevated, renderWithoutCard, cardProps, children }: FrameProps) {
  // `children` travels inside the spread, so each branch can be written as a self-closing element.
  const content = { padding: stacks.spacing_100, gap: stacks.spacing_75, children };
  if (elevated) {
    return <Surface variant="outlined" radius="lg" testID={`${testID}-surface`} {...content} />;
  }
  // The zero must follow the spread, or the padding from `content` would win. The gap between the
  // children stays.
  if (renderWithoutCard) return <Box {...content} padding={0} />;
  return <Card borderRadius="xxxl" color="tokens.background.lighter" {...content} {...cardProps} />;
}
