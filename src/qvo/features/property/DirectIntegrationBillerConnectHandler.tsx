/*
 * Renders two bottom sheets and hands the parent a ref through which it starts a biller connection
 * for a chosen home. The call runs through useDirectConnection, which builds the request, sends
 * it, refreshes the account and then completes the property step. Failures are split by kind: a
 * missing match calls the no-match callback, a thrown error opens either the already-connected
 * sheet or the common error modal, and the caller sees false in both cases. The parent therefore
 * only has to react to true.
 */
import { useImperativeHandle, type Ref } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useDirectIntegrationUtil } from '@qvo/features/onboarding/useDirectIntegrationUtil';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import type { ConnectBillerRequest, Property, Unit } from '@qvo/providers/api/codegen/models';
import { ConnectedBillerMatchStatus } from '@qvo/providers/api/codegen/schemas/connectedBillerMatchStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { BillerConnectionErrorCode, OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { PropertyAlreadyConnectedModal } from './PropertyAlreadyConnectedModal';
import { rememberAddressLine } from './rememberAddressLine';
import { reviewAccount } from './reviewAccount';
import { ReviewAccountModal } from './ReviewAccountModal';
import { useBillerConnect, type AnalyticsFlow } from './useBillerConnect';

const logger = getLogger('DirectIntegrationBillerConnectHandler');

/**
 * The unit object and unitId have separate jobs: unitId is what the request sends as its unit,
 * while the unit object can supply the address.
 */
export interface ChosenHome {
  property?: Property | null;
  unit?: Unit | null;
  unitId?: string;
}

export interface BillerConnectHandle {
  /** Resolves to true once the property is connected and the step is complete. */
  connectBiller: (home: ChosenHome) => Promise<boolean>;
}

interface Props {
  ref?: Ref<BillerConnectHandle>;
  analyticsFlow: AnalyticsFlow;
  /** Passed to the account step of a sign-up, which brings them back for the retry. */
  nextBillConnectFailedScreenParams: Record<string, string | undefined>;
  /** Replaces the default no-match sheet. */
  onBillConnectFailed?: () => void;
}

/** Connects a directly integrated property, and owns the sheets for when that fails. */
export const DirectIntegrationBillerConnectHandler = ({
  ref,
  analyticsFlow,
  nextBillConnectFailedScreenParams,
  onBillConnectFailed,
}: Props) => {
  const { isOnboarding } = useUserOnboardingFlow();
  const { isEmbed } = useEmbed();
  const { ONBOARDING_CONFIRM_ACCOUNT } = useOnboardingScreens();
  const { modalRef: failedRef, openModal: openFailed, closeModal: closeFailed } = useModalRef();
  const {
    modalRef: connectedRef,
    openModal: openConnected,
    closeModal: closeConnected,
  } = useModalRef();

  // The hook knows nothing about sheets; it only calls these callbacks. When the parent passes
  // onBillConnectFailed, the ReviewAccountModal below stays mounted but is not opened by a failed
  // match.
  const connect = useDirectConnection({
    analyticsFlow,
    onAlreadyConnected: openConnected,
    onNoMatch: onBillConnectFailed ?? openFailed,
  });
  const connectBiller = useSingleFlight(connect);
  // Without a dependency list the handle is rebuilt after every render, so a parent calling
  // through the ref gets the function from the latest render.
  useImperativeHandle(ref, () => ({ connectBiller }));

  // Used only during onboarding. Outside it, the sheet's review action is the imported
  // reviewAccount instead.
  const reviewSignUp = () =>
    router.push({
      pathname: ONBOARDING_CONFIRM_ACCOUNT,
      params: nextBillConnectFailedScreenParams,
    });

  return (
    <>
      <ReviewAccountModal
        ref={failedRef}
        canReviewAccount={!isEmbed}
        onReviewAccount={isOnboarding ? reviewSignUp : reviewAccount}
        closeModal={closeFailed}
      />
      <PropertyAlreadyConnectedModal ref={connectedRef} closeModal={closeConnected} />
    </>
  );
};

interface ConnectionOptions {
  analyticsFlow: AnalyticsFlow;
  onAlreadyConnected: () => void;
  onNoMatch: () => void;
}

function useDirectConnection({ analyticsFlow, onAlreadyConnected, onNoMatch }: ConnectionOptions) {
  const { isOnboarding, isStepUp, isRelink } = useUserOnboardingFlow();
  const { categoryType } = useProduct();
  const { refetch: refetchAccount } = useAccount();
  const previousConnection = usePreviousCompleteProductConnection();
  const { completeStep } = useOnboardingNavigation();
  const { openErrorModal } = useCommonModal();
  const { shouldUseUnitAddress } = useDirectIntegrationUtil();
  // Onboarding and step-up both count as creating a connection; any other flow, relinking
  // included, is reported as an update.
  const { initiateBillerConnection } = useBillerConnect({
    flow: analyticsFlow,
    biller_type: 'directIntegration',
    operation: isOnboarding || isStepUp ? 'create' : 'update',
  });

  return async ({ property, unit, unitId }: ChosenHome): Promise<boolean> => {
    // This is the one failure that shows the user nothing: it is logged and resolves to false
    // before any request is sent.
    if (!property) {
      logger.error('Biller connection was attempted with no selected property.');
      return false;
    }
    const isUnitAddress = shouldUseUnitAddress(unit ?? undefined, unitId, property.propertyId);
    // If the unit address is chosen but no unit object was given, address is undefined and the
    // request goes out without a street, city, state or zip code.
    const address = isUnitAddress ? unit?.address : property.address;
    rememberAddressLine(address?.addressLine1, isUnitAddress ? unitId : '');

    const request: ConnectBillerRequest = {
      billerId: property.identityBillerId,
      billerPublicId: property.publicId ?? '',
      unit: unitId,
      addressLine1: address?.addressLine1,
      addressLine2: address?.addressLine2 ?? '',
      city: address?.city,
      state: address?.state,
      zipCode: address?.zipCode,
      categoryType,
      upsellFromCategoryType: previousConnection?.categoryType,
    };
    try {
      const result = await initiateBillerConnection(request, property, unit ?? undefined);
      // Runs before the match check, so the account is refreshed after a failed match too, not
      // only after a success.
      await refetchAccount();
      if (result.matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
        onNoMatch();
        return false;
      }
      // Awaited inside the try, as is the refetch, so true means that the request, the refresh and
      // the step completion all went through.
      await completeStep(OnboardingStepStep.SELECT_PROPERTY);
      return true;
    } catch (error) {
      const isConnected =
        error instanceof OrvaError && error.code === BillerConnectionErrorCode.AlreadyConnected;
      // The already-connected sheet needs both the specific error code and a relink. The same code
      // during onboarding, for example, opens the common error modal.
      if (isConnected && isRelink) onAlreadyConnected();
      else openErrorModal();
      return false;
    }
  };
}
