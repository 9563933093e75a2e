import { getTheme } from '@qvo/design-system/theme/theme';

const { colors, spacing } = getTheme();
const { stacks } = spacing;

/** The `NudgeBanner` props of a message without an intent under a bill or payment tile. */
export const getNeutralPaneLook = (subdued: boolean) =>
  ({
    messageColor: subdued ? 'tokens.text.subdued' : 'tokens.text.default',
    iconColor: colors.tokens[subdued ? 'icon.subdued' : 'icon.primary'],
    paddingOverride: {
      columns: stacks.spacing_50,
      box: { x: stacks.spacing_100, y: stacks.spacing_100 },
    },
  }) as const;
