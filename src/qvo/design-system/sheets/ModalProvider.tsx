/*
 * Gives the app one error modal and one outcome modal, which components open through
 * `useCommonModal`. The error modal stays mounted and opens through its ref. The outcome modal
 * exists only while there is an outcome: storing one mounts it, an effect then opens it, and its
 * dismissal clears the outcome again.
 */
import { createContext, useContext, useEffect, useMemo, useState } from 'react';
import type { ReactNode } from 'react';

import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { OverlayHost } from '@qvo/design-system/sheets/Overlay';
import { SheetHost } from '@qvo/design-system/sheets/SheetHost';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  type UserFeedbackModalProps,
} from '@qvo/design-system/sheets/UserFeedbackModal';

/**
 * `modalType` is left out because the cleanup below relies on `onDismiss`, which only the bottom
 * sheet form calls.
 */
type Outcome = Omit<UserFeedbackModalProps, 'ref' | 'closeModal' | 'modalType'>;

interface CommonModal {
  openErrorModal: () => void;
  /** Tells how something ended, also to a user who has left its page by then. */
  openOutcomeModal: (outcome: Outcome) => void;
}

const CommonModalContext = createContext<CommonModal | undefined>(undefined);

/** Hosts every bottom sheet of the app, and the modals that all screens share. */
export const ModalProvider = ({ children }: { children: ReactNode }) => {
  const { modalRef: errorRef, openModal: openErrorModal } = useModalRef();
  const { modalRef: outcomeRef, openModal: openOutcome, closeModal: closeOutcome } = useModalRef();
  const [outcome, setOutcome] = useState<Outcome>();
  // The ref is filled only once the modal is mounted, so opening has to wait for the effect that
  // follows that render.
  useEffect(() => {
    if (outcome) openOutcome();
  }, [outcome, openOutcome]);
  // Keeps its identity while outcomes come and go, so the users of the context do not re-render
  // for them.
  const commonModal = useMemo(
    () => ({ openErrorModal, openOutcomeModal: setOutcome }),
    [openErrorModal],
  );
  return (
    <CommonModalContext.Provider value={commonModal}>
      <SheetHost>
        {children}
        <OverlayHost />
        <GenericErrorModal ref={errorRef} />
        {outcome && (
          <UserFeedbackModal
            {...outcome}
            ref={outcomeRef}
            closeModal={closeOutcome}
            onDismiss={() => {
              // Unmounts the modal, and lets the same outcome object be shown again later. This
              // prop replaces the outcome's own `onDismiss` from the spread, hence the explicit
              // call after it.
              setOutcome(undefined);
              outcome.onDismiss?.();
            }}
          />
        )}
      </SheetHost>
    </CommonModalContext.Provider>
  );
};

export const useCommonModal = () => {
  const commonModal = useContext(CommonModalContext);
  // The context defaults to undefined, so a call outside `ModalProvider` fails at once instead of
  // on the first attempt to open a modal.
  if (!commonModal) {
    throw new Error('useCommonModal must be used within a CommonModalProvider');
  }
  return commonModal;
};
