/*
 * Lays out the bottom tabs and what surrounds them: the redirect for users who belong in another
 * flow, the sheet that confirms an email step-up, and the reset to the current month. The bill
 * account and a feature flag decide which tabs have a button, and the route segments decide when
 * the bar is hidden. Two shared stores link it to the rest of the app: the viewed month is cleared
 * on tab focus and on return to the app, and the step-up store tells when to open the sheet.
 */
import { useFocusEffect, useSegments } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import { useCallback, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AppState } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedIconButton } from '@qvo/design-system/buttons/AnimatedIconButton';
import { Box } from '@qvo/design-system/layout/Box';
import { TabBarHeightContext } from '@qvo/design-system/page/tabBarHeight';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import {
  AmplitudeFeatureFlag,
  useBrightPurpleButtonsExperiment,
  useFeatureFlag,
} from '@qvo/experimentation';
import { Email2FAVerificationSuccessModal } from '@qvo/features/auth/links/Email2FAVerificationSuccessModal';
import { sendWaitingConsent } from '@qvo/features/auth/sendWaitingConsent';
import { useAppReview } from '@qvo/features/messaging/useAppReview';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { trackTabsFocus } from '@qvo/navigation/router';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useEmailStepUpStore } from '@qvo/providers/authentication/useEmailStepUpStore';
import { useBillsTabBadge } from '@qvo/features/bills/useBillsTabBadge';

import { TabBarButton } from './tabs/TabBarButton';
import { getTabs } from './tabs/tabs';

const { tokens } = getTheme().colors;

/**
 * Height without the bottom inset. The same number goes to the screens through context, so a
 * change here reaches both the bar and what reads that context.
 */
const TAB_BAR_HEIGHT = 96;

/** A band behind the status bar in the color of the screen below it. */
const headerColors = {
  index: tokens['background.lighter'],
  activity: tokens['background.lighter'],
  bills: '#F2F2F2',
  settings: undefined,
};

/** The home of a signed-in customer. */
export default function TabLayout() {
  const allowedFlows = useHomeScreen();
  useAppReview();
  useCurrentMonthOnReturn();

  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={allowedFlows}>
      <TabBarHeightContext.Provider value={TAB_BAR_HEIGHT}>
        <HomeTabs />
      </TabBarHeightContext.Provider>
      <StepUpSuccess />
    </ForceRedirectContainer>
  );
}

