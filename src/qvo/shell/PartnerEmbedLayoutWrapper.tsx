/*
 * Builds the root of pages meant for a host frame: outside a frame it renders only a redirect to
 * the error screen. Inside one it mounts the provider tree around a Slot, so the matched route
 * shows directly, with no navigator added here. One analytics log display is made above the tree
 * and used in two places, as the add-on service of the analytics provider and as the view that
 * shows the toasts.
 */
import { Slot } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

import AnalyticsProvider from '@qvo/analytics/AnalyticsProvider';
import { useAnalyticsLogDisplayAnalyticsService } from '@qvo/analytics/logDisplay/useAnalyticsLogDisplayAnalyticsService';
import { OrvaDatadogProvider } from '@qvo/analytics/monitoring/OrvaDatadogProvider';
import { FooterBackgroundContext } from '@qvo/design-system/page/FooterBackgroundContext';
import AppExperimentationProvider, {
  useExperimentationServiceTeardown,
} from '@qvo/experimentation';
import { PartnerEmbedFlowProvider } from '@qvo/features/partnerEmbed/PartnerEmbedFlowProvider';
import { usePartnerEmbedAppOpenEvent } from '@qvo/features/partnerEmbed/usePartnerEmbedAppOpenEvent';
import { i18n } from '@qvo/locales/i18n';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { ApiProvider } from '@qvo/providers/api/ApiProvider';
import { OAuthParamsProvider } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import { ProductHandler } from '@qvo/providers/product/ProductHandler';
import { ProductProvider } from '@qvo/providers/product/ProductProvider';
import { isInIframe } from '@qvo/utils/embedding';
import { disablePersistence } from '@qvo/utils/storage/persistentStorage';

import { AppAuthenticationProvider } from './AppAuthenticationProvider';

/** The root of the partner's own pages, which only show inside a host frame. */
export function PartnerEmbedLayoutWrapper() {
  // Runs once per mount, whichever branch is rendered below. The arrow passes on the call's
  // result, which React takes as the effect's cleanup, so that call must return nothing or a
  // function.
  useEffect(() => disablePersistence(), []);

  // Checked before the providers mount: unmounting them closes the app-wide flag client.
  return isInIframe() ? <PartnerProviders /> : <Redirect href={Screens.ERROR} />;
}

/**
 * A component of its own because hooks cannot be called conditionally: in the redirect branch it
 * is never mounted, so its teardown hook does not run there.
 */
function PartnerProviders() {
  useExperimentationServiceTeardown();
  const logDisplay = useAnalyticsLogDisplayAnalyticsService();

  return (
    <GestureHandlerRootView>
      <ApiProvider>
        <AnalyticsProvider addonService={logDisplay}>
          <AppExperimentationProvider>
            <OrvaDatadogProvider>
              <I18nextProvider i18n={i18n}>
                <AppAuthenticationProvider>
                  <OAuthParamsProvider>
                    <KeyboardProvider>
                      <StatusBar style="auto" />
                      <ProductProvider>
                        <ProductHandler />
                        <PartnerEmbedFlowProvider>
                          <FooterBackgroundContext.Provider value="dark">
                            <Layout />
                          </FooterBackgroundContext.Provider>
                        </PartnerEmbedFlowProvider>
                        <logDisplay.AllAnalyticsToastsView />
                      </ProductProvider>
                    </KeyboardProvider>
                  </OAuthParamsProvider>
                </AppAuthenticationProvider>
              </I18nextProvider>
            </OrvaDatadogProvider>
          </AppExperimentationProvider>
        </AnalyticsProvider>
      </ApiProvider>
    </GestureHandlerRootView>
  );
}

/**
 * Kept apart from PartnerProviders because a hook sees only the context of providers above the
 * component that calls it. Called one level up, the app-open hook would find none of the providers
 * mounted there.
 */
function Layout() {
  usePartnerEmbedAppOpenEvent();
  return <Slot />;
}
