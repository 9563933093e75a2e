/*
 * Shows one landlord change with texts and content supplied by the caller, and sends its
 * confirmation to the API. The confirm function wraps the callback-style mutation in a promise, so
 * that useBusyUntilAway can keep the button busy and learn the result. Success logs the caller's
 * event and leaves the page; failure opens the error modal and stays.
 */
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import type { ReactNode } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Button } from '@qvo/design-system/buttons/Button';
import { Card } from '@qvo/design-system/cards/Card';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Redirect } from '@qvo/navigation/Redirect';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

const { stacks } = getTheme().spacing;

interface Props {
  /** Looks up `header`, `subheader` and `disclaimer`. */
  t: (key: string) => string;
  /** Without a pending change, as from an old link, the page gives way to home. */
  changeId?: string;
  ctaLabel: string;
  /**
   * Sent only after the API has accepted the confirmation, not on the press.
   */
  confirmedEvent: AnalyticsEvent;
  headingTestID: string;
  children: ReactNode;
}

/** Shows one change that the landlord made, and confirms it. */
export function LandlordChangePage({
  t,
  changeId,
  ctaLabel,
  confirmedEvent,
  headingTestID,
  children,
}: Props) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  // Asks for the account to be refetched on every mount, even if a cached copy still counts as
  // fresh.
  const { billerAccountPublicId } = useAccount({ refetchOnMount: 'always' });
  const { confirmUnconfirmedChanges } = useUnconfirmedChanges();
  const { isBusy, run } = useBusyUntilAway();
  // The confirmed change is gone before the page has left.
  const hasChange = useIsReadyOnce(Boolean(changeId));

  const confirm = () =>
    new Promise<boolean>((resolve) => {
      // Resolves at once when an id is missing, as a promise left pending would keep run waiting.
      // Nothing is sent in that case.
      if (!changeId || !billerAccountPublicId) return resolve(false);
      confirmUnconfirmedChanges(
        { pathParams: { billerAccountPublicId }, data: { issueIds: [changeId] } },
        {
          onSuccess: () => {
            void logEvent(confirmedEvent);
            goBackOr(Screens.HOME);
          },
          onError: openErrorModal,
          // Runs after success and failure alike, so the promise is settled either way: true
          // without an error, false with one. Resolving only in onSuccess would leave the button
          // busy after a failure.
          onSettled: (_, error) => resolve(!error),
        },
      );
    });

  // Tests hasChange and not changeId, so that a change that vanishes after confirming does not
  // trigger this redirect on top of goBackOr.
  if (!hasChange) return <Redirect href={Screens.HOME} />;
  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_100}>
          <LargeHeading title={t('header')} subtitle={t('subheader')} testID={headingTestID} />
          {children}
          <Card color="tokens.surface.callout" padding={stacks.spacing_100}>
            <Typography type="body.md">{t('disclaimer')}</Typography>
          </Card>
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Button
          label={ctaLabel}
          loading={isBusy}
          onPress={() => void run(confirm)}
          testID="confirm-submit"
        />
      </Page.Footer>
    </Page>
  );
}
