/*
 * Tells the user that a person is reviewing their case, using text from one of two translation
 * namespaces. The income variant adds the check-back hook and renders the shared page with its
 * defaults, so it has no button. Other callers can supply a namespace and a close handler.
 */
import { useTranslation } from 'react-i18next';

import DocumentScanningAnimation from '@qvo/assets/animations/DocumentScanningAnimation';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';

import { useCheckBack } from './useCheckBack';

const { stacks } = getTheme().spacing;

export function IncomeManualReviewPage() {
  // Kept in this wrapper so that rendering ManualReviewPage directly, for instance with the
  // 'ivSuspension' text, does not start an income check.
  useCheckBack('INCOME_VERIFICATION');
  return <ManualReviewPage />;
}

interface Props {
  /**
   * Both namespaces are read with the same keys, so a key added to the page must exist in each.
   * The button label is looked up only when onClose is given.
   */
  translationNamespace?: 'incomeVerificationManualReview' | 'ivSuspension';
  /** Without it the page has no button. */
  onClose?: () => void;
}

export function ManualReviewPage({
  translationNamespace = 'incomeVerificationManualReview',
  onClose,
}: Props) {
  const { t } = useTranslation(translationNamespace);
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <DocumentScanningAnimation />
        <Typography type="hero.lg" align="center">
          {t('manualReviewTitle')}
        </Typography>
        <Typography align="center">{t('manualReviewSubtitle')}</Typography>
        <Typography align="center">
          <Trans
            t={t}
            i18nKey="manualReviewSubtitle2"
            components={{ bold: <Typography type="body.bold" /> }}
          />
        </Typography>
      </Page.Content>
      {onClose ? (
        <Page.Footer backgroundColor="brand">
          <Button
            label={t('manualReviewCtaLabel')}
            onPress={onClose}
            testID="manual-review-close-button"
          />
        </Page.Footer>
      ) : null}
    </Page>
  );
}
