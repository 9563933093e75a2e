/*
 * Sets up the navigation stack of the bill-connect flow, with the header of each screen, and keeps
 * the flow's shared setup context current. The outer component supplies the providers, and the
 * inner one reads them and declares the screens. The bill is found through the account id in the
 * route, so the review title and the context follow the current route. Close buttons leave through
 * `navigateToBillsHome`, while back buttons use the default back header with the bills tab as its
 * target.
 */
import { Stack as Navigator, useGlobalSearchParams, usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { QuestionMarkCircleIcon } from '@qvo/assets/icons';
import { TabBarHeightContext } from '@qvo/design-system/page/tabBarHeight';
import { StackSheetHost } from '@qvo/design-system/sheets/StackSheetHost';
import { getTheme } from '@qvo/design-system/theme/theme';
import { getServiceUnlessNamed } from '@qvo/features/bills/getServiceTypeCategory';
import { HeaderTitle } from '@qvo/navigation/headers/HeaderTitle';
import { PlatformAwareLayoutHeader } from '@qvo/navigation/headers/PlatformAwareLayoutHeader';
import { renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { renderDefaultBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { renderIconHeader } from '@qvo/navigation/headers/renderIconHeader';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import { router } from '@qvo/navigation/router';
import { purpleBrandScreenOptions, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';

import { BillSetupProvider, useBillSetupContext } from './BillSetupProvider';
import { navigateToBillsHome } from './navigateToBillsHome';
import { useMultiBillSetupAnalytics } from './useMultiBillSetupAnalytics';

const { tokens } = getTheme().colors;

/**
 * Defaults for the whole stack, which a screen's own options override one by one. The built-in
 * back button is off, so a screen shows a left button only if it sets `headerLeft`.
 */
const screenOptions: ScreenOptions = {
  headerShadowVisible: false,
  headerTitle: '',
  headerBackVisible: false,
  headerStyle: { backgroundColor: tokens['background.lighter'] },
  contentStyle: { backgroundColor: tokens['background.lighter'] },
};

// A link opens this stack without history, so both buttons always show and go to the bills tab.
const renderBack = () =>
  renderDefaultBackHeader({ canGoBack: true, dismissToScreen: Screens.BILLS });

/**
 * Usable at module level because `renderBack` needs nothing from a hook, unlike `withClose` below.
 */
const withBack = (titleKey: string): ScreenOptions => ({
  headerTitle: renderTextHeader(titleKey),
  headerLeft: renderBack,
});

/**
 * Route parameters are text, so the flag is the string 'true'. It is set on the current route,
 * which lets the header button signal the screen without a shared ref.
 */
const openEducation = () => router.setParams({ showEducation: 'true' });

/**
 * Split from its content because `useBillOfFlow` calls `useBillSetupContext`, which throws when no
 * provider is above it.
 */
export function BillConnectLayout() {
  return (
    <BillSetupProvider>
      {/* The tab bar is hidden during this flow. */}
      <TabBarHeightContext value={0}>
        <BillConnectLayoutContent />
      </TabBarHeightContext>
    </BillSetupProvider>
  );
}

function BillConnectLayoutContent() {
  const { t } = useTranslation();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const bill = useBillOfFlow();
  // Takes the current path, so its input changes as the user moves between screens.
  useMultiBillSetupAnalytics(usePathname());

  // Without a `titleKey` the spread adds nothing, and the stack's empty title stays, as on
  // payment-selection.
  const withClose = (titleKey?: string): ScreenOptions => ({
    ...(titleKey && { headerTitle: renderTextHeader(titleKey) }),
    headerLeft: () =>
      renderCloseHeader({
        canGoBack: true,
        onClose: () => navigateToBillsHome(invalidateQueryPrefixes),
      }),
  });

  // The approved screen returns null for `headerLeft`, so its header offers neither back nor
  // close.
  return (
    <StackSheetHost>
      <Navigator screenOptions={screenOptions}>
        <Navigator.Screen
          name="select-provider"
          options={{
            ...withBack('bills.selectProvider'),
            headerRight: () =>
              renderIconHeader({
                icon: QuestionMarkCircleIcon,
                accessibilityLabel: t('helpButtonLabel'),
                onPress: openEducation,
              }),
          }}
        />
        <Navigator.Screen name="white-label-login" options={withBack('bills.whiteLabelLogin')} />
        <Navigator.Screen name="bill-connect-terms" options={withBack('bills.billConnectTerms')} />
        <Navigator.Screen name="confirmation" options={withClose('bills.confirmation')} />
        <Navigator.Screen
          name="approved"
          options={{ ...purpleBrandScreenOptions, headerLeft: () => null }}
        />
        <Navigator.Screen
          name="review-and-confirm"
          options={{ ...withClose(), headerTitle: () => <ReviewTitle bill={bill} /> }}
        />
        <Navigator.Screen name="change-card" options={{ headerLeft: renderBack }} />
        <Navigator.Screen name="request-provider" options={withBack('bills.requestProvider')} />
        <Navigator.Screen
          name="request-provider-confirmation"
          options={{ headerShown: false, presentation: 'fullScreenModal' }}
        />
        <Navigator.Screen name="bill-unavailable" options={withClose('bills.billUnavailable')} />
        <Navigator.Screen name="payment-details" options={withClose('bills.paymentDetails')} />
        <Navigator.Screen name="payment-selection" options={withClose()} />
        <Navigator.Screen
          name="customize-schedule"
          options={withClose('bills.customizeSchedule')}
        />
      </Navigator>
    </StackSheetHost>
  );
}

/** The bill that the current screen is about. Also keeps the setup context up to date. */
function useBillOfFlow() {
  // A route parameter can be a text, a list or missing. Wrapping and flattening gives the first
  // value in each case: 'a' gives 'a', ['a', 'b'] gives 'a', and undefined stays undefined. The
  // global hook is used because this runs in the layout, not in a screen.
  const [billerAccountPublicId] = [useGlobalSearchParams().billerAccountPublicId].flat();
  const { bill, billStatuses } = useMultiBillStatus(billerAccountPublicId);
  const { activeBills, providerName, setValue } = useBillSetupContext();

  // Only fills an empty name. Once the context has one, a different bill does not replace it from
  // here.
  const newName = (!providerName && bill?.billerName) || undefined;
  // An empty list gives undefined, not 0, so a count of 2 survives while statuses are still
  // loading. With 3 statuses against a stored 2, the result is 3.
  const newCount = (billStatuses.length !== activeBills && billStatuses.length) || undefined;
  useEffect(() => {
    // An undefined field leaves the stored one alone, because `setValue` merges with `??`. After
    // the update both values become undefined, so the effect settles instead of looping.
    if (newName || newCount) setValue({ providerName: newName, activeBills: newCount });
  }, [newName, newCount, setValue]);

  return bill;
}

/**
 * Filtering before the join drops a missing name or service, so the remaining part stands without
 * a stray space.
 */
function ReviewTitle({ bill }: { bill?: MultiBillStatus }) {
  const { t } = useTranslation('headers');
  return (
    <PlatformAwareLayoutHeader>
      <HeaderTitle
        subtitle={[bill?.billerName, getServiceUnlessNamed(bill)].filter(Boolean).join(' ')}
      >
        {t('bills.reviewAndConfirm')}
      </HeaderTitle>
    </PlatformAwareLayoutHeader>
  );
}
