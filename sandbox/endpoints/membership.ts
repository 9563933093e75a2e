import type { EligibilityInfo } from '@qvo/providers/api/codegen/models';

import { cancelConnection, hasLeft } from '../charges';
import { ApiError } from '../errors';
import { findRentStillToPay, hasUnusedCard } from '../passingTime';
import { newPerson, type Person } from '../state';
import { text, type Handlers } from '../wire';
import { personNamed, type Switch } from './admin';

const eligibility = (reasons: (string | false)[]): EligibilityInfo => {
  const found = reasons.filter((reason) => reason !== false);
  return { eligible: found.length === 0, reasons: found };
};

/** A loan is paid off, not canceled. */
const isMember = (person: Person) =>
  person.connections.some(
    ({ categoryType, status }) =>
      categoryType !== 'MOVE_IN' && status !== 'CANCELED' && status !== 'PENDING',
  );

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
    const rents = person.connections.some(({ productType }) => productType === 'RENT');
    person.connections
      // An earlier cancellation may have left rent that is still to be paid.
      .filter(({ status }) => status !== 'CANCELED')
      .filter(({ productType, billerConnection }) =>
        ids
          ? ids.includes(billerConnection?.billerAccountPublicId)
          : productType === 'RENT' || !rents,
      )
      .forEach((connection) => {
        const stillToPay = findRentStillToPay(person, connection, now());
        cancelConnection(person, connection, now(), stillToPay);
      });
  },
  deleteEligibility: ({ person }) =>
    eligibility(
      person.refusals?.delete ?? [
        isMember(person) && 'ACCOUNT_NOT_CANCELLED',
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
