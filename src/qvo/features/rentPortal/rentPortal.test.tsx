/*
 * Drives the rent portal pages as a renter would, from the intro to the choice of a portal,
 * against the sandbox's answers. openWithBill enters the sign-up with a prepared bill, while
 * openFromHome enters the pages under /orva-vozezare as a renter who already has a portal. A test
 * swaps a response by setting app.answers under the request's name, and deletes the entry to get
 * the sandbox's own answer back. Results are read from the path, the requests sent, the recorded
 * events and the persistent storage.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { OrvaError } from '@qvo/providers/api/errors';
import { copyText } from '@qvo/services/clipboard/clipboard';
import { offline, renderOnboarding } from '@qvo/testing/onboarding';
import {
  enter,
  leaveForFourMinutes,
  navigate,
  press,
  pressTwice,
  renderApp,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import { approve, attachOffer, newOffer } from '../../../../sandbox/offers';
import { home } from '../../../../sandbox/people/builders';
import { connect, type Person } from '../../../../sandbox/state';

// Resolves to true, as for a successful copy, so that the pages go on to show their confirmation.
jest.mock('@qvo/services/clipboard/clipboard', () => ({ copyText: jest.fn(async () => true) }));

const WITHOUT_PROPERTY = '9195550131';
const ABOUT_TO_ACCEPT = '2125550130';
const PORTAL_RENTER = '2125550129';

/**
 * Serves both as the key that overrides the bill's answer and as the filter that counts its
 * requests.
 */
const BILL = 'GET /bill/ba_*';
const ACCOUNT_NUMBER = '000123456789';
const SURVEY = '/onboarding/how-did-you-hear-about-us';
const PROCEED = 'orva-anywhere-how-it-works-proceed-button';

/**
 * The period covers the whole of March. Tests override single fields through the changes of
 * openWithBill, for example a start on March 11th for a renter who joins late.
 */
const bill = {
  billerType: 'ORVA_VOZEZARE',
  orvaVozezarePayType: 'EARLY_PAY_DDA',
  billTransactionId: 'tx',
  bpStartDate: '2026-03-01',
  bpEndDate: '2026-03-31',
};

/** Opens one of the sign-up's last pages, for a renter who has this bill. */
const openWithBill = (path: string, changes: object = {}, options?: Options) =>
  renderOnboarding({
    phone: ABOUT_TO_ACCEPT,
    url: `/onboarding/${path}`,
    answers: { [BILL]: { ...bill, ...changes } },
    ...options,
  });

const openFromHome = (path: string, options?: Options) =>
  renderApp({ phone: PORTAL_RENTER, url: `/orva-vozezare/${path}`, ...options });

// copyText is one mock for the whole file. Without this, the account number copied in the
// experiment's test would still count when a later test expects no copy. Clearing drops the
// recorded calls but keeps the mock's implementation.
beforeEach(jest.clearAllMocks);

describe('the intro', () => {
  const APPLY = 'orva-anywhere-intro-apply-button';
  const PROPERTY = 'GET /biller/properties/104';
  const CONNECT = '/biller/connect';
  const LISTED = '/onboarding/orva-anywhere-intro?isInNetwork=true&property=104';

  it('retries a listed property before connecting it, once for two presses', async () => {
    const app = await renderOnboarding({
      phone: WITHOUT_PROPERTY,
      url: LISTED,
      answers: { [PROPERTY]: offline },
      storage: { [PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY]: '{}' },
    });
    // The property can't be loaded yet, so the press has to end in the error sheet, with no
    // connect request sent on incomplete data.
    await press(APPLY);
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
    expect(app.sent(CONNECT)).toEqual([]);

    // With the override gone, the next press loads the property from the sandbox and can go on to
    // connect it.
    delete app.answers[PROPERTY];
    await pressTwice(APPLY);
    // Matching against an array also checks its length, so a second request from the double press
    // would fail here.
    expect(app.sent(CONNECT)).toMatchObject([
      {
        addressLine1: '77 River Walk',
        billerId: expect.any(Number),
        propertyName: 'Riverside Portal Homes',
      },
    ]);
    // The test put an address entry into storage at the start. It has to be gone after connecting,
    // so that a stale draft isn't picked up later.
    expect(await persistentStorage.getItem(PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY)).toBeNull();
    expect(app.getCompletedSteps()).toEqual(['SELECT_PROPERTY']);
  });

  it('passes the address of a listed property to the landlord intro', async () => {
    const app = await renderOnboarding({ phone: WITHOUT_PROPERTY, url: LISTED });
    await press('orva-anywhere-intro-secondary-button');
    await press('orva-anywhere-intro-pay-option-modal-P2P');
    await press('orva-anywhere-intro-pay-option-modal-cta');
    expect(app.getPath()).toBe('/onboarding/p2p-intro');
    // The listing's address has to travel in the route's params, because the URL that opened the
    // intro held just the property's id.
    expect(app.getParams()).toMatchObject({
      addressLine1: '77 River Walk',
      addressState: 'IL',
      propertyName: 'Riverside Portal Homes',
    });
  });

  // The same error means different things by flow: in a relink it leads to the sheet for an
  // updated property, in onboarding to the generic error. The last case is a normal response whose
  // matchStatus reports the failure, so it has to be caught without an exception.
  const alreadyConnected = new OrvaError({ code: 'Y60004', message: '' });
  it.each([
    ['relink', 'property-updated-modal', PORTAL_RENTER, alreadyConnected],
    ['onboarding', 'generic-error-modal', WITHOUT_PROPERTY, alreadyConnected],
    [
      'onboarding',
      'onboarding-bill-connect-failed-modal',
      WITHOUT_PROPERTY,
      { matchStatus: 'FAILED' },
    ],
  ])('explains in %s why nothing was connected: %s', async (flow, sheet, phone, response) => {
    const app = await renderOnboarding({
      phone,
      url: `/${flow}/orva-anywhere-intro?addressLine1=9 Elm Street`,
      answers: { [`POST ${CONNECT}`]: response },
    });
    await press(APPLY);
    expect(screen.getByTestId(sheet)).toBeOnTheScreen();
    expect(app.getCompletedSteps()).toEqual([]);
    // The button has to recover after the failure, or the renter could not try again from this
    // page.
    expect(screen.getByTestId(APPLY)).toBeEnabled();
  });
});

