/*
 * Runs the sandbox through its HTTP interface and checks what a client would see. A test takes a
 * new world from setUp, signs in by phone number and sends requests in the order the app would;
 * flip works the admin switches, and world.clock moves the time, so nothing has to wait. Helpers
 * such as toCreditCheck, follow and renterWithBill bring a renter to the point where a group of
 * tests begins. Amounts are in cents unless a name says dollars, and the phone number or the last
 * digits of the identity number choose the course of events.
 */
import type {
  AccountData,
  OnboardingFlowStatus,
  PaymentStatusFull,
  RiskOffer,
  ThreeDSecureChallenge,
} from '@qvo/providers/api/codegen/models';

import { idToken } from './identity';
import { joinUnique } from './joinUnique';
import { FEES } from './paymentRow';
import { seeds } from './people';
import { DAY, setUp } from './testing';
import { ROOT } from './wire';

/**
 * Has no account at first: the first read of it answers G20003. The number below belongs to a
 * seeded renter with an active connection.
 */
const NEW_RENTER = '+12125550199';
const RENTER = '+12125550100';

describe('the wire', () => {
  const bearer = (token: string) => ({ headers: { Authorization: `Bearer ${token}` } });
  // In seconds, as idToken takes it; 7200 less is two hours ago.
  const now = Math.floor(Date.now() / 1000);

  // The columns are the title, the path after ROOT, the request options and the expected status.
  // Missing or unusable tokens give 401, a valid token on somebody else's path gives 403, and a
  // body that is broken or not an object gives 400.
  test.each([
    ['no token', '/me/account', {}, 401],
    ['an expired token', '/me/account', bearer(idToken({ userId: 'me' }, now - 7200)), 401],
    ['no token at all in the header', '/me/account', bearer('nonsense'), 401],
    ['the id of another user', '/you/account', bearer(idToken({ userId: 'me' })), 403],
    ['an unknown endpoint', '/nowhere', {}, 404],
    ['a broken body', '/oauth/authorize/validate', { method: 'POST', body: '{"a"' }, 400],
    ['a body that is a list', '/oauth/authorize/validate', { method: 'POST', body: '[]' }, 400],
  ])('%s is refused within the envelope', async (_, path, init, status) => {
    // A new sandbox for each row, so no row depends on the one before.
    const answer = await setUp().request(ROOT + path, init);

    // The pattern covers the whole code: one capital letter and five digits, as in G20000.
    expect(answer).toMatchObject({
      status,
      ok: false,
      error: { code: expect.stringMatching(/^[A-Z]\d{5}$/), message: expect.any(String) },
    });
  });

  test('after a token that has expired or was revoked a newer one passes', async () => {
    const { flip, signIn, request } = setUp();
    const renter = signIn(RENTER);

    await flip('expire-token', { phone: RENTER });
    // The same request is sent twice with the same renter: the switch spoils one request and the
    // next one passes.
    expect((await renter.post('/account/post-login')).status).toBe(401);
    expect((await renter.post('/account/post-login')).status).toBe(200);

    await flip('revoke', { phone: RENTER });
    expect((await renter.get('/account')).status).toBe(401);
    // Revocation is recorded in whole seconds. A token dated 60 seconds ahead is newer however
    // fast the test runs, while one made at this moment could fall into the same second.
    const later = idToken({ userId: renter.userId, phone: RENTER }, now + 60);
    expect((await request(`${ROOT}/${renter.userId}/account`, bearer(later))).status).toBe(200);
  });

  test('encoded segments and lists arrive whole', async () => {
    const { request, signIn } = setUp();

    // A bare slash would split the unit into two path segments, and a bare # would start a
    // fragment that is not sent to the server. Encoded, they travel as 4%2FB and %2312.
    for (const unit of ['4/B', '#12']) {
      const path = `${ROOT}/biller/properties/101/units/${encodeURIComponent(unit)}`;
      expect((await request(path)).data).toMatchObject({ unit });
    }
    // The comma is encoded too, as %2C. The one parameter must still be read as two entries, in
    // the order given.
    const filter = encodeURIComponent('PRIVACY_POLICY,USER_AGREEMENT');
    const { data } = await signIn(NEW_RENTER).get(`/account/agreements?filter=${filter}`);
    expect(data).toMatchObject({
      pending: [{ type: 'PRIVACY_POLICY' }, { type: 'USER_AGREEMENT' }],
    });
  });

  test('a browser may send every header of the app', async () => {
    // This is the preflight a browser sends by itself. It carries no token, so it has to be
    // answered without one. It goes through app.request because the test needs the raw headers.
    const response = await setUp().app.request(`${ROOT}/me/account`, {
      method: 'OPTIONS',
      headers: { Origin: 'http://localhost:8081', 'Access-Control-Request-Method': 'GET' },
    });

    expect(response.ok).toBe(true);
    expect(response.headers.get('Access-Control-Allow-Origin')).toBe('*');
    const allowed = response.headers.get('Access-Control-Allow-Headers');
    // The pattern asks for the three names in this order, with anything in between.
    expect(allowed).toMatch(/Authorization.*Content-Type.*X-Orva-App-Referring-Source/);
  });

  test('planned failures answer for as long as they were planned', async () => {
    const { flip, signIn, app } = setUp();
    const renter = signIn(RENTER);

    // With times at 1 the first request fails and the second is answered normally. The path is
    // given without the customer's id and without a leading slash.
    await flip('failures', { path: 'account/auth/session', code: 'G20000', times: 1 });
    expect(await renter.get('/account/auth/session')).toMatchObject({ status: 500, ok: false });
    expect(await renter.get('/account/auth/session')).toMatchObject({ status: 200, ok: true });

    await flip('failures', { path: 'sticky-flags', notJson: true });
    // Sent through app.request because the body is read here by hand: the test wants json() itself
    // to reject.
    const broken = await app.request(`${ROOT}/account/sticky-flags`);
    await expect(broken.json()).rejects.toThrow();
  });

  test('a dropped response fails without an envelope, after the request took effect', async () => {
    const { flip, signIn } = setUp();
    const renter = signIn(RENTER);

    await flip('failures', { path: 'account/cancel', dropAnswer: true, times: 1 });

    await expect(renter.post('/account/cancel')).rejects.toThrow(/JSON/);
    expect((await renter.get('/account')).data).toMatchObject({
      productConnections: [{ status: 'CANCELED' }],
    });
  });

  test('a handler, switch or phone number cannot be defined twice', () => {
    // The repeated key stands in the first and the last object, so comparing neighbours would not
    // find it. The error has to name the key.
    expect(() => joinUnique({ getCards: 1 }, { getFunds: 2 }, { getCards: 3 })).toThrow(/getCards/);
  });
});

