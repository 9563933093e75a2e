/*
 * Draws an inline message box whose look comes from lookup tables keyed by intent, icon and size.
 * `NudgeBanner` picks the row for the size, settles background and spacing, and lays out a
 * graphic, the message and a call to action side by side. `Graphic` turns the same props into a
 * dot, a drawing or nothing, and asks `getIconPaint` for the colors of a drawing. The finished box
 * is returned bare, or inside a pressable when there is an `onPress`.
 */
import type { ReactNode } from 'react';
import type { PressableProps } from 'react-native';

import {
  CheckCircleGreenIcon,
  ChevronRightIcon,
  CompletedIcon,
  ExclamationCircleCriticalIcon,
  HourglassEmptyIcon,
  InfoCircleIcon,
  InformationCircleFilledIcon,
  LightBulbIcon,
  OutlineBankNotesIcon,
  OutlineCreditCardIcon,
  OutlineDangerIcon,
  OutlineExclamationTriangleIcon,
  OutlineMegaphoneIcon,
  SolidExclamationTriangleIcon,
  StarTwoIcon,
} from '@qvo/assets/icons';
import type { Drawing } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Underline } from '@qvo/design-system/buttons/Underline';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { FloatBox } from '@qvo/design-system/layout/FloatBox';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import type { Theme } from '@qvo/design-system/theme/theme';
import { getAllThemeOptions } from '@qvo/design-system/theme/themeOptions';
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { TypographyProps } from '@qvo/design-system/theme/Typography';

/**
 * Read once, when the module loads: `sizes` needs the spacing while it is being built, and the
 * paint, dot and underline reuse the same tokens at each render.
 */
const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * The constant and the type below share a name, so a caller may write `NudgeBannerIntent.DANGER`
 * or plain `'danger'`. Without `as const` the union would widen to `string`, and the `intents`
 * table would no longer be checked for a missing row.
 */
export const NudgeBannerIntent = {
  DANGER: 'danger',
  WARNING: 'warning',
  INFO: 'info',
  SUCCESS: 'success',
  BRAND: 'brand',
  BRAND_WHITE: 'brand_white',
  TIP: 'tip',
  IDEA: 'idea',
  MUTED: 'muted',
  PROMO_REVIEWS: 'promo_reviews',
  PROMO_PRICING: 'promo_pricing',
} as const;
export type NudgeBannerIntent = (typeof NudgeBannerIntent)[keyof typeof NudgeBannerIntent];

export const NudgeBannerGraphic = { ICON: 'icon', STATUS: 'status', NONE: 'none' } as const;
export type NudgeBannerGraphic = (typeof NudgeBannerGraphic)[keyof typeof NudgeBannerGraphic];

/**
 * The values double as keys of `icons`: `HOURGLASS_EMPTY` gives `'hourglassEmpty'`, which has to
 * match a key there exactly.
 */
export const NudgeBannerIcon = {
  BANKNOTES: 'banknotes',
  LIGHTBULB: 'lightbulb',
  INFORMATION: 'information',
  HOURGLASS_EMPTY: 'hourglassEmpty',
  CHECK_CIRCLE: 'checkCircle',
  EXCLAMATION_CIRCLE_CRITICAL: 'exclamationCircleCritical',
  INFORMATION_FILLED: 'informationFilled',
  EXCLAMATION_TRIANGLE_CRITICAL: 'exclamationTriangleCritical',
  MEGAPHONE: 'megaphone',
  CREDIT_CARD: 'creditCard',
} as const;
export type NudgeBannerIcon = (typeof NudgeBannerIcon)[keyof typeof NudgeBannerIcon];

type Token = keyof Theme['colors']['tokens'];

interface IntentLook {
  /**
   * Prefixed to form a color path: `'surface.critical'` reaches the style sheet as
   * `'tokens.surface.critical'`, whereas `color` is looked up in `tokens` directly.
   */
  background: Token;
  /** Of the icon and of the status dot. */
  color: Token;
  /**
   * Left out for `muted`, which then shows a drawing only if the caller passes `icon`.
   */
  Icon?: Drawing;
}

