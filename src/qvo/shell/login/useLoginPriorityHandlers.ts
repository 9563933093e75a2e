/*
 * Builds the ordered list of prompts and screens that can greet a customer on entering the app,
 * plus the flag that says when the list may be evaluated. An entry pairs a shouldHandle test with
 * an execute step, and these read values captured by the render that built them. The caller
 * therefore has to hold off until isReadyToEvaluateHandlers is true, because before that a test
 * may answer from data that is still loading. Closing the notification modal goes through
 * handleNotificationModalClose, which stores the dismissal that later keeps the modal's own test
 * false.
 */
import { useTrackingTransparency } from '@qvo/analytics/useTrackingTransparency';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  AmplitudeFeatureFlag,
  LaunchDarklyFeatureFlag,
  useFeatureFlag,
  useLazyFeatureFlag,
  useWalletImprovementsOrvaFundsTakeoverExperiment,
} from '@qvo/experimentation';
import { markMissingAgreementsShown } from '@qvo/features/agreements/missingAgreementsMark';
import { useGetMissingAgreements } from '@qvo/features/agreements/useGetMissingAgreements';
import { useMigrationAgreements } from '@qvo/features/agreements/useMigrationAgreements';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { requestBrazePushPermission } from '@qvo/features/messaging/requestBrazePushPermission';
import { usePermissionsCoordinatorStore } from '@qvo/features/messaging/usePermissionsCoordinatorStore';
import { SprigEvent, useSprig } from '@qvo/features/messaging/useSprig';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { AccountTagName } from '@qvo/providers/api/codegen/schemas/accountTagName';
import { accountHasTag } from '@qvo/providers/api/hooks/useAccount';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';
import { getNotificationPermission } from '@qvo/services/notifications/notifications';
import { useIsCCOAUser } from '@qvo/providers/api/hooks/useIsCCOAUser';
import { useOrvaFundsTakeover } from '@qvo/features/funds/useOrvaFundsTakeover';
import { useGuidedServiceIssue } from '@qvo/features/serviceIssues/useGuidedServiceIssue';

import { LoginPriorityUiAction, type LoginPriorityHandler } from './runLoginPriorityHandlers';

/** The tabs render first, so the screen opens over them. */
const NAVIGATION_DELAY_MS = 100;

/**
 * The promise settles after navigate has been called, so whoever awaits execute resumes with the
 * navigation already requested.
 */
const afterDelay = async (navigate: () => void) => {
  await new Promise((resolve) => setTimeout(resolve, NAVIGATION_DELAY_MS));
  navigate();
};