describe('signing up', () => {
  // Takes a new renter up to the credit check and hands back the signed-in client with the id of
  // the offer. The order matters: before initialize the account is refused with G20003, and the
  // offer is asked for after the home is connected.
  const toCreditCheck = async ({ signIn }: ReturnType<typeof setUp>) => {
    const renter = signIn(NEW_RENTER);
    expect((await renter.get('/account')).error?.code).toBe('G20003');
    await renter.post('/account/initialize', { phoneNumber: NEW_RENTER });
    expect((await renter.get('/account?categoryType=SPLIT_RENT')).data).toMatchObject({
      enterOnboardingCategory: 'SPLIT_RENT',
      productConnections: [],
    });
    await renter.post('/account/create', {
      firstName: 'Zoe',
      lastName: 'Hart',
      email: 'zoe@mail.example',
    });
    await renter.post('/biller/connect', {
      billerId: 9101,
      unit: '1A',
      addressLine1: '120 Maple Street',
      addressLine2: 'Unit 1A',
      city: 'Austin',
      state: 'TX',
      zipCode: '78701',
    });
    // 150,000 cents is a rent of $1,500, the amount that later checks in this group build on.
    const { data: offer } = await renter.post<{ offerId: string }>('/offer/initiate', {
      estimatedBillAmountCent: 150_000,
    });
    return { renter, offerId: offer.offerId };
  };

  // Lists the steps that are not COMPLETE, in the order of the flow. A step that is PENDING
  // therefore counts as open.
  const openSteps = async ({ get }: ReturnType<ReturnType<typeof setUp>['signIn']>) => {
    const { data } = await get<{ steps: { step: string; status: string }[] }>(
      '/account/flow/onboarding',
    );
    return data.steps.filter(({ status }) => status !== 'COMPLETE').map(({ step }) => step);
  };

  test('each request fulfils its step, and accepting makes an active renter', async () => {
    const world = setUp();
    const { renter, offerId } = await toCreditCheck(world);
    expect(await openSteps(renter)).toEqual([
      'CREDIT_CHECK',
      'SCHEDULE_REPAYMENT',
      'SETUP_PAYMENT_METHOD',
      'ACCEPT_OFFER',
    ]);

    await renter.post(`/offer/${offerId}/evaluate`, { ssn: '123-45-0001' });
    await renter.post(`/offer/${offerId}`, { repaymentDay: 18 });
    // Accepting too early is refused: the payment method is still missing. Once the card is added,
    // ACCEPT_OFFER is the only step left.
    expect((await renter.post(`/offer/${offerId}/accept`)).error?.code).toBe('O80006');
    const { data: setup } = await renter.post<object>('/wallet/cards/setup', {
      stripePaymentMethodId: 'pm_4242',
    });
    // The answer of the setup goes back unchanged with the card, which ties the two requests
    // together.
    await renter.post('/wallet/cards/add', { ...setup, paymentMethodId: 'pm_4242' });
    expect(await openSteps(renter)).toEqual(['ACCEPT_OFFER']);
    const [id] = world.billerAccounts(renter);
    // Half of 150,000 is 75,000, and 2.5 % on top is 1,875, which makes 76,875 for each payment.
    const schedule = [
      { category: 'DOWN_PAYMENT', totalAmountCents: 76_875, dueDate: '2026-03-31' },
      { category: 'REPAYMENT', totalAmountCents: 76_875, dueDate: '2026-04-18' },
    ];
    // toMatchObject compares arrays by length as well, so the generalized schedule has exactly
    // three rows here, the MMF row last. The plain status at the end of the test has only the two
    // payments.
    expect((await renter.get(`/payment/${id}/status?generalizedSchedule=true`)).data).toMatchObject(
      [...schedule, { category: 'MMF', totalAmountCents: 1499 }],
    );
    expect((await renter.post(`/offer/${offerId}/accept`)).ok).toBe(true);

    const { data: account } = await renter.get('/account');
    // The field has to be gone, not just changed; its absence shows that the sign-up is over.
    expect(account).not.toHaveProperty('enterOnboardingCategory');
    expect(account).toMatchObject({
      productConnections: [{ status: 'ACTIVE', offerState: 'ACTIVE' }],
    });
    expect((await renter.get(`/bill/${id}`)).data).toMatchObject({
      billStatus: 'SCHEDULED',
      actualBalance: 150_000,
      billDueDate: '2026-03-31',
    });
    expect((await renter.get(`/payment/${id}/status`)).data).toMatchObject(schedule);
  });

  // The last column is the error code. Where it is undefined the check itself succeeds, and the
  // outcome shows only in navigateTo.
  test.each([
    ['0002', 'DENIED', undefined],
    ['0004', 'DOCUMENT_VERIFICATION', undefined],
    ['0005', 'FROZEN_CREDIT', 'O80002'],
  ])('identity numbers ending in %s lead to %s', async (lastFour, navigateTo, code) => {
    const { renter, offerId } = await toCreditCheck(setUp());

    const answer = await renter.post(`/offer/${offerId}/evaluate`, { ssn: `123-45-${lastFour}` });

    expect(answer.error?.code).toBe(code);
    expect((await renter.get('/account/flow/onboarding')).data).toMatchObject({ navigateTo });
    // Whatever the reason, an offer without an approval cannot be accepted.
    expect((await renter.post(`/offer/${offerId}/accept`)).ok).toBe(false);
  });

  test('a denial stays, whatever is checked again', async () => {
    const { renter, offerId } = await toCreditCheck(setUp());
    // A function, so that the same offer can be checked twice with different numbers.
    const check = (ssn: string) =>
      renter.post<RiskOffer>(`/offer/${offerId}/evaluate`, { ssn: `123-45-${ssn}` });

    await check('0002');
    // The number ending in 0001 is approved in other tests. Here it comes after a denial and must
    // not overturn it.
    expect((await check('0001')).data).toMatchObject({ offerState: 'DENIED' });
  });

  test('a property outside the network has nothing to confirm', async () => {
    const renter = setUp().signIn('+12125550135');
    const { data } = await renter.get<AccountData>('/account');
    // The offer comes from the seeded connection, so the test starts at the credit check and sends
    // no connect or initiate request.
    const { offerId } = data.productConnections![0]!;
    await renter.post(`/offer/${offerId}/evaluate`, { ssn: '123-45-0001' });
    const { data: setup } = await renter.post<object>('/wallet/cards/setup', {
      stripePaymentMethodId: 'pm_5556',
    });
    await renter.post('/wallet/cards/add', { ...setup, paymentMethodId: 'pm_5556' });
    // Accepting works although no invite was sent and no landlord has answered.
    expect((await renter.post(`/offer/${offerId}/accept`)).ok).toBe(true);
  });

  test('after the approval one may go back to the day and the card, but not behind the check', async () => {
    const approved = setUp().signIn('+12125550105');
    const { data } = await approved.get<OnboardingFlowStatus>(
      '/account/flow/onboarding?categoryType=SPLIT_RENT',
    );

    // Keeps the steps that may be returned to. The credit check must not be among them, since its
    // result already stands.
    const open = data.steps?.filter(({ canGoBack }) => canGoBack).map(({ step }) => step);
    expect(open).toEqual(['SETUP_PAYMENT_METHOD', 'ACCEPT_OFFER']);
  });

  test('paying at once is offered only to those for whom it is switched on', async () => {
    const { signIn, flip } = setUp();
    const renter = signIn('+12125550104');
    const options = async () => (await renter.get('/account/product-options')).data;

    expect(await options()).toMatchObject({ pifEligible: false });
    await flip('pay-at-once', { phone: '+12125550104' });
    expect(await options()).toMatchObject({ pifEligible: true });
  });

  test('a frozen credit file is free at the third check, and rent paid at once needs no schedule', async () => {
    const { renter, offerId } = await toCreditCheck(setUp());
    // Sends the same number each time, so only the count of attempts can change the result.
    const check = () =>
      renter.post<RiskOffer>(`/offer/${offerId}/evaluate`, {
        ssn: '123-45-0005',
        evaluationMethod: 'PIF',
      });

    expect((await check()).error?.code).toBe('O80002');
    expect((await check()).error?.code).toBe('O80002');
    // Two refusals come first and the third check passes. The credit limit is 0, and with no
    // credit to repay the list below has no SCHEDULE_REPAYMENT.
    expect((await check()).data).toMatchObject({ offerState: 'APPROVED', creditLimitAmount: 0 });
    expect(await openSteps(renter)).toEqual(['SETUP_PAYMENT_METHOD', 'ACCEPT_OFFER']);
  });

  test('a landlord is invited, answers with other terms, or is given up', async () => {
    const world = setUp();
    const renter = world.signIn('+12125550127');
    await renter.get('/account');
    const [id] = world.billerAccounts(renter);
    const landlord = async () => (await renter.get(`/biller/${id}/p2p-connection-status`)).data;
    const nextStep = async () => (await openSteps(renter))[0];

    expect(await landlord()).toEqual({ step: null });
    await renter.post(`/biller/${id}/invite/generate`);
    expect(await landlord()).toEqual({ step: 'WAITING_FOR_PROPERTY' });
    expect(await nextStep()).toBe('P2P_PROPERTY_CONFIRMATION');

    await renter.post('/biller/invite/cancel');
    expect(await landlord()).toEqual({ step: null });
    expect(await nextStep()).toBe('SELECT_PROPERTY');

    await renter.post(`/biller/${id}/invite/generate`);
    await world.flip('accept-as-landlord', { phone: '+12125550127', rentCents: 210_000 });
    expect(await landlord()).toEqual({ step: 'WAITING_FOR_ACCEPT_OFFER' });
    expect((await renter.get(`/account/${id}/unconfirmed-changes`)).data).toEqual({
      rentAmountChange: { id: expect.any(String), rentAmountCents: 210_000 },
    });
  });

  // Runs a check that ends in a verification and returns what is needed to carry it through: the
  // client, the id of the verification, a poll and the visit to the vendor.
  const follow = async (world: ReturnType<typeof setUp>, lastFour: string) => {
    const { renter, offerId } = await toCreditCheck(world);
    const { data } = await renter.post<RiskOffer>(`/offer/${offerId}/evaluate`, {
      ssn: `123-45-${lastFour}`,
    });
    // The answer holds either an income check or a document check, depending on the last digits.
    // Whichever is there gives the id.
    const check =
      data.onboardingIncomeVerificationId ??
      data.onboardingIdentityDocumentVerification?.verificationId;
    // Reduces an answer to two words, the instruction and the state of the offer, so that each
    // stage can be compared in one line.
    const poll = async () => {
      const answer = await renter.get<{ instruction: string; riskOffer: RiskOffer }>(
        '/account/onboarding/continue-evaluation',
      );
      return [answer.data.instruction, answer.data.riskOffer.offerState];
    };
    /** Goes through the bank link or the capture of the document. */
    const useVendor = async (verificationType: string) => {
      const started = await renter.post<Record<string, string>>(
        `/account/verification/${check}/start`,
        { verificationType },
      );
      // The token is taken by position, so it does not matter under which key the answer carries
      // it.
      const [token] = Object.values(started.data);
      expect((await world.flip('vendor-report', { token })).ok).toBe(true);
    };
    return { renter, check, poll, useVendor };
  };
  // Ten seconds after the fixed start. Tests set the clock to this moment when a verification
  // should have come to its end.
  const later = new Date(DAY.getTime() + 10_000);

  // The columns are the yearly income in dollars, the first instruction and what the poll gives
  // ten seconds later. The rows at 60,000 and 59,999 mark the border: the first is enough, one
  // dollar less calls for further proof. An income of 1 is denied, and a very large one goes to
  // manual review.
  test.each([
    [60_000, 'IN_PROGRESS', ['EVALUATION_COMPLETED', 'APPROVED']],
    [59_999, 'NEEDS_FURTHER_VERIFICATION', ['NEEDS_FURTHER_VERIFICATION', 'PENDING']],
    [1, 'IN_PROGRESS', ['EVALUATION_COMPLETED', 'DENIED']],
    [99_999_999, 'MANUAL_REVIEW', ['MANUAL_REVIEW', 'PENDING']],
  ])('an income of %d dollars is %s and then %s', async (annualIncomeDollar, first, last) => {
    const world = setUp();
    const { renter, check, poll, useVendor } = await follow(world, '0003');
    expect(await poll()).toEqual(['PENDING', 'PENDING']);

    const path = `/account/verification/${check}/self-report-income`;
    const { data } = await renter.post(path, { annualIncomeDollar });
    const needFurtherVerification = first === 'NEEDS_FURTHER_VERIFICATION';
    expect(data).toEqual({ needFurtherVerification });
    // Read before the clock moves. The offer is still PENDING in every row, even where the outcome
    // is already settled.
    expect(await poll()).toEqual([first, 'PENDING']);
    world.clock.now = later;
    expect(await poll()).toEqual(last);

    // Only the row with 59,999 goes on from here, to prove the income through the bank.
    if (!needFurtherVerification) return;
    await useVendor('BANK_INCOME');
    expect(await poll()).toEqual(['IN_PROGRESS', 'PENDING']);
    // Counted from later and not from the start: the bank check began at later, so it needs ten
    // seconds of its own.
    world.clock.now = new Date(later.getTime() + 10_000);
    expect(await poll()).toEqual(['EVALUATION_COMPLETED', 'APPROVED']);
  });

  // The first capture ends in RESUBMIT and the second in approval. The clock stays where it is, so
  // the number of captures decides and not the time.
  test('a document has to be photographed twice', async () => {
    const { poll, useVendor } = await follow(setUp(), '0004');

    expect(await poll()).toEqual(['IN_PROGRESS', 'PENDING']);
    await useVendor('IDENTITY_DOCUMENT');
    expect(await poll()).toEqual(['RESUBMIT', 'PENDING']);
    await useVendor('IDENTITY_DOCUMENT');
    expect(await poll()).toEqual(['EVALUATION_COMPLETED', 'APPROVED']);
  });

  test('a suspended renter with enough income is let in again', async () => {
    const world = setUp();
    const renter = world.signIn('+12125550128');
    const status = async () =>
      (await renter.get<{ verificationId: string }>('/account/suspension/verification-status'))
        .data;

    // The id is generated, so it is split off, and the remaining fields can be compared exactly.
    const { verificationId, ...rest } = await status();
    expect(rest).toEqual({ instruction: 'PENDING', deadline: '2026-03-24T23:59:59.000Z' });
    await renter.post(`/account/verification/${verificationId}/self-report-income`, {
      annualIncomeDollar: 70_000,
    });
    // The report alone does not settle the matter; the result is there once ten seconds have
    // passed.
    world.clock.now = later;
    expect(await status()).toMatchObject({ terminalStatus: 'APPROVED' });
    const { data } = await renter.get<AccountData>('/account');
    // Besides the result of the verification, the block on the customer has to be gone.
    expect(data.customer?.blockedReason).toBeUndefined();
  });
});

