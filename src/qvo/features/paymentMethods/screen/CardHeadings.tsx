/*
 * Renders the headings above the default card and the backup cards. Both read the same flag, so
 * the wording changes on the two headings together and a screen does not mix the two sets of
 * terms.
 */
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';

const { stacks } = getTheme().spacing;

export function DefaultCardHeading() {
  const { t } = useTranslation('multiCards');
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  return (
    <Typography type="section.title">
      {t(isDefaultCardLabel ? 'defaultCard' : 'primaryCard')}
    </Typography>
  );
}

export function BackupCardHeading() {
  const { t } = useTranslation('multiCards');
  // Here the flag only picks the description, and the title key stays the same either way.
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  return (
    <Stack space={stacks.spacing_25}>
      <Typography type="section.title">{t('backupCard')}</Typography>
      <Typography type="body.md" color="tokens.text.subdued">
        {t(isDefaultCardLabel ? 'backupCardDescriptionDefault' : 'backupCardDescription')}
      </Typography>
    </Stack>
  );
}
