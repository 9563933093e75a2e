/*
 * Tells the user that a decision needs more time, with one shared layout for income and document
 * verification. The two exported pages differ only in the kind they pass down, which goes to
 * useCheckBack and does not affect the text or layout.
 */
import { useTranslation } from 'react-i18next';

import { HeroUpdateImage } from '@qvo/assets/icons';
import { LoadingSpinner } from '@qvo/design-system/buttons/LoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import type { VerificationKind } from '../useVerificationScreens';
import { useCheckBack } from './useCheckBack';

/**
 * Read once when the module loads, so renders share the same spacing values.
 */
const { stacks } = getTheme().spacing;

/**
 * Takes no props, so the kind is fixed here and a caller cannot pair the income page with the
 * document check.
 */
export const JustALittleLongerPage = () => <CheckBackLater kind="INCOME_VERIFICATION" />;

export const DocumentVerificationJustALittleLongerPage = () => (
  <CheckBackLater kind="DOCUMENT_VERIFICATION" />
);

/** Has no button on purpose: returning to the app is what checks back. */
function CheckBackLater({ kind }: { kind: VerificationKind }) {
  // The page itself holds no navigation or polling code. Without this call it would be purely
  // static text and a spinner.
  useCheckBack(kind);
  const { t } = useTranslation('verificationJustALittleLonger');
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <HeroUpdateImage />
        <Typography type="hero.lg" align="center">
          {t('justALittleLongerTitle')}
        </Typography>
        <Typography align="center">{t('justALittleLongerSubtitle')}</Typography>
        <Typography align="center">
          <Trans
            t={t}
            i18nKey="justALittleLongerSubtitle2"
            components={{ bold: <Typography type="body.bold" /> }}
          />
        </Typography>
        <LoadingSpinner size="sm" color="light" testID="just-a-little-longer-spinner" />
      </Page.Content>
    </Page>
  );
}
