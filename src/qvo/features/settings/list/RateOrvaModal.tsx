/*
 * Wraps the shared bottom sheet for asking for a rating. The texts and the reactions come from the
 * parent, which opens the sheet through `ref`; closing it after a button press is handled here.
 */
import type { Ref } from 'react';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';

interface Props {
  ref?: Ref<ModalHandle>;
  testID?: string;
  title: string;
  body: string;
  footerPrimaryButtonCTA: string;
  footerSecondaryButtonCTA: string;
  onOpen: () => void;
  onFooterPrimaryButtonClicked: () => void;
  onFooterSecondaryButtonClicked?: () => void;
  /** Called after every close, also one by a button. */
  onModalDismissed: () => void;
}

export function RateOrvaModal({ ref, testID = 'rate-orva-modal', ...props }: Props) {
  const { modalRef, closeModal } = useOwnModal(ref);
  // Builds a press handler that runs the action before it closes the sheet, so the button's own
  // callback comes ahead of the close. A button without an action still closes the sheet.
  const thenClose = (action?: () => void) => () => {
    action?.();
    closeModal();
  };
  return (
    <BottomSheet
      ref={modalRef}
      variant="info"
      testID={testID}
      title={props.title}
      body={props.body}
      onOpen={props.onOpen}
      onDismiss={props.onModalDismissed}
      primaryButtonText={props.footerPrimaryButtonCTA}
      onPrimaryPress={thenClose(props.onFooterPrimaryButtonClicked)}
      secondaryButtonText={props.footerSecondaryButtonCTA}
      onSecondaryPress={thenClose(props.onFooterSecondaryButtonClicked)}
    />
  );
}
