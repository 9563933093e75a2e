/*
 * Tests agreements from the content helpers up to whole flows in the rendered app: the document
 * viewer, updated terms, the bank migration and the cardholder sheet. Most tests sign in as a
 * seeded person chosen by phone number, override server answers by route, act on the screen, and
 * then check both the path and the requests sent. Assigning to app.answers changes later
 * responses, and deleting an entry restores the normal one, which is how recovery is tested.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { OrvaError } from '@qvo/providers/api/errors';
import {
  leaveForFourMinutes,
  navigate,
  press,
  renderApp,
  tap,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { resolveRelinkAgreements, toAgreementContent } from './agreementContent';
import { hasBeenShownWithinThreshold } from './missingAgreementsMark';

const RENTER = '8085550100';
const MIGRATING = '8085550107';
const WITH_NEW_TERMS = '8085550108';
const CARDHOLDER = '8085550109';
const SNAG = 'Oops, we hit a snag.';
const profile = 'settings and agreements';
/**
 * An answer in which the server itself says no. Some tests use a plain Error instead, which stands
 * for getting no answer at all.
 */
const refusal = new OrvaError({ code: 'G20000', message: 'No.' });

describe('agreement content', () => {
  // The type has no entry among the name keys, so the name is empty and the test id falls back to
  // the type in lower case.
  it('gives an unknown type no name, but a test id', () => {
    const content = toAgreementContent({ type: 'NEW_TERMS' as never }, String, () => {});
    expect(content).toMatchObject({ name: '', testID: 'new_terms' });
  });

  it('lets a pending agreement win over the accepted one of its type', () => {
    // The version tells the two records of the same type apart: version 3 is pending and comes
    // first, so version 2 is dropped while the policy stays.
    const terms = (version: number) => ({ type: 'USER_AGREEMENT', version }) as const;
    const policy = { type: 'PRIVACY_POLICY', version: 1 } as const;
    expect(
      resolveRelinkAgreements<typeof policy | ReturnType<typeof terms>>({
        pending: [terms(3)],
        accepted: [terms(2), policy],
      }),
    ).toEqual([terms(3), policy]);
  });
});

describe('viewer', () => {
  // The first name shows which version was opened. The last name contains tags to check that
  // customer data filled into the document appears as literal text and isn't read as markup.
  const version = (name: string) => ({
    type: 'USER_AGREEMENT',
    sourceType: 'MARKDOWN',
    url: 'http://localhost/documents/USER_AGREEMENT.md',
    data: { customer: { firstName: name, lastName: '<b>Doe</b>' } },
  });

  // Without the isPending parameter the accepted version is preferred, and the pending one serves
  // only when there is no accepted one.
  it.each([
    ['the accepted version', '', [version('New')], [version('Old')], 'Old'],
    [
      'the pending version that was tapped',
      '&isPending=true',
      [version('New')],
      [version('Old')],
      'New',
    ],
    ['a pending agreement without an accepted one', '', [version('New')], [], 'New'],
  ])('shows %s', async (_, params, pending, accepted, name) => {
    await renderApp({
      phone: RENTER,
      answers: { 'GET /account/agreements': { pending, accepted } },
    });
    await navigate(`/agreement?agreementType=USER_AGREEMENT${params}`);
    expect(screen.getByText(`${name} <b>Doe</b>`)).toBeTruthy();
    expect(screen.getByText('$14.99 a month, until you cancel.')).toBeTruthy();
  });

  it('offers to load a document again that could not be loaded', async () => {
    const document = version('Old');
    // The lookup succeeds here, but the document's address leads nowhere, so the failure comes
    // from loading the text.
    const missing = { ...document, url: `${document.url}.missing` };
    const app = await renderApp({
      phone: RENTER,
      answers: { 'GET /account/agreements': { accepted: [missing] } },
    });
    await navigate('/agreement?agreementType=USER_AGREEMENT');
    await press('error-modal-close-button');

    // The corrected address reaches the app only through a new lookup, which the absence triggers.
    // Retrying before that would ask for the old address again.
    app.answers['GET /account/agreements'] = { accepted: [document] };
    await leaveForFourMinutes();
    await press('agreement-retry');
    expect(screen.getByText('Old <b>Doe</b>')).toBeTruthy();
  });

  it('tries again after a failed lookup, and emails a copy', async () => {
    const app = await renderApp({ phone: RENTER });
    await navigate('/settings/legal-agreements');
    // Set after the list has loaded, so that only the lookup made for the opened agreement fails.
    app.answers['GET /account/agreements'] = refusal;
    await tap('Orva Rent Terms');
    expect(screen.getByText(SNAG)).toBeTruthy();
    await press('error-modal-close-button');
    await press('header-back-button');

    // Going back and opening the agreement again must start a fresh lookup and not show the
    // earlier failure.
    delete app.answers['GET /account/agreements'];
    await tap('Orva Rent Terms');
    await tap('Email me a copy');
    expect(app.sent('/account/agreements/send')).toEqual([
      { agreements: ['TERMS_AND_CONDITIONS'] },
    ]);
    expect(screen.getByText('Email sent!')).toBeTruthy();
  });
});

