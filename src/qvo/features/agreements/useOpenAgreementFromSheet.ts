import { useFocusEffect } from 'expo-router';
import { useCallback, useRef } from 'react';

import { opensInViewer, type AgreementContent } from './agreementContent';

interface Sheet {
  openModal: () => void;
  closeModal: () => void;
}

/**
 * Opens an agreement from a link inside a sheet. Sheets render above the navigator, so the sheet
 * steps aside for the viewer and comes back with the screen. Call it in the component that renders
 * the sheet, not in the sheet's content, which is outside the screen.
 */
export function useOpenAgreementFromSheet({ openModal, closeModal }: Sheet) {
  const isAside = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!isAside.current) return;
      isAside.current = false;
      openModal();
    }, [openModal]),
  );

  const openAgreement = (agreement: AgreementContent | undefined) => {
    if (!agreement || isAside.current) return;
    if (opensInViewer(agreement)) {
      isAside.current = true;
      closeModal();
    }
    agreement.onPress();
  };

  return {
    openAgreement,
    /** For the sheet's `onDismiss`: true when it only closed to make way for the viewer. */
    isSheetAside: () => isAside.current,
  };
}