test('whoever repays a loan may not delete the account, and owes what has fallen due', async () => {
  const world = setUp();
  const renter = world.signIn('+19195550120');
  const { data } = await renter.get('/account/delete/eligibility');
  expect(data).toEqual({ eligible: false, reasons: ['UNPAID_BALANCE'] });

  // Moved before the balance is read, because what has fallen due depends on the day.
  world.clock.now = new Date('2026-04-12T15:00:00Z');
  const balance = await renter.get('/payment/outstanding-balance');
  expect(balance.data).toMatchObject({ totalAmount: 92_820 });
});

test('a former renter who splits the rent of a new home has its address', async () => {
  const renter = setUp().signIn('+19195550100');
  await renter.get('/account');
  // Used twice: it is sent with the new home and then expected on the customer.
  const address = { addressLine1: '8 Harbor Road', city: 'Boston', state: 'MA', zipCode: '02110' };
  await renter.post('/biller/connect', { billerId: 9102, ...address });
  const { data: offer } = await renter.post<RiskOffer>('/offer/initiate', {
    estimatedBillAmountCent: 150_000,
  });
  await renter.post(`/offer/${offer.offerId}/evaluate`, { ssn: '123-45-0001' });
  // No card is set up in this test; the former renter is expected to be able to accept without
  // that step.
  expect((await renter.post(`/offer/${offer.offerId}/accept`)).ok).toBe(true);
  const { data } = await renter.get<AccountData>('/account');
  expect(data.customer?.address).toMatchObject(address);
});

