/*
 * Picks the header texts by what the action list contains, taking the first case that fits: no
 * actions, an account issue, a service issue, then the plain header.
 */
import type { HelpActions } from '../actions/getHelpActions';

/** The keys of the help center's title and subtitle in the `help` namespace. */
export function getHelpHeader(facts: HelpActions) {
  if (facts.actions.length === 0) {
    return {
      titleKey: 'header.noActions.title',
      subtitleKey: 'header.noActions.subtitle',
    } as const;
  }
  if (facts.hasAccountIssueActions) {
    // Any type other than 'canceled' reads as suspended. A canceled account with a balance gives
    // `header.accountIssue.subtitleCanceledWithBalance`, so all four combinations need a
    // translation.
    const state = facts.accountIssueType === 'canceled' ? 'Canceled' : 'Suspended';
    const balance = facts.hasAccountIssueActionsWithBalance ? 'WithBalance' : '';
    return {
      titleKey: 'header.accountIssue.title',
      subtitleKey: `header.accountIssue.subtitle${state}${balance}`,
    } as const;
  }
  const section = facts.hasServiceIssueActions ? 'header.serviceIssue' : 'header';
  return { titleKey: `${section}.title`, subtitleKey: `${section}.subtitle` } as const;
}
