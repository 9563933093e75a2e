/*
 * Lets the renter accept the offer and decides what follows. The credit limit selects one of two
 * containers: a pay-in-full success goes straight to the closing modal, while a regular one may
 * lead to an explanatory page first, depending on the old and new biller types. A refused
 * pay-in-full offer opens a sheet from which the account can be canceled. Both modals stay
 * mounted, since they are opened through their refs.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { ConfirmSchedulePageContainer } from '@qvo/features/offer/ConfirmSchedulePageContainer';
import { PiFConfirmSchedulePageContainer } from '@qvo/features/offer/PiFConfirmSchedulePageContainer';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { OrvaError } from '@qvo/providers/api/errors';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';

import { PifRelinkIneligibleModal } from './confirm/PifRelinkIneligibleModal';
import { useCancelIneligibleAccount } from './confirm/useCancelIneligibleAccount';
import { useRelinkOffer } from './confirm/useRelinkOffer';
import { PropertyUpdatedModal } from './PropertyUpdatedModal';

const {
  RelinkPifAcceptOfferAttemptAnalyticsEvent,
  RelinkPifAcceptOfferNonYardiFailureAnalyticsEvent,
  RelinkPifAcceptOfferSuccessAnalyticsEvent,
} = AnalyticsV2.RelinkBillConnectEvents;
const { DIRECT_INTEGRATION, ORVA_VOZEZARE } = BillerConnectionBillerType;

/**
 * The error code that opens the refusal sheet; other failures get the general error modal.
 */
const PAY_IN_FULL_REFUSED = 'O80009';

type BillerType = BillerConnectionBillerType | undefined;

/** The page that explains a new way to pay, if the move needs one. */
function getEndScreen(oldType: BillerType, newType: BillerType) {
  // The old type does not matter here, so a renter who already paid this way sees the page again.
  if (newType === ORVA_VOZEZARE) return Screens.RELINK_ORVA_VOZEZARE_HOW_IT_WORKS;
  // Going from ORVA_VOZEZARE to DIRECT_INTEGRATION needs the second page. From DIRECT_INTEGRATION
  // to DIRECT_INTEGRATION gives undefined, and the caller opens the modal instead.
  const leavesPortal = oldType === ORVA_VOZEZARE && newType === DIRECT_INTEGRATION;
  return leavesPortal ? Screens.RELINK_ORVA_VOZEZARE_DI_REMOVE_DDA : undefined;
}

/** The renter accepts the offer for the new property. */
export function ReLinkConfirmScheduleScreen() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { clear: returnToCurrentMonth } = useBillStatusStore();
  const { offer, unread, hasFailed, oldBillerType } = useRelinkOffer();
  const { modalRef: updatedRef, openModal: openUpdated, closeModal: closeUpdated } = useModalRef();
  const { modalRef: refusalRef, openModal: openRefusal, closeModal: closeRefusal } = useModalRef();
  // The hook receives the close function because it closes the sheet itself, after success as well
  // as failure.
  const { cancelAccount, isCanceling } = useCancelIneligibleAccount(closeRefusal);

  // The comparison is strict: a limit of 0 means pay in full, while a missing offer gives
  // undefined and so false.
  const isPayInFull = offer?.creditLimitAmount === 0;
  const logAttempt = useEffectEvent(() => logEvent(RelinkPifAcceptOfferAttemptAnalyticsEvent()));
  // Logs when the offer turns out to be pay in full; a refetch that leaves the flag true does not
  // log again.
  useEffect(() => {
    if (isPayInFull) void logAttempt();
  }, [isPayInFull]);

  const finishPayInFull = () => {
    returnToCurrentMonth();
    void logEvent(RelinkPifAcceptOfferSuccessAnalyticsEvent());
    openUpdated();
  };
  const explainPayInFullFailure = (error: unknown) => {
    if (error instanceof OrvaError && error.code === PAY_IN_FULL_REFUSED) {
      void logEvent(RelinkPifAcceptOfferNonYardiFailureAnalyticsEvent());
      openRefusal();
    } else {
      openErrorModal();
    }
  };
  // The explanatory pages render their own PropertyUpdatedModal, so it is opened here only when no
  // page follows.
  const finish = (newBillerType: BillerType) => {
    returnToCurrentMonth();
    const endScreen = getEndScreen(oldBillerType, newBillerType);
    if (endScreen) router.push(endScreen);
    else openUpdated();
  };

  // Without an offer the placeholder stands in for the page; with one, exactly one of the two
  // containers renders. The failure redirect is independent of both.
  return (
    <>
      {hasFailed && <Redirect href={Screens.RELINK_TECH_ISSUE} />}
      {!offer && <PageNotLoaded reads={unread} />}
      {isPayInFull && (
        <PiFConfirmSchedulePageContainer
          onAcceptOfferSuccess={finishPayInFull}
          onAcceptOfferError={explainPayInFullFailure}
        />
      )}
      {offer && !isPayInFull && (
        <ConfirmSchedulePageContainer
          offer={offer}
          onAcceptOfferSuccess={finish}
          onChangeCardClicked={() => router.push(Screens.RELINK_CHANGE_CARD)}
        />
      )}
      <PropertyUpdatedModal ref={updatedRef} closeModal={closeUpdated} />
      <PifRelinkIneligibleModal
        ref={refusalRef}
        isLoading={isCanceling}
        onConfirm={cancelAccount}
        closeModal={closeRefusal}
      />
    </>
  );
}
