/*
 * Shows the closing page of the bills sign-up, which sends the customer on to the app. One
 * variant, handed in by the caller, steers everything: the texts, the picture, the view event, the
 * second paragraph and whether the page can be dismissed. Once shown, the page also runs the
 * cleanup of the sign-up.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { SpotPhoneWithHandOrvaImage, SpotRocket } from '@qvo/assets/icons';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { AppStoreLinks, AppStoreLinksVariant } from '@qvo/design-system/cards/AppStoreLinks';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';

import { BillsFinalScreenVariant } from './finalScreenVariant';

const events = AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;
const {
  EPISODIC_PAYMENT,
  AUTOPAY_OFF_BILL_AVAILABLE,
  AUTOPAY_OFF_BILL_UNAVAILABLE,
  AUTOPAY_ON,
  OA,
} = BillsFinalScreenVariant;

/**
 * Maps the variant to its view event. The last line serves the three variants that remain, and
 * is_autopay is true for AUTOPAY_ON alone: OA and AUTOPAY_OFF_BILL_UNAVAILABLE both report false.
 */
function getViewEvent(variant: BillsFinalScreenVariant) {
  if (variant === EPISODIC_PAYMENT) return events.CcScreenMakePaymentConfirmViewedAnalyticsEvent();
  if (variant === AUTOPAY_OFF_BILL_AVAILABLE)
    return events.CcScreenMakeFirstPaymentDownloadOrvaViewedAnalyticsEvent();
  return events.CcScreenSignupSuccessViewedAnalyticsEvent({ is_autopay: variant === AUTOPAY_ON });
}

interface Props {
  variant: BillsFinalScreenVariant;
  billerName?: string;
  /**
   * Not used for the OA variant, which has no dismiss button.
   */
  onDismiss: () => void;
}

export function BillsFinalScreen({ variant, billerName = '', onDismiss }: Props) {
  // The variant's value is the key of its text block: 'autoPayOn' reads autoPayOn.header. A new
  // variant therefore needs a block of texts under exactly its value.
  const { t } = useTranslation('billsFinalScreen', { keyPrefix: variant });
  const { cleanup } = useCleanupBillsOnboarding();
  useFocusedScreenView(variant, () => getViewEvent(variant));
  // Runs after the first render, and again only if cleanup becomes a different function. The void
  // keeps the promise from being returned to React, which expects a function or nothing.
  useEffect(() => void cleanup(), [cleanup]);

  return (
    <Page backgroundColor="brand" testID="bills-final-screen">
      <Page.Content fillHeight alignY="center" gap={8}>
        <Stack space={4} align="center">
          {variant === EPISODIC_PAYMENT ? (
            <SpotRocket width={82} height={81} />
          ) : (
            <SpotPhoneWithHandOrvaImage height={108} />
          )}
          <Typography type="hero.md" align="center">
            {t('header')}
          </Typography>
          <Typography align="center">{t('body', { billerName })}</Typography>
          {variant === AUTOPAY_OFF_BILL_UNAVAILABLE && (
            <Typography align="center">{t('bodySecondary', { billerName })}</Typography>
          )}
        </Stack>
        <AppStoreLinks
          variant={AppStoreLinksVariant.BILLS}
          message={t('appStoreMessage')}
          pageName="bills-final-screen"
        />
      </Page.Content>
      {variant !== OA && (
        <Page.Footer backgroundColor="brand">
          <LinkButton label={t('dismiss')} onPress={onDismiss} testID="dismiss-button" />
        </Page.Footer>
      )}
    </Page>
  );
}
