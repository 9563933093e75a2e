import { useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';

import { EvaluateOfferErrorModal } from './EvaluateOfferErrorModal';

/** The sheet for a failed evaluation, with the server's message if there is one. */
export function useFailureSheet() {
  const [message, setMessage] = useState<string>();
  const { modalRef, openModal, closeModal } = useModalRef();
  return {
    explainFailure: (explanation?: string) => {
      setMessage(explanation);
      openModal();
    },
    failureSheet: (
      <EvaluateOfferErrorModal ref={modalRef} message={message} closeModal={closeModal} />
    ),
  };
}
