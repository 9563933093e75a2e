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

const backgroundColor = getTheme().colors.tokens['background.lighter'];

const defaultOptions: ScreenOptions = {
  headerShadowVisible: false,
  headerStyle: { backgroundColor },
  contentStyle: { backgroundColor },
  headerTitle: '',
  headerLeft: () => renderDefaultBackHeader(),
};

/** For screens that a link can open without the settings index below them. */
const renderSettingsBackHeader = () =>
  renderDefaultBackHeader({ dismissToScreen: Screens.SETTINGS });

const backToSettings: ScreenOptions = { headerLeft: renderSettingsBackHeader };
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
        <Stack.Screen name="index" options={{ header: () => <SettingsIndexHeader /> }} />
        <Stack.Screen name="account" options={{ header: () => <AccountHeader /> }} />
        <Stack.Screen name="app-info" />
        <Stack.Screen name="licenses" />
        <Stack.Screen name="move-in-loan-details" options={titled('loanDetails_moveIn')} />
        <Stack.Screen name="move-in-property" options={titled('property')} />
        <Stack.Screen name="notifications" options={titled('notificationsHeader')} />
        <Stack.Screen name="rent-reporting" />
        <Stack.Screen name="update-account" />
        <Stack.Screen name="sms-verify" />
        <Stack.Screen name="legal-agreements" options={backToSettings} />
        <Stack.Screen
          name="membership"
          options={{ ...titled('membershipHeader'), ...backToSettings }}
        />
        <Stack.Screen
          name="payment-methods"
          options={{ ...paymentMethodsOptions, ...backToSettings }}
        />
        <Stack.Screen name="property" options={backToSettings} />
        <Stack.Screen name="rent-and-payment" options={backToSettings} />
        <Stack.Screen
          name="cancel-save-flow"
          options={{
            ...titled('cancelMembershipHeader'),
            headerLeft: () => null,
            headerBackVisible: false,
            headerRight: () => renderCloseHeader(),
          }}
        />
      </Stack>
    </TabBarHeightContext>
  );
}
