/*
 * Gathers the overlays of a card submission: the loading sheet, the 3-D Secure steps and the
 * result message. It keeps no state of its own. The `sequence` object opens and closes them
 * through its refs and its challenge stage, and user actions go back through its callbacks or
 * through `onResultPress`.
 */
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { AuthorizationNeededScreen } from '@qvo/features/payments/AuthorizationNeededScreen';
import { ThreeDSecureWebviewScreen } from '@qvo/features/payments/ThreeDSecureWebviewScreen';
import type { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';

import { AddCardLoadingModal } from './AddCardLoadingModal';
import type { CardSequence } from './useCardSequence';

interface CardSequenceModalsProps {
  sequence: CardSequence;
  origin: ThreeDSecureWebviewOrigin;
  /** The ids of the parts derive from it. */
  testID: string;
  /** The result stays in front until this has ended. */
  onResultPress: (isSuccess: boolean) => void | Promise<void>;
}

/**
 * Fills two setters that the webview screen takes. The stage is held by the sequence here, so
 * `onClose` alone reports the end of the challenge.
 */
const doNothing = () => {};

/** Stands inside the card's form: the loading sheet follows its submission. */
export function CardSequenceModals({
  sequence: { result, resultModalRef, closeResultModal, loadingModalRef, challenge },
  origin,
  testID,
  onResultPress,
}: CardSequenceModalsProps) {
  // Any result type other than 'success' leaves the message closable and passes false to
  // `onResultPress`.
  const isSuccess = result.type === 'success';
  // The full-screen modal is visible at any defined stage, but the webview appears only at
  // 'challenge'; at another stage the authorization screen stands in its place. With the `testID`
  // 'add-card', the modal's id changes from 'add-card-3DS-authorization-modal' to
  // 'add-card-3ds-webview'.
  const isChallenge = challenge.stage === 'challenge';
  const { end: handleClose3dsModal } = challenge;
  const webviewTestID = `${testID}-3ds-webview`;

  // Both stages share one FullScreenModal, so moving from one to the other swaps its content
  // without closing it.
  return (
    <>
      <AddCardLoadingModal ref={loadingModalRef} testID={`${testID}-loading-modal`} />
      <UserFeedbackModal
        ref={resultModalRef}
        testID="add-card-modal"
        type={result.type}
        title={result.title}
        message={result.body}
        messageAlign="center"
        maskMessageForSessionReplay
        ctaText={result.cta}
        onCtaPress={() => onResultPress(isSuccess)}
        closeModal={closeResultModal}
        // The card is saved: the only way on is the button.
        canClose={!isSuccess}
      />
      <FullScreenModal
        visible={challenge.stage !== undefined}
        testID={isChallenge ? webviewTestID : `${testID}-3DS-authorization-modal`}
        animationType="fade"
      >
        {isChallenge ? (
          <ThreeDSecureWebviewScreen
            threeDSurl={challenge.url}
            testID={webviewTestID}
            origin={origin}
            setIs3DSComplete={doNothing}
            setShow3DSModal={doNothing}
            onClose={handleClose3dsModal}
          />
        ) : (
          <AuthorizationNeededScreen />
        )}
      </FullScreenModal>
    </>
  );
}
