import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsScreenViewEventName } from '@qvo/analytics/screenViews/screenViewEventName';
import { BackIcon } from '@qvo/assets/icons';
import { CircleIconButton } from '@qvo/design-system/buttons/CircleIconButton';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { router } from '@qvo/navigation/router';

import { useShowBackNavStore } from './useShowBackNavStore';

const { HeaderBackButtonClickedAnalyticsEvent } = AnalyticsV2.NavigationEvents;
const { spacing } = getTheme();

interface BackHeaderProps {
  /** Defaults to the router's `canGoBack`. */
  canGoBack?: boolean;
  /** Where Back goes from the first screen of a stack. */
  dismissToScreen?: string;
  trackHeaderBackButtonClickedEvent?: boolean;
}

function DefaultBackHeaderLeft({
  canGoBack = router.canGoBack(),
  dismissToScreen,
  trackHeaderBackButtonClickedEvent = true,
}: BackHeaderProps) {
  const { t } = useTranslation();
  const { logEvent } = useAnalytics();
  const screen = useAnalyticsScreenViewEventName();
  const navigation = useNavigation();
  const { isEmbed } = useEmbed();
  const showBackNav = useShowBackNavStore((state) => state.showBackNav);

  if (!canGoBack) return null;

  const goBack = () => {
    if (trackHeaderBackButtonClickedEvent) {
      void logEvent(HeaderBackButtonClickedAnalyticsEvent({ screen }));
    }
    const isFirstOfStack = navigation.getState()?.index === 0;
    if (dismissToScreen && isFirstOfStack) router.dismissTo(dismissToScreen);
    else router.back();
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

/**
 * The back button for a header's left slot. Renders nothing when there is no screen to go back to.
 */
export const renderDefaultBackHeader = (props: BackHeaderProps = {}) => (
  <DefaultBackHeaderLeft {...props} />
);

// The button looks the same on every background.
export { renderDefaultBackHeader as renderWhiteBackHeader };
export { renderDefaultBackHeader as renderFilledBackHeader };