/** The prompts that may show first when a customer enters the app, in priority order. */
export function useLoginPriorityHandlers() {
  const { phoneAuthAttempt } = useAuthentication();
  const isStepUpSuccessVisible = useEmailStepUpStore(
    (state) => state.isEmail2FASuccessModalVisible,
  );
  const coordinator = usePermissionsCoordinatorStore();
  const { isEmbed } = useEmbed();

  // Only reads the account that the navigation has fetched.
  const { accountData, userNeedsToOnboard } = useOnboardingStatus({ enabled: false });
  // Needs a loaded account as well as the onboarding answer: while accountData is undefined this
  // is false, which holds back both the migration query and the readiness flag below.
  const isOnboarded = Boolean(accountData) && !userNeedsToOnboard;
  const isMigrationCandidate = accountHasTag(
    accountData?.tags,
    AccountTagName.LEAD_TO_COLUMN_MIGRATION_CANDIDATE,
  );

  const showsMissingAgreements = useFeatureFlag(
    LaunchDarklyFeatureFlag.ShowMissingAgreementsScreen,
  );
  // The flag hook stands left of && so that it runs on each render. With isEmbed tested first, a
  // change of isEmbed would change the number of hook calls, which React forbids.
  const asksForNotifications = useFeatureFlag(AmplitudeFeatureFlag.PushPermissionModal) && !isEmbed;
  const { isOrvaFundsTakeoverEnabled } = useWalletImprovementsOrvaFundsTakeoverExperiment();
  // Lazy flags come back as functions, so the survey flag is read when its handler is asked and
  // the Braze flag when the modal closes, not during render.
  const isSurveyOn = useLazyFeatureFlag({
    key: AmplitudeFeatureFlag.SprigFinancialHealthSurveyMar2026,
  });
  const isBrazeOn = useLazyFeatureFlag({ key: AmplitudeFeatureFlag.EnableBraze });

  const serviceIssue = useGuidedServiceIssue({ enabled: coordinator.hasHydrated });
  const takeover = useOrvaFundsTakeover({ enabled: isOrvaFundsTakeoverEnabled });
  const missing = useGetMissingAgreements({ enabled: showsMissingAgreements });
  // Of this query only the ready and error states matter here: they delay evaluation for a
  // migration candidate, while the handler itself decides by the account's tag.
  const migration = useMigrationAgreements({ enabled: isOnboarded && isMigrationCandidate });
  const ccoa = useIsCCOAUser();
  const { requestTrackingPermission } = useTrackingTransparency();
  const { trackAndPresentSurvey } = useSprig();
  const { modalRef, openModal, closeModal } = useModalRef();

  const shouldAskForNotifications = async () => {
    // These checks come first so that the permission is not read at all when the answer is already
    // no.
    if (!asksForNotifications || coordinator.hasNotificationModalBeenDismissed || ccoa.isCCOAUser) {
      return false;
    }
    try {
      // A missing canAskAgain counts as true: granted false, isProvisional false and no
      // canAskAgain lead to the prompt. A provisional grant does not, and neither does a refusal
      // that the system will not let the app ask about again.
      const { granted, isProvisional, canAskAgain = true } = await getNotificationPermission();
      return !granted && !isProvisional && canAskAgain;
    } catch {
      // A permission that cannot be read counts as no prompt, so the failure does not reach the
      // code that runs the handlers.
      return false;
    }
  };

  const handlers: LoginPriorityHandler[] = [
    {
      key: LoginPriorityUiAction.ColumnMigration,
      handler: {
        shouldHandle: () => isOnboarded && isMigrationCandidate,
        // Uses replace where the other entries push: the current screen leaves the stack, so Back
        // does not return to it from the agreement.
        execute: () => afterDelay(() => router.replace(Screens.MIGRATION_AGREEMENT)),
        isTerminal: true,
      },
    },
    {
      key: LoginPriorityUiAction.MissingAgreements,
      handler: {
        shouldHandle: () =>
          showsMissingAgreements && missing.accountIsActive && missing.pendingAgreements.length > 0,
        execute: () => {
          // Marking runs alongside the navigation and its failure is swallowed, so a failed write
          // neither delays nor prevents the agreement screen.
          markMissingAgreementsShown().catch(() => {});
          return afterDelay(() => router.push(Screens.AGREEMENT_UPDATE));
        },
        isTerminal: true,
      },
    },
    {
      key: LoginPriorityUiAction.RequestTrackingPermission,
      handler: {
        shouldHandle: () => false,
        execute: requestTrackingPermission,
        isTerminal: false,
      },
    },
    {
      key: LoginPriorityUiAction.OpenNotificationModal,
      handler: {
        shouldHandle: shouldAskForNotifications,
        execute: async () => openModal(),
        isTerminal: false,
      },
    },
    {
      key: LoginPriorityUiAction.NavigateGuidedServiceIntro,
      handler: {
        shouldHandle: () => serviceIssue.shouldHandleGuidedServiceIssue,
        execute: () => afterDelay(() => router.push(Screens.GUIDED_SERVICE_ISSUES_INTRO)),
        isTerminal: true,
      },
    },
    {
      key: LoginPriorityUiAction.TriggerSprigSurvey,
      handler: {
        shouldHandle: isSurveyOn,
        execute: async () => trackAndPresentSurvey({ event: SprigEvent.ON_MOBILE_APP_OPEN }),
        isTerminal: true,
      },
    },
    {
      key: LoginPriorityUiAction.NavigateOrvaFundsTakeover,
      handler: {
        shouldHandle: () => isOrvaFundsTakeoverEnabled && takeover.shouldShowOrvaFundsTakeover,
        execute: () => afterDelay(() => router.push(Screens.ORVA_FUNDS_TAKEOVER)),
        isTerminal: true,
      },
    },
  ];

  // Waits for each source that a handler reads, but skips sources that are switched off: with the
  // takeover experiment disabled, its loading bill status is ignored. The two agreement queries
  // also count as settled on error, otherwise one failed request would block all the other
  // prompts. A pending phone sign-in or the visible step-up success modal holds everything back,
  // so no prompt opens over them.
  const isReadyToEvaluateHandlers =
    coordinator.hasHydrated &&
    !phoneAuthAttempt &&
    !isStepUpSuccessVisible &&
    isOnboarded &&
    !serviceIssue.isBillStatusStillLoading &&
    !(isOrvaFundsTakeoverEnabled && takeover.isBillStatusStillLoading) &&
    !ccoa.isLoading &&
    (!showsMissingAgreements || missing.isReady || missing.isError) &&
    (!isMigrationCandidate || migration.isReady || migration.isError);

  // The dismissal is stored whichever way the modal closes, so shouldAskForNotifications returns
  // false from then on. The Braze request needs both the customer's consent in the modal and the
  // flag: requested true with the flag off just closes and stores.
  const handleNotificationModalClose = (requested: boolean) => {
    closeModal();
    if (requested && isBrazeOn()) requestBrazePushPermission();
    coordinator.setHasNotificationModalBeenDismissed(true);
  };

  return {
    handlers,
    isReadyToEvaluateHandlers,
    notificationModalRef: modalRef,
    handleNotificationModalClose,
  };
}