describe('how it works', () => {
  const PAGE = 'orva-anywhere-how-it-works';

  // A late bill skips the page for adding the bank account and goes straight to the survey.
  it.each([
    ['NO_ISSUE', '/onboarding/orva-anywhere-dda-add-bank'],
    ['OA_BP_LATE_ONBOARD', SURVEY],
  ])('with the issue %s continues to %s', async (serviceIssueCode, next) => {
    const app = await openWithBill(PAGE, { serviceIssueCode });
    expect(screen.getByText(/March/)).toBeOnTheScreen();
    await press(PROCEED);
    expect(app.getPath()).toBe(next);
  });

  // Opening the page by its URL leaves no earlier reapply screens to return to, so the flow has to
  // finish its step and reach home without relying on them.
  it('ends a reapply, even one that was opened by a link', async () => {
    const app = await renderOnboarding({ phone: PORTAL_RENTER, url: `/reapply/(reapply)/${PAGE}` });
    await press(PROCEED);
    await wait(2_000);
    expect(app.getCompletedSteps()).toEqual(['ACCEPT_OFFER']);
    expect(app.getPath()).toBe('/');
  });

  const experiments = { 'orva-anywhere-dda-portal': 'treatment' };
  const SINGLE_PAGE = 'orva-anywhere-dda-single';

  it('is a single page with the account numbers in the experiment', async () => {
    const app = await openWithBill(PAGE, {}, { experiments });
    await press('copy-account');
    expect(copyText).toHaveBeenCalledWith(ACCOUNT_NUMBER);
    expect(screen.getByText('Account number copied')).toBeOnTheScreen();
    expect(app.events('DDA_accountnumber_copied')).toHaveLength(1);
    // Copying here reports its own event. The bank account page reports home_clicked for a copy
    // instead, so both must not fire for one press.
    expect(app.events('home_clicked')).toEqual([]);
    await press(`${SINGLE_PAGE}-primary-cta`);
    expect(app.getPath()).toBe('/onboarding/where-do-you-pay-rent');
  });

  // Each of these flows gives the renter a further home, so the old home's account must not be
  // shown while the new one can't be loaded.
  it.each([
    ['relink', '9195550130'],
    ['reapply/(reapply)', '9195550100'],
    ['reapply/(step-up)', '9195550121'],
  ])('leads from /%s to the account of the new home only', async (group, phone) => {
    const app = await renderApp({
      phone,
      url: `/${group}/confirm-schedule`,
      experiments,
      flags: { 'move-in-step-up-to-split-rent': true },
      // Adds a second rent connection with an approved offer before the app renders, which gives
      // the confirm page a schedule to accept.
      prepare: (person: Person) => {
        const offer = newOffer(180_000);
        approve(offer);
        const place = { name: 'Oak', type: 'ORVA_VOZEZARE', address: home } as const;
        attachOffer(person, connect(person, { category: 'SPLIT_RENT', ...place }), offer);
      },
    });
    await press('confirm-schedule-accept-checkbox');
    await press('accept-membership-fee-checkbox');
    await press('confirm-schedule-submit');

    // The account fails from here on, after the schedule was submitted. Set earlier, it could have
    // stopped the flow before the page under test.
    app.answers['GET /account'] = offline;
    await press(`${SINGLE_PAGE}-primary-cta`);
    expect(screen.getByTestId('generic-error-modal')).toBeOnTheScreen();
    // Once the account can be loaded again, the help button has to get through to the page with
    // the account number.
    delete app.answers['GET /account'];
    await press(`${SINGLE_PAGE}-page-help-button`);
    await wait();
    expect(app.getPath()).toBe('/orva-vozezare/dda-need-help-experiment');
    expect(screen.getByText(ACCOUNT_NUMBER)).toBeVisible();
  });
});

