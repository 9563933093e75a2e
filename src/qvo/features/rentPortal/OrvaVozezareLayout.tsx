/*
 * Declares the stack of portal screens and their headers, wrapped in a redirect container that is
 * given the signed-in flows. The screens share a default back button on the left, and their names
 * have to match the route files beside the layout.
 */
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { HeaderTitle } from '@qvo/navigation/headers/HeaderTitle';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { COMMON_DEFAULT_SCREEN_OPTIONS } from '@qvo/navigation/screenOptions';
import { SIGNED_IN_FLOWS } from '@qvo/navigation/useHomeScreen';

const lighter = { backgroundColor: getTheme().colors.tokens['background.lighter'] };
/**
 * The shared defaults are spread first, so the two lighter backgrounds override them.
 */
const onLighter = {
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  headerStyle: lighter,
  contentStyle: lighter,
};

/** The rent portal pages outside onboarding. */
export function OrvaVozezareLayout() {
  const { t } = useTranslation('billDetails');
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={SIGNED_IN_FLOWS}>
      <Stack screenOptions={{ headerLeft: renderDefaultBackHeader }}>
        <Stack.Screen name="where-do-you-pay-rent" options={{ ...onLighter, headerTitle: '' }} />
        <Stack.Screen name="dda-portal" options={{ headerShown: false }} />
        <Stack.Screen
          name="dda-need-help-experiment"
          options={{
            ...onLighter,
            // Given as a function so that the header renders a HeaderTitle element instead of the
            // navigator's own title text.
            headerTitle: () => <HeaderTitle>{t('needHelp.title_dda')}</HeaderTitle>,
          }}
        />
        <Stack.Screen
          name="dda-account-details"
          options={{
            ...COMMON_DEFAULT_SCREEN_OPTIONS,
            // This screen keeps the default header and content colors, unlike those that use
            // onLighter.
            headerTitle: () => <HeaderTitle>{t('accountDetails.title')}</HeaderTitle>,
          }}
        />
      </Stack>
    </ForceRedirectContainer>
  );
}
