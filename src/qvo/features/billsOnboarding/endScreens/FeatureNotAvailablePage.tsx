/*
 * Tells the customer that this product is not open to them. Inside the embedded sign-up it adds a
 * button that reports the closing to the embed and then dismisses the screens; elsewhere the page
 * has no button of its own.
 */
import { useTranslation } from 'react-i18next';

import { SpotCatSleepingImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { router } from '@qvo/navigation/router';
import { useForgetVisit } from '@qvo/navigation/useForgetVisit';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useEmbedIframeEvents } from '@qvo/providers/embed/useEmbedIframeEvents';

import { StepHeading } from '../shared/StepHeading';

/** For a rent customer, who cannot have a second product yet. */
export function FeatureNotAvailablePage() {
  const { t } = useTranslation('billsOnboarding', { keyPrefix: 'featureNotAvailable' });
  const { isInBillsEmbedOnboarding, isLoading } = useBillsOnboarding();
  const { fireEmbedClosed } = useEmbedIframeEvents();
  // Called above the early return because hooks must run in the same order on every render, so it
  // is also active while the spinner shows.
  useForgetVisit();

  // The event goes out first, while this page is still in place.
  const close = () => {
    fireEmbedClosed();
    router.dismissAll();
  };

  // Whether the button belongs here is known only after loading; without the wait it could turn up
  // late in an embedded page.
  if (isLoading) return <FullScreenLoadingSpinner />;
  return (
    <Page stickyFooter testID="feature-not-available-page">
      <Page.Content fillHeight alignY="center">
        <StepHeading
          image={<SpotCatSleepingImage width={180} height={120} />}
          title={t('heading')}
          subtitle={t('message')}
        />
      </Page.Content>
      {isInBillsEmbedOnboarding && (
        <Page.Footer>
          <Button
            label={t('closeButton')}
            onPress={close}
            testID="feature-not-available-close-button"
          />
        </Page.Footer>
      )}
    </Page>
  );
}
