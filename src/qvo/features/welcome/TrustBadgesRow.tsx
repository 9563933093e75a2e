/*
 * Lays out three centred columns: a translated line, an accreditation image, and a padlock beside
 * two stacked lines of text. It takes no props and does not look at the screen's size; the screens
 * that use it ask useWelcomeSizes whether there is room, and leave it out on the xs breakpoint.
 */
import { useTranslation } from 'react-i18next';

import { BBBAccreditedImage, LockClosedFilledIcon } from '@qvo/assets/icons';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Typography } from '@qvo/design-system/theme/Typography';

export function TrustBadgesRow() {
  const { t } = useTranslation('welcome');
  return (
    <Columns alignY="center">
      <Column alignX="center">
        <Typography type="overline" align="center">
          {t('trustedBy')}
        </Typography>
      </Column>
      <Column alignX="center">
        <BBBAccreditedImage />
      </Column>
      <Column alignX="center">
        <Stack horizontal align="center" space={1}>
          <LockClosedFilledIcon />
          <Stack>
            <Typography type="overline" align="center">
              {t('bankLevel')}
            </Typography>
            <Typography type="overline" align="center">
              {t('encryption')}
            </Typography>
          </Stack>
        </Stack>
      </Column>
    </Columns>
  );
}
