/*
 * Defines the stack of settings screens and the header of each. A screen starts from the shared
 * defaults, with a back button and no title, and its own options replace single fields of them.
 * The index and account screens swap in a whole header of their own. The back and close buttons
 * share one exit, the settings index.
 */
import { Stack } from 'expo-router';

import { TabBarHeightContext } from '@qvo/design-system/page/tabBarHeight';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useWalletNewUIExperiment } from '@qvo/experimentation';
import { AccountHeader } from '@qvo/navigation/headers/AccountHeader';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import { useSecondaryScreenOptions, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';

import { SettingsIndexHeader } from './list/SettingsIndexHeader';

/**
 * Read once when the module loads and used for header and content alike, so no edge shows between
 * them.
 */
const backgroundColor = getTheme().colors.tokens['background.lighter'];

/** A link can open each screen without the settings index below it. */
const exit = { dismissToScreen: Screens.SETTINGS };
/**
 * Separate from the defaults because the payment methods screen spreads it again, after the
 * options from its hook, so that this button wins over a `headerLeft` among them.
 */
const backToSettings: ScreenOptions = { headerLeft: () => renderDefaultBackHeader(exit) };

/**
 * The empty title matters: without it the navigator would fall back to the route name, such as
 * "app-info".
 */
const defaultOptions: ScreenOptions = {
  headerShadowVisible: false,
  headerStyle: { backgroundColor },
  contentStyle: { backgroundColor },
  headerTitle: '',
  ...backToSettings,
};

/**
 * Sets the title alone, so the back button and colors still come from the defaults.
 */
const titled = (textKey: string): ScreenOptions => ({ headerTitle: renderTextHeader(textKey) });

export function SettingsLayout() {
  const { isNewUIEnabled } = useWalletNewUIExperiment();
  const paymentMethodsOptions = useSecondaryScreenOptions({
    headerTitleKey: 'paymentMethodsHeader',
    shouldUseSecondaryOptions: isNewUIEnabled,
  });

  return (
    // The tab bar is hidden on every settings screen that has a footer.
    <TabBarHeightContext value={0}>
      <Stack screenOptions={defaultOptions}>
        <Stack.Screen
          name="index"
          // The stack's own header stays mounted, hidden, and its button would keep Back here.
          options={{ header: () => <SettingsIndexHeader />, headerLeft: undefined }}
        />
        <Stack.Screen name="account" options={{ header: () => <AccountHeader /> }} />
        <Stack.Screen name="app-info" />
        <Stack.Screen name="licenses" />
        <Stack.Screen name="move-in-loan-details" options={titled('loanDetails_moveIn')} />
        <Stack.Screen name="move-in-property" options={titled('property')} />
        <Stack.Screen name="notifications" options={titled('notificationsHeader')} />
        <Stack.Screen name="rent-reporting" />
        <Stack.Screen name="update-account" />
        <Stack.Screen name="sms-verify" />
        <Stack.Screen name="legal-agreements" />
        <Stack.Screen name="membership" options={titled('membershipHeader')} />
        <Stack.Screen
          name="payment-methods"
          options={{ ...paymentMethodsOptions, ...backToSettings }}
        />
        <Stack.Screen name="property" />
        <Stack.Screen name="rent-and-payment" />
        <Stack.Screen
          name="cancel-save-flow"
          options={{
            ...titled('cancelMembershipHeader'),
            // Needed to override the inherited back button; the line below also turns off the
            // native one, which leaves the close button as the way out in this header.
            headerLeft: () => null,
            headerBackVisible: false,
            headerRight: () => renderCloseHeader(exit),
          }}
        />
      </Stack>
    </TabBarHeightContext>
  );
}
