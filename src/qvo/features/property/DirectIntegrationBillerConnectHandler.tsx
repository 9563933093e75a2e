import { useImperativeHandle, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { useDirectIntegrationUtil } from '@qvo/features/onboarding/useDirectIntegrationUtil';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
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

import { BillConnectFailedModal } from './BillConnectFailedModal';
import { PropertyAlreadyConnectedModal } from './PropertyAlreadyConnectedModal';
import { rememberAddressLine } from './rememberAddressLine';
import { useBillerConnect, type AnalyticsFlow } from './useBillerConnect';

const logger = getLogger('DirectIntegrationBillerConnectHandler');

export interface ChosenHome {
  property?: Property | null;
  unit?: Unit | null;
  unitId?: string;
}

export interface BillerConnectHandle {
  /** True once the property has been connected and its step completed. */
  connectBiller: (home: ChosenHome) => Promise<boolean>;
}

interface Props {
  ref?: Ref<BillerConnectHandle>;
  analyticsFlow: AnalyticsFlow;
  /** With these the renter comes back from a look at the account. */
  nextBillConnectFailedScreenParams: Record<string, string | undefined>;
  /** Takes the place of the sheet about a property that did not match. */
  onBillConnectFailed?: () => void;
}

/** Connects a property that the service pays directly, and tells when that did not work. */
export const DirectIntegrationBillerConnectHandler = ({
  ref,
  analyticsFlow,
  nextBillConnectFailedScreenParams,
  onBillConnectFailed,
}: Props) => {
  const { t } = useTranslation('onboardingBillConnectFailedModal');
  const { isOnboarding } = useUserOnboardingFlow();
  const { isEmbed } = useEmbed();
  const { openChatbot } = useHelpLinks();
  const { ONBOARDING_CONFIRM_ACCOUNT } = useOnboardingScreens();
  const { modalRef: failedRef, openModal: openFailed, closeModal: closeFailed } = useModalRef();
  const {
    modalRef: connectedRef,
    openModal: openConnected,
    closeModal: closeConnected,
  } = useModalRef();

  const connect = useDirectConnection({
    analyticsFlow,
    onAlreadyConnected: openConnected,
    onNoMatch: onBillConnectFailed ?? openFailed,
  });
  const connectBiller = useSingleFlight(connect);
  useImperativeHandle(ref, () => ({ connectBiller }));

  const reviewAccount = () =>
    router.push({
      pathname: isOnboarding ? ONBOARDING_CONFIRM_ACCOUNT : Screens.ACCOUNT,
      params: nextBillConnectFailedScreenParams,
    });

  return (
    <>
      <BillConnectFailedModal
        ref={failedRef}
        testID="onboarding-bill-connect-failed-modal"
        title={t('title')}
        bodyLine1={t('bodyLine1')}
        bodyLine2={t('bodyLine2')}
        showFooterPrimaryButton={!isEmbed}
        footerPrimaryButtonCTA={t('reviewAccountCTA')}
        onFooterPrimaryButtonClicked={reviewAccount}
        footerSecondaryButtonCTA={t('contactSupportCTA')}
        onFooterSecondaryButtonClicked={() => void openChatbot()}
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
  const { initiateBillerConnection } = useBillerConnect({
    flow: analyticsFlow,
    biller_type: 'directIntegration',
    operation: isOnboarding || isStepUp ? 'create' : 'update',
  });

  return async ({ property, unit, unitId }: ChosenHome): Promise<boolean> => {
    if (!property) {
      logger.error('Biller connection was attempted with no selected property.');
      return false;
    }
    const isUnitAddress = shouldUseUnitAddress(unit ?? undefined, unitId, property.propertyId);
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
      await refetchAccount();
      if (result.matchStatus !== ConnectedBillerMatchStatus.MATCHED) {
        onNoMatch();
        return false;
      }
      await completeStep(OnboardingStepStep.SELECT_PROPERTY);
      return true;
    } catch (error) {
      const isConnected =
        error instanceof OrvaError && error.code === BillerConnectionErrorCode.AlreadyConnected;
      if (isConnected && isRelink) onAlreadyConnected();
      else openErrorModal();
      return false;
    }
  };
}