describe('updated terms', () => {
  it('are accepted together and not asked for again', async () => {
    const app = await renderApp({ phone: WITH_NEW_TERMS, profile });
    await wait();
    expect(app.getPath()).toBe('/agreement-update');

    // A refused acceptance must leave the customer on the page, with the button still usable.
    app.answers['POST /account/agreements'] = refusal;
    await tap('I agree');
    expect(app.getPath()).toBe('/agreement-update');
    await press('error-modal-close-button');

    delete app.answers['POST /account/agreements'];
    // Counts only the onboarding group, because other lookups of the same route would hide a
    // missing refetch.
    const lookups = () =>
      app
        .requestsTo('GET /account/agreements')
        .filter(({ query }) => query.group === 'ALL_ONBOARDING');
    // Taken just before the second press, so a higher count afterwards shows that accepting the
    // terms made the app look them up again.
    const before = lookups().length;
    await tap('I agree');
    expect(app.sent('/account/agreements').at(-1)).toEqual({
      agreements: ['TERMS_AND_CONDITIONS', 'CREDIT_LINE_AGREEMENT'],
    });
    expect(lookups().length).toBeGreaterThan(before);
    expect(app.getPath()).toBe('/');

    // Coming back to the app is another occasion on which the terms could be asked for, so the
    // path is checked once more.
    await leaveForFourMinutes();
    expect(app.getPath()).toBe('/');
  });

  it('lead home from a link if there are none', async () => {
    const app = await renderApp({ phone: RENTER, profile, url: '/agreement-update' });
    await wait();
    expect(app.getPath()).toBe('/');
  });

  // The clock stands at 15:00 on March 2. A mark from 15:01 the day before is 23 hours and 59
  // minutes old and counts; one exactly 24 hours old doesn't. An unreadable mark counts as not
  // shown.
  it.each([
    ['2026-03-01T15:01:00.000Z', true],
    ['2026-03-01T15:00:00.000Z', false],
    ['not a date', false],
  ])('count as recently shown after a mark of %s: %s', async (mark, expected) => {
    jest.useFakeTimers({ now: new Date('2026-03-02T15:00:00Z') });
    await persistentStorage.setItem(PersistKey.LAST_MISSING_AGREEMENTS_SHOWN, mark);
    expect(await hasBeenShownWithinThreshold()).toBe(expected);
  });
});

describe('bank migration', () => {
  const scrollView = () => screen.getByTestId('migration-agreement-scroll-view');
  // No layout happens in the test renderer, so scroll positions and sizes are sent to the view as
  // events.
  const scrollTo = (y: number) =>
    fireEvent(scrollView(), 'scroll', { nativeEvent: { contentOffset: { y } } });

  it('recovers from a failed lookup, and accepts only after scrolling to the end', async () => {
    const app = await renderApp({
      phone: MIGRATING,
      answers: { 'GET /account/agreements/preview': refusal },
    });
    await wait();
    expect(app.getPath()).toBe('/migration/agreement');
    await press('error-modal-close-button');
    expect(screen.getByText(SNAG)).toBeTruthy();

    delete app.answers['GET /account/agreements/preview'];
    await press('error-modal-close-button');
    expect(screen.getByText('Column Privacy Notice')).toBeTruthy();

    // A view of 600 over content of 1000 ends at offset 400. At 350 there are 50 points left and
    // the button does nothing; at 351 there are 49, which counts as the end.
    fireEvent(scrollView(), 'layout', { nativeEvent: { layout: { height: 600 } } });
    fireEvent(scrollView(), 'contentSizeChange', 390, 1000);
    scrollTo(350);
    await press('migration-agreement-accept-button');
    expect(app.sent('/account/migration/financial-partner')).toHaveLength(0);

    scrollTo(351);
    // Scrolling back to the top must not undo having reached the end.
    scrollTo(0);
    await press('migration-agreement-accept-button');
    expect(app.person.customer.financialPartner).toBe('COLUMN');
    // The migration request carries the acceptance itself, so nothing may go to the general
    // agreements route.
    expect(app.sent('/account/agreements')).toEqual([]);
    expect(app.getPath()).toBe('/migration/action-required');
  });

  it('needs no scrolling for padding alone, and goes on when only the response is lost', async () => {
    const app = await renderApp({ phone: MIGRATING });
    await wait();
    fireEvent(scrollView(), 'layout', { nativeEvent: { layout: { height: 440 } } });
    // The content exceeds the view by 30 points, which is under the limit of 50, so the button
    // works without any scroll event.
    fireEvent(scrollView(), 'contentSizeChange', 320, 470);

    // This failure leaves the customer on the page to try again.
    await app.flip('failures', { path: 'financial-partner', times: 1 });
    await press('migration-agreement-accept-button');
    expect(app.getPath()).toBe('/migration/agreement');
    await press('error-modal-close-button');

    // Here the server handles the request and only its answer is dropped. The app must notice that
    // the migration took place and move on, since the customer has nothing left to accept.
    await app.flip('failures', { path: 'financial-partner', dropAnswer: true, times: 1 });
    await press('migration-agreement-accept-button');
    expect(app.getPath()).toBe('/migration/action-required');
  });
});

