/*
 * Defines the payment rows of the help list and where each one leads. Visibility comes mostly from
 * flags computed beforehand in `paymentEligibility`, so the rules for paying aren't repeated here.
 * Paths that need a payment id or month are functions of the context and get resolved in
 * `getHelpActions` once a row is known to be shown. The order of the array is the order on screen.
 */
import {
  BillSplitIcon,
  CalendarIcon,
  CreditCardSettingsIcon,
  DocumentIcon,
  OutlineBankNotesIcon,
} from '@qvo/assets/icons';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { actionIcon } from './actionIcon';
import type { HelpActionContext, HelpActionDefinition, HelpT } from './types';

/** Left out while unknown, since the router would send the text "undefined". */
const month = ({ billStatus: { currentBpDate } }: HelpActionContext) =>
  currentBpDate ? { overrideBpMonth: currentBpDate } : {};

/**
 * Takes the name of an id field now and reads the id later, when the context is known. For
 * `secondPaymentId` holding 'second' and no known month, the partial payment row gets `paymentId:
 * 'second'` and `defaultAmountSelection: 'custom'`. `params` is spread last, so it wins over the
 * other keys.
 */
const pay =
  (payment: 'firstPaymentId' | 'secondPaymentId', params?: Record<string, string>) =>
  (context: HelpActionContext) => ({
    pathname: Screens.MAKE_PAYMENT,
    params: { paymentId: context.paymentEligibility[payment], ...month(context), ...params },
  });

/**
 * The multi-bill check comes first, so such a category never reaches the move-in comparison. Any
 * other category, a missing one included, falls through to the bill details.
 */
function getBalancePage({ categoryType }: HelpActionContext) {
  if (isMultiBillCategoryType(categoryType)) return Screens.BILLS;
  return categoryType === ProductConnectionCategoryType.MOVE_IN
    ? Screens.MOVE_IN_DETAILS
    : Screens.BILL_DETAILS;
}

export const getPaymentActions = (t: HelpT): HelpActionDefinition[] => [
  {
    id: 'make-first-payment',
    title: t('paymentActions.makeFirstPayment'),
    icon: actionIcon(OutlineBankNotesIcon),
    path: pay('firstPaymentId'),
    shouldRender: ({ paymentEligibility }) => paymentEligibility.canMakeFirstPayment,
  },
  {
    id: 'pay-early',
    title: t('paymentActions.payEarly'),
    icon: actionIcon(OutlineBankNotesIcon),
    path: pay('firstPaymentId'),
    // Never shown together with `make-first-payment`, as the two flags exclude each other. Both
    // lead to the same payment.
    shouldRender: ({ paymentEligibility }) => paymentEligibility.canPayEarly,
  },
  {
    id: 'make-second-payment',
    title: t('paymentActions.makeSecondPayment'),
    icon: actionIcon(OutlineBankNotesIcon),
    path: pay('secondPaymentId'),
    shouldRender: ({ paymentEligibility }) => paymentEligibility.canMakeSecondPayment,
  },
  {
    id: 'reschedule-second-payment',
    title: t('paymentActions.rescheduleSecondPayment'),
    icon: actionIcon(CalendarIcon),
    // The transaction page needs the biller account as well as the payment, so this path is built
    // here instead of through `pay`.
    path: (context) => ({
      pathname: Screens.TRANSACTION_DETAILS,
      params: {
        id: context.paymentEligibility.secondPaymentId,
        billerAccountPublicId: context.account.billerAccountPublicId,
        ...month(context),
        withRescheduleOpen: 'true',
      },
    }),
    shouldRender: ({ paymentEligibility }) => paymentEligibility.canRescheduleSecondPayment,
  },
  {
    id: 'update-payment-method',
    title: t('paymentActions.updatePaymentMethod'),
    icon: actionIcon(CreditCardSettingsIcon),
    path: Screens.PAYMENT_METHODS,
    // Depends on the product status given to the eligibility function, whereas `balance-details`
    // reads the one in the context. Both have to be filled in for the two rows to appear together.
    shouldRender: ({ paymentEligibility }) => paymentEligibility.canUpdatePaymentMethod,
  },
  {
    id: 'make-partial-payment',
    title: t('paymentActions.makePartialPayment'),
    icon: actionIcon(BillSplitIcon),
    path: pay('secondPaymentId', { defaultAmountSelection: 'custom' }),
    // Has the same value as `canMakeSecondPayment`, so the two rows come and go together. They
    // open the same payment and differ in the preselected amount.
    shouldRender: ({ paymentEligibility }) => paymentEligibility.canMakePartialPayment,
  },
  {
    id: 'balance-details',
    title: t('paymentActions.viewBalanceDetails'),
    icon: actionIcon(DocumentIcon),
    path: getBalancePage,
    // Home shows a balance to the same customers.
    shouldRender: ({ productStatus }) => productStatus === ProductConnectionStatus.ACTIVE,
  },
];
