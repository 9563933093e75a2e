import type { Ref } from 'react';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface AuthErrorModalProps {
  ref?: Ref<ModalHandle>;
  title: string;
  content: string;
  ok: string;
  closeModal: () => void;
}

/** The failure of a sign-in step; only its button closes it. */
export const AuthErrorModal = ({ ref, title, content, ok, closeModal }: AuthErrorModalProps) => (
  <BottomSheet
    ref={ref}
    variant="info"
    testID="auth-error-modal"
    title={title}
    body={content}
    primaryButtonText={ok}
    onPrimaryPress={closeModal}
    dismissable={false}
    stackBehavior="replace"
  />
);
