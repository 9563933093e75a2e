import { useCallback, useEffect, useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { useIsFocused } from '@qvo/utils/useIsFocused';

/** Shows the sheet behind the ref for as long as it is wanted and the screen has the focus. */
export function useSheet(isWanted: boolean) {
  const { modalRef, openModal, closeModal } = useModalRef();
  const isOpen = useIsFocused() && isWanted;
  useEffect(() => {
    if (!isOpen) return;
    openModal();
    return closeModal;
  }, [isOpen, openModal, closeModal]);
  return modalRef;
}

/** The sheet that tells of a failure; its text outlasts it, since it is still seen while it closes. */
export function useErrorSheet() {
  const [errorText, setErrorText] = useState('');
  const [isShown, setIsShown] = useState(false);
  const errorModal = useSheet(isShown);
  const showError = useCallback((text: string) => {
    setErrorText(text);
    setIsShown(true);
  }, []);
  const closeError = useCallback(() => setIsShown(false), []);
  return { errorModal, errorText, showError, closeError };
}