it('steps the cardholder sheet aside for its document, and closes it once accepted', async () => {
  const app = await renderApp({ phone: CARDHOLDER });
  await wait();
  // Hidden elements are included, so null means that the sheet has left the tree and isn't merely
  // covered by the document.
  const sheet = () =>
    screen.queryByText('Accept terms from our partner to continue using Orva', {
      includeHiddenElements: true,
    });

  await press('cardholder-agreement');
  expect(screen.getByText('Patriot terms and conditions')).toBeTruthy();
  expect(sheet()).toBeNull();

  await press('header-back-button');
  expect(sheet()).not.toBeNull();
  await tap('Accept');
  expect(app.sent('/account/agreements')).toEqual([
    { agreements: ['PATRIOT_TERMS_AND_CONDITIONS'] },
  ]);
  expect(sheet()).toBeNull();
});

it.each([
  ['updated terms', '/agreement-update', WITH_NEW_TERMS, 'Credit Line Agreement'],
  ['a new bank’s terms', '/migration/agreement', MIGRATING, 'Column Privacy Notice'],
])('keeps %s in sight during a refetch', async (_, url, phone, name) => {
  const app = await renderApp({ phone, profile, url });
  await wait();
  // The slow answer keeps the refetch pending while the name is checked, so the text must come
  // from the data loaded earlier.
  app.answers['GET /account/agreements'] = slowly(30_000);
  await leaveForFourMinutes();
  expect(screen.getByText(name)).toBeVisible();
});

it('accepts the cardholder terms with a payment, also while they are being refetched', async () => {
  const app = await renderApp({ phone: '5125550111' });
  await tap('Pay now');
  await tap('Continue');
  // The terms are already loaded at this point, so a refetch in progress must neither hide the
  // disclaimer nor block the payment.
  app.answers['GET /account/agreements'] = slowly(30_000);
  await leaveForFourMinutes();
  await wait(3_000);

  expect(screen.getByTestId('virtual-card-disclaimer')).toBeOnTheScreen();
  await tap('Pay $80.80');
  await wait(3_000);
  // The pattern catches both routes in one list, which also checks the order: the terms are
  // accepted before the payment is sent.
  expect(app.requestsTo('POST /(account/agreements|payment/*/pay-now)')).toMatchObject([
    { body: { agreements: ['PATRIOT_TERMS_AND_CONDITIONS'] } },
    { path: /pay-now/ },
  ]);
});

// Each case names a place where a button also accepts an agreement. The customer must not accept a
// text that the app failed to load.
it.each([
  {
    what: 'autopay authorization',
    options: {
      phone: RENTER,
      url: '/rent-payment',
      // Removes earlier acceptances and switches autopay off, so that there is an authorization
      // left to give.
      prepare: (person) => {
        person.agreements = [];
        Object.values(person.billerAccounts).forEach((account) => (account.autopay = 'DISABLED'));
      },
    },
    open: () => press('rent-and-payment-rent-autopay-disable'),
    accept: 'Turn on',
  },
  {
    what: 'cardholder agreement',
    options: { phone: CARDHOLDER },
    open: () => wait(),
    accept: 'Accept',
  },
  {
    what: 'referral terms',
    options: { phone: '9195550130', url: '/refer-a-friend' },
    open: () => wait(),
    accept: 'Start inviting',
  },
] satisfies { what: string; options: Options; open: () => Promise<void>; accept: string }[])(
  'accepts no $what that could not be shown',
  async ({ options, open, accept }) => {
    const app = await renderApp({
      ...options,
      answers: { 'GET /account/agreements': new Error() },
    });
    await open();
    await tap(accept);
    expect(screen.getByText(SNAG)).toBeOnTheScreen();
    await press('error-modal-close-button');

    delete app.answers['GET /account/agreements'];
    // The first press after the recovery sends nothing, because the agreement wasn't on screen
    // when it was made. Only the next press, with the agreement loaded, sends a single acceptance.
    await tap(accept);
    expect(app.sent('/account/agreements')).toEqual([]);
    await tap(accept);
    expect(app.sent('/account/agreements')).toHaveLength(1);
  },
);

it('lets a cardholder past a document that the server refuses to give', async () => {
  // In contrast to the plain Error above, a refusal counts as an answer: there is no document to
  // accept, so the sheet closes without a request.
  const refused = new OrvaError({ code: 'G20003', message: 'No.' });
  const answers = { 'GET /account/agreements': refused };
  const app = await renderApp({ phone: CARDHOLDER, answers });
  await wait();
  await tap('Accept');
  expect(app.sent('/account/agreements')).toEqual([]);
  expect(screen.queryByText('Accept')).toBeNull();
});
