/*
 * Turns the customer's context into the finished list of help actions plus the flags the help
 * header reads. Each table of definitions goes through `pick`, which first filters out rows that
 * don't apply and then replaces functions with their values. The flags are derived from the rows
 * that survive, so header and list can't disagree.
 */
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import { getAccountStatusActions } from './accountStatusActions';
import { getBillActions } from './billActions';
import { getPaymentActions } from './paymentActions';
import { getServiceIssueActions } from './serviceIssueActions';
import type { HelpActionContext, HelpActionDefinition, HelpT, ResolvedHelpAction } from './types';

/**
 * A row without `shouldRender` is kept, which the bill rows rely on.
 */
const filterRenderableActions = (actions: HelpActionDefinition[], context: HelpActionContext) =>
  actions.filter(({ shouldRender }) => !shouldRender || shouldRender(context));

/**
 * Runs after the filter, so paths and subtexts are computed just for rows that will be shown.
 */
const resolveActions = (actions: HelpActionDefinition[], context: HelpActionContext) =>
  actions.map(({ id, title, icon, style, path, subtext, disabled }): ResolvedHelpAction => ({
    id,
    title,
    icon,
    style,
    path: typeof path === 'function' ? path(context) : path,
    subtext: typeof subtext === 'function' ? subtext(context) : subtext,
    disabled: typeof disabled === 'function' ? disabled(context) : disabled,
  }));

export type HelpActions = ReturnType<typeof getHelpActions>;

/** The customer's actions, most urgent first. Without `includesIssues` only payments are covered. */
export function getHelpActions(t: HelpT, context: HelpActionContext, includesIssues: boolean) {
  const pick = (table: HelpActionDefinition[]) =>
    resolveActions(filterRenderableActions(table, context), context);
  const accountActions = includesIssues ? pick(getAccountStatusActions(t)) : [];
  const issueActions = includesIssues ? pick(getServiceIssueActions(t)) : [];
  const billActions = pick(getBillActions(t, context.bills ?? [], context.billPayments ?? []));

  const hasAccountIssueActions = accountActions.length > 0;
  // Every status but canceled reads as 'suspended', delinquent included. The value is used only
  // when there are account rows.
  const issueType =
    context.productStatus === ProductConnectionStatus.CANCELED ? 'canceled' : 'suspended';
  // A disabled account row stands for an unpaid balance: suspended with a balance of 1 gives true,
  // delinquent with 1 gives false.
  return {
    actions: [...accountActions, ...issueActions, ...billActions, ...pick(getPaymentActions(t))],
    hasAccountIssueActions,
    hasAccountIssueActionsWithBalance: accountActions.some(({ disabled }) => disabled),
    accountIssueType: hasAccountIssueActions ? issueType : null,
    hasServiceIssueActions: issueActions.length > 0,
  } as const;
}
