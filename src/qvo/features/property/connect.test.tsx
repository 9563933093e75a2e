/*
 * Runs the routes by which a renter's property gets connected through the rendered app: picking a
 * unit, confirming an address, matching it on a map, answering the rent portal question and taking
 * over the property of an earlier product. Tests script the server's answers, press by test ID,
 * then check the connect requests, the completed steps and the resulting route. `open` starts
 * right on an onboarding page, while `openInFlow` starts the app first and then navigates into one
 * of several flows. The answers stay changeable after opening, which is how a lost response comes
 * back for a retry.
 */
import { act, screen } from '@testing-library/react-native';

import { router } from '@qvo/navigation/router';
import { OrvaError } from '@qvo/providers/api/errors';
import { breakAnalytics, MOVE_IN, offline, renderOnboarding } from '@qvo/testing/onboarding';
import {
  enter,
  navigate,
  leaveForFourMinutes,
  press,
  pressHardwareBack,
  pressTwice,
  wait,
  type Options,
} from '@qvo/testing/renderApp';
import { slowly, type Answers } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

/**
 * The phone number selects the account a test runs with, and thereby what the renter already has.
 */
const WITHOUT_PROPERTY = '9195550131';
const PAID_OFF_LOAN = '9195550121';
const STEP_UP_ON = { 'move-in-step-up-to-split-rent': true };

/**
 * Used bare to list the requests that were sent; as a key for an answer it needs the method in
 * front, as in NO_MATCH.
 */
const CONNECT = '/biller/connect';
const PROPERTY = 'GET /biller/properties/101';
const UNITS = `${PROPERTY}/units`;
/**
 * The request succeeds but reports no match. That leads to the sheet offering an account review,
 * whereas a request that fails gives the generic error.
 */
const NO_MATCH = { [`POST ${CONNECT}`]: { matchStatus: 'FAILED' } };
const RENT_AMOUNT = '/onboarding/rent-amount';
/**
 * An answer from the server, unlike `offline`, where none arrives. For the units and the map
 * lookup the difference decides the outcome: after a refusal the renter goes on by hand, after a
 * loss they are asked to retry.
 */
const refusal = new OrvaError({ code: 'Y60001', message: '' });

/**
 * The address of property 101 in the form in which a connect request carries it.
 */
const maple = {
  addressLine1: '120 Maple Street',
  addressLine2: '',
  city: 'Austin',
  state: 'TX',
  zipCode: '78701',
};

/**
 * The options are spread last, so a test can replace the phone number as well as add answers,
 * flags or storage.
 */
const open = (path: string, options?: Options) =>
  renderOnboarding({ phone: WITHOUT_PROPERTY, url: `/onboarding/${path}`, ...options });

/**
 * Each flow needs an account in a fitting state. The route groups in parentheses tell apart flows
 * that share a path: `/reapply/(step-up)/x` shows up as `/reapply/x`.
 */
const FLOWS = {
  onboarding: { phone: WITHOUT_PROPERTY, root: '/onboarding' },
  reapply: { phone: '9195550100', root: '/reapply/(reapply)' },
  relink: { phone: '9195550110', root: '/relink' },
  'step-up': { phone: PAID_OFF_LOAN, root: '/reapply/(step-up)', storage: MOVE_IN },
};

/**
 * `url` is where the app starts and `path`, relative to the root of the flow, is where it goes
 * next. The start screen therefore lies beneath the page, which matters to the tests that look at
 * the stack.
 */
async function openInFlow(flow: keyof typeof FLOWS, path: string, answers?: Answers, url?: string) {
  const { root, ...options } = FLOWS[flow];
  const app = await renderOnboarding({ ...options, url, flags: STEP_UP_ON, answers });
  await navigate(`${root}/${path}`);
  return app;
}

