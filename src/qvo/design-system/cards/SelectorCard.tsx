/*
 * Wraps a Card in a Pressable that acts as a radio or a button and can show a mark for its state.
 * SelectorCard settles which mark to render and builds it once, then hands it to one of two
 * layouts: LabelledContent when a label is given, FreeContent for custom children. `selected` and
 * `disabled` flow down from the caller, and a press only reports back through `onPress`. Disabled
 * content is dimmed inside the layouts rather than by Card.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import type { PressableProps } from 'react-native';

import { CheckmarkIcon, ChevronRightIcon } from '@qvo/assets/icons';
import { Card } from '@qvo/design-system/cards/Card';
import type { CardProps } from '@qvo/design-system/cards/Card';
import { RadioIcon } from '@qvo/design-system/cards/RadioIcon';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const {
  colors: { tokens },
  spacing: { stacks },
} = getTheme();

/**
 * `card` comes after Card's own style and so overrides the border width of 2 that `selected` sets
 * there with 1. The border keeps one width in both states, and selection shows through its color.
 */
const styles = createStyleSheet(({ spacing }) => ({
  card: { borderWidth: 1 },
  compact: { padding: spacing.spacing_50 },
  // On a narrow phone the badge drops below the label instead of squeezing it.
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.spacing_50,
  },
  dimmed: { opacity: 0.5 },
  leading: {
    base: { alignItems: 'center', justifyContent: 'center', flexShrink: 0 },
    variants: { size: { sm: {}, md: { width: spacing.spacing_250, height: spacing.spacing_250 } } },
  },
  text: { minWidth: 0 },
}));

type Indicator = 'radio' | 'chevron' | 'check' | 'none';

/**
 * The omitted color props are computed by SelectorCard from its state. The accessibility props are
 * declared again below because they go to the Pressable, not to the Card.
 */
export interface SelectorCardProps extends Omit<
  CardProps,
  'accessibilityHint' | 'accessibilityLabel' | 'color' | 'borderColor' | 'header'
