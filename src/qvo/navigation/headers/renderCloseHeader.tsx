import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { CloseIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { router } from '@qvo/navigation/router';

const { HeaderCloseButtonClickedAnalyticsEvent } = AnalyticsV2.NavigationEvents;

interface CloseHeaderProps {
  /** Defaults to the router's `canGoBack`. */
  canGoBack?: boolean;
  /** Replaces going back. */
  onClose?: () => void;
  /** Logged in place of the usual event. */
  dismissEvent?: AnalyticsEvent;
  trackHeaderCloseButtonClickedEvent?: boolean;
}

export function CloseHeaderLeft({
  canGoBack = router.canGoBack(),
  onClose = router.back,
  dismissEvent,
  trackHeaderCloseButtonClickedEvent = true,
}: CloseHeaderProps) {
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();

  if (!canGoBack) return null;

  const close = () => {
    if (trackHeaderCloseButtonClickedEvent) {
      void logEvent(dismissEvent ?? HeaderCloseButtonClickedAnalyticsEvent({ screen }));
    }
    onClose();
  };

  return <CircleIconButton icon={CloseIcon} onPress={close} testID="header-close-button" />;
}

/** The close button for a header slot. Renders nothing when there is no screen to go back to. */
export const renderCloseHeader = (props: CloseHeaderProps = {}) => <CloseHeaderLeft {...props} />;

// The button looks the same on every background.
export { renderCloseHeader as renderWhiteCloseHeader };
