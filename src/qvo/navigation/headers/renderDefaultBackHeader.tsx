/*
 * Provides the back button for the left slot of a stack's header. The exit hook decides whether
 * there is a way out and supplies the function that takes it; without one, nothing is rendered. A
 * press first logs an event, unless tracking is turned off, and then runs either the caller's
 * `onBack` or that function.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { BackIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';

import { useExit } from './useExit';
import { useShowBackNavStore } from './useShowBackNavStore';

const { HeaderBackButtonClickedAnalyticsEvent } = AnalyticsV2.NavigationEvents;
/**
 * Read once when the module loads, not on each render.
 */
const { spacing } = getTheme();

interface BackHeaderProps {
  /** Defaults to the router's `canGoBack`. */
  canGoBack?: boolean;
  /** Where Back goes from the first screen of a stack. */
  dismissToScreen?: string;
  /** Replaces going back. */
  onBack?: () => void;
  trackHeaderBackButtonClickedEvent?: boolean;
}

function DefaultBackHeaderLeft({
  canGoBack,
  dismissToScreen,
  onBack,
  trackHeaderBackButtonClickedEvent = true,
}: BackHeaderProps) {
  const { t } = useTranslation();
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();
  const { isEmbed } = useEmbed();
  const showBackNav = useShowBackNavStore((state) => state.showBackNav);
  const leave = useExit({ canGoBack, dismissToScreen });

  // Comes after the hooks, which React needs to run in the same order on every render. It also
  // applies when `onBack` is given: a handler alone does not make the button appear.
  if (!leave) return null;

  const goBack = () => {
    if (trackHeaderBackButtonClickedEvent) {
      // Not awaited, so leaving the screen does not wait for the event.
      void logEvent(HeaderBackButtonClickedAnalyticsEvent({ screen }));
    }
    // A caller that passes `onBack` has to do the navigating itself, since `leave` is then
    // skipped.
    if (onBack) onBack();
    else leave();
  };

  return (
    <CircleIconButton
      icon={BackIcon}
      onPress={goBack}
      testID="header-back-button"
      accessibilityLabel="Button"
      accessibilityHint={t('goBackButtonLabel')}
      style={{ marginLeft: isEmbed || showBackNav ? spacing.spacing_50 : 0 }}
    />
  );
}

/** The back button for a header's left slot. Renders nothing where there is no way out. */
export const renderDefaultBackHeader = (props: BackHeaderProps = {}) => (
  <DefaultBackHeaderLeft {...props} />
);

// The button looks the same on every background.
export { renderDefaultBackHeader as renderWhiteBackHeader };
export { renderDefaultBackHeader as renderFilledBackHeader };
