/*
 * Shows an auth error in the shared bottom sheet with a single button. The caller supplies the
 * texts and the closeModal that the button runs, and learns of opening and dismissal through
 * onOpen and onDismiss.
 */
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { SheetProps } from '@qvo/design-system/sheets/useSheetSequence';

interface AuthErrorModalProps extends SheetProps {
  title: string;
  content: string;
  ok: string;
  closeModal: () => void;
}

/** Can only be dismissed with its button. */
export const AuthErrorModal = ({
  ref,
  onOpen,
  onDismiss,
  title,
  content,
  ok,
  closeModal,
}: AuthErrorModalProps) => (
  <BottomSheet
    ref={ref}
    onOpen={onOpen}
    onDismiss={onDismiss}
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
