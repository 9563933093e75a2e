/*
 * Adapts screens shared with other flows so that they lead through a move to another property.
 * Routes are handed down as props, so the order of the steps is partly decided here: property
 * search leads to unit selection, the address entry or the intro, and the final how-it-works step
 * ends in a modal. The analytics flow is shared state from the relink provider. The search screen
 * sets it on focus and later screens read it, falling back to 'relink' when there is none.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { P2PIntroPage } from '@qvo/features/landlord/P2PIntroPage';
import { BillConnectConfirmAddressScreen } from '@qvo/features/property/BillConnectConfirmAddressScreen';
import { BillConnectOrvaVozezareAddressEntryScreen } from '@qvo/features/property/BillConnectOrvaVozezareAddressEntryScreen';
import { BillConnectPropertySearchScreen } from '@qvo/features/property/BillConnectPropertySearchScreen';
import { BillConnectUnitSelectionScreen } from '@qvo/features/property/BillConnectUnitSelectionScreen';
import { OrvaVozezarePortalQuestionPage } from '@qvo/features/property/OrvaVozezarePortalQuestionPage';
import { formatStreet } from '@qvo/features/property/formatAddress';
import { reviewAccount } from '@qvo/features/property/reviewAccount';
import { BillConnectOrvaVozezareHowItWorksScreen } from '@qvo/features/rentPortal/BillConnectOrvaVozezareHowItWorksScreen';
import { BillConnectOrvaVozezareIntroScreen } from '@qvo/features/rentPortal/BillConnectOrvaVozezareIntroScreen';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useConnectionBeingLeft } from '@qvo/providers/api/hooks/useConnectionBeingLeft';

import { PropertyUpdatedModal } from './PropertyUpdatedModal';
import { useRelinkAnalytics } from './RelinkAnalyticsFlowProvider';

// The shared property screens, wired to the relink routes.

const useAnalyticsFlow = () => useRelinkAnalytics()?.relinkAnalyticsFlow ?? 'relink';

/**
 * Only the exact text 'true' in the link marks a service issue; a missing parameter or another
 * value counts as an ordinary move.
 */
export function RelinkPropertySearchScreen() {
  const isServiceIssue = useTextParams().isServiceIssueFlow === 'true';
  const setFlow = useRelinkAnalytics()?.setRelinkAnalyticsFlow;
  // useCallback is needed because useFocusEffect runs again whenever its callback changes while
  // the screen is focused. Running on focus also sets the flow again when the customer comes back
  // to the search.
  useFocusEffect(useCallback(() => setFlow?.({ isServiceIssue }), [setFlow, isServiceIssue]));

  return (
    <BillConnectPropertySearchScreen
      analyticsFlow={useAnalyticsFlow()}
      hrefPropertyNotListed={Screens.RELINK_ORVA_VOZEZARE_ADDRESS_ENTRY}
      nextOrvaVozezareIntroScreen={Screens.RELINK_ORVA_VOZEZARE_INTRO}
      nextUnitSelectionScreen={Screens.RELINK_UNIT_SELECTION}
    />
  );
}

export const RelinkUnitSelectionScreen = () => (
  <BillConnectUnitSelectionScreen
    analyticsFlow={useAnalyticsFlow()}
    prevPropertySearchScreen={Screens.RELINK_PROPERTY_SEARCH}
    nextConfirmAddressScreen={Screens.RELINK_CONFIRM_ADDRESS}
  />
);

export const RelinkConfirmAddressScreen = () => (
  <BillConnectConfirmAddressScreen analyticsFlow={useAnalyticsFlow()} />
);

/**
 * The prop named for the intro gets the portal question route, which puts that question between
 * the address entry and the intro. The question page then leads either to the intro or to the P2P
 * intro.
 */
export const RelinkOrvaVozezareAddressEntryScreen = () => (
  <BillConnectOrvaVozezareAddressEntryScreen
    analyticsFlow={useAnalyticsFlow()}
    nextOrvaVozezareIntroScreen={Screens.RELINK_ORVA_VOZEZARE_PORTAL_QUESTION}
  />
);

export const RelinkOrvaVozezarePortalQuestion = () => (
  <OrvaVozezarePortalQuestionPage
    nextOrvaVozezareIntroScreen={Screens.RELINK_ORVA_VOZEZARE_INTRO}
    nextP2PIntroScreen={Screens.RELINK_P2P_INTRO}
  />
);

export const RelinkOrvaVozezareIntroScreen = () => (
  <BillConnectOrvaVozezareIntroScreen
    analyticsFlow={useAnalyticsFlow()}
    analyticsOperation="update"
    navigateForBillConnectFailedPrimaryButtonClicked={reviewAccount}
    ddaTranslationKeyRoot="DDA.relink"
  />
);

/**
 * The address comes from the connection being left, so this page belongs before the acceptance.
 * Afterwards the active connection, which the hook prefers, is the new one.
 */
export const RelinkP2PIntroScreen = () => (
  <P2PIntroPage
    analyticsFlow="relink"
    analyticsOperation="update"
    relinkAddress={formatStreet(useConnectionBeingLeft()?.billerAddress, ', ')}
    navigateForBillConnectFailedPrimaryButtonClicked={reviewAccount}
  />
);

/**
 * Proceeding opens the modal over this page instead of going to another route. The modal has to be
 * rendered here, since openModal and closeModal act through the same ref.
 */
export function RelinkOrvaVozezareHowItWorksScreen() {
  const { modalRef, openModal, closeModal } = useModalRef();
  return (
    <>
      <BillConnectOrvaVozezareHowItWorksScreen
        analyticsFlow={useAnalyticsFlow()}
        onProceedButtonClicked={openModal}
      />
      <PropertyUpdatedModal ref={modalRef} closeModal={closeModal} />
    </>
  );
}
