/*
 * Mounts the sheets of home side by side and connects each to the page state. The refs come from
 * the hooks behind that state, which keep the matching open functions, so a sheet opens from there
 * and not through a prop here. What happens on confirming is passed in from the same state, except
 * where a sheet closes itself.
 */
import { AcceptPatriotTermsModal } from '@qvo/features/agreements/AcceptPatriotTermsModal';
import { ExtendedBpWindowModal } from '@qvo/features/serviceIssues/ExtendedBpWindowModal';

import { DDALateOnboardSpeedbumpModal } from '../prompts/DDALateOnboardSpeedbumpModal';
import { PifLaunchAnnouncementModal } from '../prompts/PifLaunchAnnouncementModal';
import type { HomeState } from '../state/useHomePage';
import { MembershipReactivatedModal } from './MembershipReactivatedModal';
import { OAPaymentMethodSelectionModal } from './OAPaymentMethodSelectionModal';
import { RelinkRemoveDDAModal } from './RelinkRemoveDDAModal';
import { SwitchDDAToVCSuccessModal } from './SwitchDDAToVCSuccessModal';

/** The sheets of the normal page. An opener that fires on another page does nothing. */
export function HomeSheets({ home }: { home: HomeState }) {
  // A ref must reach the sheet whose opener it was created with. The extended window ref has one
  // opener that is shared by the service issue template and the rent status card, so a single
  // sheet serves both.
  const {
    switchDDAtoVCSuccessModalRef,
    acceptPatriotTermsModalRef,
    pifLaunchAnnouncementModalRef,
    extendedBpWindowModalRef,
    relinkRemoveDDAModalRef,
    membershipReactivatedModalRef,
    switchPaymentMethodModalRef,
  } = home;

  // The unsuspend sheet arrives as a finished element from the account status. The relink sheet
  // needs the confirm function and not a plain close, because that function also clears the stored
  // flag that would open the sheet again at the next focus.
  return (
    <>
      <SwitchDDAToVCSuccessModal
        ref={switchDDAtoVCSuccessModalRef}
        downPaymentId={home.downPaymentId}
        currentBpDate={home.currentBpDate}
      />
      {home.accountStatus.modalComponents.unsuspendSuccessModal}
      <DDALateOnboardSpeedbumpModal />
      <AcceptPatriotTermsModal
        ref={acceptPatriotTermsModalRef}
        onCtaPress={home.closePatriotTermsModal}
        testID="accept-patriot-terms-modal"
      />
      <PifLaunchAnnouncementModal
        ref={pifLaunchAnnouncementModalRef}
        entryPoint="deeplink"
        testID="pif-launch-announcement-modal"
      />
      <ExtendedBpWindowModal ref={extendedBpWindowModalRef} bpEndDate={home.bpEndDate} />
      <RelinkRemoveDDAModal
        ref={relinkRemoveDDAModalRef}
        onClose={home.confirmRelinkRemoveDDA}
        testID="relink-remove-dda-modal"
      />
      <MembershipReactivatedModal
        ref={membershipReactivatedModalRef}
        testID="membership-reactivated-modal"
      />
      {/* No endpoint switches a bill to the bank account yet, so the choice only closes the sheet. */}
      <OAPaymentMethodSelectionModal
        ref={switchPaymentMethodModalRef}
        currentPayType={home.OAPayType}
        onContinue={home.closeSwitchPaymentMethodModal}
        testID="switch-oa-payment-method-modal"
      />
    </>
  );
}
