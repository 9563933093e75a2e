import { AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent } from '@varno/analytics/newAnalyticsEvent';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { CloseIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';

import { useExit } from './useExit';

const { HeaderCloseButtonClickedAnalyticsEvent } = AnalyticsV2.NavigationEvents;

interface CloseHeaderProps {
  /** Defaults to the router's `canGoBack`. */
  canGoBack?: boolean;
  /** Where Close leads from the first screen of a stack. */
  dismissToScreen?: string;
  /** Replaces going back. */
  onClose?: () => void;
  /** Logged in place of the usual event. */
  dismissEvent?: AnalyticsEvent;
  trackHeaderCloseButtonClickedEvent?: boolean;
}

export function CloseHeaderLeft({
  canGoBack,
  dismissToScreen,
  onClose,
  dismissEvent,
  trackHeaderCloseButtonClickedEvent = true,
}: CloseHeaderProps) {
  const { t } = useTranslation();
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();
  const leave = useExit({ canGoBack, dismissToScreen });

  if (!leave) return null;

  const close = () => {
    if (trackHeaderCloseButtonClickedEvent) {
      void logEvent(dismissEvent ?? HeaderCloseButtonClickedAnalyticsEvent({ screen }));
    }
    if (onClose) onClose();
    else leave();
  };

  return (
    <CircleIconButton
      icon={CloseIcon}
      onPress={close}
      testID="header-close-button"
      accessibilityLabel={t('closeButtonLabel')}
    />
  );
}

/** The close button for a header slot. Renders nothing where there is no way out. */
export const renderCloseHeader = (props: CloseHeaderProps = {}) => <CloseHeaderLeft {...props} />;

// The button looks the same on every background.
export { renderCloseHeader as renderWhiteCloseHeader };