describe('choosing a unit', () => {
  const PAGE = 'unit-selection?property=101';
  const CONTINUE = 'biller-connect-unit-selection-footer-primary-button';
  const FIELD = 'property-locator-input';

  // The choice must not depend on the visible rows: the filter `B` leaves 1B on screen, yet 1A is
  // what reaches the next page, label included.
  it('keeps the chosen unit while the filter hides it', async () => {
    const app = await open(PAGE);
    expect(screen.getByTestId(CONTINUE)).toBeDisabled();
    await press('unit-selection-item-0');
    await enter(FIELD, 'B', 900);
    expect(screen.queryByText('Unit 1A')).toBeNull();
    expect(screen.getByText('Unit 1B')).toBeOnTheScreen();
    await press(CONTINUE);
    expect(app.getUrl()).toBe('/onboarding/confirm-address?property=101&unit=1A&label=Unit 1A');
  });

  it.each([
    ['there are none', []],
    ['the server refuses them', refusal],
  ])('takes the typed unit when %s', async (_, units) => {
    // The slash in the typed unit is encoded in the request path, so that it stays one segment.
    // The next page gets `4/b` and no label.
    const answers = { [UNITS]: units, [`${UNITS}/4%2Fb`]: { unit: '4/b' } };
    const app = await open(PAGE, { answers });
    await enter(FIELD, '4/B');
    await press(CONTINUE);
    expect(app.getUrl()).toBe('/onboarding/confirm-address?property=101&unit=4/b');
  });

  // A lost list says nothing about whether the property has units, so the field for typing one
  // must not appear.
  it('does not take the units for none when they are lost', async () => {
    const app = await open(PAGE, { answers: { [UNITS]: offline } });
    expect(screen.queryByTestId(FIELD)).toBeNull();
    // Removing the override brings back the regular answer for the retry.
    delete app.answers[UNITS];
    await press('not-loaded-retry');
    expect(screen.getByText('Unit 1A')).toBeOnTheScreen();
  });

  it('keeps the page while the units refetch', async () => {
    const app = await open(PAGE);
    await enter(FIELD, '1');
    // Set after the first load, so only the refetch is slow. If the page gave way to a loading
    // state meanwhile, the typed text would be gone.
    app.answers[UNITS] = slowly(3_000);
    await leaveForFourMinutes();
    expect(screen.getByTestId(FIELD)).toHaveProp('value', '1');
  });

  it('shows the page without a property that fails to load', async () => {
    await open(`${PAGE}&withPrefillData=true`, { answers: { [PROPERTY]: offline } });
    expect(screen.getByText(/Great news Sam/)).toBeOnTheScreen();
    expect(screen.queryByTestId('biller-connect-unit-selection-selected-address')).toBeNull();
  });

  // Without the confirmation page, unit selection has to send the request and complete the step
  // itself. The category comes from the stored move-in state.
  it('connects a move-in right away when the confirmation is switched off', async () => {
    const flags = { 'move-in-confirm-address-bypass': true };
    const app = await open(PAGE, { storage: MOVE_IN, flags });
    await press('unit-selection-item-1');
    await press(CONTINUE);
    expect(app.sent(CONNECT)).toMatchObject([{ unit: '1B', categoryType: 'MOVE_IN' }]);
    expect(app.getCompletedSteps()).toEqual(['SELECT_PROPERTY']);
  });
});

