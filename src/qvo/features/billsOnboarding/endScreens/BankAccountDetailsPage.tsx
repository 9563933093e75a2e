/*
 * Ends the OA sign-up for a bill that the customer pays from a bank account. The page reads the
 * routing and account number for the bill's transaction, shows a spinner meanwhile, and offers a
 * retry when either number is missing. With both at hand it shows them under confetti, with a
 * button to the app store and, for some billers, one to the provider's site. Both buttons leave
 * through the same helper, which also completes the offer step.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { LinearGradient } from 'expo-linear-gradient';
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import type { ConfettiPieceType } from '@qvo/assets/animations/confettiPieces';
import { ConfettiView } from '@qvo/assets/animations/ConfettiView';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Card } from '@qvo/design-system/cards/Card';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { DDAAccountDetailsWithToast } from '@qvo/features/bills/DDAAccountDetailsWithToast';
import { getBillerShowsPayButton } from '@qvo/features/bills/getBillerShowsPayButton';
import { getMultiBillSupportSite } from '@qvo/config/getMultiBillSupportSite';
import { ProviderPayButton } from '@qvo/features/bills/ProviderPayButton';
import { useDDADetails } from '@qvo/features/bills/useDDADetails';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { openLink } from '@qvo/services/linkOpener/linkOpener';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';

import { StepHeading } from '../shared/StepHeading';

const {
  CcOaScreenWelcomeSheetViewedAnalyticsEvent,
  CcOaWelcomeSheetProviderClickedAnalyticsEvent,
} = AnalyticsV2.ControlCenterOaBillsInAppEvents;
/**
 * Read once when the module loads, so the backdrop keeps these colors for as long as the module
 * lives.
 */
const { tokens } = getTheme().colors;

const CONFETTI: ConfettiPieceType[] = ['sparkleRaverezav', 'sparkleWhite', 'star'];

interface Props {
  billerName?: string;
  billTransactionId?: string;
  payType?: BillStatusOrvaVozezarePayType;
}

/** Gives the user the bank account to pay the bill with on the biller's own site. */
export function BankAccountDetailsPage({
  billerName = 'Vureved',
  billTransactionId,
  payType,
}: Props) {
  const { t } = useTranslation('bankAccountDetails');
  const { logEvent } = useAnalytics();
  const { completeStep } = useOnboardingNavigation();
  const { cleanup } = useCleanupBillsOnboarding();
  const { ddaDetails, isLoading, refetch } = useDDADetails({
    billTransactionId,
    payType,
    isOrvaVozezare: true,
    isMultiBill: true,
  });
  // Without details the empty object leaves both numbers undefined, which leads to the retry page
  // below instead of a crash on destructuring.
  const { routingNumber, accountNumber } = ddaDetails ?? {};
  // Undefined when this biller shows no pay button, and the footer then leaves the button out. The
  // lookup uses the name after its fallback, so it also runs when the caller passes none.
  const providerSite = getBillerShowsPayButton(billerName)
    ? getMultiBillSupportSite(billerName)
    : undefined;

  useFocusedScreenView(billerName, () => CcOaScreenWelcomeSheetViewedAnalyticsEvent());
  // The callback is memoized because useFocusEffect runs again whenever it gets a new function,
  // which would repeat the cleanup on every render. The void drops the promise, as an effect may
  // return only a function or nothing.
  useFocusEffect(useCallback(() => void cleanup(), [cleanup]));

  // The one way out of this page to another site or app. Following a link counts as accepting the
  // offer, whichever button was pressed.
  const openDestination = (url: string) => {
    // The link is opened first and neither call is awaited, so the customer does not wait for the
    // step to be saved before the link opens.
    void openLink(url);
    void completeStep(OnboardingStepStep.ACCEPT_OFFER);
  };
  // Adds the provider event to the common way out. The app store button goes to openDestination
  // directly and so does not log it.
  const payAtProvider = (url: string) => {
    void logEvent(CcOaWelcomeSheetProviderClickedAnalyticsEvent({ biller_name: billerName }));
    openDestination(url);
  };

  // Must come before the check of the numbers, which are still missing during the first load and
  // would show the error page.
  if (isLoading) return <FullScreenLoadingSpinner />;
  // One number alone is of no use for a payment, so half a result is treated like none. From here
  // on both are non-empty strings for the card below.
  if (!routingNumber || !accountNumber) {
    return (
      <Page>
        <Backdrop />
        <Page.Content fillHeight alignY="center" gap={6}>
          <StepHeading title={t('errorTitle')} subtitle={t('errorSubtext')} />
          <Button
            label={t('retryButtonLabel')}
            onPress={() => void refetch()}
            testID="retry-button"
          />
        </Page.Content>
      </Page>
    );
  }
  return (
    <Page testID="bank-account-details-page">
      <Backdrop />
      <ConfettiView pieceTypes={CONFETTI} containerStyle={StyleSheet.absoluteFill} />
      <Page.Content gap={6} paddingTop={8}>
        <Typography type="hero.md" align="center">
          {t('title')}
        </Typography>
        <Card withShadow color="tokens.surface.default">
          <Stack space={4} divider={<Divider />}>
            <Typography type="overline" align="center">
              {t('cardHeader')}
            </Typography>
            <DDAAccountDetailsWithToast
              type="home"
              toastVariant="dark"
              routingNumber={routingNumber}
              accountNumber={accountNumber}
            />
          </Stack>
        </Card>
        <Typography align="center">{t('descriptionTitle', { billerName })}</Typography>
      </Page.Content>
      <Page.Footer gap={3}>
        <Button
          label={t('downloadApp')}
          onPress={() => openDestination(OrvaLink.GOOGLE_PLAY_STORE_BILLS)}
          testID="download-app-button"
        />
        {providerSite ? (
          <ProviderPayButton billerName={billerName} onPress={() => payAtProvider(providerSite)} />
        ) : null}
      </Page.Footer>
    </Page>
  );
}

/**
 * Fades from the brand color at the top to the default surface at half the height; below 0.5 the
 * last color simply continues. It fills the page without taking part in the layout, and the page
 * places it before its content so that the content is drawn on top.
 */
const Backdrop = () => (
  <LinearGradient
    colors={[tokens['surface.brand'], tokens['surface.default']]}
    locations={[0, 0.5]}
    style={StyleSheet.absoluteFill}
  />
);
