/*
 * Drives the embedded partner pages through the rendered app, with a simulated host window and API
 * answers that a test can replace. `openInFrame` performs the host's handshake and collects the
 * messages posted back; `fillInOffer` builds on it and stops just before the offer is confirmed.
 * Most expectations compare three things: the requests sent, the messages to the host and the page
 * shown. The view rules and the template helpers are also tested directly, without rendering.
 */
import { screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import { hostWindow } from '@qvo/services/hostWindow/hostWindow';
import { fakeIdentity } from '@qvo/testing/identity';
import {
  leaveForFourMinutes,
  navigate,
  press,
  renderApp,
  signIn,
  wait,
} from '@qvo/testing/renderApp';

import { decideKelvoView, type KelvoState } from './decideKelvoView';
import { fillTemplate, getTemplateUrl } from './disclosure/disclosureTemplate';
import { KelvoScreen } from './KelvoScreen';

jest.mock('@qvo/utils/embedding', () => ({
  ...jest.requireActual('@qvo/utils/embedding'),
  // Only this function is replaced; the rest of the module stays real.
  isInIframe: () => true,
}));

const NEW_CUSTOMER = '8085550199';
const RENTER = '8085550100';
const PAY_NOW = '/payment/*/pay-now';
const AUTOPAY = '/account/*/autopay/status';
/**
 * Serves as the answer to whichever request a test wants to fail.
 */
const refusal = new OrvaError({ code: 'G20000', message: 'No.' });

type Options = NonNullable<Parameters<typeof renderApp>[0]>;

/** Opens the app in the partner's page, which hands over the customer's token. */
async function openInFrame(phone: string, options: Options = {}) {
  // Spying again on a method returns the same spy, so calls left from an earlier test are cleared
  // before this one counts its own.
  const posted = jest.spyOn(hostWindow, 'postToParent').mockClear();
  jest.spyOn(hostWindow, 'onMessage').mockImplementation((listener) => {
    const data = { type: 'SDK_INIT', payload: { clientId: 'kelvo', token: `partner-${phone}` } };
    // The timer delivers the token after the subscription has returned, as a real window message
    // would. Unsubscribing cancels it, so a removed listener is not called.
    const timer = setTimeout(() => listener({ origin: 'http://localhost:3000', data }));
    return () => clearTimeout(timer);
  });
  // Ties the token exchange to the same phone number as the rest of the test, whatever token is
  // passed in.
  fakeIdentity.identity.signInWithCustomToken.mockImplementation(async () => signIn(phone));

  const app = await renderApp({ phone, isSignedOut: true, url: KelvoScreen.INDEX, ...options });
  await wait(1_500);
  // Messages that end in `READY` belong to the handshake. Without them a test can list exactly the
  // outcomes it expects.
  const messages = () =>
    posted.mock.calls
      .map(([message]) => message as { type: string })
      .filter(({ type }) => !type.endsWith('READY'));
  return {
    ...app,
    messages,
    // Shortens `PARTNER_EMBED_PAYMENT_COMPLETED` to `PAYMENT_COMPLETED`.
    messageTypes: () => messages().map(({ type }) => type.replace('PARTNER_EMBED_', '')),
  };
}

/**
 * Confirms once with only the card box ticked, to show that nothing is accepted until the
 * membership fee is authorized too. The form it returns is complete but not yet confirmed.
 */
async function fillInOffer(options?: Options) {
  const app = await openInFrame(NEW_CUSTOMER, options);
  await press('choose-plan-button');
  await press('card-authorization-checkbox');
  await press('confirm-button');
  expect(app.sent('/offer/*/accept')).toEqual([]);
  await press('membership-fee-authorization-checkbox');
  return app;
}

/**
 * With autopay on, a scheduled bill leads to the autopay view, which is not the `confirm` view
 * that the payment tests need.
 */
const autopayOff: Options['prepare'] = (person) =>
  Object.values(person.billerAccounts).forEach((account) => (account.autopay = 'DISABLED'));

// Most rows set off several rules at once, so the expected view shows which one wins. A row with
// `RELINK_PROPERTY`, a complete bill and a failed read must still give `choosePlan`.
it.each<[KelvoState, object]>([
  [{ needsWarning: true, isOfferDenied: true }, { kind: 'warning' }],
  [{ isOfferDenied: true, isLoading: true }, { kind: 'denied' }],
  [
    { productStatus: 'SUSPENDED', failureCode: 'RELINK_PROPERTY' },
    { type: 'not_eligible_to_split_rent' },
  ],
  [
    { failureCode: 'RELINK_PROPERTY', billStatus: 'COMPLETE', hasFailed: true },
    { kind: 'choosePlan' },
  ],
  [
    { failureCode: 'BP_WINDOW', hasFailed: true },
    { namespace: 'partnerEarlyError', type: 'not_rent_day' },
  ],
  [{ billStatus: 'PROCESSING', hasFailed: true }, { type: 'rent_split_in_progress' }],
  [{ billStatus: 'SCHEDULED', hasFailed: true, isAutopayOn: true }, { type: 'generic_error' }],
  [{ billStatus: 'SCHEDULED', isAutopayOn: true }, { kind: 'autopay' }],
  [{ billStatus: 'SCHEDULED' }, { kind: 'confirm' }],
  [{}, { kind: 'choosePlan' }],
])('sends %j to %j', (state, view) => {
  // Compares only the fields a row names; a row that gives just `type` says nothing about `kind`.
  expect(decideKelvoView(state)).toMatchObject(view);
});

describe('the disclosure', () => {
  it.each([
    ['https://example.com/tila.PDF', 'https://example.com/tila.html'],
    ['https://example.com/tila.md?v=1', 'https://example.com/tila.md?v=1'],
    ['http://example.com/tila.pdf', undefined],
    ['data:text/html,<script></script>', undefined],
  ])('of %s loads from %s', (url, expected) => {
    // The extension is matched in any letter case but only at the very end, so a query string
    // leaves the URL unchanged.
    expect(getTemplateUrl(url)).toBe(expected);
  });

  it('escapes its values', () => {
    // A placeholder without a value leaves nothing behind in the text.
    expect(fillTemplate('<p>{{name}}{{missing}}</p>', { name: '<img src="x">' })).toBe(
      '<p>&lt;img src=&quot;x&quot;&gt;</p>',
    );
  });
});

describe('a new customer', () => {
  it('is warned outside the window, once the new account has been read', async () => {
    // March 10 is outside the window, so the warning offers a plan for April instead of March.
    const app = await openInFrame(NEW_CUSTOMER, { now: '2026-03-10T15:00:00Z' });
    expect(screen.getByText('Sign up for a April payment plan')).toBeTruthy();
    await press('warning-outside-bp-cta');
    expect(screen.getByText('$1,010.00 today, $1,010 later this month')).toBeTruthy();
    expect(screen.getByText('$2,034.99')).toBeTruthy();
    expect(app.sent('/account/embed/quick-onboarding')).toHaveLength(1);
  });

  it('tells the host of a declined offer', async () => {
    const app = await openInFrame(NEW_CUSTOMER, {
      prepare: (person) => (person.isIneligible = true),
    });
    await press('blocking-state-view-cta-button');
    // The array has to match in length too, so this also proves that no second message was sent.
    expect(app.messages()).toMatchObject([{ args: { failureCode: 'DECLINED', outsideBP: false } }]);
  });

  it('accepts with autopay on, and is not charged', async () => {
    const app = await fillInOffer();
    await press('confirm-button');
    // Coming back after a long absence and confirming again must not accept the offer twice.
    await leaveForFourMinutes();
    await press('confirm-button');
    expect(app.sent('/offer/*/accept')).toMatchObject([
      { agreements: expect.arrayContaining(['TERMS_AND_CONDITIONS']) },
    ]);
    expect(app.messages()).toMatchObject([{ args: { autopayEnabled: true } }]);
    // Autopay stays as the offer set it, so neither a status change nor a payment is requested.
    expect([...app.sent(AUTOPAY), ...app.sent(PAY_NOW)]).toEqual([]);
    expect(screen.getByText('Payment schedule')).toBeTruthy();
  });

  it('keeps autopay off through a document, a refetch and a failure, then accepts and pays once', async () => {
    // Refusing the autopay change makes the first confirmation fail, which must leave the host
    // without a message.
    const app = await fillInOffer({ answers: { [`POST ${AUTOPAY}`]: refusal } });
    await press('autopay-toggle-switch');
    await press('autopay-authorization-link');
    await leaveForFourMinutes();
    await press('header-back-button');

    await press('confirm-button');
    expect(app.messages()).toEqual([]);
    // Lets the next attempt reach the normal answer, so the same form can be confirmed after the
    // failure.
    delete app.answers[`POST ${AUTOPAY}`];
    await press('confirm-button');
    await leaveForFourMinutes();
    await press('confirm-button');

    expect(app.sent('/offer/*/accept')).toHaveLength(1);
    // Amounts are in cents, so 200_000 is $2,000.00. One matching entry means one charge over all
    // the presses.
    expect(app.requestsTo(`POST ${PAY_NOW}`)).toMatchObject([
      { body: { rentAmount: 200_000 }, query: { billTransactionId: expect.any(String) } },
    ]);
    expect(app.messageTypes()).toEqual(['ONBOARDING_COMPLETED', 'PAYMENT_COMPLETED']);
  });

  // Each row breaks one step and names the page and the single message that must follow. Once the
  // acceptance has succeeded, the host keeps `ONBOARDING_COMPLETED` even though the payment then
  // fails.
  it.each([
    [
      'the acceptance fails',
      'POST /offer/*/accept',
      refusal,
      KelvoScreen.GENERIC_ERROR,
      'ONBOARDING_FAILURE',
    ],
    [
      'the eligibility cannot be read',
      'GET /bill/*/embed/eligibility',
      refusal,
      KelvoScreen.PAYMENT_ERROR,
      'ONBOARDING_COMPLETED',
    ],
    [
      'the balance is too high',
      'GET /bill/*/embed/eligibility',
      { failureCode: 'BALANCE_TOO_HIGH' },
      KelvoScreen.ELIGIBILITY_ERROR,
      'ONBOARDING_COMPLETED',
    ],
    [
      'the bank wants a challenge',
      `POST ${PAY_NOW}`,
      { stripe3dsRequired: true },
      KelvoScreen.PAYMENT_ERROR,
      'ONBOARDING_COMPLETED',
    ],
  ])('is never reported as paid when %s', async (_, request, answer, path, message) => {
    const app = await fillInOffer({ answers: { [request]: answer } });
    // Turning autopay off is what makes the flow go on to a payment; otherwise the later rows
    // would not reach their failure.
    await press('autopay-toggle-switch');
    await press('confirm-button');
    await wait();
    expect(app.getPath()).toBe(path);
    expect(app.messageTypes()).toEqual([message]);
  });

  it('cannot accept documents that could not be listed', async () => {
    await openInFrame(NEW_CUSTOMER, { answers: { 'GET /account/agreements/preview': refusal } });
    await press('choose-plan-button');
    expect(screen.getByText('We’re experiencing technical issues')).toBeTruthy();
  });
});

describe('a member', () => {
  it('is signed in by the host on the embedded sign-up too, instead of sent to welcome', async () => {
    const app = await openInFrame(RENTER, { url: '/flows/embed' });
    expect(app.getPath()).toBe('/flows/embed');
    expect(screen.getByText('Your March rent will be split automatically')).toBeTruthy();
  });

  it('pays once, even when the response is lost', async () => {
    const app = await openInFrame(RENTER, { prepare: autopayOff });
    expect(app.events('quick_embed_offer_details_viewed')).toMatchObject([
      { client: 'kelvo', flow: 'payment' },
    ]);
    // Loses the answer to the first payment request only. The page has to find out from the bill
    // that the payment went through, instead of sending it again.
    await app.flip('failures', { path: 'pay-now', dropAnswer: true, times: 1 });
    await press('confirm-button');
    await wait();
    expect(app.sent(PAY_NOW)).toHaveLength(1);
    expect(app.messageTypes()).toEqual(['PAYMENT_COMPLETED']);
  });

  it('is not charged when autopay has been turned on meanwhile', async () => {
    const app = await openInFrame(RENTER, { prepare: autopayOff });
    // Changed after the page has loaded, so only the refetch on confirming can reveal it.
    Object.values(app.person.billerAccounts).forEach((account) => (account.autopay = 'ENABLED'));
    await press('confirm-button');
    await wait();
    expect(app.sent(PAY_NOW)).toEqual([]);
    expect(screen.getByText('Your March rent will be split automatically')).toBeTruthy();
  });

  it('is not charged when the rent has been paid in the app meanwhile', async () => {
    const app = await openInFrame(RENTER, { prepare: autopayOff });
    // The balance stays positive to show that the status, not the amount, stops the payment.
    app.answers['GET /bill/*'] = { billStatus: 'PROCESSING', actualBalance: 200_000 };
    await press('confirm-button');
    await wait();
    expect(app.sent(PAY_NOW)).toEqual([]);
    expect(screen.getByText('Rent split in progress')).toBeTruthy();
  });

  it('is not sent to sign up when the bill cannot be read', async () => {
    // A missing bill alone would lead to `choosePlan`; the failed read has to win over that.
    await openInFrame(RENTER, { answers: { 'GET /bill/*': refusal } });
    expect(screen.getByText('We’re experiencing technical issues')).toBeTruthy();
  });

  it('reads the deadline of a failed payment in New York time', async () => {
    // The actual balance of 0 makes the page fall back to the estimate, and 152_000 cents reads
    // $1,520.00. New York is five hours behind UTC in January, so 22:00 becomes 5:00pm.
    await openInFrame(RENTER, {
      answers: {
        'GET /bill/*': {
          billStatus: 'COMPLETE',
          billDueDate: '2026-01-05',
          actualBalance: 0,
          estimatedBalance: 152_000,
        },
        'GET /bill/*/date': { billDueDateTimeCutOff: '2026-01-05T22:00:00Z' },
      },
    });
    await navigate(KelvoScreen.PAYMENT_ERROR);
    expect(screen.getByText(/\$1,520\.00.*by 5:00pm ET on January 5\./s)).toBeTruthy();
  });
});