describe('confirming the address', () => {
  const PAGE = 'confirm-address?property=101&unit=1B&label=Unit 1B';
  const CONFIRM = 'biller-connect-confirm-address-button';
  const INTRO = 'orva-anywhere-intro?isInNetwork=true&property=104';

  // Falls back to an empty object when nothing is stored, so a missing entry shows up as a failed
  // comparison.
  const getRememberedLine = async () =>
    JSON.parse((await persistentStorage.getItem(PersistKey.PERSISTED_ADDRESS_LINE)) ?? '{}');

  it('connects once for two presses, then goes to the next step', async () => {
    const app = await open(PAGE);
    expect(screen.getByText('120 Maple Street, Unit 1B')).toBeOnTheScreen();
    await pressTwice(CONFIRM);
    // Comparing the whole list proves that the second press sent nothing. `addressLine2` follows
    // the spread because the unit's own line has to win over the empty one of the property.
    expect(app.sent(CONNECT)).toEqual([
      {
        billerId: 9101,
        billerPublicId: 'property-101',
        unit: '1B',
        ...maple,
        addressLine2: 'Unit 1B',
        categoryType: 'SPLIT_RENT',
      },
    ]);
    expect(app.getCompletedSteps()).toEqual(['SELECT_PROPERTY']);
    expect(app.getPath()).toBe(RENT_AMOUNT);
    expect(await getRememberedLine()).toEqual({ addressLine1: '120 Maple Street', unit: '1B' });
    expect(app.events('biller_connection_start')).toHaveLength(1);
    expect(app.events('biller_connection_success')).toHaveLength(1);
  });

  it('waits for a property that was lost', async () => {
    const app = await open(PAGE, { answers: { [PROPERTY]: offline } });
    expect(screen.queryByTestId(CONFIRM)).toBeNull();
    delete app.answers[PROPERTY];
    await press('not-loaded-retry');
    expect(screen.getByTestId(CONFIRM)).toBeEnabled();
  });

  it('sends the address of the property for a unit whose own is incomplete', async () => {
    // Only the street line is present, so the unit's address is dropped as a whole: `Somewhere` is
    // not mixed with the city of the property. The remembered unit is then empty.
    const unit = { unit: '1B', address: { addressLine1: 'Somewhere' } };
    const app = await open(PAGE, { answers: { [`${UNITS}/1B`]: unit } });
    await press(CONFIRM);
    expect(app.sent(CONNECT)).toMatchObject([{ unit: '1B', ...maple }]);
    expect(await getRememberedLine()).toEqual({ addressLine1: '120 Maple Street', unit: '' });
  });

  // The press is kept and not lost: nothing is sent while the unit loads, and one request follows
  // by itself once the unit's address line is known.
  it('waits for a unit that is still loading', async () => {
    const app = await open(PAGE, { answers: { [`${UNITS}/1B`]: slowly(3_000) } });
    await press(CONFIRM);
    expect(app.sent(CONNECT)).toHaveLength(0);
    await wait(3_000);
    expect(app.sent(CONNECT)).toMatchObject([{ addressLine2: 'Unit 1B' }]);
  });

  it('is not stopped by failing analytics', async () => {
    const app = await open(PAGE);
    // Broken only after the page is open, so that the failure hits the events of the connection,
    // and restored before the checks.
    const analytics = breakAnalytics();
    await press(CONFIRM);
    analytics.mockRestore();
    expect(app.getPath()).toBe(RENT_AMOUNT);
    expect(screen.queryByTestId('generic-error-modal')).toBeNull();
  });

  // The account refetches on the way, which hides a prefilled page for a moment.
  it.each(['', '&withPrefillData=true'])(
    'sends a renter the property does not know to their account (%p)',
    async (more) => {
      const app = await open(PAGE + more, { answers: NO_MATCH });
      await press(CONFIRM);
      expect(app.getCompletedSteps()).toEqual([]);
      await press('onboarding-bill-connect-failed-modal-primary-button');
      // `replace` changes the first match only, turning `confirm-address` into `confirm-account`.
      // The parameters must arrive unchanged, the prefill flag included.
      expect(app.getUrl()).toBe(`/onboarding/${PAGE.replace('address', 'account')}${more}`);
    },
  );

  // These flows leave for the settings and take nothing along: the stack holds the account page
  // alone, whatever was open before. Back then has no screen to return to and has to lead to the
  // list of settings, and from there to the home screen.
  it.each([
    ['relink', PAGE, CONFIRM, '/'],
    ['relink', PAGE, CONFIRM, '/relink/property-search'],
    ['reapply', PAGE, CONFIRM, '/'],
    ['step-up', INTRO, 'orva-anywhere-intro-apply-button', '/'],
  ] as const)(
    'leaves %s at %s for the account, whose Back leads to the list of settings',
    async (flow, path, button, url) => {
      const app = await openInFlow(flow, path, NO_MATCH, url);
      await press(button);
      await press('onboarding-bill-connect-failed-modal-primary-button');
      expect(app.getStack()).toEqual(['/settings/account']);
      await pressHardwareBack();
      expect(app.getStack()).toEqual(['/settings']);
      await pressHardwareBack();
      expect(app.getStack()).toEqual(['/']);
    },
  );

  // The same error has two meanings. While creating a connection it is a failure; while updating
  // one it leads to the sheet that reports the property as updated. Either way a failure event is
  // recorded and no step is completed.
  it.each([
    ['onboarding', 'create', 'generic-error-modal'],
    ['step-up', 'create', 'generic-error-modal'],
    ['relink', 'update', 'property-updated-modal'],
  ] as const)('reports a property that is already connected: %s', async (flow, operation, id) => {
    const answers = { [`POST ${CONNECT}`]: new OrvaError({ code: 'Y60004', message: '' }) };
    const app = await openInFlow(flow, PAGE, answers);
    await press(CONFIRM);
    expect(screen.getByTestId(id)).toBeOnTheScreen();
    expect(app.events('biller_connection_fail')).toMatchObject([{ flow, operation }]);
    expect(app.getCompletedSteps()).toEqual([]);
  });

  // A refused property and a missing one end alike: the page opens, Confirm is disabled and the
  // link still leads to the search.
  it.each([
    ['a property that is refused', PAGE],
    ['no property', 'confirm-address'],
  ])('offers another search without an address to confirm: %s', async (_, path) => {
    const app = await open(path, { answers: { [PROPERTY]: refusal } });
    expect(screen.getByTestId(CONFIRM)).toBeDisabled();
    await press('incorrect-address-link');
    expect(app.getPath()).toBe('/onboarding/property-search');
  });
});

