import { useState } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';

import { EvaluateOfferErrorModal } from './EvaluateOfferErrorModal';

/** The sheet that says why the service could not decide, in its own words if there are any. */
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
