import { useCallback, useRef } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';

/** The ref of a state picker, with something to do once a state has been saved. */
export const useStateSelectionModalRef = () => {
  const { modalRef, openModal } = useModalRef();
  const afterSave = useRef<(() => void) | undefined>(undefined);

  const openStateSelectionModal = useCallback(
    (callback?: () => void) => {
      afterSave.current = callback;
      openModal();
    },
    [openModal],
  );

  const onStateSelectionModalSaveClicked = useCallback(() => {
    const callback = afterSave.current;
    afterSave.current = undefined;
    callback?.();
    return true;
  }, []);

  return {
    stateSelectionModalRef: modalRef,
    openStateSelectionModal,
    onStateSelectionModalSaveClicked,
  };
};