test('a renter who moves keeps the day of the second payments', async () => {
  const renter = setUp().signIn(RENTER);
  const { data } = await renter.get<AccountData>('/account');
  // The day is set on the present offer, before the move. The requests for the new home do not
  // mention it, so the 20 in the new offer can only come from here.
  await renter.post(`/offer/${data.productConnections![0]!.offerId}`, { repaymentDay: 20 });
  const address = { addressLine1: '8 Harbor Road', city: 'Boston', state: 'MA', zipCode: '02110' };
  await renter.post('/biller/connect', { billerId: 9102, ...address });
  const offer = await renter.post('/offer/initiate', { estimatedBillAmountCent: 150_000 });
  expect(offer.data).toMatchObject({ repaymentDay: 20 });
});

// The columns are the title, the phone, the referring source and the expected total. The bill is
// 8,000, and 8,080 is that plus 1 %. A first bill from the direct link goes without the addition,
// while one that came by mail, or a second bill, carries it.
test.each([
  ['a first bill from the direct link', NEW_RENTER, '', 8_000],
  ['a first bill from the direct link, after a biller’s', NEW_RENTER, 'Novo,', 8_000],
  ['a first bill from a mail', NEW_RENTER, 'Lark%20Internet,mail', 8_080],
  ['a second bill', '+17025550103', '', 8_080],
])('%s costs what was promised', async (_, phone, referringSource, totalAmountCents) => {
  const world = setUp();
  const customer = world.signIn(phone, referringSource);
  await customer.get('/account');
  const address = { addressLine1: '1 Main St', city: 'Austin', state: 'TX', zipCode: '78701' };
  await customer.post('/biller/connect', { billerId: 503, ...address });
  // The last account is the one just connected. This matters for the row with the second bill,
  // whose customer had an account before.
  const billerAccountPublicId = world.billerAccounts(customer).at(-1);
  const estimate = { billerAccountPublicId, estimatedBillAmountCent: 8_000 };
  await customer.post('/offer/initiate', { ...estimate, categoryType: 'TELECOM' });
  const path = `/payment/${billerAccountPublicId}/status?product=MULTI_BILL`;
  // The list may also hold payments of other bills, so the test looks for one matching entry and
  // leaves the rest open.
  expect((await customer.get(path)).data).toContainEqual(
    expect.objectContaining({ billerAccountPublicId, totalAmountCents }),
  );
});

