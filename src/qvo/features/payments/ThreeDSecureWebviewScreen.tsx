/*
 * Shows the challenge below a close header and reports its end through the props. Each way out
 * passes through `close`, which hides the modal and then calls `onClose` with whether the
 * challenge was completed. Completion also logs an event and sets the 3DS flag beforehand; the
 * header button, Back and an abort do neither.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Box } from '@qvo/design-system/layout/Box';
import { useBackPress } from '@qvo/design-system/sheets/useBackPress';
import { getTheme } from '@qvo/design-system/theme/theme';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';

import { Challenge } from './challenge/Challenge';
import type { ThreeDSecureWebviewOrigin } from './threeDSecureWebviewOrigin';

const { stacks } = getTheme().spacing;

const { ThreeDSecureWebviewChlngedCompletedAnalyticsEvent } = AnalyticsV2.ThreeDSecureWebviewEvents;

interface ThreeDSecureWebviewScreenProps {
  threeDSurl?: string;
  testID?: string;
  origin: ThreeDSecureWebviewOrigin;
  setIs3DSComplete: (isComplete: boolean) => void;
  setShow3DSModal: (isShown: boolean) => void;
  onClose?: (isCompleted: boolean) => void;
}

/** The bank's challenge as the content of a modal, until it is done, abandoned or timed out. */
export function ThreeDSecureWebviewScreen({
  threeDSurl,
  testID,
  origin,
  setIs3DSComplete,
  setShow3DSModal,
  onClose,
}: ThreeDSecureWebviewScreenProps) {
  const { logEvent } = useAnalytics();
  const insets = useSafeAreaInsets();

  const close = (isCompleted: boolean) => {
    setShow3DSModal(false);
    onClose?.(isCompleted);
  };
  useBackPress(true, () => close(false));
  const complete = () => {
    void logEvent(ThreeDSecureWebviewChlngedCompletedAnalyticsEvent({ origin }));
    // Set before `close`, so the owner already knows of the completion when `onClose(true)` runs.
    setIs3DSComplete(true);
    close(true);
  };

  // The narrower `isCompletionRequest` ends the challenge at a load request only if the URL
  // contains "complete" in lower case; one with "result" passes. Navigation changes are still
  // judged by the longer word list in `Challenge`.
  return (
    <Box
      sizing="fluid"
      background="tokens.background.lighter"
      style={{ paddingTop: insets.top, paddingBottom: insets.bottom }}
    >
      <Box padding={stacks.spacing_100} alignX="left">
        {/* There is always a way out, even if the screen below has nothing to go back to. */}
        {renderCloseHeader({ canGoBack: true, onClose: () => close(false) })}
      </Box>
      <Challenge
        threeDSurl={threeDSurl}
        origin={origin}
        testID={testID}
        isCompletionRequest={(url) => url.includes('complete')}
        onComplete={complete}
        onAbort={() => close(false)}
      />
    </Box>
  );
}
