/*
 * Mounts the app-wide providers around the root stack, with the components that only react to
 * state placed beside the screens. Hooks called in the root component run outside every provider,
 * while the handlers are rendered deep enough to read all the context they are nested in. The log
 * display made at the top goes into the analytics provider and comes back near the bottom as the
 * toast view. Loading and error handling wrap just the innermost part, the screens and their
 * tracking.
 */
import { StatusBar } from 'expo-status-bar';
import { useEffect } from 'react';
import { I18nextProvider } from 'react-i18next';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

import AnalyticsProvider from '@qvo/analytics/AnalyticsProvider';
import { FireApplicationOpenEvt } from '@qvo/analytics/FireApplicationOpenEvt';
import { useAnalyticsLogDisplayAnalyticsService } from '@qvo/analytics/logDisplay/useAnalyticsLogDisplayAnalyticsService';
import { OrvaDatadogProvider } from '@qvo/analytics/monitoring/OrvaDatadogProvider';
import { RouterScreenTracking } from '@qvo/analytics/screenViews/RouterScreenTracking';
import { localBackend } from '@qvo/config/localBackend';
import { ModalProvider } from '@qvo/design-system/sheets/ModalProvider';
import AppExperimentationProvider, {
  FlushExperimentationOnNavigate,
  useExperimentationServiceTeardown,
} from '@qvo/experimentation';
import { CobrandingCapture } from '@qvo/features/auth/CobrandingCapture';
import { useDevMenu } from '@qvo/features/dev/useDevMenu';
import { EmbedEventLogger } from '@qvo/providers/embed/EmbedEventLogger';
import { EmbedProvider } from '@qvo/providers/embed/EmbedProvider';
import { forgetRepaymentDate } from '@qvo/features/makePayment/repaymentDate';
import { RentPaymentOpener } from '@qvo/features/onboarding/endScreens/payRentFirst';
import { PartnerProvider } from '@qvo/features/partner/PartnerProvider';
import { OrvaStripeProvider } from '@qvo/features/paymentMethods/OrvaStripeProvider';
import { PersistedQueryParamsProvider } from '@qvo/features/referrals/PersistedQueryParamsProvider';
import { i18n } from '@qvo/locales/i18n';
import { ForcedNavigationFlowProvider } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { ProductFlowProvider } from '@qvo/navigation/ProductFlowProvider';
import { ApiProvider } from '@qvo/providers/api/ApiProvider';
import { OAuthFlowParamsNavigationCleanup } from '@qvo/providers/authentication/oauth/OAuthFlowParamsNavigationCleanup';
import { OAuthParamsProvider } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import { ProductHandler } from '@qvo/providers/product/ProductHandler';
import { ProductProvider } from '@qvo/providers/product/ProductProvider';
import { VendorPageHost } from '@qvo/services/bankLink/VendorPageHost';
import { BillsListingUserProvider } from '@qvo/stores/BillsListingUserProvider';

import DeeplinkHandler from './DeeplinkHandler';
import { AppAuthenticationProvider } from './AppAuthenticationProvider';
import { RenderErrorCatcher } from './error/ErrorBoundary';
import AppLoadingProvider from './loading/AppLoadingProvider';
import LoginPriorityProvider from './login/LoginPriorityProvider';
import { RootStack } from './RootStack';

// Runs when the module is loaded, before any component renders, so the setting already holds for
// the first animation. Warnings and errors are still logged; turning strict off silences the
// notices about shared values being read or written during render.
configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });

/** The frame of the app. Each provider reads only those outside it, so their order is fixed. */
export default function RootLayout() {
  // Called above the whole tree, so this hook cannot read context from the providers mounted
  // below.
  useDevMenu();
  // Bound to the life of the root itself: a provider further down that remounts does not run this
  // hook's cleanup, only the unmounting of the whole layout does.
  useExperimentationServiceTeardown();
  // A date picked before the app was closed belongs to a payment that was never made.
  useEffect(() => void forgetRepaymentDate(), []);
  // Made here because its two uses lie on different levels: the analytics provider takes the
  // service as a prop, and the toast view is rendered far inside that provider. Both have to come
  // from the same call to share what is logged.
  const logDisplay = useAnalyticsLogDisplayAnalyticsService();

  // The handlers from DeeplinkHandler to ProductHandler stand outside AppLoadingProvider, so they
  // mount without waiting for it to show its children. Screen tracking, login priority and the
  // stack stand inside it, and RenderErrorCatcher wraps just these three, so an error it catches
  // leaves the handlers and providers mounted. The toast view comes after the screens as a
  // sibling, which draws it over them where they overlap. VendorPageHost comes last and is mounted
  // only when the local backend is a sandbox. A new component belongs below each provider whose
  // context it reads.
  return (
    <GestureHandlerRootView>
      <ApiProvider>
        <ProductProvider>
          <EmbedProvider>
            <AnalyticsProvider addonService={logDisplay}>
              <AppExperimentationProvider>
                <ProductFlowProvider>
                  <OrvaStripeProvider>
                    <OrvaDatadogProvider>
                      <I18nextProvider i18n={i18n}>
                        <PartnerProvider>
                          <AppAuthenticationProvider>
                            <PersistedQueryParamsProvider>
                              <BillsListingUserProvider>
                                <OAuthParamsProvider>
                                  <ForcedNavigationFlowProvider>
                                    <OAuthFlowParamsNavigationCleanup />
                                    <ModalProvider>
                                      <RentPaymentOpener />
                                      <KeyboardProvider>
                                        <StatusBar style="dark" />
                                        <FlushExperimentationOnNavigate />
                                        <DeeplinkHandler />
                                        <FireApplicationOpenEvt />
                                        <EmbedEventLogger />
                                        <CobrandingCapture />
                                        <ProductHandler />
                                        <AppLoadingProvider>
                                          <RenderErrorCatcher>
                                            <RouterScreenTracking />
                                            <LoginPriorityProvider />
                                            <RootStack />
                                          </RenderErrorCatcher>
                                        </AppLoadingProvider>
                                        <logDisplay.AllAnalyticsToastsView />
                                        {localBackend.sandbox ? <VendorPageHost /> : null}
                                      </KeyboardProvider>
                                    </ModalProvider>
                                  </ForcedNavigationFlowProvider>
                                </OAuthParamsProvider>
                              </BillsListingUserProvider>
                            </PersistedQueryParamsProvider>
                          </AppAuthenticationProvider>
                        </PartnerProvider>
                      </I18nextProvider>
                    </OrvaDatadogProvider>
                  </OrvaStripeProvider>
                </ProductFlowProvider>
              </AppExperimentationProvider>
            </AnalyticsProvider>
          </EmbedProvider>
        </ProductProvider>
      </ApiProvider>
    </GestureHandlerRootView>
  );
}
