/*
 * Draws a centred picture, a headline with an italic part and a description, with the texts taken
 * from the `multiBill` translations.
 */
import { useTranslation } from 'react-i18next';

import { ScissorsImage } from '@qvo/assets/icons';
import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

const { stacks } = getTheme().spacing;

/**
 * The key `italic` must match the tag name in the `noBills.heroTitle` translation, whose tagged
 * words become the child of this element. Kept outside the component, the object is the same on
 * each render.
 */
const markup = {
  italic: (
    <Typography type="hero.md" color="tokens.text.link.inline" style={{ fontStyle: 'italic' }} />
  ),
};

export function NoBills() {
  const { t } = useTranslation('multiBill');
  return (
    <Stack
      space={stacks.spacing_100}
      align="center"
      paddingY={stacks.spacing_200}
      paddingX={stacks.spacing_100}
      testID="no-bills"
    >
      <ScissorsImage />
      <Typography type="hero.md" align="center">
        <Trans t={t} i18nKey="noBills.heroTitle" components={markup} />
      </Typography>
      <Typography align="center">{t('noBills.description')}</Typography>
    </Stack>
  );
}