describe('confirming the address on the map', () => {
  const PAGE =
    'confirm-address-map?addressLine1=120 Maple Street&city=Austin&addressState=TX&postalCode=78701';
  const MATCH = 'GET /biller/properties/match';
  const CONTINUE = 'confirm-address-map-continue-button';
  const SHEET = 'confirm-address-map-unit-sheet';

  // Picks the second unit, 1B in these tests, and confirms it. The last press is essential, as a
  // unit that is only marked in the sheet does not count.
  const chooseUnit = async () => {
    await press('confirm-address-map-unit-selector');
    await press('confirm-address-map-unit-item-1');
    await press(`${SHEET}-primary-button`);
  };

  it('connects the matched property once a unit is confirmed', async () => {
    // The last entry repeats unit 1A under another label. The first one wins, so the sheet lists
    // three units and index 2 is 2A.
    const units = [
      ...['1A', '1B', '2A'].map((unit) => ({ unit, label: `Unit ${unit}` })),
      { unit: '1A', label: 'Unit 1A again' },
    ];
    const app = await open(PAGE, { answers: { [UNITS]: units } });
    expect(screen.getByText('30.2672, -97.7431')).toBeOnTheScreen();
    await press('confirm-address-map-unit-selector');
    expect(screen.queryByText('Unit 1A again')).toBeNull();
    await press('confirm-address-map-unit-item-2');
    // Leaving the sheet by its secondary button drops the marked unit, so Continue stays disabled.
    await press(`${SHEET}-secondary-button`);
    expect(screen.getByTestId(CONTINUE)).toBeDisabled();

    await chooseUnit();
    await press(CONTINUE);
    expect(app.sent(CONNECT)).toMatchObject([{ unit: '1B', billerId: 9101 }]);
    expect(app.events('confirm_address_map_property_matched')).toHaveLength(1);
  });

  it('works again after going back, or when no next screen opens', async () => {
    const app = await open(PAGE);
    await chooseUnit();
    await press(CONTINUE);
    expect(app.getPath()).toBe(RENT_AMOUNT);
    act(() => router.back());
    await wait();

    // Makes the navigation a no-op: the connection succeeds, but the page stays in place. It hides
    // its button for the time being and must offer it again by itself, or the renter would be
    // stuck.
    const push = jest.spyOn(router, 'push').mockImplementation(() => {});
    await press(CONTINUE);
    push.mockRestore();
    expect(screen.queryByTestId(CONTINUE)).toBeNull();
    await wait(2_500);
    expect(screen.getByTestId(CONTINUE)).toBeEnabled();
  });

  // The hash would cut off the rest of the query if it were not encoded, so this unit also checks
  // how the URL is built.
  it('passes the typed unit to the account page when the connection does not match', async () => {
    const app = await open(PAGE, { answers: { [UNITS]: [], ...NO_MATCH } });
    await enter('confirm-address-map-unit-input', '#12');
    await press(CONTINUE);
    expect(app.sent(CONNECT)).toMatchObject([{ unit: '#12' }]);
    await press('confirm-address-map-cant-connect-modal-primary-button');
    expect(app.getUrl()).toBe('/onboarding/confirm-account?property=101&unit=#12');
  });

  // A lost lookup must not be taken for an unknown address, which would send the renter to the
  // portal question.
  it('looks the address up again when the result was lost', async () => {
    const app = await open(PAGE, { answers: { [MATCH]: offline } });
    expect(screen.queryByTestId(CONTINUE)).toBeNull();
    delete app.answers[MATCH];
    await press('not-loaded-retry');
    await chooseUnit();
    await press(CONTINUE);
    expect(app.sent(CONNECT)).toMatchObject([{ unit: '1B', billerId: 9101 }]);
  });

  // The address as handed on: the typed unit 7 has become the second line, and `postalCode` of the
  // map page is now called `zipCode`.
  const ADDRESS =
    'addressLine1=120 Maple Street&addressLine2=7&city=Austin&addressState=TX&zipCode=78701';
  // Three results after which nothing may be connected yet. A matched property that is paid in its
  // portal passes on its ID, while an unknown address and a refused lookup pass on the address
  // itself. The experiment changes which question page opens, not what it receives.
  it.each([
    [
      'a property that is paid in its portal',
      { matched: true, billerPropertyId: '104' },
      {},
      '/onboarding/orva-anywhere-intro?isInNetwork=true&property=104',
    ],
    [
      'an unknown address',
      { matched: false },
      {},
      `/onboarding/orva-anywhere-portal-question?${ADDRESS}`,
    ],
    [
      'a refused lookup',
      refusal,
      { 'orva-anywhere-question-page-v-2': 'Treatment' },
      `/onboarding/orva-anywhere-portal-question-v2?${ADDRESS}`,
    ],
  ])('continues with %s', async (_, match, experiments, url) => {
    const app = await open(PAGE, { answers: { [MATCH]: match }, experiments });
    await enter('confirm-address-map-unit-input', '7');
    await press(CONTINUE);
    expect(app.getUrl()).toBe(url);
    expect(app.sent(CONNECT)).toHaveLength(0);
  });
});

