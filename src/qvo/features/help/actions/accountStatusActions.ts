/*
 * Builds the help rows for accounts that are suspended, delinquent or canceled. Each status pairs
 * a row for paying the balance with one for coming back, and the shared pieces `payBalance` and
 * `comeBack` keep the pairs alike. The rows hold tests rather than answers; `getHelpActions` runs
 * them against the customer's context.
 */
import { OutlineBankNotesIcon, PowerOutlineIcon } from '@qvo/assets/icons';
import { Screens } from '@qvo/navigation/types';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import { actionIcon } from './actionIcon';
import type { HelpActionContext, HelpActionDefinition, HelpT } from './types';

const { CANCELED, DELINQUENT, SUSPENDED } = ProductConnectionStatus;

type Test = (context: HelpActionContext) => boolean;

/**
 * Strictly above zero, so a balance of 0 or a credit counts as nothing owed.
 */
const hasBalance: Test = ({ rentOutstandingBalance }) => rentOutstandingBalance > 0;
/**
 * Delinquent accounts don't match even with a balance, so their reactivation row stays enabled.
 */
const isSuspendedWithBalance: Test = (context) =>
  context.productStatus === SUSPENDED && hasBalance(context);

export function getAccountStatusActions(t: HelpT): HelpActionDefinition[] {
  const payBalance = {
    title: t('accountStatusActions.payOutstandingBalance'),
    icon: actionIcon(OutlineBankNotesIcon),
    path: { pathname: Screens.MAKE_PAYMENT, params: { redirectOnSuccessRoute: Screens.HOME } },
  };
  /** Home holds the card that brings the account back, once nothing is owed. */
  const comeBack = (mustPayFirst: Test) => ({
    icon: actionIcon(PowerOutlineIcon),
    path: Screens.HOME,
    disabled: mustPayFirst,
    // Uses the same test as `disabled`, so the explanation shows exactly when the row can't be
    // pressed.
    subtext: (context: HelpActionContext) =>
      mustPayFirst(context) ? t('accountStatusActions.disabledSubtext') : undefined,
  });

  return [
    {
      id: 'pay-outstanding-balance-suspended',
      ...payBalance,
      shouldRender: (context) => !context.isMultiBill && isSuspendedWithBalance(context),
    },
    {
      id: 'request-account-reactivation',
      title: t('accountStatusActions.requestAccountReactivation'),
      ...comeBack(isSuspendedWithBalance),
      shouldRender: ({ isMultiBill, productStatus }) =>
        !isMultiBill && (productStatus === SUSPENDED || productStatus === DELINQUENT),
    },
    {
      id: 'pay-outstanding-balance-canceled',
      ...payBalance,
      // Unlike the suspended rows, the canceled ones ignore `isMultiBill`.
      shouldRender: (context) => context.productStatus === CANCELED && hasBalance(context),
    },
    {
      id: 'reapply-for-orva',
      title: t('accountStatusActions.reapplyForOrva'),
      ...comeBack(hasBalance),
      shouldRender: ({ productStatus }) => productStatus === CANCELED,
    },
  ];
}
