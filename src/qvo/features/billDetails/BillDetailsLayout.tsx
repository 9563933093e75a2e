/*
 * Declares the stack of bill detail screens with one shared header style, inside a container that
 * receives the home flows for its redirect. Titles are rendered by a small component instead of
 * being fixed strings, because they depend on the translation and, for the index screen, on the
 * month of the bill.
 */
import { Stack as Navigator } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { getTheme } from '@qvo/design-system/theme/theme';
import { HeaderTitle } from '@qvo/navigation/headers/HeaderTitle';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

const backgroundColor = getTheme().colors.tokens['background.lighter'];

/** Names the month of the bill. */
const MONTH_TITLE = 'title';

/**
 * The built-in back button is off because headerLeft draws one; with both on there could be two.
 */
const screenOptions: ScreenOptions = {
  headerShadowVisible: false,
  headerBackVisible: false,
  headerLeft: renderDefaultBackHeader,
  headerStyle: { backgroundColor },
  contentStyle: { backgroundColor },
};

/**
 * The header gets a render function, so Title mounts as a component and may call hooks, which this
 * plain function could not.
 */
const titled = (textKey: string): ScreenOptions => ({
  headerTitle: () => <Title textKey={textKey} />,
});

function Title({ textKey }: { textKey: string }) {
  const { t } = useTranslation('billDetails');
  const { month } = useBillStatus(false);
  // Only the month title waits for data; until the month is known it stays blank instead of
  // showing a sentence with a gap.
  const isUnknown = textKey === MONTH_TITLE && !month;
  return <HeaderTitle>{isUnknown ? '' : t(textKey, { month })}</HeaderTitle>;
}

/**
 * Each name must match a route below this layout, since expo-router pairs options with screens by
 * name.
 */
export function BillDetailsLayout() {
  const homeFlows = useHomeScreen();
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={homeFlows}>
      <Navigator screenOptions={screenOptions}>
        <Navigator.Screen name="index" options={titled(MONTH_TITLE)} />
        <Navigator.Screen name="need-help/dda/index" options={titled('needHelp.title')} />
        <Navigator.Screen
          name="need-help/dda/account-details"
          options={titled('accountDetails.title')}
        />
        <Navigator.Screen
          name="need-help/dda/how-to-verify"
          options={titled('howToVerify.title')}
        />
        <Navigator.Screen name="need-help/vc/index" options={titled('needHelp.title')} />
        <Navigator.Screen name="switch-to-vc" options={{ headerShown: false }} />
      </Navigator>
    </ForceRedirectContainer>
  );
}