describe('the rent portal question', () => {
  const PAGE = 'orva-anywhere-portal-question';
  // Serves as input and as expected output, so a parameter lost or renamed between the pages fails
  // the test.
  const ADDRESS =
    'addressLine1=9 Elm Street&addressLine2=4&city=Reno&addressState=NV&zipCode=89501';
  const PAY_SHEET = 'p2p-intro-pay-option-modal';

  it.each([
    ['yes', 'orva-anywhere-intro'],
    ['no', 'p2p-intro'],
  ])('passes the address on after %s', async (option, next) => {
    const app = await open(`${PAGE}?${ADDRESS}`);
    expect(screen.getByTestId(`${PAGE}-footer-button`)).toBeDisabled();
    await press(`${PAGE}-single-select-${option}`);
    await press(`${PAGE}-footer-button`);
    expect(app.getUrl()).toBe(`/onboarding/${next}?${ADDRESS}`);
  });

  // Choosing P2P in the sheet opens the intro in three flows, while step-up stays on the question
  // page.
  it.each([
    ['onboarding', '/onboarding/p2p-intro'],
    ['reapply', '/reapply/p2p-intro'],
    ['relink', '/relink/p2p-intro'],
    ['step-up', `/reapply/${PAGE}`],
  ] as const)('offers the ways to pay to a renter who is not sure: %s', async (flow, path) => {
    const app = await openInFlow(flow, `${PAGE}?${ADDRESS}`);
    await press(`${PAGE}-not-sure-link`);
    expect(screen.getByTestId(`${PAY_SHEET}-cta`)).toBeDisabled();
    await press(`${PAY_SHEET}-P2P`);
    await press(`${PAY_SHEET}-cta`);
    expect(app.getPath()).toBe(path);
    // The event carries `NOT_SURE` although P2P was picked in the sheet.
    expect(app.events('pay_options_clicked')).toMatchObject([
      { flow, current_pay_option: 'NOT_SURE' },
    ]);
  });

  describe('when the intro is skipped', () => {
    const YES = `${PAGE}-v2-yes-continue`;
    const KEY = PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY;
    // Stores an empty draft first, so the tests can tell a removed entry, which reads as null,
    // from one that was kept.
    const openQuestion = (params: string, answers?: Answers) =>
      open(`${PAGE}-v2?${params}`, {
        experiments: { 'onboarding-orva-anywhere-cfu': 'no-path-to-cfu' },
        storage: { [KEY]: '{}' },
        answers,
      });

    it('connects the address as it was typed, once for two presses', async () => {
      // `R%2541` decodes to `R%41`. Decoding it a second time would give `RA`, so the expected
      // name proves that it happens just once.
      const app = await openQuestion(`${ADDRESS}&propertyName=R%2541`);
      await pressTwice(YES);
      expect(app.sent(CONNECT)).toEqual([
        {
          billerPublicId: expect.stringMatching(/^.{17}$/),
          addressLine1: '9 Elm Street',
          addressLine2: '4',
          city: 'Reno',
          state: 'NV',
          zipCode: '89501',
          propertyName: 'R%41',
        },
      ]);
      expect(app.getCompletedSteps()).toEqual(['SELECT_PROPERTY']);
      expect(await persistentStorage.getItem(KEY)).toBeNull();
    });

    // The number is how many connect requests are expected: without an address none is sent, and
    // the renter sees the generic error at once. In all three cases the draft and the button must
    // survive, so that another attempt is possible.
    it.each([
      ['no match', ADDRESS, NO_MATCH, 1, 'onboarding-bill-connect-failed-modal'],
      ['a failure', ADDRESS, { [`POST ${CONNECT}`]: offline }, 1, 'generic-error-modal'],
      ['no address', '', {}, 0, 'generic-error-modal'],
    ])('stays and keeps the address after %s', async (_, address, answers, requests, sheet) => {
      const app = await openQuestion(address, answers);
      await press(YES);
      expect(screen.getByTestId(sheet)).toBeOnTheScreen();
      expect(app.sent(CONNECT)).toHaveLength(requests);
      expect(app.getCompletedSteps()).toEqual([]);
      expect(await persistentStorage.getItem(KEY)).toBe('{}');
      expect(screen.getByTestId(YES)).toBeEnabled();
    });
  });
});