function HomeTabs() {
  // Passed directly because an imported function keeps its identity between renders; a new inline
  // function would make the focus effect run again on every render.
  useFocusEffect(trackTabsFocus);
  useEffect(sendWaitingConsent, []);
  const { t } = useTranslation('bottomNavBarTabs');
  const insets = useSafeAreaInsets();
  const segments: string[] = useSegments();
  // For /settings the segments are "(tabs)" and "settings", a length of 2, so the bar stays. For
  // /settings/privacy there are 3, so it is hidden.
  const isInSettingsSubScreen = segments[1] === 'settings' && segments.length > 2;
  // It is a full-screen modal, but one inside a tab does not cover the tab bar on Android.
  const isInBillConnect = segments[2] === 'bill-connect';

  const { isBrightPurpleEnabled } = useBrightPurpleButtonsExperiment();
  // The same choice is made twice because the icon tint needs the color value, while Typography
  // takes the name of a token.
  const activeColor = tokens[isBrightPurpleEnabled ? 'action.primary.default' : 'action.primary'];
  const activeLabelColor = isBrightPurpleEnabled
    ? 'tokens.action.primary.default'
    : 'tokens.text.action';

  const { isBillsCustomer, orvaVozezareMultiBillConnection } = useMultiBillAccount();
  const { showBadge } = useBillsTabBadge();
  // Returns the hidden tabs too, marked by isShown, so that each keeps its route.
  const tabs = getTabs({
    hasMultiBill: isBillsCustomer,
    hasOrvaVozezareBill: Boolean(orvaVozezareMultiBillConnection),
    isControlCenterOn: useFeatureFlag(AmplitudeFeatureFlag.ControlCenterToggle),
  });

  // The inset is added to the height and also taken as padding: with an inset of 34 the bar is 130
  // high and its buttons still get 96.
  const tabBarStyle = { height: TAB_BAR_HEIGHT + insets.bottom, paddingBottom: insets.bottom };
  // Focusing any tab but index clears the viewed month, so a month picked there does not carry
  // over to the others. The header has an empty title and is as high as the top inset, which
  // leaves just a colored band; settings shows none. The bar's style is repeated per screen
  // because hiding it has to replace the shared style.
  return (
    <Tabs
      screenListeners={({ route }) => ({
        // What the other tabs act on is the current month.
        focus: () => route.name !== 'index' && useBillStatusStore.getState().clear(),
      })}
      screenOptions={{
        tabBarActiveTintColor: activeColor,
        tabBarInactiveTintColor: tokens['action.onLight.disabled'],
        tabBarLabelPosition: 'below-icon',
        tabBarStyle,
        headerShadowVisible: false,
        headerTitle: '',
      }}
    >
      {tabs.map(({ name, isShown, testID, icon, selectedIcon, labelKey }) => (
        <Tabs.Screen
          key={name}
          name={name}
          options={{
            title: t(labelKey),
            headerShown: name !== 'settings' && !(name === 'bills' && isInBillConnect),
            headerStyle: { height: insets.top, backgroundColor: headerColors[name] },
            sceneStyle: name === 'index' && { backgroundColor: headerColors.index },
            tabBarButtonTestID: testID,
            // A hidden tab renders no button but remains a screen of the navigator, so its path
            // still opens. The item style next to this also removes the space it would take.
            tabBarButton: (props) => (isShown ? <TabBarButton {...props} /> : null),
            tabBarItemStyle: !isShown && { display: 'none' },
            tabBarStyle:
              (name === 'settings' && isInSettingsSubScreen) || isInBillConnect
                ? { display: 'none' }
                : tabBarStyle,
            // The wrapper is an icon button used only for its look and badge. It ignores touches,
            // so a press reaches the tab button around it, and screen readers meet one control
            // instead of two.
            tabBarIcon: ({ focused, color }) => (
              <AnimatedIconButton
                testID={testID}
                icon={focused ? selectedIcon : icon}
                iconColor={color}
                showBadge={name === 'bills' && showBadge}
                pointerEvents="none"
                // The tab is the button; its icon is only decoration.
                aria-hidden
                accessible={false}
                accessibilityRole="none"
                focusable={false}
              />
            ),
            tabBarLabel: ({ focused }) => (
              <Box marginTop={1}>
                <Typography
                  type="body.sm"
                  align="center"
                  color={focused ? activeLabelColor : 'tokens.action.onLight.disabled'}
                >
                  {t(labelKey)}
                </Typography>
              </Box>
            ),
          }}
        />
      ))}
    </Tabs>
  );
}

/** A user who returns to the app sees the current month, not the one they last viewed. */
function useCurrentMonthOnReturn() {
  // Selecting just the action means that a change of month does not re-render the layout.
  const showCurrentMonth = useBillStatusStore((state) => state.clear);
  useFocusEffect(
    useCallback(() => {
      // The event also fires when the app goes to the background, so only the change to active
      // resets the month. The listener exists only while this screen has focus and is removed on
      // blur or unmount, which keeps listeners from piling up.
      const subscription = AppState.addEventListener('change', (state) => {
        if (state === 'active') showCurrentMonth();
      });
      return () => subscription.remove();
    }, [showCurrentMonth]),
  );
}

/** Shows that the sign-in's email step-up has succeeded. */
function StepUpSuccess() {
  const { modalRef, openModal, closeModal } = useModalRef();
  const {
    showEmail2FAVerificationSuccess,
    setShowEmail2FAVerificationSuccess,
    setIsEmail2FASuccessModalVisible,
  } = useEmailStepUpStore();

  // Treats the store's flag as a one-time request. Visibility is set before the request is
  // cleared, so there is no moment in which both flags are false while the sheet is opening.
  // Clearing the request runs the effect again, and that run stops at the first line.
  useEffect(() => {
    if (!showEmail2FAVerificationSuccess) return;
    setIsEmail2FASuccessModalVisible(true);
    openModal();
    setShowEmail2FAVerificationSuccess(false);
  }, [
    showEmail2FAVerificationSuccess,
    setShowEmail2FAVerificationSuccess,
    setIsEmail2FASuccessModalVisible,
    openModal,
  ]);

  // The sheet unmounts with the tabs, so anything waiting for it to close is released.
  useEffect(
    () => () => setIsEmail2FASuccessModalVisible(false),
    [setIsEmail2FASuccessModalVisible],
  );

  return (
    <Email2FAVerificationSuccessModal
      ref={modalRef}
      testID="email-2fa-verification-success-modal"
      closeModal={() => {
        // Closing the sheet does not touch the store by itself, so the visible flag is lowered
        // here as well.
        closeModal();
        setIsEmail2FASuccessModalVisible(false);
      }}
    />
  );
}
