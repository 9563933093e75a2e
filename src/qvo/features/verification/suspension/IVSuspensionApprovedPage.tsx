/*
 * Tells the user that the suspension verification was approved and sends them home on the only
 * button. The press logs the click, starts lifting the suspension and navigates, waiting for
 * neither of the first two. Lifting has a fixed order: invalidate the account, check that the
 * refetch worked, then reset the persisted splash flag. It stops before the reset if the account
 * is still stale.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { IvSuspensionApprovedObject } from '@qvo/analytics/eventValues';
import { CheckBadgeIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey, usePersistentState } from '@qvo/utils/storage/usePersistentState';

const { stacks } = getTheme().spacing;
const { IvSuspensionApprovedClickedAnalyticsEvent } = AnalyticsV2.IvSuspensionEvents;

const logger = getLogger('IVSuspensionApprovedPage');

export function IVSuspensionApprovedPage() {
  const { t } = useTranslation('ivSuspension', { keyPrefix: 'approved' });
  const { logEvent } = useAnalytics();
  const liftSuspension = useLiftSuspension();

  const goOn = () => {
    const object_name = IvSuspensionApprovedObject.CONTINUE;
    void logEvent(IvSuspensionApprovedClickedAnalyticsEvent({ object_name }));
    // Not awaited, so a slow account request can't hold the user on this page. Home may already be
    // open while the flag is still set.
    void liftSuspension();
    router.dismissTo(Screens.HOME);
  };
  return (
    <Page backgroundColor="brand" testID="iv-suspension-approved-page">
      <Page.Content fillHeight alignX="center" alignY="center" gap={stacks.spacing_150}>
        <CheckBadgeIcon width={40} height={40} />
        <Typography type="hero.lg" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('description')}</Typography>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('ctaLabel')}
          onPress={goOn}
          testID="iv-suspension-approved-continue-button"
        />
      </Page.Footer>
    </Page>
  );
}

/** Resets the splash flag only after the account refetch. With the stale account it would cover home. */
function useLiftSuspension() {
  const queryClient = useQueryClient();
  const [, , resetSplash] = usePersistentState({
    key: PersistKey.IV_SUSPENSION_SPLASH_DISMISSED,
    defaultValue: 'false',
  });
  // getQueryState looks up one exact key, while the invalidation matches every key that begins
  // with the generated one.
  const { queryKey } = useAccount();
  return async () => {
    await queryClient.invalidateQueries({ queryKey: getGetAccountQueryKey() });
    // invalidateQueries resolves even if the refetch fails, so the outcome is read from the query
    // state: only a successful fetch clears isInvalidated.
    if (queryClient.getQueryState(queryKey)?.isInvalidated) {
      logger.warn('The account could not be read, so the splash stays dismissed');
      return;
    }
    // The caller discards this promise, so a storage error is caught here instead of becoming an
    // unhandled rejection.
    await resetSplash().catch((error) => logger.warn(`The splash stays dismissed: ${error}`));
  };
}