describe('paying', () => {
  // Gives the tests below a renter with their first bill. bill and payments are functions because
  // the tests read them again after a charge or a move of the clock.
  const renterWithBill = async (world: ReturnType<typeof setUp>, phone: string) => {
    const renter = world.signIn(phone);
    await renter.get('/account');
    const [id] = world.billerAccounts(renter);
    const bill = async () =>
      (await renter.get<{ billStatus: string; billTransactionId: string }>(`/bill/${id}`)).data;
    const payments = async () =>
      (await renter.get<PaymentStatusFull[]>(`/payment/${id}/status`)).data;
    const { billTransactionId } = await bill();
    const path = `/payment/charge?paymentType=DOWN_PAYMENT&billTransactionId=${billTransactionId}`;
    // The body is spread last, so an amount given by a test replaces the 100,000.
    const charge = (body: object = {}) =>
      renter.post<ThreeDSecureChallenge>(path, { amount: 100_000, ...body });
    return { renter, id, bill, payments, charge };
  };

  test('a charge shows in the payment, in the bill and in the activity, and runs once', async () => {
    const world = setUp();
    const { renter, id, bill, payments, charge } = await renterWithBill(world, RENTER);

    // The payment amounts to 101,000. Paying 40,000 leaves 61,000 open, and the second charge pays
    // exactly that.
    expect((await charge({ amount: 40_000 })).data).toEqual({ stripe3dsRequired: false });
    expect(await payments()).toMatchObject([
      { status: 'PARTIAL_PAID', totalAmountPaidCents: 40_000 },
      { status: 'SCHEDULED' },
    ]);
    await charge({ amount: 61_000 });
    expect(await payments()).toMatchObject([{ status: 'COMPLETE' }, { status: 'SCHEDULED' }]);
    expect((await bill()).billStatus).toBe('PROCESSING');
    // Nothing is left to pay, so a further charge must be refused and not booked a second time.
    expect((await charge()).ok).toBe(false);

    // 61 seconds after the start, the bill has gone from PROCESSING to COMPLETE without another
    // request from the renter.
    world.clock.now = new Date(DAY.getTime() + 61_000);
    expect((await bill()).billStatus).toBe('COMPLETE');
    const { data: activity } = await renter.get(`/payment/${id}/status?isActivity=true`);
    expect(activity).toContainEqual(
      expect.objectContaining({ category: 'RENT_PAYMENT', billPayMonth: '2026-03-31' }),
    );
  });

  test('a challenge holds the charge back until it is approved, and counts once', async () => {
    const world = setUp();
    const { payments, charge } = await renterWithBill(world, '+12125550111');

    const { data: demand } = await charge();
    expect(demand).toMatchObject({ stripe3dsRequired: true, stripe3dsAuthId: expect.any(Number) });
    const { stripe3dsAuthId } = demand;
    // Sending the id back is not enough while the challenge is open. The payment must show no
    // trace of the attempt.
    expect((await charge({ stripe3dsAuthId })).error?.code).toBe('P50026');
    expect(await payments()).toMatchObject([{ status: 'SCHEDULED' }, {}]);

    await world.app.request(`${demand.stripeChallengeUrl}/approved/complete`);
    expect((await charge({ stripe3dsAuthId, amount: 10_000 })).ok).toBe(true);
    // The id was approved, but one charge has already used it. The refusal has the same code as
    // for a challenge still open.
    expect((await charge({ stripe3dsAuthId, amount: 10_000 })).error?.code).toBe('P50026');
  });

  test('a card is added once its bank has seen every challenge approved', async () => {
    const world = setUp();
    const { renter } = await renterWithBill(world, RENTER);
    type Setup = { is3dsPass?: boolean; authCheck?: ThreeDSecureChallenge };
    // One round of the card setup. If an outcome is given, the challenge from the earlier answer
    // is completed first, and then the setup is asked for again with the id of that challenge,
    // sent as text.
    const ask = async (stripePaymentMethodId: string, before?: Setup, outcome?: string) => {
      const { stripeChallengeUrl, stripe3dsAuthId } = before?.authCheck ?? {};
      if (outcome) await world.app.request(`${stripeChallengeUrl}/${outcome}/complete`);
      const body = { stripePaymentMethodId, stripe3dsAuthId: stripe3dsAuthId?.toString() };
      return (await renter.post<Setup>('/wallet/cards/setup', body)).data;
    };

    // This card meets two challenges in a row. Approving the first brings is3dsPass together with
    // another challenge; only the answer after the second has no authCheck left.
    const first = await ask('pm_3184');
    const second = await ask('pm_3184', first, 'approved');
    expect(second).toMatchObject({ is3dsPass: true, authCheck: { stripe3dsRequired: true } });
    const last = await ask('pm_3184', second, 'approved');
    // toEqual treats an undefined field as absent. The setup must otherwise be the one from the
    // first answer, so no new setup was begun on the way.
    expect(last).toEqual({ ...first, is3dsPass: true, authCheck: undefined });
    const added = await renter.post('/wallet/cards/add', { ...last, paymentMethodId: 'pm_3184' });
    expect(added.data).toMatchObject({ cardMask: '3184', paymentRank: 1 });

    // The inner call fetches the challenge and the outer one declines it.
    const refused = await ask('pm_3220', await ask('pm_3220'), 'declined');
    expect(refused).toMatchObject({ is3dsPass: false });
  });

  test('a refused card leaves the payment open with its failed attempt', async () => {
    const { payments, charge } = await renterWithBill(setUp(), '+12125550103');

    expect((await charge()).error?.code).toBe('P50018');
    // The arrays have to match in length, so there are exactly two attempts. The paid amount stays
    // 0 although the last attempt was for 100,000.
    expect(await payments()).toMatchObject([
      {
        status: 'SCHEDULED',
        totalAmountPaidCents: 0,
        // The seeded attempt and this one.
        transactions: [
          { transactionStatus: 'FAILURE' },
          { transactionStatus: 'FAILURE', amountCents: 100_000 },
        ],
      },
      {},
    ]);
  });

  test('the second payment follows the first, and each card adds its fee to its own part', async () => {
    // Fixes the rate at 2 % for this test, so that the amounts below do not depend on the usual
    // value. It is put back at the end.
    const drawFee = jest.replaceProperty(FEES, 'draw', 0.02);
    const CREDIT_CARD = 1003;
    const { renter, payments, charge } = await renterWithBill(setUp(), '+15125550100');
    // Reads the row anew on each call, since its total changes with the card that pays a part of
    // it.
    const second = async () => (await payments())[1]!;
    const path = `/payment/charge?paymentPublicId=${(await second()).userPaymentPublicId}`;
    const part = { amount: 20_000, paymentMethodId: CREDIT_CARD };
    // The first payment is still open, so the second one is refused. The same request passes after
    // the 101,000 have been paid.
    expect((await renter.post(path, part)).ok).toBe(false);

    await charge({ amount: 101_000 });
    expect((await renter.post(path, part)).ok).toBe(true);
    // 3.5 % of $193.24, and 2 % of the other $806.76.
    expect(await second()).toMatchObject({ status: 'PARTIAL_PAID', totalAmountCents: 102_290 });
    // Of the 20,000 paid by credit card, 19,324 is the part itself and 676 its fee. The other
    // 80,676 carries 1,614, so the total is 100,000 + 676 + 1,614 = 102,290, and 82,290 is what
    // remains.
    expect((await renter.post(path, { amount: 82_290 })).ok).toBe(true);
    expect(await second()).toMatchObject({ status: 'COMPLETE', totalAmountPaidCents: 102_290 });
    drawFee.restore();
  });

  test('parts of a payment add up to its total, to the cent', async () => {
    const { payments, charge } = await renterWithBill(setUp(), '+12125550100');
    // Taking 1 % out of these amounts leaves fractions of a cent: 5,000 / 1.01 is about 4,950.5.
    // The total is checked after each part, because a rounding error would first show there.
    for (const amount of [5_000, 1_667, 1]) {
      await charge({ amount });
      expect((await payments())[0]).toMatchObject({ totalAmountCents: 101_000 });
    }
    // 5,000 + 1,667 + 1 = 6,668.
    expect((await payments())[0]).toMatchObject({ totalAmountPaidCents: 6_668 });
  });

  test('a changed plan reaches the rows that are still open', async () => {
    const { renter, id, payments } = await renterWithBill(setUp(), RENTER);

    await renter.post(`/account/${id}/payment-plan`, { paymentPlanType: 'PAY_IN_FULL' });

    // Two rows have become one. It holds the whole rent of 200,000 plus 1 %, which makes 202,000.
    expect(await payments()).toMatchObject([
      { category: 'DOWN_PAYMENT', totalAmountCents: 202_000, installmentPlanType: 'FULL' },
    ]);
  });
});