describe('the bank account page', () => {
  const PAGE = 'orva-anywhere-dda-add-bank';
  const SHEET = 'dda-late-onboard-speedbump-modal';
  const KEY = PersistKey.SHOWN_DDA_LATE_ONBOARD_SPEEDBUMP;

  // The bill starts on March 11th, so the window is only part of the month. The sheet must be
  // absent after one second and present after three, which leaves room for the exact delay in
  // between.
  it('says once, after a delay, that the account works from next month', async () => {
    await openWithBill(PAGE, { bpStartDate: '2026-03-11' });
    await wait(1_000);
    expect(screen.queryByTestId(SHEET)).toBeNull();
    await wait(2_000);
    expect(screen.getByText(/between Mar 11th and Mar 31st/)).toBeOnTheScreen();
    await press(`${SHEET}-primary-button`);
    expect(screen.queryByTestId(SHEET)).toBeNull();
    // Storage holds strings, so the flag is compared with the text 'true' and not with a boolean.
    expect(await persistentStorage.getItem(KEY)).toBe('true');
  });

  // Each case removes one reason for the sheet: the period starts on the 1st, the bill is already
  // too late, or the message was shown elsewhere.
  it.each([
    ['the window is open', {}, 'false'],
    [
      'it is too late anyway',
      { bpStartDate: '2026-03-11', serviceIssueCode: 'OA_BP_LATE_ONBOARD' },
      'false',
    ],
    ['home has said it meanwhile', { bpStartDate: '2026-03-11' }, 'true'],
  ])('says nothing when %s', async (_, changes, isKnown) => {
    await openWithBill(PAGE, changes);
    // Written after the page has opened, on purpose. In the last case the page has to notice a
    // flag that was set while its delay was running, so reading storage just once on opening would
    // not do.
    await persistentStorage.setItem(KEY, isKnown);
    // Goes past the three seconds within which the test above sees the sheet. A shorter wait would
    // pass even if the sheet were still to come.
    await wait(3_100);
    expect(screen.queryByTestId(SHEET)).toBeNull();
  });

  it.each([
    ['is slow', slowly(3_000)],
    ['fails', offline],
  ])('keeps the numbers, and does not loop, when a refetch %s', async (_, response) => {
    const app = await openWithBill(PAGE);
    // Opening the page already requests the bill, so the refetch is counted from this baseline.
    const before = app.requestsTo(BILL).length;
    app.answers[BILL] = response;
    await leaveForFourMinutes();
    await wait(1_000);
    // Exactly one more request shows both that returning to the app refetches the bill and that a
    // failure doesn't set off another fetch by itself.
    expect(app.requestsTo(BILL)).toHaveLength(before + 1);
    expect(screen.getByText(ACCOUNT_NUMBER)).toBeVisible();
  });

  // A bill paid by virtual card has no routing number here. The press must neither touch the
  // clipboard nor claim success, yet it is still recorded with the bill's integration type.
  it('does not copy a missing number', async () => {
    const app = await openWithBill(PAGE, { orvaVozezarePayType: 'VIRTUAL_CARD' });
    await press('copy-routing');
    expect(copyText).not.toHaveBeenCalled();
    expect(screen.queryByText('Routing number copied')).toBeNull();
    expect(app.events('home_clicked')).toMatchObject([
      { object_name: 'balance_section_copy_info', integration_type: 'virtual_card' },
    ]);
  });
});

// The account details exist in the sign-up's tree as well, which admits only its own users. A
// renter who came from home has to stay under /orva-vozezare.
it('opens the account details from the help page without entering a sign-up', async () => {
  const app = await openFromHome('dda-need-help-experiment');
  await press('dda-need-help-step-2-cta');
  expect(app.getPath()).toBe('/orva-vozezare/dda-account-details');
});

const getWebView = () => screen.getByTestId('oa-dda-portal-webview');

