/*
 * Shows the chosen portal in a web view, with the header and a card of bank details on top. The
 * URL arrives as a route parameter, while the bank numbers, the customer and the bank name come
 * from separate hooks. This page owns the card's expanded state and does the copying, logging and
 * navigation that the card asks for. A spinner replaces the page until the first load is done;
 * later loading only adds a layer over it.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OrvaLogoWhite } from '@qvo/assets/icons';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Box } from '@qvo/design-system/layout/Box';
import { createStyleSheet } from '@qvo/design-system/theme/styleSheet';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useFinancialPartners } from '@qvo/providers/api/hooks/useFinancialPartners';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useBankAccountBill } from '../useBankAccountBill';
import { OADDAHeader } from './OADDAHeader';
import { OAPortalInstructionsOverlay } from './OAPortalInstructionsOverlay';
import { PortalWebPage } from './page/PortalWebPage';

const {
  DDAAccountnumberCopiedAnalyticsEvent,
  DDARoutingnumberCopiedAnalyticsEvent,
  ExtraBankDetailsClosedAnalyticsEvent,
  ExtraBankDetailsOpenedAnalyticsEvent,
  ManagePaymentsLinkTappedAnalyticsEvent,
  OaDdaOverlayClosedAnalyticsEvent,
  OaDdaOverlayOpenedAnalyticsEvent,
} = AnalyticsV2.OrvaVozezareEvents;

/**
 * The dim layer comes after the web view and header but before the card, so it darkens those two
 * and leaves the card bright. It also takes the touches meant for what lies beneath.
 */
const styles = createStyleSheet(({ colors }) => ({
  dim: { backgroundColor: colors.tokens['base.onSurface'], opacity: 0.4 },
}));

/** The property's rent portal, with the bank account details on top of it. */
export function OADDAPortalPage() {
  const { portalUrl = '' } = useTextParams();
  const { logEvent } = useAnalytics();
  const { bill, ddaDetails, isLoading } = useBankAccountBill();
  const { accountData } = useAccount();
  const { displayBankName } = useFinancialPartners();
  const [isExpanded, setIsExpanded] = useState(false);
  const leave = useLeave();
  const insets = useSafeAreaInsets();

  // Never unmount the web view after this, or the renter would have to log in again.
  const hasLoaded = useIsReadyOnce(!isLoading);
  // Every hook has to stay above this return, because React needs the same hooks in the same order
  // on each render.
  if (!hasLoaded) return <FullScreenLoadingSpinner />;

  // Without details both numbers become empty strings, and the checks in the copy handlers then
  // leave the clipboard as it is.
  const { routingNumber = '', accountNumber = '' } = ddaDetails ?? {};
  const copyRouting = async () => {
    // Awaited, so the event comes after the copy, and a copy that rejects logs nothing.
    if (routingNumber) await copyText(routingNumber);
    void logEvent(DDARoutingnumberCopiedAnalyticsEvent());
  };
  const copyAccount = async () => {
    if (accountNumber) await copyText(accountNumber);
    void logEvent(DDAAccountnumberCopiedAnalyticsEvent());
  };
  // isExpanded still holds the state before the tap, so true means that the card is now closing.
  const toggle = () => {
    void logEvent(
      isExpanded ? OaDdaOverlayClosedAnalyticsEvent() : OaDdaOverlayOpenedAnalyticsEvent(),
    );
    setIsExpanded(!isExpanded);
  };
  // Here the argument is the state after the tap, the reverse of toggle above. The overlay keeps
  // that state itself and only reports it.
  const noteDetails = (areOpen: boolean) =>
    void logEvent(
      areOpen ? ExtraBankDetailsOpenedAnalyticsEvent() : ExtraBankDetailsClosedAnalyticsEvent(),
    );

  // Later siblings lie over earlier ones: web view, header, dim layer, card, spinner. Absolute
  // positioning ignores the box's padding, which is why the web view repeats the bottom inset. The
  // loading layer lets touches through, so the portal stays usable during a refetch.
  return (
    <Box
      sizing="fluid"
      background="tokens.background.lighter"
      style={{ paddingBottom: insets.bottom }}
    >
      <View style={[StyleSheet.absoluteFill, { bottom: insets.bottom }]}>
        <PortalWebPage
          url={/^https?:\/\//i.test(portalUrl) ? portalUrl : undefined}
          testID="oa-dda-portal-webview"
        />
      </View>
      <OADDAHeader />
      {isExpanded ? <View style={[StyleSheet.absoluteFill, styles.dim]} /> : null}
      <OAPortalInstructionsOverlay
        routingNumber={routingNumber}
        accountNumber={accountNumber}
        onCopyRouting={() => void copyRouting()}
        onCopyAccount={() => void copyAccount()}
        isExpanded={isExpanded}
        onExpandOrCollapse={toggle}
        onAdditionalDetailsToggle={noteDetails}
        goToHomePage={leave}
        LogoComponent={OrvaLogoWhite}
        customerDetails={accountData?.customer}
        displayBankName={displayBankName}
        testID="oa-dda-portal-instructions-overlay"
      />
      {isLoading || bill.isLoading ? (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <FullScreenLoadingSpinner />
        </View>
      ) : null}
    </Box>
  );
}

/**
 * Runs from the link at the end of the instructions. Onboarding pushes its next question on top of
 * the portal, while the main app drops the portal on its way back to HOME.
 */
function useLeave() {
  const { logEvent } = useAnalytics();
  const { isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  return () => {
    void logEvent(ManagePaymentsLinkTappedAnalyticsEvent());
    if (isOnboarding) router.push(ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
    else router.dismissTo(Screens.HOME);
  };
}