describe('links', () => {
  // Reads the token from the query of a mailed link. A missing link gives null, so a test fails on
  // the answer and not on the reading.
  const tokenIn = (link = '') => new URLSearchParams(link.split('?')[1]).get('token');

  test('a sign-in link works once, in time and only for its own customer', async () => {
    const { state, request, flip, signIn } = setUp();
    const { userId } = signIn(RENTER);
    // Asks for a link with the known phone and a freely chosen e-mail address, so a right and a
    // wrong pair can be compared.
    const ask = (email: string) =>
      request(`${ROOT}/account/magic-link/generate`, {
        method: 'POST',
        body: JSON.stringify({ phone: RENTER, email }),
      });
    const open = async (cid: string, token: string | null) =>
      request(`${ROOT}/${cid}/account/magic-link/validate`, {
        method: 'POST',
        body: JSON.stringify({ token }),
      });

    // The two answers have to be equal in full, yet only the right address leads to a mail. The
    // outbox is the one place where the difference may show.
    expect(await ask('nobody@example.com')).toEqual(await ask('ava.stone@example.com'));
    expect(state.outbox).toHaveLength(1);
    const token = tokenIn(state.outbox[0]?.link);
    // The attempt with another customer's id fails and must not use up the link, because the next
    // line opens it successfully.
    expect((await open('somebody-else', token)).error?.code).toBe('A40003');
    expect((await open(userId, token)).data).toMatchObject({ token: expect.any(String) });
    expect((await open(userId, token)).error?.code).toBe('A40003');

    // The first link is spent, so a new one is needed to test the expiry. A spent link answers
    // A40003, an expired one A40004.
    await ask('ava.stone@example.com');
    await flip('expire-links');
    expect((await open(userId, tokenIn(state.outbox[0]?.link))).error?.code).toBe('A40004');
  });

  test('a demanded step-up is passed with the link from the mail', async () => {
    const { state, signIn } = setUp();
    const person = signIn('+12125550107');

    // While the step-up is demanded, the session answers with an error that shows the address in
    // masked form.
    const demand = await person.get('/account/auth/session');
    expect(demand.error?.data).toEqual({ maskedEmail: 'h•••@example.com' });
    await person.post('/account/send-notification', { notificationType: 'EMAIL_2FA' });
    const token = tokenIn(state.outbox[0]?.link);

    const { data } = await person.post('/account/auth/email-2fa/validate', { token });
    // After the link is redeemed, the session that was refused before is answered, with the same
    // data the validation returned.
    expect((await person.get('/account/auth/session')).data).toEqual(data);
  });
});

