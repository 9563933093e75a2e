/*
 * Draws a reminder to add a portal: a badge, a title with a subtitle, and two actions next to each
 * other. It holds no state and logs nothing itself. The object that useOAPortalReminder returns
 * has both required handlers, and when that hook returns undefined the card should not be
 * rendered.
 */
import { useTranslation } from 'react-i18next';

import { SolidMegaphoneIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Columns } from '@qvo/design-system/layout/Columns';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * The icon takes a color value from the theme, while Columns and Typography take token names. The
 * badge uses number 4 of the decorative tokens in both forms, so change them together.
 */
const { colors, spacing } = getTheme();
const { stacks } = spacing;

interface Props {
  /**
   * In useOAPortalReminder this opens a screen and leaves the reminder in place.
   */
  onAddPortal: () => void;
  /**
   * The card stays until the parent stops rendering it; in useOAPortalReminder a stored flag
   * brings that about.
   */
  onAlreadyDidThis: () => void;
  /**
   * Also the prefix for the ids of the badge icon and both buttons, so overriding it changes those
   * too.
   */
  testID?: string;
}

export function OAPortalReminderCard({
  onAddPortal,
  onAlreadyDidThis,
  testID = 'oa-portal-reminder-card',
}: Props) {
  const { t } = useTranslation('oaPortalReminderCard');
  return (
    <Surface
      variant="outlined"
      radius="lg"
      alignX="left"
      padding={stacks.spacing_100}
      gap={stacks.spacing_75}
      testID={testID}
    >
      <Columns
        alignY="center"
        space={stacks.spacing_25}
        paddingX={stacks.spacing_50}
        paddingY={stacks.spacing_25}
        radius="md"
        background="tokens.decorative.surface.4"
      >
        <SolidMegaphoneIcon
          width={16}
          height={16}
          color={colors.tokens['decorative.icon.4']}
          testID={`${testID}-badge-icon`}
        />
        <Typography type="label.sm" color="tokens.decorative.text.4">
          {t('badge')}
        </Typography>
      </Columns>
      <Stack space={stacks.spacing_25}>
        <Typography type="body.md.bold">{t('title')}</Typography>
        <Typography type="body.md">{t('subtitle')}</Typography>
      </Stack>
      <Inline alignY="center">
        <Button
          size="sm"
          color="secondary"
          label={t('addNowButton')}
          onPress={onAddPortal}
          testID={`${testID}-add-now-button`}
        />
        <LinkButton
          size="sm"
          label={t('alreadyDidThisButton')}
          onPress={onAlreadyDidThis}
          testID={`${testID}-already-did-this-button`}
        />
      </Inline>
    </Surface>
  );
}
