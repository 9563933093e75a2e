/*
 * Reuses the bill connection's explanatory screen for a relink: its proceed button opens the
 * closing modal over the page, and that modal completes the last step.
 */
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { usePropertyTree } from '@qvo/features/property/usePropertyTree';
import { BillConnectOrvaVozezareHowItWorksScreen } from '@qvo/features/rentPortal/BillConnectOrvaVozezareHowItWorksScreen';

import { PropertyUpdatedModal } from './PropertyUpdatedModal';

export function RelinkOrvaVozezareHowItWorksScreen() {
  // The label for this screen's events comes from the property tree.
  const { analyticsFlow } = usePropertyTree();
  const { modalRef, openModal, closeModal } = useModalRef();
  return (
    <>
      <BillConnectOrvaVozezareHowItWorksScreen
        analyticsFlow={analyticsFlow}
        onProceedButtonClicked={openModal}
      />
      <PropertyUpdatedModal ref={modalRef} closeModal={closeModal} />
    </>
  );
}
