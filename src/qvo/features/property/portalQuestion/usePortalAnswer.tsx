/*
 * Acts on the answer to the portal question. The answer is logged first; then either an intro
 * screen opens with the address in its params, or, for yes with `skipOAIntro`, the address is
 * connected on the spot. Both ways read the address from the params of the current route. The
 * connection reports through a boolean whether the step was completed, and opens a sheet where it
 * was not.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';

import { toOAAddressParams, useOAAddress } from '../oaAddressParams';
import { ReviewAccountModal } from '../ReviewAccountModal';
import { useBillConnectOA } from '../useBillConnectOA';

const { PortalQuestionCtaClickedAnalyticsEvent } = AnalyticsV2.OnboardingBillConnectEvents;

const logger = getLogger('usePortalAnswer');

export const OrvaVozezarePortalQuestionValue = { YES: 'yes', NO: 'no' } as const;
export type PortalAnswer =
  (typeof OrvaVozezarePortalQuestionValue)[keyof typeof OrvaVozezarePortalQuestionValue];

export interface PortalQuestionProps {
  /**
   * Opened after yes, unless `skipOAIntro` is set.
   */
  nextOrvaVozezareIntroScreen: string;
  /**
   * Opened after no, whatever `skipOAIntro` says.
   */
  nextP2PIntroScreen: string;
  /** "Yes" connects right away instead of opening the intro. */
  skipOAIntro?: boolean;
}

export function usePortalAnswer({
  nextOrvaVozezareIntroScreen,
  nextP2PIntroScreen,
  skipOAIntro = false,
}: PortalQuestionProps) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow } = useUserOnboardingFlow();
  const { ONBOARDING_CREATE_ACCOUNT } = useOnboardingScreens();
  const address = useOAAddress();
  const { modalRef, openModal, closeModal } = useModalRef();
  const connect = usePortalConnection({ onNoMatch: openModal });
  const { isBusy, run } = useBusyUntilAway();

  const answer = async (option: PortalAnswer) => {
    // Logged before the branch, so an answer counts even if the connection then fails.
    logEvent(PortalQuestionCtaClickedAnalyticsEvent({ option, flow: userOnboardingFlow }));
    if (option === OrvaVozezarePortalQuestionValue.YES && skipOAIntro) {
      // The boolean from `connect` goes to `run`, whose `isBusy` the caller receives as
      // `isLoading`.
      await run(connect);
      return;
    }
    router.push({
      pathname:
        option === OrvaVozezarePortalQuestionValue.YES
          ? nextOrvaVozezareIntroScreen
          : nextP2PIntroScreen,
      params: toOAAddressParams(address),
    });
  };

  // The caller has to render `failedModal`, since `openModal` reaches the sheet through its ref.
  // Without `skipOAIntro` it is null, because `connect` is then not run.
  return {
    answer,
    isLoading: isBusy,
    failedModal: skipOAIntro ? (
      <ReviewAccountModal
        ref={modalRef}
        onReviewAccount={() => router.dismissTo(ONBOARDING_CREATE_ACCOUNT)}
        closeModal={closeModal}
      />
    ) : null,
  };
}

/** Connects the typed address to the generic portal biller and completes the step. */
function usePortalConnection({ onNoMatch }: { onNoMatch: () => void }) {
  // The name is split off because the connection takes it beside the address, not inside it.
  const { propertyName: name, ...address } = useOAAddress();
  const { refetch: refetchAccount } = useAccount();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const { initiateBillerConnection, connectBillerRequest } = useBillConnectOA({
    property: { name, address },
    analyticsFlow: 'onboarding',
    analyticsOperation: 'create',
  });

  // Resolves to true only after the step is completed. No match and a thrown error both give
  // false, each with its own sheet.
  return async (): Promise<boolean> => {
    try {
      await refetchAccount();
      const { matchStatus } = await initiateBillerConnection(connectBillerRequest);
      // Whatever is not MATCHED counts as no match, a missing status included.
      if (matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
        onNoMatch();
        return false;
      }
      await refetchAccount();
      // Comes after the match is certain: on no match or a failed request the typed address is
      // still stored for another try.
      await persistentStorage.removeItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY);
      await completeStep(OnboardingStepStep.SELECT_PROPERTY);
      return true;
    } catch (error) {
      logger.error('the rent portal was not connected', undefined, error);
      openErrorModal();
      return false;
    }
  };
}
