import { createContext, useContext, useMemo } from 'react';
import type { ReactNode } from 'react';

import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { OverlayHost } from '@qvo/design-system/sheets/Overlay';
import { SheetHost } from '@qvo/design-system/sheets/SheetHost';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';

interface CommonModal {
  openErrorModal: () => void;
}

const CommonModalContext = createContext<CommonModal | undefined>(undefined);

/** Hosts every bottom sheet of the app, and the error modal that all screens share. */
export const ModalProvider = ({ children }: { children: ReactNode }) => {
  const { modalRef, openModal } = useModalRef();
  const commonModal = useMemo(() => ({ openErrorModal: openModal }), [openModal]);
  return (
    <CommonModalContext.Provider value={commonModal}>
      <SheetHost>
        {children}
        <OverlayHost />
        <GenericErrorModal ref={modalRef} />
      </SheetHost>
    </CommonModalContext.Provider>
  );
};

export const useCommonModal = () => {
  const commonModal = useContext(CommonModalContext);
  if (!commonModal) {
    throw new Error('useCommonModal must be used within a CommonModalProvider');
  }
  return commonModal;
};
