/*
 * Shows the agreements that come with an account migration and turns one press into the migration
 * request. The exported screen first decides from an account tag whether to show the page or go
 * Home. The page then loads the agreements, unlocks its button once the end of the text has been
 * seen, sends the request, refreshes cached data and leaves. A failed lookup opens an error sheet,
 * and closing that sheet starts the next attempt.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ArrowTopRightOnSquareIcon } from '@qvo/assets/icons';
import { AnimatedPressable } from '@qvo/design-system/buttons/AnimatedPressable';
import { Button } from '@qvo/design-system/buttons/Button';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { Page } from '@qvo/design-system/page/Page';
import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useNavigateWhenFocused } from '@qvo/navigation/useNavigateWhenFocused';
import { useMigrateFinancialPartner } from '@qvo/providers/api/codegen/account/account';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { accountHasTag, useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useAccountReadBack } from '@qvo/providers/api/hooks/useAccountReadBack';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import type { AgreementContent } from '../agreementContent';
import { useMigrationAgreements } from '../useMigrationAgreements';
import { useScrolledToEnd } from './useScrolledToEnd';

const {
  MigrationAgreementAcceptClickedAnalyticsEvent,
  MigrationAgreementAcceptSuccessAnalyticsEvent,
  MigrationAgreementAcceptFailureAnalyticsEvent,
} = AnalyticsV2.MigrationAgreementEvents;

/**
 * This tag has two uses: its presence lets a customer into the page, and its absence after a
 * failed request shows that the migration went through anyway.
 */
const CANDIDATE = AccountTagName.LEAD_TO_COLUMN_MIGRATION_CANDIDATE;
const linkColor = getTheme().colors.tokens['base.interactive'];

/**
 * `onPress` arrives ready made with the agreement, so this component does not know how the
 * document opens. `flexShrink` lets a long name wrap instead of pushing the icon out of the row.
 */
function AgreementLink({ name, testID, onPress }: AgreementContent) {
  return (
    <AnimatedPressable
      accessibilityRole="link"
      testID={`migration-agreement-${testID}-link`}
      onPress={onPress}
    >
      <Stack horizontal space={2} align="center">
        <Typography color="tokens.base.interactive" style={{ flexShrink: 1 }}>
          {name}
        </Typography>
        <ArrowTopRightOnSquareIcon width={16} height={16} color={linkColor} />
      </Stack>
    </AnimatedPressable>
  );
}

/** The page has no way out, so a failed lookup is retried whenever the user could be waiting. */
function useLookupErrorSheet(isError: boolean, retryLookup: () => Promise<boolean>) {
  const { modalRef, openModal } = useModalRef();
  // Does nothing unless the lookup is in error, so closing the sheet or returning to the app after
  // a success sends no request. If the new attempt fails too, the sheet is opened from here,
  // because the effect below does not run again while `isError` stays true.
  const retry = () => {
    if (isError) void retryLookup().then((hasWorked) => hasWorked || openModal());
  };

  useEffect(() => {
    if (isError) openModal();
  }, [isError, openModal]);

  // The listener is registered once, yet has to act on the current `isError` and `retryLookup`. A
  // plain closure in the effect would keep the values of the first render and never see a later
  // error.
  const onForeground = useEffectEvent(retry);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') onForeground();
    });
    return () => subscription.remove();
  }, []);

  return { ref: modalRef, onClose: retry };
}