const intents: Record<NudgeBannerIntent, IntentLook> = {
  danger: { background: 'surface.critical', color: 'icon.critical', Icon: OutlineDangerIcon },
  warning: {
    background: 'surface.warning',
    color: 'icon.warning',
    Icon: OutlineExclamationTriangleIcon,
  },
  info: { background: 'surface.highlight', color: 'surface.highlight.dark', Icon: InfoCircleIcon },
  success: { background: 'surface.success', color: 'icon.success', Icon: CompletedIcon },
  brand: { background: 'surface.brand', color: 'icon.brand', Icon: OutlineMegaphoneIcon },
  brand_white: { background: 'surface.default', color: 'icon.brand', Icon: OutlineMegaphoneIcon },
  tip: { background: 'surface.brand.subdued', color: 'icon.brand', Icon: LightBulbIcon },
  idea: { background: 'surface.default', color: 'icon.brand', Icon: LightBulbIcon },
  muted: { background: 'background.lighter', color: 'icon.subdued' },
  promo_reviews: { background: 'surface.brand', color: 'icon.brand', Icon: StarTwoIcon },
  promo_pricing: { background: 'surface.subdued', color: 'icon.warning', Icon: LightBulbIcon },
};

/** Without an intent color, a filled icon keeps its own color. */
const icons: Record<NudgeBannerIcon, { Icon: Drawing; isFilled?: true }> = {
  banknotes: { Icon: OutlineBankNotesIcon },
  lightbulb: { Icon: LightBulbIcon },
  information: { Icon: InfoCircleIcon },
  hourglassEmpty: { Icon: HourglassEmptyIcon, isFilled: true },
  checkCircle: { Icon: CheckCircleGreenIcon, isFilled: true },
  exclamationCircleCritical: { Icon: ExclamationCircleCriticalIcon, isFilled: true },
  informationFilled: { Icon: InformationCircleFilledIcon, isFilled: true },
  exclamationTriangleCritical: { Icon: SolidExclamationTriangleIcon, isFilled: true },
  megaphone: { Icon: OutlineMegaphoneIcon },
  creditCard: { Icon: OutlineCreditCardIcon },
};

interface SizeLook {
  message: TypographyProps['type'];
  cta: TypographyProps['type'];
  /**
   * Width and height of the drawing alone; the status dot stays at 8 and the chevron at 24 in each
   * size.
   */
  iconSize: number;
  gap: number;
  padding: number;
}

/**
 * `satisfies` checks the rows yet keeps their keys, so the `size` prop accepts just these five
 * names; a `Record<string, SizeLook>` annotation would let it accept any string. `md` and `lg`
 * differ only in spacing, `lg` and `xl` only in icon size (24 against 34).
 */
const sizes = {
  xs: { message: 'body.md', cta: 'button.sm', iconSize: 16, gap: stacks.spacing_25, padding: 0 },
  sm: {
    message: 'label.sm',
    cta: 'button.sm',
    iconSize: 16,
    gap: stacks.spacing_50,
    padding: stacks.spacing_50,
  },
  md: {
    message: 'body.md',
    cta: 'button',
    iconSize: 24,
    gap: stacks.spacing_50,
    padding: stacks.spacing_50,
  },
  lg: {
    message: 'body.md',
    cta: 'button',
    iconSize: 24,
    gap: stacks.spacing_75,
    padding: stacks.spacing_75,
  },
  xl: {
    message: 'body.md',
    cta: 'button',
    iconSize: 34,
    gap: stacks.spacing_75,
    padding: stacks.spacing_75,
  },
} satisfies Record<string, SizeLook>;

/**
 * A nested banner rounds its bottom corners only, so its top edge can meet the card content above
 * it without a notch.
 */
