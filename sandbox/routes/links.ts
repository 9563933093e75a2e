/*
 * Sends and redeems the links that sign a customer in, verify an e-mail address, pass a step-up or
 * change a phone number. A handler that sends one calls mailLink with its kind, and the matching
 * handler calls redeem with the customer's id and the kinds it accepts before it changes anything.
 * The phone change chains three requests: a mailed link, then a text message with a code, then the
 * code itself, each step handing over a token for the next.
 */
import { randomInt } from 'node:crypto';
import { ApiError } from '../errors';
import { customToken } from '../identity';
import { mailLink, makeToken, redeem } from '../links';
import { newPerson } from '../state';
import { personFor, text, type RouteTable } from '../wire';

/**
 * Drops everything but digits, then a leading 1 if exactly ten digits follow it: +12125550199
 * becomes 2125550199 and comes back as +12125550199. Ten digits that begin with 0 or 1 give
 * undefined, as does any other length.
 */
const toE164 = (phone: string): string | undefined => {
  const digits = phone.replace(/\D/g, '').replace(/^1(?=\d{10}$)/, '');
  return /^[2-9]\d{9}$/.test(digits) ? `+1${digits}` : undefined;
};

/** Links from mails, and the changes of e-mail address and phone number that use them. */
export function linkRoutes(routes: RouteTable): void {
  routes.open('POST', '/account/magic-link/generate', async (call) => {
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
  });
  routes.open('POST', '/:cid/account/magic-link/validate', ({ state, body, param }) => {
    redeem(state, body.token, param('cid'), ['signIn']);
    // The person may not be in the state yet; sessionId is then undefined while the token is still
    // issued.
    return { token: customToken(param('cid')), sessionId: state.people[param('cid')]?.sessionId };
  });
  routes.open('POST', '/:cid/account/auth/token/validate', ({ state, body, param }) => {
    redeem(state, body.token, param('cid'), ['delegate']);
    return { token: customToken(param('cid')) };
  });
  routes.open('POST', '/:cid/account/email/verify', ({ state, body, param }) => {
    redeem(state, body.token, param('cid'), ['verifyEmail']);
    const person = state.people[param('cid')];
    if (person) person.customer.emailVerified = true;
  });
  routes.customer('POST', '/account/auth/email-2fa/validate', ({ state, person, body }) => {
    redeem(state, body.token, person.id, ['stepUp', 'oauthStepUp']);
    person.emailStepUp = false;
    return { sessionId: person.sessionId };
  });
  routes.customer('POST', '/account/send-notification', ({ state, person, body }) => {
    // Any other type, or none, means a plain step-up. The validate route above accepts both kinds.
    const kind = body.notificationType === 'EMAIL_OAUTH_2FA' ? 'oauthStepUp' : 'stepUp';
    mailLink(state, person, person.customer.email, kind);
  });

  routes.customer('POST', '/account/email/start-verification', ({ state, person }) => {
    if (person.customer.emailVerified) {
      throw new ApiError('A40002', 'This e-mail address is already verified.');
    }
    mailLink(state, person, person.customer.email, 'verifyEmail');
  });
  routes.customer('POST', '/account/email/update', ({ state, person, body }) => {
    // The new address must be in place before mailLink is called, because the mail goes to the
    // address read from the person.
    person.customer.email = text(body, 'email');
    person.customer.emailVerified = false;
    mailLink(state, person, person.customer.email, 'verifyEmail');
  });

  routes.customer('POST', '/account/phone/email/verify', ({ state, person }) => {
    if (!person.customer.emailVerified) {
      throw new ApiError('A40030', 'The phone number cannot be changed.');
    }
    mailLink(state, person, person.customer.email, 'changePhone');
  });
  routes.customer('POST', '/account/phone/sms/verify', ({ state, person, body }) => {
    const phone = toE164(text(body, 'phone'));
    if (!phone) throw new ApiError('A40007', 'This phone number is not valid.');
    // The number is checked first, so a mistyped one does not use up the mailed link.
    redeem(state, body.token, person.id, ['changePhone']);
    // The upper bound is exclusive: codes run from 100000 to 999999 and have six digits without
    // padding.
    const code = String(randomInt(100_000, 1_000_000));
    state.outbox.unshift({
      to: phone,
      subject: 'Text message',
      text: `${code} is your Orva code.`,
      sentAt: new Date().toISOString(),
    });
    // The number travels with the code in the stored link. The last step reads it from there, so
    // the number that changes is the one the code was sent to.
    return { token: makeToken(state, person.id, 'changePhoneCode', { phone, code }) };
  });
  routes.customer('POST', '/account/phone/verify', async ({ state, identity, person, body }) => {
    const link = redeem(state, body.token, person.id, ['changePhoneCode']);
    if (!link.phoneChange || link.phoneChange.code !== body.code) {
      // A mistyped code may be tried again.
      link.used = false;
      throw new ApiError('A40003', 'This code is not valid.');
    }
    // The identity is changed first; if that fails, the person keeps the old number in both fields
    // below.
    await identity.changePhone(person.id, link.phoneChange.phone);
    person.phone = link.phoneChange.phone;
    person.customer.phone = link.phoneChange.phone;
  });

  routes.open('POST', '/developer/auth-token', async (call) => {
    const phone = toE164(text(call.body, 'phoneNumber'));
    if (!phone) throw new ApiError('A40007', 'This phone number is not valid.');
    const userId = await call.identity.userIdFor(phone);
    // Only a literal true replaces the person; the id and the phone stay the same.
    if (call.body.resetAccount === true) call.state.people[userId] = newPerson(userId, phone);
    return { token: customToken(userId) };
  });
}
