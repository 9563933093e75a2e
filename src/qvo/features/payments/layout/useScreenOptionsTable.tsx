/*
 * Builds the header and background options of the payments screens. Small helpers each return a
 * part of the options, and the table spreads these parts together by screen name. Entries that
 * depend on the params of a route are functions, the others plain objects. The hook is needed
 * because some options depend on the wallet UI that is in use.
 */
import { useTranslation } from 'react-i18next';

import { getTheme } from '@qvo/design-system/theme/theme';
import { HeaderTitle } from '@qvo/navigation/headers/HeaderTitle';
import {
  renderCloseHeader,
  renderWhiteCloseHeader,
} from '@qvo/navigation/headers/renderCloseHeader';
import {
  renderDefaultBackHeader,
  renderFilledBackHeader,
  renderWhiteBackHeader,
} from '@qvo/navigation/headers/renderDefaultBackHeader';
import { renderTextHeader } from '@qvo/navigation/headers/renderTextHeader';
import {
  BACK_DISABLED_SCREEN_OPTIONS,
  COMMON_DEFAULT_SCREEN_OPTIONS,
  purpleBrandScreenOptions,
  useSecondaryScreenOptions,
  type ScreenOptions,
} from '@qvo/navigation/screenOptions';
import { toTextParams } from '@qvo/navigation/useTextParams';

import { useWalletFundingInstruments } from '../useWalletFundingInstruments';
import { renderInfoIconHeader } from './renderInfoIconHeader';

const { tokens } = getTheme().colors;

/**
 * Limits the helpers to color names that the theme has, so a misspelled one fails to compile.
 */
type Token = keyof typeof tokens;

/** Options can depend on the params of the screen that they are for. */
type Options = ScreenOptions | ((screen: { route: { params?: object } }) => ScreenOptions);

/**
 * Sets the header alone and leaves the color of the content to other options.
 */
const header = (token: Token): ScreenOptions => ({
  headerStyle: { backgroundColor: tokens[token] },
});
/**
 * One token colors both parts: `background('surface.default')` uses it for header and content,
 * while `stackOptions` passes two different ones.
 */
const background = (headerToken: Token, contentToken = headerToken): ScreenOptions => ({
  ...header(headerToken),
  contentStyle: { backgroundColor: tokens[contentToken] },
});
const titled = (key: string): ScreenOptions => ({ headerTitle: renderTextHeader(key) });

const lighter = background('background.lighter');
const plain = background('surface.default');
/**
 * The arrow function keeps the props that the navigator passes to `headerLeft` from reaching the
 * renderer.
 */
const filledBack: ScreenOptions = { headerLeft: () => renderFilledBackHeader() };
const close: ScreenOptions = { headerLeft: () => renderCloseHeader() };
const noBack = BACK_DISABLED_SCREEN_OPTIONS;

/**
 * The empty title keeps the navigator from falling back to the name of the route.
 */
export const stackOptions: ScreenOptions = {
  ...COMMON_DEFAULT_SCREEN_OPTIONS,
  ...background('background.dark', 'surface.subdued'),
  title: '',
  headerLeft: () => renderDefaultBackHeader(),
};

/**
 * A component rather than a plain function, since `headerTitle` below needs a translation and
 * hooks cannot be called in an options callback.
 */
function RentTitle({ bpMonth = '' }: { bpMonth?: string }) {
  const { t } = useTranslation('rentTransactionDetails');
  return <HeaderTitle>{t('title', { bpMonth })}</HeaderTitle>;
}

/**
 * A route that was opened without params has `params` undefined, hence the empty object.
 */
const getParam = (params: object | undefined, name: string) => toTextParams(params ?? {})[name];

/** The header of each payments screen that differs from `stackOptions`. Later options win. */
export function useScreenOptionsTable(openInstallmentInfo: () => void): Record<string, Options> {
  const { isNewWalletUI } = useWalletFundingInstruments();
  // The flag is passed in rather than used to skip the call, because hooks must run in the same
  // order on each render.
  const wallet = useSecondaryScreenOptions({ shouldUseSecondaryOptions: isNewWalletUI });
  const paymentMethods = useSecondaryScreenOptions({
    headerTitleKey: 'paymentMethodsHeader',
    shouldUseSecondaryOptions: true,
  });

  // The spreads are shallow. In 'add-funds' the `headerStyle` of `lighter` replaces the one from
  // `wallet` as a whole, so swapping the two can change the colors.
  return {
    'payment-methods': paymentMethods,
    'add-funds': { ...wallet, ...lighter },
    'autopay-nudge': { ...close, ...lighter },
    'withdraw-funds': { ...wallet, ...lighter },
    'transaction-details': plain,
    'rent-transaction-details': ({ route }) => ({
      ...plain,
      headerTitle: () => <RentTitle bpMonth={getParam(route.params, 'bpMonth')} />,
    }),
    'orva-funds-education': purpleBrandScreenOptions,
    'orva-funds-education-refresh': ({ route }) => ({
      ...background('background.brand', 'surface.default'),
      // Coming from the settings shows a back button. Any other value, or none, shows a close
      // button.
      headerLeft: () =>
        getParam(route.params, 'fromSettings') === 'true'
          ? renderWhiteBackHeader()
          : renderWhiteCloseHeader(),
      animation: 'slide_from_bottom',
      presentation: 'fullScreenModal',
    }),
    'change-card': { ...filledBack, ...lighter },
    'payment-settings': { ...titled('paymentSettings'), ...plain },
    'card-selection': { ...filledBack, ...plain },
    'make-installment-payment': {
      // The caller supplies the handler, so the sheet itself can live outside this table.
      headerRight: () => renderInfoIconHeader({ onPress: openInstallmentInfo }),
    },
    'orva-funds-takeover': {
      ...purpleBrandScreenOptions,
      // Must stay below the spread, or a `headerLeft` among the brand options would win over it.
      headerLeft: () => renderWhiteCloseHeader(),
    },
    'bills/payment-details': { ...titled('bills.paymentDetails'), ...header('background.lighter') },
    'bills/review-payments': {
      ...titled('bills.reviewPayments'),
      ...close,
      ...header('background.lighter'),
    },
    'bills/something-went-wrong': noBack,
    'bills/payment-user-feedback': { ...noBack, ...header('background.lighter') },
    'change-second-payment': lighter,
    'move-in-details': titled('moveIn'),
    'mmf-due-warning': noBack,
    'change-installments': titled('changeInstallments'),
    'payment-plan-selection': { ...close, ...plain },
    'edit-card': { ...titled('editCard'), ...wallet, ...lighter },
    'update-rent': lighter,
    'card-info': { ...titled('cardInfoHeader'), ...filledBack, ...plain },
    'add-funds-user-feedback': { ...noBack, ...header('surface.default') },
    'payment-user-feedback': { ...noBack, ...header('surface.default') },
  };
}
