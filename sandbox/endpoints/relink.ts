/*
 * Tells whether a person may move on to a new connection and withdraws one that is still pending.
 * The relink switch stores a refusal on the person, and updateBillerEligibility reads it at its
 * next call.
 */
import { hasUnusedCard } from '../passingTime';
import { USE_CARD_FIRST } from '../secondApplications';
import { connectionOfBiller } from '../state';
import type { Handlers } from '../wire';
import { personNamed, type Switch } from './admin';
import { billerAccount } from './billers';

export const relinkHandlers = {
  updateBillerEligibility: ({ person, category }) => {
    // Who waits for a landlord still has to reach the invitation.
    const isUnderWay = person.connections.some(
      ({ status, billerConnection }) =>
        status === 'PENDING' &&
        person.billerAccounts[billerConnection?.billerAccountPublicId ?? '']?.landlord.step,
    );
    // Each condition yields its message or false, so after the filter an empty list means
    // eligible. A stored PAY_IN_FULL adds no message here.
    const failures = [
      person.relinkRefusal === 'NOT_ELIGIBLE' && 'Finish this month’s payments first.',
      !isUnderWay && hasUnusedCard(person, category) && USE_CARD_FIRST,
    ].filter((message) => message !== false);
    return { eligible: failures.length === 0, failures: failures.map((message) => ({ message })) };
  },
  cancelP2pRelinkConnection: (call) => {
    const { person } = call;
    const account = billerAccount(call);
    const connection = connectionOfBiller(person, account.id);
    account.landlord = { step: null };
    // The landlord step has been cleared by now in any case; only a pending connection is removed
    // as well, and an active one stays.
    if (connection?.status !== 'PENDING') return;
    person.connections = person.connections.filter((entry) => entry !== connection);
  },
} satisfies Partial<Handlers>;

export const relinkSwitches: Record<string, Switch> = {
  relink: async (call) => {
    const { refusal } = call.body;
    const isKnown = refusal === 'NOT_ELIGIBLE' || refusal === 'PAY_IN_FULL';
    (await personNamed(call)).relinkRefusal = isKnown ? refusal : undefined;
  },
};
