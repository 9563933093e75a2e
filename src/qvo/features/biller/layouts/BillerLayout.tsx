/*
 * Declares the stack of screens for one connected bill and the header each of them shows.
 * `billerScreenOptions` applies to the whole stack, and a screen's own options are merged over it:
 * `withClose` changes just the left button, while `twoLineHeader` replaces the header as a whole.
 * The navigator sits inside a redirect guard and a wrapper for the utilities category, so both
 * take effect before a screen is shown.
 */
import { Stack as Navigator } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { EmbedSettingsIcon } from '@qvo/assets/icons';
import { ForceRedirectContainer } from '@qvo/navigation/ForceRedirectContainer';
import { CloseHeaderLeft, renderCloseHeader } from '@qvo/navigation/headers/renderCloseHeader';
import { IconHeader } from '@qvo/navigation/headers/renderIconHeader';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { goBackOr } from '@qvo/navigation/router';
import { useOrvaThemedScreenStyles, type ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { useHomeScreen } from '@qvo/navigation/useHomeScreen';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useMultiBillStatus } from '@qvo/providers/api/hooks/useMultiBillStatus';

import { openBillerSettings } from '../shared/billRoutes';
import { billerScreenOptions, twoLineHeader } from './billerScreenOptions';

/**
 * Only the left button differs; the empty title and the colors still come from the stack's shared
 * options.
 */
const withClose: ScreenOptions = { headerLeft: renderCloseHeader };
/**
 * `as const` keeps the literal type "primary"; a plain string would not fit the header's
 * `variant`.
 */
const onDark = { variant: 'primary' } as const;

/**
 * Used by the settings screen's close button, which is passed as `leftIcon` and so takes the place
 * of the default back button.
 */
const closeSettings = () => goBackOr(Screens.BILLS);

/**
 * A component of its own, because its hooks must run where the header is rendered, not where the
 * options are built. The bill may still be undefined when the button is pressed and is handed on
 * as it is.
 */
function SettingsButton() {
  const { t } = useTranslation('bottomNavBarTabs');
  const { billerAccountPublicId } = useTextParams();
  const { bill } = useMultiBillStatus(billerAccountPublicId);
  return (
    <IconHeader
      icon={EmbedSettingsIcon}
      accessibilityLabel={t('settings')}
      onPress={() => openBillerSettings(billerAccountPublicId, bill)}
    />
  );
}

/** The screens of one connected bill. */
export function BillerLayout() {
  // This style comes from a hook, so it is read here and can't be a module constant like the
  // options above.
  const darkStyles = useOrvaThemedScreenStyles();
  // Each `name` has to match a route of this layout, so a renamed route must be renamed here too.
  return (
    <ForceRedirectContainer ifUserShouldNotBeIn={useHomeScreen()}>
      <InHomeOf products={[ProductConnectionCategoryType.UTILITIES]}>
        <Navigator screenOptions={billerScreenOptions}>
          <Navigator.Screen
            name="index"
            options={twoLineHeader('billDetails', { rightIcon: <SettingsButton /> })}
          />
          <Navigator.Screen
            name="biller-settings"
            options={twoLineHeader('settings', {
              leftIcon: <CloseHeaderLeft canGoBack onClose={closeSettings} />,
            })}
          />
          <Navigator.Screen name="action-needed" options={withClose} />
          <Navigator.Screen name="payment-plan" options={withClose} />
          <Navigator.Screen
            name="cc-oa-balance-details"
            options={twoLineHeader('ccOaBalanceDetails')}
          />
          <Navigator.Screen
            name="cc-oa-need-help-dda"
            options={twoLineHeader('ccOaNeedHelpDda', onDark)}
          />
          <Navigator.Screen
            name="cc-oa-need-help-vc"
            options={twoLineHeader('ccOaNeedHelpVc', onDark)}
          />
          <Navigator.Screen
            name="cc-oa-how-to-verify-dda"
            options={twoLineHeader('ccOaHowToVerifyDda', onDark)}
          />
          <Navigator.Screen name="cc-oa-review-payments" options={darkStyles} />
          <Navigator.Screen name="cc-oa-refund-first-payment" />
          <Navigator.Screen name="cc-oa-change-second-payment" />
          <Navigator.Screen
            name="cc-oa-reschedule"
            options={{ ...withClose, headerTitle: renderTextHeader('bills.ccOaReschedule') }}
          />
        </Navigator>
      </InHomeOf>
    </ForceRedirectContainer>
  );
}
