import { Screens } from '@qvo/navigation/types';

/** The payment methods screen that a funds flow started from. */
export const getPaymentMethodsRoute = (fromSettings: string | undefined) =>
  fromSettings === 'true' ? Screens.SETTINGS_PAYMENT_METHODS : Screens.PAYMENT_METHODS;
