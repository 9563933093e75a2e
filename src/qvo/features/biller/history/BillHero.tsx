/*
 * Draws the card at the head of one bill, with the logo overlapping its top edge. The caller
 * supplies text keys and a namespace, and the card translates them, while the values come as
 * finished strings. The badge, the two values and the divider each appear only when their data is
 * given.
 */
import { useTranslation } from 'react-i18next';

import { CompletedIcon, RepeatIcon, SolidMegaphoneIcon } from '@qvo/assets/icons';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Pill } from '@qvo/design-system/cards/Pill';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Box } from '@qvo/design-system/layout/Box';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { BillLogo } from '@qvo/features/billConnect/BillLogo';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

const { colors, spacing } = getTheme();
const { stacks } = spacing;
const { tokens } = colors;

/**
 * Also sets the overlap in styles.logo: at 68 the bottom margin is -34, so the lower half of the
 * logo lies over the card.
 */
const LOGO_SIZE = 68;

/**
 * Each entry is spread whole into Pill. color is a token path, while iconColor and backgroundColor
 * are colour values. The const assertion keeps the paths as literal types instead of string.
 */
const BADGES = {
  success: {
    Icon: CompletedIcon,
    color: 'tokens.text.success',
    iconColor: tokens['icon.success'],
    backgroundColor: tokens['surface.success'],
  },
  warning: {
    Icon: SolidMegaphoneIcon,
    color: 'tokens.decorative.text.4',
    iconColor: tokens['decorative.icon.4'],
    backgroundColor: tokens['decorative.surface.4'],
  },
  autopay: {
    Icon: RepeatIcon,
    color: 'tokens.text.success',
    iconColor: tokens['icon.success'],
    backgroundColor: 'transparent',
  },
} as const;

/**
 * zIndex keeps the logo above the card, which comes after it and would otherwise cover the
 * overlapping half.
 */
const styles = createStyleSheet(({ fontFamily }) => ({
  logo: { zIndex: 1, marginBottom: -LOGO_SIZE / 2 },
  divider: { width: 1, height: spacing.spacing_375, alignSelf: 'center' },
  proportional: { fontFamily: fontFamily.sans.medium },
}));

interface HeroValue {
  /** A text key. */
  label: string;
  value: string;
  monospaced?: boolean;
  editAction?: () => void;
}

interface Props {
  bill: MultiBillStatus | undefined;
  /** The label is a text key. */
  statusBadge?: { label: string; variant: keyof typeof BADGES };
  leftHero?: HeroValue;
  rightHero?: HeroValue;
  /**
   * Must hold the labels' keys and also billHero.edit, which is looked up here whenever a value
   * has an editAction.
   */
  translationNamespace: string;
  /** For the badge's text. */
  translationOptions?: Record<string, unknown>;
}

/** A biller's logo over a card with a status badge and up to two large values. */
export function BillHero({
  bill,
  statusBadge,
  leftHero,
  rightHero,
  translationNamespace,
  translationOptions = {},
}: Props) {
  const { t } = useTranslation(translationNamespace);

  // Called as a function, not rendered as a component: a component type made anew in each render
  // would be remounted each time.
  const renderValue = ({ label, value, monospaced = true, editAction }: HeroValue) => (
    <Column alignX="center" gap={stacks.spacing_25}>
      <Typography type="label.sm">{t(label)}</Typography>
      <Typography type="hero.sm.number" style={!monospaced && styles.proportional}>
        {value}
      </Typography>
      {editAction ? (
        <LinkText type="button.sm" onPress={editAction} testID="hero-value-edit">
          {t('billHero.edit')}
        </LinkText>
      ) : null}
    </Column>
  );

  // An empty badge label draws no badge, and the divider needs both values. The right value is set
  // in the proportional font whatever its own monospaced says, because the override follows the
  // spread.
  return (
    <Box testID="bill-detail-bill-hero">
      <Box alignX="center" style={styles.logo}>
        <BillLogo bill={bill} size={LOGO_SIZE} testID="bill-hero-biller-image" />
      </Box>
      <Surface
        variant="subdued"
        radius="xxxl"
        gap={stacks.spacing_75}
        padding={stacks.spacing_100}
        paddingTop={stacks.spacing_300}
      >
        {statusBadge?.label ? (
          <Columns alignX="center">
            <Pill
              {...BADGES[statusBadge.variant]}
              label={t(statusBadge.label, translationOptions)}
              testID="bill-hero-status-badge"
            />
          </Columns>
        ) : null}
        <Columns>
          {leftHero && renderValue(leftHero)}
          {leftHero && rightHero ? (
            <Box background="tokens.border.subdued" style={styles.divider} />
          ) : null}
          {rightHero && renderValue({ ...rightHero, monospaced: false })}
        </Columns>
      </Surface>
    </Box>
  );
}
