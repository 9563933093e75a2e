/*
 * Lists the agreements a customer has yet to accept and accepts the whole list with one press. The
 * lookup supplies both the list and the reads behind it, and the reads go along with the
 * acceptance so that it can be refused if the page was not showing the current terms. After a
 * success the stored reminder time is cleared, the cached agreements are refreshed and only then
 * does the page leave. With nothing pending, it redirects Home instead.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SparkleImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Box } from '@qvo/design-system/layout/Box';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { Redirect } from '@qvo/navigation/Redirect';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { getGetAgreementsQueryKey } from '@qvo/providers/api/codegen/account/account';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { NotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread, hasFailed } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { clearMissingAgreementsShown } from '../missingAgreementsMark';
import { useAcceptDocuments } from '../useAcceptDocuments';
import { useGetMissingAgreements } from '../useGetMissingAgreements';

const {
  AgreementsUpdateCtaClickedAnalyticsEvent,
  AgreementsUpdateAcceptAgreementsSuccessAnalyticsEvent,
  AgreementsUpdateAcceptAgreementsFailureAnalyticsEvent,
} = AnalyticsV2.AgreementsConsentEvents;

const logger = getLogger('AgreementUpdatePage');

/** Lists the terms that have changed and accepts them all with one button. */
function AgreementUpdatePage() {
  const { t } = useTranslation('agreementUpdate');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const invalidate = useInvalidateQueryPrefixes();
  const { pendingAgreements, isReady, isError, reads, refetchAgreements } = useGetMissingAgreements(
    { enabled: true },
  );
  // The same reads serve twice: here for the notice about what could not be loaded, and in `agree`
  // as the terms to check.
  const unread = getUnread(...reads);
  const { accept } = useAcceptDocuments();
  // `isBusy` also guards the redirect below. The refetch in `agree` can empty the list before
  // `leave` has run, and both would then navigate.
  const { isBusy, run } = useBusyUntilAway();
  const leave = useNavigateWhenFocused();
  // An error counts as loaded here, so a failed lookup reveals the page with its notice rather
  // than an endless spinner.
  const hasLoaded = useIsReadyOnce(isReady || isError);

  useEffect(() => {
    if (isError) openErrorModal();
  }, [isError, openErrorModal]);

  // There are three outcomes. False from `accept` ends quietly, a rejection logs a failure and
  // opens the error sheet, and true goes on to the clean-up and leaves.
  const agree = async () => {
    const types = pendingAgreements.map(({ type }) => type);
    void logEvent(AgreementsUpdateCtaClickedAnalyticsEvent({ agreement_type: types.join(', ') }));
    try {
      // On false, nothing was sent and `accept` has already dealt with what the customer sees, so
      // a failure event or a second sheet would be wrong here.
      if (!(await accept(pendingAgreements, { terms: reads }))) return false;
    } catch {
      void logEvent(AgreementsUpdateAcceptAgreementsFailureAnalyticsEvent());
      openErrorModal();
      return false;
    }
    void logEvent(AgreementsUpdateAcceptAgreementsSuccessAnalyticsEvent());
    // The acceptance is already recorded at this point, so a storage failure is only logged.
    // Letting it reject would keep the customer on a page whose work is done.
    await clearMissingAgreementsShown().catch((error) =>
      logger.warn('Could not clear the time the terms were last shown', undefined, error),
    );
    // Home reads the same group, and would ask for these terms again from its cached copy.
    await Promise.all([invalidate([getGetAgreementsQueryKey()]), refetchAgreements()]);
    // Runs after both refreshes have finished, so the next page does not start from the old list
    // of pending terms.
    leave(() => goBackOr(Screens.HOME));
    return true;
  };

  // Accepting them leads away by itself.
  if (isReady && pendingAgreements.length === 0 && !isBusy) return <Redirect href={Screens.HOME} />;
  // The button stays enabled even when the list could not be loaded. A press then goes to
  // `accept`, which sends nothing for an empty list.
  return (
    <BehindSpinner isLoading={!hasLoaded}>
      <Page>
        <Page.Content>
          <Stack space={4}>
            <Box alignX="center">
              <SparkleImage />
            </Box>
            <Typography type="hero.md" align="center">
              {t('title')}
            </Typography>
            <Typography align="center">
              <Trans t={t} i18nKey="body" components={{ bold: <Typography type="body.bold" /> }} />
            </Typography>
            {hasFailed(unread) && <NotLoaded reads={unread} />}
            <Stack space={3} align="center">
              {pendingAgreements.map(({ type, name, testID, onPress }) => (
                <LinkText key={type} testID={`agreement-update-${testID}-link`} onPress={onPress}>
                  {name}
                </LinkText>
              ))}
            </Stack>
          </Stack>
        </Page.Content>
        <Page.Footer gap={4}>
          <Typography type="body.sm" color="tokens.text.subdued">
            {t('disclaimer')}
          </Typography>
          <Button
            label={t('agreeCta')}
            testID="agreement-update-agree-button"
            loading={isBusy}
            disabled={isBusy}
            onPress={() => void run(agree)}
          />
        </Page.Footer>
      </Page>
    </BehindSpinner>
  );
}

export const AgreementUpdateScreen = () => <AgreementUpdatePage />;
