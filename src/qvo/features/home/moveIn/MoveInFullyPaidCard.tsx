/*
 * Shows a heading and a button to join the waitlist; a press replaces the button with a
 * confirmation. The whole flow is one local flag, with no request and no callback to the parent.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { RocketLaunchIcon, SpotClockImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

import { Notice } from './parts';

const { stacks } = getTheme().spacing;

/** The waitlist for splitting rent. The server has no endpoint for it, so joining is not recorded. */
export function MoveInFullyPaidCard() {
  const { t } = useTranslation('moveInFullyPaid');
  // Lives only as long as the card is mounted: after a remount the button is back. While it is
  // true the button is gone, so a second press isn't possible.
  const [hasJoined, setHasJoined] = useState(false);

  return (
    <Stack sizing="fluid" alignY="center" space={stacks.spacing_150}>
      <Box alignX="center">
        <SpotClockImage />
      </Box>
      <Typography type="hero.lg" weight="extrabold" align="center">
        {t('heading')}
      </Typography>
      {hasJoined ? (
        <Notice
          Icon={RocketLaunchIcon}
          title={t('inlineMessage.headline')}
          body={t('inlineMessage.body')}
        />
      ) : (
        <Button
          label={t('cta')}
          onPress={() => setHasJoined(true)}
          testID="add-to-waitlist-button"
        />
      )}
    </Stack>
  );
}
