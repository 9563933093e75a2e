/*
 * Maps the action names of the bottom pane to what they do and what they are called. The hook
 * builds the handlers from one bill's data and returns two lookups, so a template can name an
 * action as plain data without knowing about navigation or translation.
 */
import { useTranslation } from 'react-i18next';

import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

/** Each value is also the key of its label below `bottomPane.cta`. */
export const ConnectedBillCardBottomPaneCta = Object.freeze({
  PAY_NOW: 'payNow',
  LEARN_MORE: 'learnMore',
  LOG_IN: 'logIn',
  CHAT: 'chat',
});
/**
 * Has the same name as the object above, so one import serves as both value and type.
 */
export type ConnectedBillCardBottomPaneCta =
  (typeof ConnectedBillCardBottomPaneCta)[keyof typeof ConnectedBillCardBottomPaneCta];

export interface PaneBill {
  billerAccountPublicId: string;
  billerName?: string;
  /** In cents. */
  billAmount?: number | null;
}

/**
 * Both lookups accept undefined and then return undefined, so a pane without an action needs no
 * special case.
 */
export function useBottomPaneCta({ billerAccountPublicId, billerName, billAmount }: PaneBill) {
  const { t } = useTranslation('connectedBillCard');
  const { openChatbot } = useHelpLinks();

  // The Record type demands a handler for each action, so adding a value to the constant fails to
  // compile until it is handled here. Route parameters are passed as strings: an amount of 12345
  // cents becomes '12345', and a missing amount becomes '0'.
  const handlers: Record<ConnectedBillCardBottomPaneCta, () => void> = {
    payNow: () =>
      router.push({
        pathname: Screens.MAKE_PAYMENT,
        params: {
          billerAccountPublicId,
          forceTemplateExperience: 'true',
          productType: ProductConnectionProductType.MULTI_BILL,
          rentAmount: String(billAmount ?? 0),
          redirectOnSuccessRoute: Screens.BILLS,
        },
      }),
    learnMore: () =>
      router.push({ pathname: Screens.BILLS_ACTION_NEEDED, params: { billerAccountPublicId } }),
    logIn: () =>
      router.push({
        pathname: Screens.BILL_CONNECT_WHITE_LABEL_LOGIN,
        params: { billerAccountPublicId, billerName, reauth: 'true' },
      }),
    chat: () => void openChatbot(),
  };

  return {
    getCtaHandler: (cta?: ConnectedBillCardBottomPaneCta) => cta && handlers[cta],
    getCtaLabel: (cta?: ConnectedBillCardBottomPaneCta) => cta && t(`bottomPane.cta.${cta}`),
  };
}
