import { useCallback, useRef } from 'react';

import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('useModalRef');

/** The ref handle shared by all sheets and modals. */
export interface ModalHandle {
  present: () => void;
  dismiss: () => void;
}

/** Opens and closes the modal that `modalRef` is attached to. */
export const useModalRef = () => {
  const modalRef = useRef<ModalHandle>(null);

  const openModal = useCallback(() => {
    try {
      modalRef.current?.present();
    } catch (error) {
      logger.error('useModalRef present() failed:', undefined, error);
    }
  }, []);
  const closeModal = useCallback(() => modalRef.current?.dismiss(), []);

  return { modalRef, openModal, closeModal };
};
