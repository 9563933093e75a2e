/*
 * Wraps the update page in the signed-in redirect guard and a stack whose header blends into the
 * page and carries just a close control.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { SIGNED_IN_FLOWS } from '@qvo/navigation/useHomeScreen';

const { AgreementsUpdateDismissedAnalyticsEvent } = AnalyticsV2.AgreementsConsentEvents;

const backgroundColor = getTheme().colors.tokens['surface.default'];

/**
 * The empty title matters: without it the header would fall back to the route name, "index".
 */
export function AgreementUpdateLayout() {
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={SIGNED_IN_FLOWS}>
      <Stack
        screenOptions={{
          headerShadowVisible: false,
          headerTitle: '',
          headerStyle: { backgroundColor },
          contentStyle: { backgroundColor },
          // The dismiss event is built here but handed over, not logged, so opening the page does
          // not count as a dismissal.
          headerLeft: () =>
            renderCloseHeader({ dismissEvent: AgreementsUpdateDismissedAnalyticsEvent() }),
        }}
      >
        <Stack.Screen name="index" />
      </Stack>
    </ForceRedirectContainer>
  );
}
