import { useImperativeHandle, type Ref } from 'react';

import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';

/** For a sheet that its parent opens through `ref` and that closes itself from its own buttons. */
export function useOwnModal(ref: Ref<ModalHandle> | undefined) {
  const modal = useModalRef();
  const { openModal: present, closeModal: dismiss } = modal;
  useImperativeHandle(ref, () => ({ present, dismiss }), [present, dismiss]);
  return modal;
}
