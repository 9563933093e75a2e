import { useNavigation, type Href } from 'expo-router';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import type { AnalyticsEventRecord } from '@qvo/analytics/types';
import { router } from '@qvo/navigation/router';

/** Makes a row's press handler: it logs the event, then opens the screen once however often tapped. */
export function useOpenScreen() {
  const { logEvent } = useAnalytics();
  const navigation = useNavigation();
  return (
      event: AnalyticsEventRecord | string,
      screen: Href,
      method: 'push' | 'navigate' = 'push',
    ) =>
    () => {
      if (!navigation.isFocused()) return;
      void logEvent(event);
      router[method](screen);
    };
}
