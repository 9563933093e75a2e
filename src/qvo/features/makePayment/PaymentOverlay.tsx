/*
 * Puts one full-screen modal over the page while a payment is sent or its challenge is open. The
 * runner owns all the state: this component picks the content from it and passes the runner's
 * setters to the webview, which can thereby report completion or close itself.
 */
import { FullScreenModal } from '@qvo/design-system/sheets/FullScreenModal';
import { AuthorizationNeededScreen } from '@qvo/features/payments/AuthorizationNeededScreen';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { ThreeDSecureWebviewScreen } from '@qvo/features/payments/ThreeDSecureWebviewScreen';

import { PaymentHangTightScreen } from './PaymentHangTightScreen';
import type { PaymentRunner } from './usePaymentRunner';

interface Props {
  runner: PaymentRunner;
  webviewTestID?: string;
}

/**
 * The id names the current stage, so a test can tell waiting, authorization and webview apart
 * although they share one modal.
 */
function getTestID({ challenge }: PaymentRunner) {
  if (!challenge.isModalVisible) return 'payment-hang-tight-modal';
  return challenge.showWebview ? 'make-payment-3ds-webview' : 'make-payment-authorization-needed';
}

/** Covers a running payment and its challenge. Keep it outside any loading branch. */
export function PaymentOverlay({
  runner,
  webviewTestID = 'make-payment-3ds-webview-screen',
}: Props) {
  const { challenge, isSending } = runner;
  // Sending and challenge share this modal, so it stays open when one passes into the other.
  return (
    <FullScreenModal visible={isSending || challenge.isModalVisible} testID={getTestID(runner)}>
      {!challenge.isModalVisible && <PaymentHangTightScreen />}
      {challenge.showAuthorizationNeededScreen && <AuthorizationNeededScreen />}
      {challenge.showWebview && (
        <ThreeDSecureWebviewScreen
          threeDSurl={challenge.threeDSUrl}
          origin={ThreeDSecureWebviewOrigin.MAKE_PAYMENT}
          setIs3DSComplete={challenge.setIs3DSWebviewComplete}
          setShow3DSModal={challenge.setShowWebview}
          testID={webviewTestID}
        />
      )}
    </FullScreenModal>
  );
}
