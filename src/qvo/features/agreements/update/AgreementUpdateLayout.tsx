import { AnalyticsV2 } from '@varno/analytics';
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';

const { AgreementsUpdateDismissedAnalyticsEvent } = AnalyticsV2.AgreementsConsentEvents;

const backgroundColor = getTheme().colors.tokens['surface.default'];

export function AgreementUpdateLayout() {
  return (
    <Stack
      screenOptions={{
        headerShadowVisible: false,
        headerTitle: '',
        headerStyle: { backgroundColor },
        contentStyle: { backgroundColor },
        headerLeft: () =>
          renderCloseHeader({ dismissEvent: AgreementsUpdateDismissedAnalyticsEvent() }),
      }}
    >
      <Stack.Screen name="index" />
    </Stack>
  );
}
