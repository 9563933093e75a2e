import { useImperativeHandle, type Ref } from 'react';

import { useModalRef, type ModalHandle } from '@qvo/design-system/sheets/useModalRef';

/** For a sheet that its caller opens and its own buttons close. */
export function useOwnModal(ref: Ref<ModalHandle> | undefined) {
  const modal = useModalRef();
  const { openModal: present, closeModal: dismiss } = modal;
  useImperativeHandle(ref, () => ({ present, dismiss }), [present, dismiss]);
  return modal;
}
