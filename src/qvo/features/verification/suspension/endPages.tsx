/*
 * Renders the manual review, expired and error outcomes, each with one action that logs its own
 * click event. Manual review and expired then dismiss to home. The error page opens the chatbot
 * instead and doesn't navigate, so its way home is the close button that the layout adds to the
 * header. Manual review hands its markup to a shared page, while the other two build theirs here.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  IvSuspensionErrorObject,
  IvSuspensionExpiredObject,
  IvSuspensionManualReviewObject,
} from '@qvo/analytics/eventValues';
import DocumentScanningAnimation from '@qvo/assets/animations/DocumentScanningAnimation';
import { BellWithWarning } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

import { ManualReviewPage } from '../waiting/ManualReviewPage';

const { stacks } = getTheme().spacing;
const {
  IvSuspensionErrorClickedAnalyticsEvent,
  IvSuspensionExpiredClickedAnalyticsEvent,
  IvSuspensionManualReviewClickedAnalyticsEvent,
} = AnalyticsV2.IvSuspensionEvents;

// The end screens of a suspension verification that was not approved.

export function IVSuspensionManualReviewPage() {
  const { logEvent } = useAnalytics();
  const close = () => {
    // Snake case because the shorthand below makes the variable name the property name of the
    // event.
    const object_name = IvSuspensionManualReviewObject.CLOSE;
    // Not awaited, so logging can't delay the way home.
    void logEvent(IvSuspensionManualReviewClickedAnalyticsEvent({ object_name }));
    router.dismissTo(Screens.HOME);
  };
  // The shared page gets its texts through the namespace, while logging and navigation stay here
  // in close.
  return <ManualReviewPage translationNamespace="ivSuspension" onClose={close} />;
}

export function IVSuspensionExpiredPage() {
  const { t } = useTranslation('ivSuspension', { keyPrefix: 'expired' });
  const { logEvent } = useAnalytics();
  const close = () => {
    const object_name = IvSuspensionExpiredObject.CLOSE;
    void logEvent(IvSuspensionExpiredClickedAnalyticsEvent({ object_name }));
    router.dismissTo(Screens.HOME);
  };
  // Page and footer each take their own backgroundColor, so a new color has to be set in both
  // places.
  return (
    <Page backgroundColor="brand" testID="iv-suspension-expired-page">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <DocumentScanningAnimation />
        <Typography type="hero.lg" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('description')}</Typography>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button label={t('ctaLabel')} onPress={close} testID="iv-suspension-expired-close-button" />
      </Page.Footer>
    </Page>
  );
}

export function IVSuspensionErrorPage() {
  const { t } = useTranslation('ivSuspension', { keyPrefix: 'error' });
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();
  const contactSupport = () => {
    const object_name = IvSuspensionErrorObject.CONTACT_SUPPORT;
    void logEvent(IvSuspensionErrorClickedAnalyticsEvent({ object_name }));
    // Nothing navigates afterwards, so the page stays and support can be contacted again.
    void openChatbot();
  };
  return (
    <Page testID="iv-suspension-error-page">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <BellWithWarning />
        <Typography type="hero.lg" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('description')}</Typography>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('ctaLabel')}
          onPress={contactSupport}
          testID="iv-suspension-error-contact-support-button"
        />
      </Page.Footer>
    </Page>
  );
}
