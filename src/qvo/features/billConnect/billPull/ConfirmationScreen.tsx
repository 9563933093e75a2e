/*
 * Shows the biller, balance and due date of a newly connected bill and leads on to the choice of a
 * payment plan. The bill is looked up by the account id in the route, and while the server answers
 * with an empty list the lookup is repeated on a timer. Rendering follows from that one read: a
 * failure goes to the fallback, a missing bill to the loading page, and a bill to the details. The
 * biller name is not taken from the bill but from the route, and it is passed on to the next
 * screen.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import {
  BuildingIcon,
  CalendarIcon,
  CurrencyDollarIcon,
  SpotBillFullCheckImage,
} from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { StackCard } from '@qvo/design-system/cards/StackCard';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { BillNotLoaded } from '@qvo/navigation/BillNotLoaded';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { formatLocalDate } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { LoadingPage } from '../LoadingPage';
import { BillIllustration } from './BillIllustration';

const { CcBillPullDetailsClickedAnalyticsEvent } = AnalyticsV2.ControlCenterBillsSetupEvents;
const { colors, spacing } = getTheme();
const { stacks } = spacing;

/**
 * Counted from the moment an empty list is seen: the repeats come 10, 20, 30 seconds later and so
 * on. A test waits for exactly this long.
 */
const POLL_INTERVAL_MS = 10_000;

/** Shows the bill that was pulled from the biller. */
export function ConfirmationScreen() {
  const { t } = useTranslation('multiBill', { keyPrefix: 'confirmation' });
  const { billerAccountPublicId, billerName } = useTextParams();
  const { bill, unread } = usePulledBill(billerAccountPublicId);
  const { logEvent } = useAnalytics();
  const { openChatbot } = useHelpLinks();

  // Comes before the check for a missing bill, because a failed read may have no bill either and
  // would otherwise leave the user on the loading page. A route without an account id ends here
  // too.
  if (!billerAccountPublicId || hasFailed(unread)) return <BillNotLoaded reads={unread} />;
  // Also covers the polling phase, so the user sees one steady loading page across the repeated
  // requests.
  if (!bill) return <LoadingPage />;

  const logClick = (object_name: string) =>
    void logEvent(
      CcBillPullDetailsClickedAnalyticsEvent({ object_name, provider_name: billerName }),
    );
  // The account id is known to be set here because of the early return above; the biller name may
  // still be undefined.
  const choosePlan = () => {
    logClick(ObjectType.CONTINUE);
    router.navigate({
      pathname: Screens.BILL_CONNECT_PAYMENT_SELECTION,
      params: { billerAccountPublicId, billerName },
    });
  };
  const reportIssue = () => {
    logClick('report_issue');
    void openChatbot();
  };

  // The empty string keeps the word undefined out of the subheader and gives the provider row a
  // plain string.
  const providerName = billerName ?? '';
  // Each key is both the React key and the translation key of the row's label. The due date falls
  // back to a translated text when formatting yields an empty result, so that row is never blank.
  const rows = [
    { key: 'provider', Icon: BuildingIcon, value: providerName },
    {
      key: 'currentBalance',
      Icon: CurrencyDollarIcon,
      value: formatDollarAmount(bill.actualBalance),
    },
    {
      key: 'dueDate',
      Icon: CalendarIcon,
      value: formatLocalDate(bill.billDueDate, false) || t('dueDateNotAvailable'),
    },
  ];
  return (
    <Page backgroundColor="lighter" testID="bill-confirmation-screen">
      <Page.Content gap={stacks.spacing_150}>
        <BillIllustration bill={bill} Picture={SpotBillFullCheckImage} />
        <Stack space={stacks.spacing_50}>
          <Typography type="hero.md" align="center">
            {t('header')}
          </Typography>
          <Typography align="center">{t('subheader', { providerName })}</Typography>
        </Stack>
        <StackCard>
          {rows.map(({ key, Icon, value }) => (
            <StackCard.Tile key={key}>
              <Columns space={stacks.spacing_50} alignY="center" paddingX={stacks.spacing_25}>
                <Icon width={24} height={24} color={colors.tokens['icon.primary']} />
                <Typography type="label">{t(key)}</Typography>
                <Column>
                  <Typography align="right">{value}</Typography>
                </Column>
              </Columns>
            </StackCard.Tile>
          ))}
        </StackCard>
      </Page.Content>
      <Page.Footer backgroundColor="lighter" gap={stacks.spacing_75}>
        <Button label={t('continueCta')} onPress={choosePlan} testID="confirmation-continue" />
        <LinkButton label={t('reportIssueCta')} onPress={reportIssue} />
      </Page.Footer>
    </Page>
  );
}

/** The server may not have the bill yet, so an empty list is polled. */
function usePulledBill(billerAccountPublicId: string | undefined) {
  const status = useMultiBillStatus(billerAccountPublicId, { alone: true });
  const { bill, data, refetch } = status;
  // Before the first answer data is undefined, and undefined === 0 is false, so no timer starts
  // while the initial request is running. A list with an entry also gives false and ends the
  // polling.
  const isWaiting = data?.length === 0;
  useEffect(() => {
    if (!isWaiting) return;
    // Turning off cancelRefetch lets a request that is still running finish. Otherwise each tick
    // would cancel it and start again, and a reply slower than the 10 seconds would never arrive.
    const timer = setInterval(() => void refetch({ cancelRefetch: false }), POLL_INTERVAL_MS);
    // Stops the timer when the list fills or the screen unmounts; without it the requests would go
    // on in the background.
    return () => clearInterval(timer);
  }, [isWaiting, refetch]);
  // The caller needs the unread state besides the bill to tell a failed read from one that is
  // still empty.
  return { bill, unread: getUnread(status) };
}
