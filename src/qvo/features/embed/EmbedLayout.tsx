import { Stack } from 'expo-router';

import { OrvaLogoPurple } from '@qvo/assets/icons';
import { FooterBackgroundContext } from '@qvo/design-system/page/FooterBackgroundContext';
import { useHelpMenu } from '@qvo/features/help/useHelpMenu';
import { brandBackground } from '@qvo/features/onboarding/screenOptions';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { Redirect } from '@qvo/navigation/Redirect';
import { useDefaultScreenOptions, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';

const BACK: ScreenOptions = { headerLeft: renderDefaultBackHeader };
const BRAND_CONTENT: ScreenOptions = { contentStyle: brandBackground };

const SCREENS: Record<string, ScreenOptions> = {
  'property-mismatch': BACK,
  congrats: BRAND_CONTENT,
  'make-payment': BACK,
  'change-card': BACK,
  'payment-started': BRAND_CONTENT,
  settings: BACK,
  'payment-user-feedback': { headerTitle: '' },
};

/** The rent product inside a partner's page. Anywhere else its routes redirect home. */
export const EmbedLayout = () =>
  useEmbed().isEmbed ? <EmbedStack /> : <Redirect href={Screens.HOME} />;

function EmbedStack() {
  const { headerRight, helpMenu } = useHelpMenu();
  const screenOptions = useDefaultScreenOptions({
    headerTitle: () => <OrvaLogoPurple />,
    headerTitleAlign: 'center',
    headerLeft: () => null,
    headerBackVisible: false,
    headerRight,
  });

  return (
    <FooterBackgroundContext.Provider value="dark">
      <Stack screenOptions={screenOptions}>
        {Object.entries(SCREENS).map(([name, options]) => (
          <Stack.Screen key={name} name={name} options={options} />
        ))}
      </Stack>
      {helpMenu}
    </FooterBackgroundContext.Provider>
  );
}
