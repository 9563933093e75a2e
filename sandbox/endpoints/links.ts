/*
 * Handles what is reached through mailed links: signing in, confirming an e-mail address, the
 * extra check by mail and changing the phone number. A link is made for one kind of use, and
 * `redeem` is told which kinds the handler accepts. A phone change takes three steps in order: a
 * mailed link, a texted code and the code's confirmation, each step passing on the token for the
 * next.
 */
import { randomInt } from 'node:crypto';

import { ApiError } from '../errors';
import { customToken } from '../identity';
import { mailLink, makeToken, redeem } from '../links';
import { newPerson } from '../state';
import { personFor, text, type Handlers } from '../wire';

/**
 * Strips everything but digits and drops a leading 1 when ten digits follow, so "1 (212) 555-0123"
 * becomes "+12125550123". Numbers of another length, or starting with 0 or 1 after that, give
 * undefined.
 */
const toE164 = (phone: string): string | undefined => {
  const digits = phone.replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
  return /^[2-9]\d{9}$/.test(digits) ? `+1${digits}` : undefined;
};

/** Links from mails, and the changes of e-mail address and phone number that use them. */
export const linkHandlers = {
  generateMagicLink: async (call) => {
    const phone = toE164(text(call.body, 'phone'));
    const email = text(call.body, 'email').toLowerCase();
    if (phone) {
      const person = personFor(call, await call.identity.userIdFor(phone), phone);
      if (person.customer.email.toLowerCase() === email) {
        mailLink(call.state, person, email, 'signIn');
      }
    }
    // The same answer in every case: it must not tell who has an account.
    return {};
  },
  validateMagicLink: ({ state, body, param }) => {
    redeem(state, body.token, param('customerPublicId'), ['signIn']);
    return {
      token: customToken(param('customerPublicId')),
      sessionId: state.people[param('customerPublicId')]?.sessionId,
    };
  },
  validateAuthToken: ({ state, body, param }) => {
    redeem(state, body.token, param('customerPublicId'), ['delegate']);
    return { token: customToken(param('customerPublicId')) };
  },
  emailVerify: ({ state, body, param }) => {
    redeem(state, body.token, param('customerPublicId'), ['verifyEmail']);
    const person = state.people[param('customerPublicId')];
    if (person) person.customer.emailVerified = true;
  },
  validateEmailTwoFactorMagicLink: ({ state, person, body }) => {
    // `sendNotification` mails either of these two kinds, so both must be accepted here.
    redeem(state, body.token, person.id, ['stepUp', 'oauthStepUp']);
    person.emailStepUp = false;
    return { sessionId: person.sessionId };
  },
  sendNotification: ({ state, person, body }) => {
    const kind = body.notificationType === 'EMAIL_OAUTH_2FA' ? 'oauthStepUp' : 'stepUp';
    mailLink(state, person, person.customer.email, kind);
  },

  emailStartVerification: ({ state, person }) => {
    if (person.customer.emailVerified) {
      throw new ApiError('A40002', 'This e-mail address is already verified.');
    }
    mailLink(state, person, person.customer.email, 'verifyEmail');
  },
  updateEmail: ({ state, person, body }) => {
    person.customer.email = text(body, 'email');
    // A new address has to be confirmed again, and until then the phone number cannot be changed.
    person.customer.emailVerified = false;
    mailLink(state, person, person.customer.email, 'verifyEmail');
  },

  updatePhoneEmailVerification: ({ state, person }) => {
    if (!person.customer.emailVerified) {
      throw new ApiError('A40030', 'The phone number cannot be changed.');
    }
    mailLink(state, person, person.customer.email, 'changePhone');
  },
  updatePhoneSmsVerification: ({ state, person, body }) => {
    const phone = toE164(text(body, 'phone'));
    // Checked before the link is redeemed, so that a mistyped number does not use it up.
    if (!phone) throw new ApiError('A40007', 'This phone number is not valid.');
    redeem(state, body.token, person.id, ['changePhone']);
    // The upper bound is exclusive, which gives 100000 to 999999, so the code has six digits and
    // no leading zero.
    const code = String(randomInt(100_000, 1_000_000));
    state.outbox.unshift({
      to: phone,
      subject: 'Text message',
      text: `${code} is your Orva code.`,
      sentAt: new Date().toISOString(),
    });
    // The new number and its code are stored with the token, so the next step changes to the
    // number that received the text and need not ask for it again.
    return { token: makeToken(state, person.id, 'changePhoneCode', { phone, code }) };
  },
  updatePhoneVerify: async ({ state, identity, person, body }) => {
    const link = redeem(state, body.token, person.id, ['changePhoneCode']);
    if (!link.phoneChange || link.phoneChange.code !== body.code) {
      // A mistyped code may be tried again.
      link.used = false;
      throw new ApiError('A40003', 'This code is not valid.');
    }
    // The identity is changed first. If that fails, the person keeps the old number in both fields
    // below.
    await identity.changePhone(person.id, link.phoneChange.phone);
    person.phone = link.phoneChange.phone;
    // The customer's own field holds the number without the plus sign, unlike `person.phone`.
    person.customer.phone = link.phoneChange.phone.replace('+', '');
  },

  createDevAuthToken: async (call) => {
    const phone = toE164(text(call.body, 'phoneNumber'));
    if (!phone) throw new ApiError('A40007', 'This phone number is not valid.');
    const userId = await call.identity.userIdFor(phone);
    // Replaces the whole person under the same user id, so cards, bills and payments start afresh.
    // Only a literal `true` does this.
    if (call.body.resetAccount === true) call.state.people[userId] = newPerson(userId, phone);
    return { token: customToken(userId) };
  },
} satisfies Partial<Handlers>;
