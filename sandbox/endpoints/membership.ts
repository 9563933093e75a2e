import type { EligibilityInfo } from '@qvo/providers/api/codegen/models';

import { cancelConnection, hasLeft } from '../charges';
import { ApiError } from '../errors';
import { findRentStillToPay, hasUnusedCard } from '../passingTime';
import { newPerson, type Person } from '../state';
import type { ProductConnection } from '../types';
import { text, type Handlers } from '../wire';
import { personNamed, type Switch } from './admin';

const eligibility = (reasons: (string | false)[]): EligibilityInfo => {
  const found = reasons.filter((reason) => reason !== false);
  return { eligible: found.length === 0, reasons: found };
};

/** A loan is paid off, not canceled. */
const isMembership = ({ categoryType, status }: ProductConnection) =>
  categoryType !== 'MOVE_IN' && status !== 'CANCELED' && status !== 'PENDING';

const isRent = ({ categoryType }: ProductConnection) => categoryType === 'SPLIT_RENT';

/** A first payment that a cancellation has left open is still to be charged. */
const owesMoney = (person: Person) =>
  person.payments.some(
    (row) => row.status !== 'COMPLETE' && (row.category !== 'DOWN_PAYMENT' || hasLeft(person, row)),
  );

/** Canceling the membership and deleting the account. */
export const membershipHandlers = {
  cancelAccountEligibility: ({ person }) =>
    eligibility(
      person.refusals?.cancel ?? [
        hasUnusedCard(person) && 'CANCEL_BILL_NOT_ELIGIBLE',
        person.funds.available > 0 && 'AVAILABLE_BALANCE',
      ],
    ),
  cancelAccount: ({ person, body, now }) => {
    const ids = body.billerAccountPublicIds;
    if (ids !== undefined && (!Array.isArray(ids) || ids.length === 0 || ids.includes(''))) {
      throw new ApiError('G20000', 'The bill to remove is missing.');
    }
    const memberships = person.connections.filter(isMembership);
    const rents = memberships.filter(isRent);
    // Without ids the rent is meant or, if there is none, all bills.
    const meant = rents.length > 0 ? rents : memberships;
    const canceled = ids
      ? person.connections.filter(
          ({ status, billerConnection }) =>
            status !== 'CANCELED' && ids.includes(billerConnection?.billerAccountPublicId),
        )
      : meant;
    for (const connection of canceled) {
      const stillToPay = findRentStillToPay(person, connection, now());
      cancelConnection(person, connection, now(), stillToPay);
    }
    // A move that was under way ends with the membership.
    if (canceled.some(isRent)) {
      person.connections = person.connections.filter(
        (connection) => !isRent(connection) || connection.status !== 'PENDING',
      );
    }
  },
  deleteEligibility: ({ person }) =>
    eligibility(
      person.refusals?.delete ?? [
        person.connections.some(isMembership) && 'ACCOUNT_NOT_CANCELLED',
        owesMoney(person) && 'UNPAID_BALANCE',
        person.funds.available > 0 && 'AVAILABLE_BALANCE',
      ],
    ),
  deleteAccount: ({ state, person }) => {
    if (!person.hasAccount) throw new ApiError('G20003', 'The user was not found.', 404);
    state.people[person.id] = newPerson(person.id, person.phone);
  },
} satisfies Partial<Handlers>;

export const membershipSwitches: Record<string, Switch> = {
  /** Fixes the reasons against an action. An empty list allows it; no list goes back to the rules. */
  refuse: async (call) => {
    const person = await personNamed(call);
    const { reasons } = call.body;
    const action = text(call.body, 'action') === 'delete' ? 'delete' : 'cancel';
    person.refusals = {
      ...person.refusals,
      [action]: Array.isArray(reasons) ? reasons.map(String) : undefined,
    };
  },
};