const styles = createStyleSheet(({ colors, radius }) => ({
  banner: {
    base: { width: '100%' },
    variants: {
      backgroundColor: getAllThemeOptions({
        obj: colors,
        property: 'backgroundColor',
        defaultValue: tokens['surface.subdued'],
      }),
      nested: {
        true: { borderBottomLeftRadius: radius.md, borderBottomRightRadius: radius.md },
        false: { borderRadius: radius.md },
      },
    },
  },
  fullHeight: { alignSelf: 'stretch' },
  dot: { width: 8, height: 8, borderRadius: radius.full },
}));

type ContentAlignY = 'top' | 'center' | 'bottom';

interface NudgeBannerProps {
  /**
   * A plain string gets the message type of the size and `messageColor`; other nodes are rendered
   * as they are and must bring their own text style.
   */
  children?: ReactNode;
  intent?: NudgeBannerIntent;
  /** Makes the whole banner pressable. */
  onPress?: PressableProps['onPress'];
  /** Defaults to a chevron. */
  ctaLabel?: string;
  /**
   * False removes the chevron or label but leaves the banner pressable. Without `onPress` neither
   * is shown, whatever the value here.
   */
  showCTA?: boolean;
  size?: keyof typeof sizes;
  /** The banner closes the bottom of a card. */
  nested?: boolean;
  graphic?: NudgeBannerGraphic;
  /** Replaces the intent's drawing. */
  icon?: NudgeBannerIcon;
  /**
   * A color value such as `'#123456'`, not a token path like `messageColor`. It has no effect on
   * the drawing that an intent brings along.
   */
  iconColor?: string;
  /** An intent's own background wins over it. */
  backgroundColor?: ColorPath;
  /**
   * Colors `ctaLabel` as well, though not the line under it.
   */
  messageColor?: ColorPath;
  contentAlignY?: ContentAlignY;
  /** "top" sets the icon flush with the top of the banner's content. */
  iconPosition?: 'top';
  /** Replaces the gap and the padding of the size, both at once; in units of 4 px. */
  paddingOverride?: { columns?: number; box?: { x?: number; y?: number } };
  testID?: string;
}

type IconPaintOptions = Pick<NudgeBannerProps, 'icon' | 'iconColor' | 'intent'>;

/**
 * An intent paints its own drawing with its token, as color and stroke. A drawing chosen through
 * `icon` under an intent gets `iconColor` or nothing: `warning` with `lightbulb` and no
 * `iconColor` yields undefined for both. Without an intent the brand color is the fallback.
 */
const getIconPaint = ({ icon, iconColor, intent }: IconPaintOptions) => {
  // Depends on the intent alone, so it also applies to a drawing that `icon` puts in place of the
  // danger one.
  const strokeWidth = intent === NudgeBannerIntent.DANGER ? 0 : 1.5;
  if (intent) {
    const color = icon ? iconColor : tokens[intents[intent].color];
    return { color, stroke: color, strokeWidth };
  }
  const color = iconColor ?? tokens['icon.brand'];
  // A filled drawing gets a color but no `stroke` key at all. `icon` is tested first because it is
  // the key for the lookup.
  return icon && icons[icon].isFilled
    ? { color, strokeWidth }
    : { color, stroke: color, strokeWidth };
};

type GraphicProps = IconPaintOptions &
  Pick<NudgeBannerProps, 'iconPosition' | 'testID'> & {
    /**
     * Required here, since `NudgeBanner` has already filled in the default.
     */
    contentAlignY: ContentAlignY;
    graphic: NudgeBannerGraphic;
    iconSize: number;
  };

