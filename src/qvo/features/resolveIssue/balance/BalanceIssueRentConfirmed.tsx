/*
 * Tells the user that the month's rent is confirmed, with the month and the amount. It holds a
 * spinner until the bill status has settled with both values present, then chooses between the
 * server's balance and the rent that was typed. The Done button and the hardware back button both
 * lead home.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { CtaType } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { Page } from '@qvo/design-system/page/Page';
import {
  FullScreenAlertContent,
  FullScreenAlertContentIntent,
} from '@qvo/design-system/sheets/FullScreenAlertContent';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useHardwareBack } from '@qvo/navigation/useHardwareBack';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useTypedRent } from '../shared/rentPreviewParams';

const { stacks } = getTheme().spacing;

export function BalanceIssueRentConfirmed() {
  const { t } = useTranslation('rentConfirmed');
  const { logEvent } = useAnalytics();
  const { month, balanceAmount, isLoading, billStatusError } = useBillStatus();
  const rentAmount = useTypedRent();
  // The overwrite has just invalidated the bill, and the cached balance is the old one.
  const isReady = useIsReadyOnce(!isLoading && Boolean(month && balanceAmount));
  // Registered before the early return, as hooks must run on each render, so back also leads home
  // while the spinner shows.
  useHardwareBack(() => router.replace(Screens.HOME));
  if (!isReady) return <FullScreenLoadingSpinner testID="loading-indicator" />;

  // A failed bill read leaves the old balance in place, so the typed rent is preferred then. With
  // 150000 typed and 140000 cached, an error shows 150000; a successful read shows the server's
  // balance.
  const amount = billStatusError ? (rentAmount ?? balanceAmount) : balanceAmount;
  // Replaces the route instead of pushing, so going back from home does not return to this
  // confirmation.
  const finish = () => {
    void logEvent(Analytics.Events.CONFIRM_RENT_SUCCESS_CLICKED, { cta_type: CtaType.DONE });
    router.replace(Screens.HOME);
  };

  return (
    <Page backgroundColor="lighter">
      <Page.Content fillHeight>
        <Box sizing="fluid" alignY="center" padding={stacks.spacing_50}>
          <FullScreenAlertContent
            intent={FullScreenAlertContentIntent.SUCCESS}
            title={t('title')}
            description={t('description', {
              month,
              amount: formatDollarAmount(amount, { showCents: false }),
            })}
            testID="rent-confirmed"
          />
        </Box>
      </Page.Content>
      <Page.Footer>
        <Button label="Done" onPress={finish} testID="confirm-button" />
      </Page.Footer>
    </Page>
  );
}