describe('the rent portal', () => {
  const CARD = 'oa-dda-portal-instructions-overlay';
  // Encoding keeps characters such as ? and & in the portal's URL from being read as part of the
  // app's own route.
  const openPortal = (portalUrl: string, options?: Options) =>
    openFromHome(`dda-portal?portalUrl=${encodeURIComponent(portalUrl)}`, options);

  it('stays mounted while the bill refetches', async () => {
    const app = await openPortal('https://portal.example/login');
    const webView = getWebView();
    expect(webView).toHaveProp('source', { uri: 'https://portal.example/login' });
    app.answers[BILL] = slowly(2_000);
    await leaveForFourMinutes();
    // toBe compares identity. A loading state that replaced the page would create a new element
    // here, and a real portal would lose the renter's login form or position.
    expect(getWebView()).toBe(webView);
    await wait(2_000);
    expect(getWebView()).toBe(webView);
  });

  // The address comes from a route param, which a link can set, so script and file URLs have to
  // fall back to the blank page just as an empty one does.
  it('loads only web URLs', async () => {
    await openPortal('');
    for (const portalUrl of ['', 'javascript:alert(1)', 'file:///etc/hosts']) {
      await navigate({ pathname: '/orva-vozezare/dda-portal', params: { portalUrl } });
      expect(getWebView()).toHaveProp('source', { uri: 'about:blank' });
    }
  });

  it('keeps the details open while the card is collapsed', async () => {
    await openPortal('https://portal.example', {
      prepare: ({ customer }) =>
        Object.assign(customer, { address: { city: 'Reno', zipCode: '89501' } }),
    });
    // The buttons are named after the state they appear in: as the events below show, pressing the
    // collapse row opens the card and pressing the expand row closes it.
    await press(`${CARD}-collapse-row-button`);
    await press(`${CARD}-additional-details-closed`);
    expect(screen.getByText('Dex Amari')).toBeOnTheScreen();
    expect(screen.getByText('Reno 89501')).toBeOnTheScreen();
    await press(`${CARD}-expand-row-button`);
    expect(screen.queryByText('Dex Amari')).toBeNull();
    await press(`${CARD}-collapse-row-button`);
    // The details come back without another press on their own row, so their open state has to
    // outlive the card's content.
    expect(screen.getByText('Dex Amari')).toBeOnTheScreen();
    const names = recordedCalls('amplitude').map(({ args }) => String(args[0]));
    // The details' event appears once although they were shown twice, since reopening the card
    // isn't a new choice to open them.
    expect(names.filter((name) => /overlay|extra/.test(name))).toEqual([
      'oa_dda_overlay_opened',
      'extra_bank_details_opened',
      'oa_dda_overlay_closed',
      'oa_dda_overlay_opened',
    ]);
  });
});

describe('choosing a rent portal', () => {
  const PAGE = 'where-do-you-pay-rent';
  const search = async (text: string) => {
    await enter('portal-search-input', text);
    // Submits from the keyboard, as opposed to pressing the search button.
    fireEvent(screen.getByTestId('portal-search-input'), 'submitEditing');
    await wait();
  };

  // Text that reads as a web host is trimmed and opened over https, even if typed with http.
  // Anything else becomes an encoded search: "AT&T 100%" turns into AT%26T%20100%25, and an ftp
  // address is searched for and not opened.
  it.each([
    [' maple.example.com ', 'https://maple.example.com', 'portal_url'],
    ['http://maple.example', 'https://maple.example', 'portal_url'],
    ['AT&T 100%', 'https://search.example/search?igu=1&q=AT%26T%20100%25', 'search_query'],
    [
      'ftp://maple.example',
      'https://search.example/search?igu=1&q=ftp%3A%2F%2Fmaple.example',
      'search_query',
    ],
  ])('opens the page for %p', async (text, uri, search_type) => {
    const app = await openFromHome(PAGE);
    await search(text);
    expect(getWebView()).toHaveProp('source', { uri });
    expect(app.events('google_search_web_view_opened')).toMatchObject([
      { search_type, search_query: search_type === 'portal_url' ? uri : text },
    ]);
  });

  it('ignores a blank search, and opens one portal for a double tap', async () => {
    const app = await openFromHome(PAGE);
    await search('  ');
    expect(screen.getByTestId('portal-search-button')).toBeDisabled();
    expect(app.getPath()).toBe(`/orva-vozezare/${PAGE}`);

    await pressTwice('portal-item-2');
    // Counts the whole stack, because the current path would look the same with two portal pages
    // on top of each other.
    expect(app.getStack().filter((path) => path.endsWith('dda-portal'))).toHaveLength(1);
  });

  // The same page lives in two trees, so skipping has to continue the sign-up in one and return
  // home in the other.
  it.each([
    [SURVEY, openWithBill],
    ['/', openFromHome],
  ])('can be skipped, which goes to %s', async (next, open) => {
    const app = await open(PAGE);
    await press('do-this-later-button');
    await press('oa-portal-skip-verification-modal-primary-button');
    expect(app.getPath()).toBe(next);
  });
});
