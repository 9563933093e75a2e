/*
 * Runs reapply and step-up end to end in the rendered app against the test server. A phone number
 * picks the customer, `flags` turns step-up on, and `answers` replaces single server replies, also
 * in the middle of a test. Most checks look at the final path, since both flows share the
 * `/reapply` routes and differ in who is let in and where they are led. Others count the requests
 * sent.
 */
import { screen } from '@testing-library/react-native';

import { Screens } from '@qvo/navigation/types';
import { enter, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';

/**
 * Each number stands for a customer in a given state on the test server, so changing one changes
 * the starting point of its tests.
 */
const FORMER_RENTER = '9195550100';
const DENIED = '9195550101';
const WAITING_FOR_LANDLORD = '9195550102';
const PAID_OFF = '9195550121';
const STEPPING_UP = '9195550122';

const flags = { 'move-in-step-up-to-split-rent': true };
const STATUS = 'GET /account/onboarding/status';
const NUDGE = 'step-up-to-split-rent-settings-nudge';

/** Leaving reapply resets the cache, so the app loads again. */
const waitForReload = () => wait(2_000);

describe('reapply', () => {
  // An undefined phone means that nobody is signed in. Step-up is tried with its flag on, so the
  // flag cannot be what keeps the visitor out.
  it.each([
    ['is signed out', undefined, Screens.REAPPLY_INVITE_YOUR_PROPERTY, /^\/welcome/],
    ['is signed out', undefined, Screens.STEP_UP_INVITE_YOUR_PROPERTY, /^\/welcome/],
    [
      'has not signed up yet',
      '9195550199',
      Screens.REAPPLY_INVITE_YOUR_PROPERTY,
      /create-account$/,
    ],
  ])('is closed to somebody who %s (%s) and opens %s', async (_, phone, url, path) => {
    const app = await renderApp({ phone, url, flags });
    await waitForReload();

    expect(app.getPath()).toMatch(path);
    // Opening a deep link must not change anything on the server for a visitor who is turned away.
    expect(app.requestsTo('POST /biller/.+')).toEqual([]);
  });

  it('offers no new start after a blocking denial', async () => {
    const app = await renderApp({ phone: DENIED });
    await press('header-help');
    expect(app.getPath()).toBe('/reapply/denied');
    // The help menu is open at this point, so the missing option is really left out and not just
    // hidden behind a closed sheet.
    expect(screen.queryByTestId('reapply')).toBeNull();
  });

  it('starts over at the property search', async () => {
    const app = await renderApp({ phone: FORMER_RENTER, url: Screens.REAPPLY_DENIED });
    await press('header-help');
    await press('reapply');
    expect(app.getPath()).toBe('/reapply/property-search');
  });

  it('takes the invitation back on cancel, and stays at home', async () => {
    const app = await renderApp({ phone: WAITING_FOR_LANDLORD });
    await tap('Invite my property');
    await press('header-help');
    await press('cancel-reapply');
    await waitForReload();

    // One press sends one cancellation. The path check after it would fail if home still saw the
    // old status and redirected back.
    expect(app.sent('/biller/invite/cancel')).toHaveLength(1);
    expect(app.getPath()).toBe('/');
  });

  it('goes from the landlord’s confirmation to home, on its own routes', async () => {
    const app = await renderApp({ phone: WAITING_FOR_LANDLORD });
    await tap('Invite my property');
    // The landlord's side is played through the test server, which takes the number with its
    // country code: `+19195550102`.
    await app.flip('accept-as-landlord', { phone: `+1${WAITING_FOR_LANDLORD}` });
    // Nothing is pressed here. The waiting screen has to notice the confirmation and move on by
    // itself.
    await wait(6_000);
    expect(app.getPath()).toBe('/reapply/property-accept');

    await press('property-accept-cta');
    await tap('Continue');
    await tap('20');
    await tap('Continue');
    await press('confirm-schedule-accept-checkbox');
    await press('accept-membership-fee-checkbox');
    await press('confirm-schedule-submit');
    await press('ready-to-go-submit');
    await waitForReload();

    expect(app.getPath()).toBe('/');
    // The former connection stays in the list as canceled, and the new one is added after it.
    expect(app.person.connections.map(({ status }) => status)).toEqual(['CANCELED', 'ACTIVE']);
  });
});

describe('step-up', () => {
  // The first row leaves out `flags`. The second has them, so there it is the customer's own state
  // that leads home.
  it.each([
    ['while its flag is off', { phone: PAID_OFF }],
    ['for a customer who splits the rent already', { phone: '9195550130', flags }],
  ])('leads home %s', async (_, options) => {
    const app = await renderApp({ ...options, url: Screens.STEP_UP_PROPERTY_SEARCH });
    expect(app.getPath()).toBe('/');
  });

  it('starts with the move-in property, and leaves out the card step that has no screen', async () => {
    // Only the first step is complete. The next open one is `SETUP_PAYMENT_METHOD`, which has no
    // screen in this flow, so the customer should land on `ESTIMATE_RENT`, the rent amount.
    const steps = ['SELECT_PROPERTY', 'SETUP_PAYMENT_METHOD', 'ESTIMATE_RENT'].map(
      (step, index) => ({
        step,
        status: index === 0 ? 'COMPLETE' : 'NOT_STARTED',
      }),
    );
    const app = await renderApp({
      phone: PAID_OFF,
      flags,
      answers: { [STATUS]: { steps } },
      url: Screens.SETTINGS,
    });
    await press(NUDGE);
    await wait();

    // The property is not asked for again: the one request reuses the biller of the move-in
    // product.
    expect(app.sent('/biller/connect')).toMatchObject([{ usePrevProductBiller: true }]);
    expect(app.getPath()).toBe('/reapply/rent-amount');
  });

  it('asks for the steps again on a press, and says so when that fails too', async () => {
    // An `Error` as the answer makes the status request fail, so the press has no steps to start
    // with and must show a message.
    const app = await renderApp({
      phone: STEPPING_UP,
      flags,
      answers: { [STATUS]: new Error() },
      url: Screens.SETTINGS,
    });
    await press(NUDGE);
    expect(screen.getByText('Oops, we hit a snag.')).toBeOnTheScreen();

    // Without the override the test server gives its normal answer, so the same button now works
    // without a reload.
    delete app.answers[STATUS];
    await press(NUDGE);
    expect(app.getPath()).toBe('/reapply/rent-amount');
  });

  it('follows the server’s new list once a landlord has been chosen', async () => {
    const app = await renderApp({ phone: PAID_OFF, flags });
    const address = 'addressLine1=9 Oak Avenue&city=Raleigh&addressState=NC&zipCode=27601';
    await navigate(`${Screens.STEP_UP_P2P_INTRO}?${address}`);
    // Set only after the intro has opened, so the app still holds the earlier steps and has to
    // fetch this list after the press. The list has no credit check: once the rent is entered,
    // `P2P_PROPERTY_CONFIRMATION` is next, and its first screen is the approval.
    app.answers[STATUS] = {
      steps: [
        { step: 'SELECT_PROPERTY', status: 'COMPLETE' },
        { step: 'ESTIMATE_RENT', status: 'NOT_STARTED' },
        { step: 'P2P_PROPERTY_CONFIRMATION', status: 'NOT_STARTED' },
        { step: 'ACCEPT_OFFER', status: 'NOT_STARTED' },
      ],
    };
    await press('orva-anywhere-how-it-works-proceed-button');
    await enter('rent-amount-input', '1800');
    await press('rent-amount-submit-button');
    expect(app.getPath()).toBe('/reapply/approved');
  });

  // The first row has a changed rent of 240,000 cents, or $2,400, which the customer must see
  // before going on. In the second the changes cannot be read, so the app stays in settings
  // instead of skipping them.
  it.each([
    [
      'opens the changes first',
      { rentAmountChange: { id: 'rent', rentAmountCents: 240_000 } },
      '/reapply/property-accept',
    ],
    ['stays when they cannot be read', new Error(), Screens.SETTINGS],
  ])('of a landlord who answered while the app was closed %s', async (_, changes, path) => {
    const app = await renderApp({
      phone: STEPPING_UP,
      flags,
      url: Screens.SETTINGS,
      answers: { 'GET /account/*/unconfirmed-changes': changes },
      // Turns the latest connection into one with a landlord before the app starts. The customer
      // must have a connection with a biller, or this line throws.
      prepare: (person) => {
        person.connections.at(-1)!.billerConnection!.billerType = 'P2P';
      },
    });
    await press(NUDGE);
    expect(app.getPath()).toBe(path);
  });
});
