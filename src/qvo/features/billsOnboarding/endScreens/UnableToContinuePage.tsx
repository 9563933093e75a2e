/*
 * Tells the customer that the sign-up cannot go on, and cleans up what it had stored. The OA
 * sign-up gets a text about trying again and nothing else, while other customers also get links to
 * the app and a way to dismiss the page. Since that choice rests on the sign-up's own state, the
 * page waits for it, shows the spinner meanwhile and cleans up only afterwards.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { ExclamationCircleIcon } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { AppStoreLinks } from '@qvo/design-system/cards/AppStoreLinks';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useTextParams } from '@qvo/navigation/useTextParams';
import {
  BillsOnboardingVariant,
  useBillsOnboarding,
} from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';

import { useDismissBills } from '../billsMode/useDismissBills';

/** The sign-up's general dead end. */
export function UnableToContinuePage() {
  const { t } = useTranslation('billOnboardingUnableToContinue');
  const { isInBillsOaOnboarding, isLoading } = useBillsOnboarding();
  // A broken link ends here before anything has been started.
  const { variant } = useTextParams();
  // Two sources, as either can be the only one: the hook knows a sign-up that is under way, the
  // route's variant covers a link that failed before that.
  const isOa = isInBillsOaOnboarding || variant === BillsOnboardingVariant.OA;
  const { cleanup } = useCleanupBillsOnboarding();
  const dismiss = useDismissBills();

  // The variant picks the text, so it must be read before it is removed.
  const isReady = useIsReadyOnce(!isLoading);
  // Does nothing on the first pass if loading is not over; isReady is a dependency so that the
  // effect runs again once it is.
  useEffect(() => {
    if (isReady) void cleanup();
  }, [isReady, cleanup]);

  // Without this wait an OA customer could briefly see the app links and the dismiss button,
  // because isOa may still be false.
  if (!isReady) return <FullScreenLoadingSpinner />;
  // In the description below, i18next turns the context into a key suffix: 'tryAgain' picks
  // description_tryAgain, and undefined picks the plain description.
  return (
    <Page testID="unable-to-continue-page">
      <Page.Content fillHeight alignY="center" gap={8}>
        <Stack space={4} align="center">
          <ExclamationCircleIcon width={66} height={66} testID="warning-icon" />
          <Typography type="page.title" align="center" testID="unable-to-continue-title">
            {t('title')}
          </Typography>
          <Typography align="center" testID="unable-to-continue-description">
            {t('description', { context: isOa ? 'tryAgain' : undefined })}
          </Typography>
        </Stack>
        {!isOa && <AppStoreLinks message={t('appDownload')} pageName="unableToContinue" />}
      </Page.Content>
      {!isOa && (
        <Page.Footer>
          <LinkButton label={t('dismissCta')} onPress={dismiss} testID="dismiss-button" />
        </Page.Footer>
      )}
    </Page>
  );
}
