import { Stack } from 'expo-router';

import { getTheme } from '@qvo/design-system/theme/theme';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import {
  renderDefaultBackHeader,
  renderFilledBackHeader,
} from '@qvo/navigation/headers/renderDefaultBackHeader';
import { COMMON_DEFAULT_SCREEN_OPTIONS, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';

const { tokens } = getTheme().colors;

const screenOptions: ScreenOptions = {
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  title: '',
  headerStyle: { backgroundColor: tokens['background.dark'] },
  contentStyle: { backgroundColor: tokens['surface.subdued'] },
  headerLeft: () => renderDefaultBackHeader(),
};

const changeCardOptions: ScreenOptions = {
  headerStyle: { backgroundColor: tokens['background.lighter'] },
  contentStyle: { backgroundColor: tokens['background.lighter'] },
  headerLeft: () => renderFilledBackHeader(),
};

/** The screens that open over the tabs to pay and to manage cards and funds. */
export function PaymentsLayout() {
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <Stack screenOptions={screenOptions}>
        <Stack.Screen name="change-card" options={changeCardOptions} />
      </Stack>
    </ForceRedirectContainer>
  );
}
