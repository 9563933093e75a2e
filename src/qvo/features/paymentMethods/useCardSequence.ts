/*
 * Joins the adding of a card to what shows around it: a loading modal, a result modal and the
 * bank's challenge. `run` remembers the submission and starts the request. If the bank wants a
 * challenge, `challenge.start` takes over, and its completion calls `run` again with the same
 * submission and the challenged card. The ref carries the submission between passes and is emptied
 * when a result shows.
 */
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';

import type { AddCardModalContent } from './addCardOutcomes';
import { useChallengeHandOff } from './useChallengeHandOff';
import {
  useHandleAddCard,
  type AddCardOptions,
  type CardChallenge,
  type CardSubmission,
  type ChallengedCard,
} from './useHandleAddCard';

type Options = Omit<
  AddCardOptions,
  'openModal' | 'setModalContent' | 'closeLoadingModal' | 'on3DSRequired'
>;

const NO_RESULT: AddCardModalContent = { title: '', body: '', cta: '', type: 'success' };

/** Adds a card, with all that shows meanwhile. `CardSequenceModals` draws it. */
export function useCardSequence(options: Options) {
  const { t } = useTranslation('addCard');
  const { modalRef: resultModalRef, openModal, closeModal: closeResultModal } = useModalRef();
  const {
    modalRef: loadingModalRef,
    openModal: openLoadingModal,
    closeModal: closeLoadingModal,
  } = useModalRef();
  const [result, setResult] = useState(NO_RESULT);
  /** What a challenge has interrupted. The bank may ask for several. */
  const submission = useRef<CardSubmission>(undefined);

  const openResult = () => {
    // With the submission gone, a challenge that completes after a result finds nothing to resume.
    submission.current = undefined;
    openModal();
  };

  const run = async (card: CardSubmission, challenged?: ChallengedCard) => {
    submission.current = card;
    // Needed on each pass, because the pass that asked for a challenge has closed the loading
    // modal.
    openLoadingModal();
    // Whoever waits for it has been told of a failure in the result modal.
    await handleAddCard(card, challenged).catch(() => {});
  };

  const handle3dsModalError = () => {
    setResult({
      title: t('standaloneThreeDSFailureTitle'),
      body: t('standaloneThreeDSFailureBody'),
      cta: t('errorModalCTA'),
      type: 'error',
    });
    openResult();
  };

  // The callbacks use `handleAddCard` and `cancelSetupCard`, which are declared further down. That
  // works because they run only after the render has assigned both.
  const challenge = useChallengeHandOff<CardChallenge>({
    onComplete: (challenged) => {
      if (submission.current) void run(submission.current, challenged);
    },
    onAbandon: ({ clientSecret }) => {
      cancelSetupCard(clientSecret);
      handle3dsModalError();
    },
  });

  const { handleAddCard, cancelSetupCard } = useHandleAddCard({
    ...options,
    openModal: openResult,
    setModalContent: setResult,
    closeLoadingModal,
    on3DSRequired: challenge.start,
  });

  return {
    // Takes the submission alone, so that only a completed challenge can start a second pass.
    addCard: (card: CardSubmission) => run(card),
    result,
    resultModalRef,
    closeResultModal,
    loadingModalRef,
    challenge,
  };
}

export type CardSequence = ReturnType<typeof useCardSequence>;
