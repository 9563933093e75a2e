/*
 * Plays the landlord's side of a biller account. An invite puts the account in
 * WAITING_FOR_PROPERTY, the landlord's consent moves it to WAITING_FOR_ACCEPT_OFFER, and a
 * cancelled invite takes it back to no step at all. The renter's onboarding steps are kept in line
 * with this, but inviting and cancelling touch them only during a first application in that
 * category.
 */
import { ApiError } from '../errors';
import {
  completeStep,
  connectionOfBiller,
  lookUp,
  newId,
  stepsOf,
  type BillerAccount,
  type Person,
} from '../state';
import { text, type CustomerCall, type Handlers } from '../wire';

export const billerAccount = ({ person, param }: CustomerCall): BillerAccount => {
  // Looks only among the person's own accounts, so the id of somebody else's account gives a 404
  // as well.
  const account = lookUp(person.billerAccounts, param('billerAccountPublicId'));
  if (!account) throw new ApiError('G20000', 'There is no such biller account.', 404);
  return account;
};

/** The landlord says yes, or names other terms: what remains is the renter's own acceptance. */
export function acceptAsLandlord(
  person: Person,
  { rentCents, addressLine1 }: { rentCents?: number; addressLine1?: string } = {},
): void {
  for (const account of Object.values(person.billerAccounts)) {
    // Accounts that were not invited or have already been accepted are passed over, so a second
    // call changes nothing.
    if (account.landlord.step !== 'WAITING_FOR_PROPERTY') continue;
    const address = connectionOfBiller(person, account.id)?.billerConnection?.billerAddress;
    // Replaces all earlier unconfirmed changes. With rentCents 150000 and no address, only a rent
    // change is left; with neither, the object is empty. An address change needs a known address,
    // whose first line alone is exchanged.
    account.unconfirmedChanges = {
      ...(rentCents && {
        rentAmountChange: { id: newId('issue'), rentAmountCents: rentCents },
      }),
      ...(addressLine1 &&
        address && { addressChange: { ...address, id: newId('issue'), addressLine1 } }),
    };
    account.landlord.step = 'WAITING_FOR_ACCEPT_OFFER';
    completeStep(person, account.categoryType, 'P2P_PROPERTY_CONFIRMATION');
  }
}

const pendingLandlordAccounts = (person: Person): BillerAccount[] =>
  Object.values(person.billerAccounts).filter(
    (account) =>
      connectionOfBiller(person, account.id)?.status === 'PENDING' &&
      connectionOfBiller(person, account.id)?.billerConnection?.billerType === 'P2P',
  );

const cancelInvite = (account: BillerAccount) => {
  // The whole object is replaced, so the link and the flow go too, and the next request creates a
  // new link.
  account.landlord = { step: null };
};

/** Somebody who has the product already applies beside it, which the steps do not show. */
const isFirstApplication = (person: Person, { categoryType }: BillerAccount): boolean =>
  !person.connections.some(
    (entry) => entry.categoryType === categoryType && entry.status !== 'PENDING',
  );

const invite = (person: Person, account: BillerAccount): void => {
  // An invite under way is left alone; otherwise a reminder would throw an already accepted
  // account back to waiting for the landlord.
  if (account.landlord.step) return;
  account.landlord.step = 'WAITING_FOR_PROPERTY';
  if (isFirstApplication(person, account)) {
    stepsOf(person, account.categoryType).P2P_PROPERTY_CONFIRMATION = 'PENDING';
    return;
  }
  const isRenting = person.connections.some(
    ({ categoryType, status }) => categoryType === account.categoryType && status === 'ACTIVE',
  );
  // Reached only with an earlier connection that is no longer pending: an active one makes this a
  // RELINK, while one in any other status makes it a REAPPLY.
  account.landlord.flow = isRenting ? 'RELINK' : 'REAPPLY';
};

export const billerHandlers = {
  generateLandlordInviteLink: (call) => {
    const account = billerAccount(call);
    // Asking again returns the same link until the invite is cancelled.
    account.landlord.inviteLink ??= `https://invite.orva.example/${newId('invite')}`;
    invite(call.person, account);
    return { link: account.landlord.inviteLink };
  },
  remindLandlord: ({ state, person, body }) => {
    state.outbox.unshift({
      to: text(body, 'email'),
      subject: 'Your tenant wants to pay rent with Orva',
      text: 'Accept for the landlord under “Switches”.',
      sentAt: new Date().toISOString(),
    });
    // A reminder also invites pending accounts for which no link was ever generated.
    pendingLandlordAccounts(person).forEach((account) => invite(person, account));
  },
  cancelLandlordInviteLink: ({ person }) => {
    for (const account of pendingLandlordAccounts(person)) {
      cancelInvite(account);
      // Without a landlord the renter chooses how to pay once more.
      if (isFirstApplication(person, account)) {
        Object.assign(stepsOf(person, account.categoryType), {
          SELECT_PROPERTY: 'NOT_STARTED',
          P2P_PROPERTY_CONFIRMATION: 'NOT_STARTED',
        });
      }
    }
  },
  getP2PConnectionStatus: (call) => {
    const { step, flow } = billerAccount(call).landlord;
    return { step, flow };
  },
} satisfies Partial<Handlers>;