const Graphic = ({
  contentAlignY,
  graphic,
  icon,
  iconColor,
  iconPosition,
  iconSize,
  intent,
  testID,
}: GraphicProps) => {
  // Stretched to the height of the row when the content is aligned to the top; otherwise the value
  // is `false`, which React Native ignores in a style.
  const columnStyle = contentAlignY === 'top' && styles.fullHeight;
  // Filtering drops absent parts, so no stray hyphen appears: `banner` and `warning` give
  // `banner-warning`, `banner` alone stays `banner`.
  const partID = [testID, intent].filter(Boolean).join('-');

  // The dot takes its color from the intent only; `icon` and `iconColor` do not affect it.
  if (graphic === NudgeBannerGraphic.STATUS) {
    return (
      <Column
        sizing="content"
        paddingLeft={stacks.spacing_25}
        paddingTop={stacks.spacing_25}
        style={columnStyle}
      >
        <Box
          style={[styles.dot, { backgroundColor: intent && tokens[intents[intent].color] }]}
          testID={`${partID}-status`}
        />
      </Column>
    );
  }
  if (graphic !== NudgeBannerGraphic.ICON) return null;

  // The caller's icon wins over the intent's. With neither, the value is undefined and the column
  // is still rendered, empty.
  const Icon = icon ? icons[icon].Icon : intent && intents[intent].Icon;
  // Flush removes the padding at the sides and the bottom of the drawing too, not just the space
  // above it.
  const isFlush = iconPosition === 'top';
  return (
    <Column sizing="content" paddingTop={isFlush ? 0 : stacks.spacing_12_5} style={columnStyle}>
      {Icon ? (
        <Box padding={isFlush ? 0 : stacks.spacing_25}>
          <Icon
            width={iconSize}
            height={iconSize}
            {...getIconPaint({ icon, iconColor, intent })}
            testID={`${partID}-icon`}
          />
        </Box>
      ) : null}
    </Column>
  );
};

/** An inline message with a tint, and optionally a graphic and something to press. */
export const NudgeBanner = ({
  children,
  intent,
  onPress,
  ctaLabel,
  showCTA = true,
  size = 'lg',
  nested = false,
  graphic = NudgeBannerGraphic.ICON,
  icon,
  iconColor,
  backgroundColor = 'tokens.surface.subdued',
  messageColor = 'tokens.text.default',
  contentAlignY = 'center',
  iconPosition,
  paddingOverride,
  testID,
}: NudgeBannerProps) => {
  const { message, cta, iconSize, gap, padding } = sizes[size];
  // The override is taken whole, not merged with the size: `{ box: { x: 2 } }` pads 8 px left and
  // right and passes neither a gap nor a vertical padding. That is why `box` is read with `?.`
  // below.
  const room = paddingOverride ?? { columns: gap, box: { x: padding, y: padding } };

  const banner = (
    <Box
      paddingX={room.box?.x}
      paddingY={room.box?.y}
      style={styles.resolve('banner', {
        backgroundColor: intent ? `tokens.${intents[intent].background}` : backgroundColor,
        nested,
      })}
      testID={testID}
    >
      <Columns space={room.columns} alignY={contentAlignY}>
        <Graphic
          contentAlignY={contentAlignY}
          graphic={graphic}
          icon={icon}
          iconColor={iconColor}
          iconPosition={iconPosition}
          iconSize={iconSize}
          intent={intent}
          testID={testID}
        />
        <Column>
          {typeof children === 'string' ? (
            <Typography type={message} color={messageColor}>
              {children}
            </Typography>
          ) : (
            children
          )}
        </Column>
        {onPress && showCTA ? (
          <Column sizing="content">
            {ctaLabel ? (
              <Stack space={stacks.spacing_12_5}>
                <Typography type={cta} color={messageColor}>
                  {ctaLabel}
                </Typography>
                <Box height={2}>
                  {/* Out of the layout, or a drawing as wide as its parent would widen the column. */}
                  <FloatBox fullWidth>
                    <Underline color={tokens['text.default']} strokeWidth={1} />
                  </FloatBox>
                </Box>
              </Stack>
            ) : (
              <ChevronRightIcon
                width={24}
                height={24}
                fill={tokens['icon.brand.dark']}
                color={tokens['icon.primary']}
                testID={testID && `${testID}-chevron-button`}
              />
            )}
          </Column>
        ) : null}
      </Columns>
    </Box>
  );

  // Without an action the banner must not be announced as a button, so the wrapper is skipped.
  // `testID` stays on the inner box in both cases.
  if (!onPress) return banner;
  return (
    <AnimatedPressable
      accessibilityRole="button"
      onPress={onPress}
      testID={testID && `${testID}-pressable`}
    >
      {banner}
    </AnimatedPressable>
  );
};
