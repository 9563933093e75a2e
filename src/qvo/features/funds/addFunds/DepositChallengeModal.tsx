/*
 * Shows a deposit's card challenge in a full-screen modal, first as a waiting screen and then,
 * once showsWebview is true, as the bank's page. It keeps no state: useDepositChallenge supplies
 * the flags, and closing the webview reports back through end.
 */
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { AuthorizationNeededScreen } from '@qvo/features/payments/AuthorizationNeededScreen';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { ThreeDSecureWebviewScreen } from '@qvo/features/payments/ThreeDSecureWebviewScreen';

import type { DepositChallenge } from './useDepositChallenge';

/**
 * Stands in for the webview's two setters, as visibility here comes from the challenge props.
 */
const doNothing = () => {};

export function DepositChallengeModal({
  isModalVisible,
  showsWebview,
  url,
  end,
}: DepositChallenge) {
  return (
    <FullScreenModal visible={isModalVisible} animationType="fade" testID="add-funds-3ds-modal">
      {showsWebview ? (
        <ThreeDSecureWebviewScreen
          threeDSurl={url}
          origin={ThreeDSecureWebviewOrigin.ADD_FUNDS}
          testID="add-funds-3ds-webview"
          setIs3DSComplete={doNothing}
          setShow3DSModal={doNothing}
          onClose={end}
        />
      ) : (
        <AuthorizationNeededScreen />
      )}
    </FullScreenModal>
  );
}
