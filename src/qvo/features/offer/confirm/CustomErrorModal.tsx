/*
 * Shows a header and a message in an info sheet with one button, which the caller opens through
 * the ref.
 */
import type { Ref } from 'react';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface CustomErrorModalProps {
  ref?: Ref<ModalHandle>;
  testId: string;
  header: string;
  body: string;
  /**
   * No handle to the sheet is kept here, so the caller has to supply the function that closes it.
   */
  closeModal: () => void;
  closeButtonLabel: string;
}

/** For errors that come with a message from the server. */
export const CustomErrorModal = ({
  ref,
  testId,
  header,
  body,
  closeModal,
  closeButtonLabel,
}: CustomErrorModalProps) => (
  <BottomSheet
    ref={ref}
    variant="info"
    testID={testId}
    title={header}
    body={body}
    primaryButtonText={closeButtonLabel}
    onPrimaryPress={closeModal}
  />
);
