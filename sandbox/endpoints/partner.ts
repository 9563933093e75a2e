import { ApiError } from '../errors';
import { customToken } from '../identity';
import { approve } from '../offers';
import { addCard, offered } from '../people/builders';
import { text, type Handlers } from '../wire';

/** What a partner's page asks for its customers. The token "partner-2125550100" signs that number in. */
export const partnerHandlers = {
  validatePartnerAuthToken: async ({ body, identity }) => {
    const number = /^partner-(\d{10})$/.exec(text(body, 'token'))?.[1];
    if (!number) throw new ApiError('A40003', 'This token is not valid.');
    return { token: customToken(await identity.userIdFor(`+1${number}`)) };
  },
  embedQuickOnboarding: ({ person }) => {
    if (person.isIneligible) throw new ApiError('A40040', 'No payment plan can be offered.');
    person.hasAccount = true;
    if (person.connections.some(({ status }) => status === 'PENDING')) return {};
    offered(person, approve);
    // The partner hands over the name and the card that it has on file.
    if (!person.customer.firstName)
      Object.assign(person.customer, { firstName: 'Robin', lastName: 'Hale' });
    if (person.cards.length === 0) addCard(person, '5556', 1);
    return {};
  },
  getEmbedEligibility: ({ person }) => ({ failureCode: person.embedFailureCode }),
} satisfies Partial<Handlers>;
