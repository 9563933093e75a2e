/*
 * Draws a pill-shaped button with a translated label and an icon for leaving the app. It keeps no
 * state and does nothing on its own beyond calling the handler it is given.
 */
import { useTranslation } from 'react-i18next';

import { ArrowTopRightOnSquareIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Columns } from '@qvo/design-system/layout/Columns';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

const { colors, spacing } = getTheme();

/**
 * A minimum height rather than a fixed one lets the pill grow when a long biller name wraps. The
 * label may shrink within the row, which keeps the icon inside the pill.
 */
const styles = createStyleSheet(() => ({
  pill: { minHeight: spacing.spacing_300 },
  label: { flexShrink: 1 },
}));

interface Props {
  /**
   * Filled into the translated label, so the word order around the name is up to each language.
   */
  billerName?: string;
  onPress: () => void;
}

/** Sends the user to the biller's own site. The caller logs the press and opens the site. */
export function ProviderPayButton({ billerName, onPress }: Props) {
  const { t } = useTranslation('multiBill');
  return (
    <AnimatedPressable accessibilityRole="button" testID="provider-pay-button" onPress={onPress}>
      <Columns
        space={spacing.stacks.spacing_50}
        paddingX={spacing.stacks.spacing_100}
        alignX="center"
        alignY="center"
        radius="full"
        border="tokens.action.secondary.stroke"
        background="tokens.action.secondary.default"
        style={styles.pill}
      >
        <Typography type="body.bold" color="tokens.text.link.inline" style={styles.label}>
          {t('providerPayButton.label', { billerName })}
        </Typography>
        <ArrowTopRightOnSquareIcon width={20} height={20} color={colors.tokens['icon.brand']} />
      </Columns>
    </AnimatedPressable>
  );
}
