/*
 * Presents the intro page for paying through the portal and turns a press on its main button into
 * a biller connection. The route params and the typed address feed one connection object, which is
 * read again at the moment of use rather than trusted from the last render. A matched result
 * completes the property step of onboarding, while an unmatched one or an error opens a modal and
 * leaves the user here. The secondary button opens a choice of pay options that works on the same
 * connection.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { OAPayOptionsModal } from '@qvo/features/property/OAPayOptionsModal';
import { useOAAddress } from '@qvo/features/property/oaAddressParams';
import { PAY_OPTIONS } from '@qvo/features/property/payOptions';
import { PropertyAlreadyConnectedModal } from '@qvo/features/property/PropertyAlreadyConnectedModal';
import { ReviewAccountModal } from '@qvo/features/property/ReviewAccountModal';
import { useBillConnectOA } from '@qvo/features/property/useBillConnectOA';
import type { AnalyticsFlow, AnalyticsOperation } from '@qvo/features/property/useBillerConnect';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOAPayOptionModal } from '@qvo/features/property/useOAPayOptionModal';
import { parseId, useTextParams } from '@qvo/navigation/useTextParams';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { BillerConnectionErrorCode, OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { OrvaVozezareIntroPage } from './OrvaVozezareIntroPage';

const { OonHowYouPayCtaClickedAnalyticsEvent } = AnalyticsV2.BillConnectEvents;

const logger = getLogger('BillConnectOrvaVozezareIntroScreen');

interface Props {
  analyticsFlow: AnalyticsFlow;
  analyticsOperation: AnalyticsOperation;
  navigateForBillConnectFailedPrimaryButtonClicked: () => void;
  /** The key prefix of the page's texts. */
  ddaTranslationKeyRoot: string;
}

/** Explains paying through the rent portal, and connects the property that way. */
export function BillConnectOrvaVozezareIntroScreen({
  analyticsFlow,
  analyticsOperation,
  navigateForBillConnectFailedPrimaryButtonClicked,
  ddaTranslationKeyRoot,
}: Props) {
  // The prefix is put before the keys below, so a root of 'x' makes t('title') read x.title.
  const { t } = useTranslation('onboardingOrvaVozezareIntro', { keyPrefix: ddaTranslationKeyRoot });
  const { modalRef: failedRef, openModal: openFailed, closeModal: closeFailed } = useModalRef();
  const { modalRef: knownRef, openModal: openKnown, closeModal: closeKnown } = useModalRef();
  // Shared by the apply button and the pay option modal, so both get their data through the same
  // readAgain.
  const connection = useConnection({ analyticsFlow, analyticsOperation });
  const { isLoading, handleApplyButtonClicked } = usePortalApplication({
    flow: analyticsFlow,
    connection,
    onNoMatch: openFailed,
    onAlreadyConnected: openKnown,
  });
  // The address is passed as a function so that it is read when asked for, not captured when this
  // render ran.
  const { payOptionModalRef, openPayOptionModal, closePayOptionModal } = useOAPayOptionModal(
    useOAAddress(),
    PAY_OPTIONS.DDA,
    { readAddress: async () => (await connection.readAgain()).address },
  );

  return (
    <>
      <OrvaVozezareIntroPage
        title={t('title')}
        descriptionBullets={t('descriptionBullets', { returnObjects: true }) as string[]}
        disclaimer={t('disclaimer')}
        applyCTA={t('cta')}
        onApplyButtonClicked={handleApplyButtonClicked}
        isApplyButtonLoading={isLoading}
        secondaryCTA={t('secondaryCTA')}
        onSecondaryButtonClicked={openPayOptionModal}
      />
      <OAPayOptionsModal
        ref={payOptionModalRef}
        currentPayOption={PAY_OPTIONS.DDA}
        onClose={(payOption) => void closePayOptionModal(payOption)}
        testID="orva-anywhere-intro-pay-option-modal"
      />
      <ReviewAccountModal
        ref={failedRef}
        onReviewAccount={navigateForBillConnectFailedPrimaryButtonClicked}
        closeModal={closeFailed}
      />
      <PropertyAlreadyConnectedModal ref={knownRef} closeModal={closeKnown} />
    </>
  );
}