describe('the property of a previous product', () => {
  const PAGE = 'previous-biller-check';
  const RESUME = '/onboarding/resume-onboarding';
  const storage = { [PersistKey.CATEGORY_TYPE_OVERRIDE]: 'SPLIT_RENT' };

  it('is taken over, and the check leaves the stack', async () => {
    const app = await open(PAGE, { phone: PAID_OFF_LOAN, flags: STEP_UP_ON, storage });
    await wait(5_000);
    // The request names no property and no address; it asks for the one of the previous product
    // and states both categories.
    expect(app.sent(CONNECT)).toEqual([
      { usePrevProductBiller: true, categoryType: 'SPLIT_RENT', upsellFromCategoryType: 'MOVE_IN' },
    ]);
    expect(app.getCompletedSteps()).toEqual(['SELECT_PROPERTY']);
    // A single entry means that Back cannot return to the check and start it again.
    expect(app.getStack()).toEqual([RENT_AMOUNT]);
  });

  // In the first two cases there is nothing to take over, so no request may be sent. In the last
  // two one is sent and fails to connect. The sign-up then goes on where it stands, at the search
  // or at the rent amount.
  it.each([
    ['there was none', WITHOUT_PROPERTY, {}, 0, '/onboarding/property-search'],
    ['a sign-up has begun with it', '9195550122', {}, 0, RENT_AMOUNT],
    ['it does not match', PAID_OFF_LOAN, NO_MATCH, 1, '/onboarding/property-search'],
    [
      'the request fails',
      PAID_OFF_LOAN,
      { [`POST ${CONNECT}`]: offline },
      1,
      '/onboarding/property-search',
    ],
  ])('resumes the sign-up when %s', async (_, phone, answers, requests, path) => {
    const app = await open(PAGE, { phone, answers, flags: STEP_UP_ON, storage });
    await wait(2_500);
    expect(app.sent(CONNECT)).toHaveLength(requests);
    expect(app.getStack()).toEqual([path]);
  });

  it('is asked for once, and the check never stays on screen', async () => {
    const answers = { [`POST ${CONNECT}`]: slowly(3_000) };
    const app = await open(PAGE, { phone: '9195550123', answers, flags: STEP_UP_ON, storage });
    // Keeps the check from leaving by itself, so that the renter can go to another page during the
    // slow request and come back after it is done.
    const replace = jest.spyOn(router, 'replace').mockImplementation(() => {});
    await navigate('/onboarding/p2p-intro');
    await wait(3_000);
    act(() => router.back());
    await wait();
    replace.mockRestore();
    await wait(2_500);
    // Returning must not send the request again. As soon as `replace` works again, the check has
    // to move on without a press.
    expect(app.sent(CONNECT)).toHaveLength(1);
    expect(app.getPath()).toBe(RESUME);
  });

  it.each([
    [`/onboarding/${PAGE}`, storage, RESUME],
    [`/reapply/(step-up)/${PAGE}`, MOVE_IN, '/'],
  ])('is left alone at %s when step-up is off', async (url, stored, path) => {
    // No flags are passed, which leaves step-up off. The check then steps aside without a request:
    // to resuming the sign-up in onboarding, to the home screen in the other flow.
    const app = await renderOnboarding({ phone: PAID_OFF_LOAN, url, storage: stored });
    expect(app.getPath()).toBe(path);
    expect(app.sent(CONNECT)).toHaveLength(0);
  });
});
