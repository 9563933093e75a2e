/*
 * Closes the embedded onboarding with a congratulation whose texts and button depend on whether
 * autopay is enabled. The container marks the ACCEPT_OFFER step as complete on mount, waits for
 * the autopay and payment status, then hands finished strings and one callback to a presentational
 * page. With autopay on, the button asks the host page to close the embed; otherwise it leads to
 * the payment review screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OutlineLightBulbIcon, PaperPlaneImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Card } from '@qvo/design-system/cards/Card';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useGetAutopayStatus } from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';
import { getMonthNameFromDate } from '@qvo/utils/dates';

const { EmbedCongratsAutopayOffButtonClickAnalyticsEvent } = AnalyticsV2.EmbedEvents;

/** The end of the embedded onboarding, which also completes its last step. */
export function EmbedCongratsPageContainer() {
  const { t } = useTranslation('embedCongrats');
  const { logEvent } = useAnalytics();
  const { fireEmbedCloseOnCTA } = useEmbedIframeEvents();
  const { completeStep } = useOnboardingNavigation();
  const { billerAccountPublicId } = useAccount();
  // The request needs the account id, so it stays disabled until useAccount has supplied one.
  const autopay = useGetAutopayStatus(
    { billerAccountPublicId },
    { query: { enabled: Boolean(billerAccountPublicId) } },
  );
  const { downPayment, isLoading } = usePaymentStatus({ billerAccountPublicId });

  // As an effect event, this calls the completeStep of the latest render without being a
  // dependency of the effect below. That lets the effect keep an empty list and run on mount
  // instead of whenever completeStep changes.
  const complete = useEffectEvent(() => void completeStep(OnboardingStepStep.ACCEPT_OFFER));
  // The step is completed on mount, even while the spinner below is showing, because the effect is
  // registered before the early return. It does not wait for the button to be pressed.
  useEffect(() => complete(), []);

  const isAutoPay = autopay.data?.status === AutopayStatusStatus.ENABLED;
  // Selects the set of texts by key: with autopay on, the header is read from autopay.header,
  // otherwise from header. The disclaimer and the download text are the same in both cases and
  // take no prefix.
  const prefix = isAutoPay ? 'autopay.' : '';
  // With no month to name, an empty string goes into the texts instead of undefined.
  const startingMonth = getMonthNameFromDate(downPayment?.billPayMonth) ?? '';

  const onNext = () => {
    // Returning here keeps the autopay case from also logging the autopay-off click and opening
    // the review screen.
    if (isAutoPay) return fireEmbedCloseOnCTA('Rent autopay has been initiated');
    void logEvent(EmbedCongratsAutopayOffButtonClickAnalyticsEvent());
    router.push(Screens.EMBED_PAY_NOW_REVIEW);
  };

  // Waiting for both results avoids showing the autopay-off texts first and swapping them once the
  // status arrives.
  if (autopay.isLoading || isLoading) return <FullScreenLoadingSpinner />;
  return (
    <EmbedCongratsPage
      header={t(`${prefix}header`, { startingMonth })}
      body={t(`${prefix}body`, { startingMonth })}
      cta={t(`${prefix}cta`)}
      disclaimer={t('disclaimer')}
      download={t('appDownload')}
      isAutoPay={isAutoPay}
      onNext={onNext}
    />
  );
}

/**
 * The five strings arrive already translated, so the page below needs neither the translation
 * namespace nor the autopay prefix.
 */
interface Props extends Record<'header' | 'body' | 'cta' | 'disclaimer' | 'download', string> {
  isAutoPay: boolean;
  onNext: () => void;
}

/**
 * Purely presentational: isAutoPay changes nothing but the test id here, since the wording and the
 * action were already chosen by the container.
 */
function EmbedCongratsPage({ header, body, cta, disclaimer, download, isAutoPay, onNext }: Props) {
  return (
    <Page backgroundColor="brand">
      <Page.Content fillHeight alignY="center" gap={6}>
        <Stack space={4} align="center">
          <PaperPlaneImage />
          <Typography type="hero.lg" align="center">
            {header}
          </Typography>
          <Typography align="center">{body}</Typography>
        </Stack>
        <Button
          label={cta}
          onPress={onNext}
          testID={isAutoPay ? 'embed-congrats-autopay-cta' : 'embed-congrats-episodic-cta'}
        />
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Card color="tokens.surface.default">
          <Stack space={4} divider={<Divider />}>
            <Stack horizontal space={3}>
              <OutlineLightBulbIcon />
              <Box sizing="fluid">
                <Typography type="body.sm">{disclaimer}</Typography>
              </Box>
            </Stack>
            <AppStoreLinks message={download} pageName="congrats" />
          </Stack>
        </Card>
      </Page.Footer>
    </Page>
  );
}