test('every seeded person can be opened, and a reset brings them back', async () => {
  const { signIn, flip, billerAccounts } = setUp();
  for (const { phone, name } of seeds) {
    const person = signIn(phone);
    const account = await person.get('/account');
    // Some seeded people have no account to show. They may fail with these two codes and no other,
    // and have no bills to go through.
    if (account.error) {
      expect(['G20003', 'G20004']).toContain(account.error.code);
      continue;
    }
    // Relies on a seeded name being a first and a last name with one space between them.
    const [firstName, lastName] = name.split(' ');
    expect(account.data).toMatchObject({ customer: { firstName, lastName } });
    for (const id of billerAccounts(person)) {
      // Every account of every such person must answer for its bill, its payments and its history.
      for (const path of [`/bill/${id}`, `/payment/${id}/status`, `/bill/${id}/history`]) {
        expect(await person.get(path)).toMatchObject({ ok: true });
      }
    }
  }

  // The change is made and confirmed before the reset. Otherwise the final check would also pass
  // if the reset did nothing.
  const renter = signIn(RENTER);
  await renter.post('/account/cancel');
  const membership = async (status: string) =>
    expect((await renter.get('/account')).data).toMatchObject({ productConnections: [{ status }] });
  await membership('CANCELED');
  // The same signed-in client goes on after the reset, so the access it was given still works.
  await flip('reset');
  await membership('ACTIVE');
});

test('the developer page shows what people typed as plain text', async () => {
  const { app, signIn } = setUp();
  // The address typed by a renter ends up in the outbox, which the developer page lists.
  await signIn(RENTER).post('/biller/invite/remind', { email: '<img src=x onerror=alert(1)>' });

  const page = await (await app.request('/')).text();

  // Both checks are needed: the escaped text proves that the entry is on the page, and the second
  // line that it is not there as markup as well.
  expect(page).toContain('&lt;img src=x');
  expect(page).not.toContain('<img src=x');
});
