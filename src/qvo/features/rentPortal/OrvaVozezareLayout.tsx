import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { COMMON_DEFAULT_SCREEN_OPTIONS } from '@qvo/navigation/screenOptions';

const lighter = { backgroundColor: getTheme().colors.tokens['background.lighter'] };
const onLighter = {
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  headerStyle: lighter,
  contentStyle: lighter,
};

/** The pages about the rent portal for those whose application is over. */
export function OrvaVozezareLayout() {
  const { t } = useTranslation('billDetails');
  return (
    <Stack screenOptions={{ headerLeft: renderDefaultBackHeader }}>
      <Stack.Screen name="where-do-you-pay-rent" options={{ ...onLighter, headerTitle: '' }} />
      <Stack.Screen name="dda-portal" options={{ headerShown: false }} />
      <Stack.Screen
        name="dda-need-help-experiment"
        options={{
          ...onLighter,
          headerTitle: () => <Typography type="page.title">{t('needHelp.title_dda')}</Typography>,
        }}
      />
      <Stack.Screen
        name="dda-account-details"
        options={{
          ...COMMON_DEFAULT_SCREEN_OPTIONS,
          headerTitle: () => <Typography type="page.title">{t('accountDetails.title')}</Typography>,
        }}
      />
    </Stack>
  );
}