> {
  onPress?: PressableProps['onPress'];
  /** The trailing element; by default the radio, unless `showRadioIcon` is off. */
  indicator?: Indicator;
  /**
   * Only sets the default of `indicator`; an explicit `indicator` wins over it.
   */
  showRadioIcon?: boolean;
  /** The radio's place beside free content. */
  alignRadioIcon?: 'center' | 'top';
  /**
   * Changes the card's background only, and has no effect while disabled.
   */
  flatElevation?: boolean;
  /** Arranges the card around a label; `children` are then left out. */
  label?: ReactNode;
  badge?: ReactNode;
  subtext?: ReactNode;
  caption?: ReactNode;
  leading?: ReactNode;
  leadingSize?: 'sm' | 'md';
  alignContent?: 'top' | 'center';
  compact?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

type IndicatorMarkProps = Pick<SelectorCardProps, 'selected' | 'disabled' | 'testID'> & {
  indicator: Indicator;
};

/**
 * Expects that a mark is wanted: 'none' is not handled here and would reach the checkmark at the
 * end, so SelectorCard filters it out first.
 */
const IndicatorMark = ({ indicator, selected, disabled, testID }: IndicatorMarkProps) => {
  if (indicator === 'radio') {
    return (
      <RadioIcon
        selected={selected}
        disabled={disabled}
        testID={testID && `${testID}-radio-icon`}
      />
    );
  }
  if (indicator === 'chevron') {
    return (
      <ChevronRightIcon
        width={20}
        height={20}
        color={tokens[disabled ? 'icon.primary.disabled' : 'icon.primary']}
        testID={testID && `${testID}-chevron`}
      />
    );
  }
  return (
    <CheckmarkIcon
      width={16}
      height={16}
      color={tokens['icon.primary']}
      testID={testID && `${testID}-checkmark`}
    />
  );
};

type LabelledContentProps = Pick<
  SelectorCardProps,
  | 'alignContent'
  | 'badge'
  | 'caption'
  | 'disabled'
  | 'label'
  | 'leading'
  | 'leadingSize'
  | 'subtext'
  | 'testID'
> & { mark: ReactNode };

/**
 * The mark sits beside the heading row only, so subtext and caption run below it over the full
 * text width. When disabled, this whole layout is dimmed, mark included.
 */
const LabelledContent = ({
  alignContent = 'top',
  badge,
  caption,
  disabled,
  label,
  leading,
  leadingSize = 'md',
  mark,
  subtext,
  testID,
}: LabelledContentProps) => (
  <Columns
    space={leadingSize === 'sm' ? stacks.spacing_50 : stacks.spacing_75}
    alignY={alignContent}
    style={disabled && styles.dimmed}
  >
    {leading ? (
      <Box
        style={styles.resolve('leading', { size: leadingSize })}
        testID={testID && `${testID}-leading`}
      >
        {leading}
      </Box>
    ) : null}
    <Column style={styles.text}>
      <Stack space={stacks.spacing_50}>
        <Columns space={stacks.spacing_75} alignY="center">
          <Column style={styles.heading}>
            <Typography
              type="label"
              color={disabled ? 'tokens.text.disabled' : 'tokens.text.default'}
              testID={testID && `${testID}-label`}
            >
              {label}
            </Typography>
            {badge}
          </Column>
          {mark ? <Column sizing="content">{mark}</Column> : null}
        </Columns>
        {subtext ? (
          <Typography type="body.md" testID={testID && `${testID}-subtext`}>
            {subtext}
          </Typography>
        ) : null}
        {caption ? (
          <Typography
            type="label.sm"
            color="tokens.text.subdued"
            testID={testID && `${testID}-caption`}
          >
            {caption}
          </Typography>
        ) : null}
      </Stack>
    </Column>
  </Columns>
);

type FreeContentProps = Pick<SelectorCardProps, 'alignRadioIcon' | 'children' | 'disabled'> & {
  mark: ReactNode;
};

/**
 * Only the children are dimmed when disabled. The mark stays outside the dimmed Box, as a disabled
 * RadioIcon already has its own colors.
 */
const FreeContent = ({ alignRadioIcon = 'center', children, disabled, mark }: FreeContentProps) => {
  const content = disabled ? <Box style={styles.dimmed}>{children}</Box> : children;
  // Without a mark the content is returned directly, with no columns around it.
  if (!mark) return content;
  return (
    <Columns space={stacks.spacing_100} alignY={alignRadioIcon}>
      <Column>{content}</Column>
      {mark}
    </Columns>
  );
};

/** A card that selects an option or navigates; the caller holds the selection. */
export const SelectorCard = ({
  onPress,
  selected = false,
  disabled = false,
  showRadioIcon = true,
  indicator = showRadioIcon ? 'radio' : 'none',
  alignRadioIcon,
  flatElevation = false,
  label,
  badge,
  subtext,
  caption,
  leading,
  leadingSize,
  alignContent,
  compact = false,
  accessibilityLabel,
  accessibilityHint,
  children,
  style,
  testID,
  ...cardProps
}: SelectorCardProps) => {
  // Also decides the accessibility role: a radio reports `aria-checked`, while the other
  // indicators make the card a button without it.
  const isRadio = indicator === 'radio';
  // A chevron shows in either state, a check only while selected, and 'none' ends up false. With
  // 'check' and `selected` false there is no mark, so the heading takes the full width.
  const hasMark = isRadio || indicator === 'chevron' || (indicator === 'check' && selected);
  const mark = hasMark ? (
    <IndicatorMark indicator={indicator} selected={selected} disabled={disabled} testID={testID} />
  ) : null;

  // `disabled` goes to the Pressable but is kept from Card: Card's 0.5 opacity on top of content
  // already dimmed to 0.5 would multiply to 0.25. The background shows the state instead, with
  // `disabled` tested ahead of `flatElevation`.
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      testID={testID}
      accessibilityRole={isRadio ? 'radio' : 'button'}
      aria-checked={isRadio ? selected : undefined}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
    >
      <Card
        {...cardProps}
        selected={selected}
        color={
          disabled
            ? 'tokens.surface.subdued'
            : flatElevation
              ? 'tokens.background.lighter'
              : 'tokens.surface.default'
        }
        borderColor={selected && !disabled ? 'tokens.border.pressed' : 'tokens.border.subdued'}
        style={[styles.card, compact && styles.compact, style]}
      >
        {label ? (
          <LabelledContent
            alignContent={alignContent}
            badge={badge}
            caption={caption}
            disabled={disabled}
            label={label}
            leading={leading}
            leadingSize={leadingSize}
            mark={mark}
            subtext={subtext}
            testID={testID}
          />
        ) : (
          // Next to custom content only the radio is rendered.
          <FreeContent
            alignRadioIcon={alignRadioIcon}
            disabled={disabled}
            mark={isRadio ? mark : null}
          >
            {children}
          </FreeContent>
        )}
      </Card>
    </Pressable>
  );
};
