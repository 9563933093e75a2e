/*
 * Builds the prefix of the app's links from the first scheme in the device manifest, and maps the
 * path of a marketing link to the screen it opens. The lookup is by exact string, without scheme
 * or leading slash: `home` has an entry, while `/home` has none and yields undefined. Several
 * paths may share a screen and differ by params alone, as `reschedule-payment` and `payment-plan`
 * both open `Screens.HOME` with different flags. The prefix is computed once, when the module
 * loads, so the manifest must hold a scheme by then.
 */
import { device } from '@qvo/services/device/device';

import { Screens, type ScreenPath } from './types';

/** The prefixes of deep links. */
export const ORVA_DEEPLINK_ROOT = `${device.manifest.schemes[0]}://`;

/**
 * Params are strings, so a flag is written as `'true'`; a boolean or a number would not compile
 * here.
 */
interface LinkTarget {
  screen: ScreenPath;
  /** Default params for the screen; the link's own params override them. */
  params?: Record<string, string>;
}

/** The screens that marketing links can open, by the link's path. */
export const LINK_TARGETS: ReadonlyMap<string, LinkTarget> = new Map<string, LinkTarget>([
  ['welcome-referee', { screen: Screens.WELCOME_REFEREE }],
  ['home', { screen: Screens.HOME }],
  ['magic-link', { screen: Screens.AUTH_VALIDATE_MAGIC_LINK }],
  ['payment-method', { screen: Screens.SETTINGS_PAYMENT_METHODS }],
  ['membership', { screen: Screens.MEMBERSHIP }],
  ['account', { screen: Screens.ACCOUNT }],
  ['property', { screen: Screens.SETTINGS_PROPERTY }],
  ['legal-agreements', { screen: Screens.LEGAL_AGREEMENTS }],
  ['change-phone', { screen: Screens.UPDATE_ACCOUNT, params: { type: 'phone' } }],
  [
    'reschedule-payment',
    {
      screen: Screens.HOME,
      params: { openLatestPaymentForRescheduling: 'true', findHome: 'true' },
    },
  ],
  ['pay-outstanding-balance-total', { screen: Screens.HOME, params: { findHome: 'true' } }],
  ['pay-outstanding-balance-custom', { screen: Screens.HOME, params: { findHome: 'true' } }],
  ['contact-us', { screen: Screens.SETTINGS, params: { openChatOnMount: 'true' } }],
  ['connect-portal', { screen: Screens.SETTINGS_PROPERTY }],
  ['pay-now', { screen: Screens.HANDLE_PAY_NOW_DEEPLINK }],
  ['onboarding-property', { screen: Screens.ONBOARDING_PROPERTY_SEARCH }],
  ['reapply-property', { screen: Screens.REAPPLY_PROPERTY_SEARCH }],
  ['relink-property', { screen: Screens.RELINK_PROPERTY_SEARCH }],
  ['rent-payment', { screen: Screens.RENT_AND_PAYMENTS }],
  ['service-issue', { screen: Screens.HOME, params: { findHome: 'true' } }],
  ['refer-a-friend', { screen: Screens.REFER_A_FRIEND }],
  ['make-payment-mmf', { screen: Screens.HANDLE_MAKE_PAYMENT_MMF_DEEPLINK }],
  [
    'payment-plan',
    { screen: Screens.HOME, params: { openPifLaunchModal: 'true', findHome: 'true' } },
  ],
  ['multi-bill', { screen: Screens.BILLS }],
  ['help', { screen: Screens.HELP_HOME }],
]);