/** Asks for the new partner bank's terms. The migration request counts as accepting them. */
function MigrationAgreementPage() {
  const { t } = useTranslation('migrationAgreement');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const queryClient = useQueryClient();
  const insets = useSafeAreaInsets();
  const { isOrvaVozezare } = useAccount();
  const readBack = useAccountReadBack();
  const { pendingAgreements, isReady, isError, refetchAgreements, retry } = useMigrationAgreements({
    enabled: true,
  });
  // Stays true after the first success, so the refetch during acceptance does not put the spinner
  // back over the page.
  const hasLoaded = useIsReadyOnce(isReady);
  const { mutateAsync: migrate } = useMigrateFinancialPartner();
  // With content of 640 in a viewport of 600, only 40 is hidden, which is under the limit of 50,
  // so the button unlocks without scrolling. With content of 700, it unlocks once the offset
  // passes 50.
  const { scrollViewProps, hasSeenEnd } = useScrolledToEnd();
  const { isBusy, run } = useBusyUntilAway();
  const leave = useNavigateWhenFocused();
  // Lookup errors are held back while an acceptance runs, since that refetches the agreements
  // itself. If the error is still there when the page stops being busy, the sheet opens then.
  const errorSheet = useLookupErrorSheet(isError && !isBusy, retry);

  // Resolves to true once leaving has been requested, and to false if the migration did not happen
  // and the customer stays to try again.
  const accept = async () => {
    const agreement_type = pendingAgreements.map(({ type }) => type).join(', ');
    void logEvent(MigrationAgreementAcceptClickedAnalyticsEvent({ agreement_type }));
    try {
      // A rejection does not prove that nothing happened: the response may be lost after the
      // account has moved. The account is therefore read back, and if the tag is gone the code
      // carries on as after a success.
      await migrate();
    } catch (error) {
      // Once the account has moved, a portal customer must learn that their payment details changed.
      if (!(await readBack(error, ({ tags }) => !accountHasTag(tags, CANDIDATE)))) {
        void logEvent(MigrationAgreementAcceptFailureAnalyticsEvent());
        openErrorModal();
        return false;
      }
    }
    void logEvent(MigrationAgreementAcceptSuccessAnalyticsEvent());
    await refetchAgreements();
    // The bank, the account's tags and the payment details for the rent portal have all changed.
    void queryClient.invalidateQueries();
    // `isOrvaVozezare` is the value from the render in which the button was pressed, so the
    // refreshes above cannot change the destination.
    leave(() => router.replace(isOrvaVozezare ? Screens.MIGRATION_ACTION_REQUIRED : Screens.HOME));
    return true;
  };

  // The error sheet sits outside `BehindSpinner`, because the first lookup can fail while the page
  // is still waiting to be shown.
  return (
    <>
      <BehindSpinner isLoading={!hasLoaded}>
        <Page style={{ paddingTop: insets.top }}>
          <ScrollView testID="migration-agreement-scroll-view" {...scrollViewProps}>
            <Stack space={4} paddingX={4} paddingY={8}>
              <Typography type="hero.md">{t('title')}</Typography>
              <Typography>{t('body')}</Typography>
              <Typography type="body.bold">{t('reviewPrompt')}</Typography>
              {pendingAgreements.map((agreement) => (
                <AgreementLink key={agreement.type} {...agreement} />
              ))}
            </Stack>
          </ScrollView>
          <Page.Footer gap={4}>
            <Typography type="body.sm" color="tokens.text.subdued">
              {t('disclaimer')}
            </Typography>
            <Button
              label={t('acceptCta')}
              testID="migration-agreement-accept-button"
              loading={isBusy}
              disabled={!hasSeenEnd || isBusy}
              onPress={() => void run(accept)}
            />
          </Page.Footer>
        </Page>
      </BehindSpinner>
      <GenericErrorModal {...errorSheet} />
    </>
  );
}

export function MigrationAgreementScreen() {
  // If this followed the live tag, the account refresh after acceptance would redirect Home and
  // could overtake the step to the action-required page.
  const { accountData } = useAccount();
  // The tag goes with the acceptance, before the page does.
  const wasAsked = useIsReadyOnce(accountHasTag(accountData?.tags, CANDIDATE));
  // A link may not ask a customer whose account stays where it is.
  return wasAsked ? <MigrationAgreementPage /> : <Redirect href={Screens.HOME} />;
}