/** Connects the listed property, or else the typed address. */
function useConnection(analytics: Pick<Props, 'analyticsFlow' | 'analyticsOperation'>) {
  // Route params arrive as text, so only the exact string 'true' counts as in network; a missing
  // param gives false.
  const { isInNetwork, property } = useTextParams();
  // The name is split off because the connection takes it beside the address; whatever else the
  // hook returns makes up the address.
  const { propertyName: name, ...address } = useOAAddress();
  return useBillConnectOA({
    ...analytics,
    isInNetwork: isInNetwork === 'true',
    propertyId: parseId(property),
    property: { name, address },
  });
}

interface ApplicationOptions {
  flow: AnalyticsFlow;
  connection: ReturnType<typeof useConnection>;
  /**
   * Called when the connection request gave a result but its status is something other than
   * MATCHED.
   */
  onNoMatch: () => void;
  /**
   * Called for an AlreadyConnected error during a relink, and in no other case.
   */
  onAlreadyConnected: () => void;
}

/**
 * Runs the steps behind the apply button: log, refresh the account, connect, refresh again, then
 * either report a missing match or finish the onboarding step. The modals stay with the caller,
 * which passes them in as callbacks; the common error modal is opened from here.
 */
function usePortalApplication({
  flow,
  connection,
  onNoMatch,
  onAlreadyConnected,
}: ApplicationOptions) {
  const { logEvent } = useAnalytics();
  const { isRelink } = useUserOnboardingFlow();
  const { isFetched, refetch: refetchAccount } = useAccount();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();

  /** Resolves to undefined after showing the error. */
  const connect = async () => {
    // The try covers the reading as well as the request, so a failure in either ends in a modal
    // and an undefined result. The await on the return is needed: without it a rejected request
    // would escape this catch.
    try {
      const { connectBillerRequest, inNetworkproperty, isGuess } = await connection.readAgain();
      // A guessed property stops here, before a request is made. The plain Error is not an
      // OrvaError, so the catch below opens the common error modal.
      if (isGuess) throw new Error('The listed property could not be read');
      return await connection.initiateBillerConnection(connectBillerRequest, inNetworkproperty);
    } catch (error) {
      const isKnown =
        error instanceof OrvaError && error.code === BillerConnectionErrorCode.AlreadyConnected;
      // Both conditions must hold. AlreadyConnected with isRelink false, for example, still opens
      // the common error modal.
      if (isKnown && isRelink) onAlreadyConnected();
      else openErrorModal();
      return undefined;
    }
  };

  // The callback resolves to false on the paths where the user stays on this page, and to true
  // once the onboarding step is complete.
  const apply = () =>
    run(async () => {
      void logEvent(OonHowYouPayCtaClickedAnalyticsEvent({ flow }));
      await refetchAccount();
      const result = await connect();
      // connect has already shown its modal by now, so nothing more is reported here.
      if (!result) return false;

      // Refreshed before the status is checked, so the account is also up to date after a
      // connection that found no match.
      await refetchAccount();
      if (result.matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
        onNoMatch();
        return false;
      }
      // Reached only on a match, so the typed address is still stored when the user has to try
      // again.
      await forgetTypedAddress();
      await completeStep(OnboardingStepStep.SELECT_PROPERTY);
      return true;
    });

  // The button also shows as loading until the account has been fetched once, which keeps the
  // first press from starting without it.
  return {
    isLoading: isBusy || !isFetched || connection.isLoading,
    handleApplyButtonClicked: () => void apply(),
  };
}

/**
 * A storage failure is logged and swallowed, because the property is connected by then and the
 * onboarding step should still complete.
 */
async function forgetTypedAddress() {
  try {
    await persistentStorage.removeItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY);
  } catch (error) {
    logger.warn('the typed address was not removed', undefined, error);
  }
}
