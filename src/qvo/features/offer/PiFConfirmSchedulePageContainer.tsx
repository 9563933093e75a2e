/*
 * Shows the pay-in-full schedule with its agreements and accepts the offer on confirmation. The
 * account identifies the schedule to load, and the schedule, autopay and agreement reads together
 * form the terms of the acceptance. Afterwards the caller's callback takes over if there is one;
 * otherwise the page moves to the ready screen and completes onboarding itself.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';
import { PIF_ACCEPT_OFFER_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOfferSchedule } from '@qvo/providers/api/hooks/useOfferSchedule';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getUnread } from '@qvo/providers/api/reads';

import { useAcceptance } from './useAcceptance';
import { useAutopayToAccept } from './useAutopayToAccept';
import { useReadAcceptedBill } from './useReadAcceptedBill';
import { useTechIssueScreen } from './useTechIssueScreen';
import { PiFConfirmSchedulePage } from './payInFull/PiFConfirmSchedulePage';

interface PiFConfirmSchedulePageContainerProps {
  /** Replaces the default navigation. */
  onAcceptOfferSuccess?: () => Promise<void> | void;
  /** Replaces the common error modal. */
  onAcceptOfferError?: (error: unknown) => void;
}

export function PiFConfirmSchedulePageContainer({
  onAcceptOfferSuccess,
  onAcceptOfferError,
}: PiFConfirmSchedulePageContainerProps) {
  const { t } = useTranslation('confirmSchedule');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { userOnboardingFlow: flow, isOnboarding, isRelink } = useUserOnboardingFlow();
  const { completeOnboarding } = useOnboardingNavigation();
  const { ONBOARDING_READY_TO_GO } = useOnboardingScreens();
  const techIssueScreen = useTechIssueScreen();
  // The second argument limits this screen view to onboarding, so a relink isn't logged as an
  // onboarding screen.
  useLoggedScreenView(Analytics.Screens.ONBOARDING_PIF_ACCEPT_OFFER, isOnboarding);

  const { billerAccountPublicId } = useAccount({ refetchOnMount: 'always' });
  // `retryOnMount` lets a schedule that failed earlier be requested again when the user returns to
  // the page.
  const schedule = useOfferSchedule({ billerAccountPublicId }, {}, { retryOnMount: true });
  const agreements = useGetAgreementsContent({
    params: { filter: PIF_ACCEPT_OFFER_AGREEMENTS },
    isPreview: true,
    previewType: GetAgreementsGroup.ACCEPT_OFFER,
  });

  const readAcceptedBill = useReadAcceptedBill();
  // The stored autopay choice matters just for a relink. With autopay off, a relink sends an
  // opt-out of true; at sign-up the value is false whatever the setting.
  const autopay = useAutopayToAccept({ enabled: isRelink });
  const { accept, isBusy } = useAcceptance({
    agreements: agreements.resolvedAgreements,
    terms: [schedule, ...autopay.reads, ...agreements.reads],
    // At sign-up the server reads the choice from the stored onboarding data.
    autopayOptOut: isRelink && !autopay.autopayEnabled,
    // Success is logged before either path. A caller's callback is awaited and ends the handler,
    // so none of the default steps below run.
    onAccepted: async () => {
      void logEvent(Analytics.Events.ACCEPT_OFFER_SUCCESS, { flow });
      if (onAcceptOfferSuccess) {
        await onAcceptOfferSuccess();
        return;
      }
      // Neither this read nor completing onboarding is awaited, so the ready screen appears
      // without waiting for them. The navigation is requested before onboarding is completed.
      void readAcceptedBill();
      router.replace(ONBOARDING_READY_TO_GO);
      void completeOnboarding();
    },
    onFailure: onAcceptOfferError ?? openErrorModal,
  });

  // Just the schedule can replace the page. Unsettled agreements keep it visible with the button
  // disabled.
  const unread = getUnread(schedule);
  if (unread.length > 0)
    return <PageNotLoaded reads={unread} refused={<Redirect href={techIssueScreen} />} />;
  return (
    <PiFConfirmSchedulePage
      cardAuthorizationText={t('pif.confirmScheduleCardAuthorization')}
      agreementsDisclaimerText={t('pif.confirmScheduleAgreementsDisclaimer')}
      resolvedAgreements={agreements.resolvedAgreements}
      isPrimaryButtonDisabled={!agreements.isSettled || !schedule.isFetched}
      isPrimaryButtonLoading={isBusy}
      onConfirmPressed={accept}
    />
  );
}
