/*
 * Lays out a page with a heart icon, a title, two paragraphs and a footer with two buttons, taking
 * its texts from the cancelSaveFlow namespace. It has no props and holds no state, so what it
 * shows depends only on the theme and the translations.
 */
import { useTranslation } from 'react-i18next';

import { HeartOutlineIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { CircleIcon } from '@qvo/design-system/buttons/CircleIcon';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';

/**
 * Read once when the module loads, not on each render, so the page keeps the colors and spacing of
 * that moment.
 */
const { colors, spacing } = getTheme();

/** The first step of the exit survey. Its buttons do nothing yet, so keep its flag off. */
export function CancelSaveFlowPage() {
  const { t } = useTranslation('cancelSaveFlow');
  return (
    <Page>
      <Page.Content gap={4}>
        <CircleIcon
          icon={HeartOutlineIcon}
          buttonSize={spacing.spacing_350}
          iconColor={colors.tokens['icon.brand']}
          backgroundColor={colors.tokens['surface.brand']}
        />
        <Typography type="hero.lg">{t('step0Title')}</Typography>
        <Typography color="tokens.text.subdued">{t('step0Body')}</Typography>
        <Typography type="body.sm" color="tokens.text.subdued">
          {t('step0Disclaimer')}
        </Typography>
      </Page.Content>
      <Page.Footer gap={3}>
        <Button
          color="brightPurple"
          label={t('step0Continue')}
          testID="cancel-save-flow-continue-button"
        />
        <LinkButton
          size="sm"
          color="secondary"
          label={t('step0CancelAccount')}
          testID="cancel-save-flow-skip-to-cancel-button"
        />
      </Page.Footer>
    </Page>
  );
}
