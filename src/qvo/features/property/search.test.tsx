/*
 * Follows a renter from finding a property to the next screen: by search field, autocomplete,
 * address form, or prefilled data. `open` starts the app on an onboarding path, and `answers`,
 * keyed by method and path, replaces single server replies. Timing is part of many tests: the
 * number given to `enter` is the pause after typing, chosen to be too short or long enough for a
 * request. Results are read from the route, the recorded requests and the analytics calls.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { recordedCalls } from '@qvo/analytics/recorder';
import { router } from '@qvo/navigation/router';
import { getGetEmbedResidentPrefillQueryKey } from '@qvo/providers/api/codegen/billers/billers';
import { OrvaError } from '@qvo/providers/api/errors';
import { queryClient } from '@qvo/providers/api/queryClient';
import { location } from '@qvo/services/location/location';
import { MOVE_IN, offline, renderOnboarding } from '@qvo/testing/onboarding';
import { enter, navigate, press, wait, type Options } from '@qvo/testing/renderApp';
import { slowly } from '@qvo/testing/server';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

const WITHOUT_PROPERTY = '9195550131';
const MAY_RELINK = '9195550110';
const SEARCH = 'GET /biller/properties/search';

/**
 * The options are spread last, so a test can replace the phone or the url as well.
 */
const open = (path: string, options?: Options) =>
  renderOnboarding({ phone: WITHOUT_PROPERTY, url: `/onboarding/${path}`, ...options });

/**
 * Keeps the order of logging. The prefix leaves out unrelated events, which would break the exact
 * comparisons.
 */
const getEventNames = (prefix: string) =>
  recordedCalls('amplitude')
    .map(({ args }) => String(args[0]))
    .filter((name) => name.startsWith(prefix));

describe('searching by name or address', () => {
  const FIELD = 'property-locator-input';
  // A pause of 900 is enough for a search, while the first test shows that 400 after a single
  // letter is not.
  const search = (text: string) => enter(FIELD, text, 900);

  it('searches for what was typed last, once the typing has paused', async () => {
    const app = await open('property-search');
    // The letter is replaced before its pause is over, and an empty field searches for nothing, so
    // no request goes out.
    await enter(FIELD, 'M', 400);
    await search('');
    expect(app.requestsTo(SEARCH)).toHaveLength(0);
    await enter(FIELD, 'M', 400);
    await search('Ma');
    // An array must also match in length here, so 'M' was not searched on the way to 'Ma'. The
    // term is sent in lower case.
    expect(app.requestsTo(SEARCH)).toMatchObject([
      { query: { search_term: 'ma', categoryType: 'SPLIT_RENT' } },
    ]);
    expect(screen.getByText('120 Maple Street')).toBeOnTheScreen();
    // Clearing the field has to remove the results within 100, well before a new search would be
    // due.
    await enter(FIELD, '', 100);
    expect(screen.queryByText('120 Maple Street')).toBeNull();
  });

  // Property 104 appears twice: the same choice leads to the intro in a normal sign-up and to the
  // waitlist with the move-in storage.
  it.each([
    ['maple', {}, '/onboarding/unit-selection?property=101'],
    ['riverside', {}, '/onboarding/orva-anywhere-intro?isInNetwork=true&property=104'],
    ['riverside', MOVE_IN, '/move-in/waitlist?isInNetwork=true&property=104'],
  ])('navigates by how the property is paid: %s %j', async (term, storage, url) => {
    const app = await open('property-search', { storage });
    await search(term);
    await press('property-search-item-0');
    expect(app.getUrl()).toBe(url);
  });

  it('reports a failed search, which typing the same again repeats', async () => {
    const app = await renderOnboarding({ phone: MAY_RELINK, answers: { [SEARCH]: offline } });
    await navigate('/relink/property-search');
    expect(screen.getByText('Update your property')).toBeOnTheScreen();
    await search('m');
    expect(screen.getByText(/hit a snag/)).toBeOnTheScreen();
    // Takes the failing reply away, so that the next request can succeed.
    delete app.answers[SEARCH];
    // 'ma' is left again after 100, so the field returns to the very term that failed. It must be
    // asked for again instead of showing the old error.
    await enter(FIELD, 'ma', 100);
    await enter(FIELD, 'm', 400);
    expect(screen.getByTestId('property-search-item-0')).toBeOnTheScreen();
    await search('nowhere');
    expect(screen.getByText(/No results found/)).toBeOnTheScreen();
  });

  it('starts over each time the renter comes back for another property', async () => {
    await open('property-search');
    const params = { shouldResetForm: 'true' };
    // Two rounds are needed because `shouldResetForm` is 'true' both times: the second reset must
    // work although the param's value is the same. `dismissTo` returns to the search screen
    // already in the stack, whose field would otherwise keep its text.
    for (const term of ['map', 'maple']) {
      await search(term);
      await press('property-search-item-0');
      act(() => router.dismissTo({ pathname: '/onboarding/property-search', params }));
      await wait();
      expect(screen.getByTestId(FIELD).props.value).toBe('');
    }
  });

  it('searches near the device once that is allowed', async () => {
    const app = await open('property-search');
    await press('location-improve-link');
    expect(screen.queryByTestId('location-improve-link')).toBeNull();
    await search('m');
    // Query values are compared as strings, hence the quoted coordinates.
    expect(app.requestsTo(SEARCH)).toMatchObject([{ query: { lat: '30.2672', lng: '-97.7431' } }]);
    expect(recordedCalls('amplitude').at(-1)?.args[1]).toMatchObject({ locationEnabled: true });
  });

  it('points to the settings when the device refuses', async () => {
    const refused = { granted: false, canAskAgain: false };
    // The device may still be asked at first, and refuses for good once it is: `canAskAgain` goes
    // from true to false. The alert therefore belongs to the press on the link.
    jest.spyOn(location, 'getPermission').mockResolvedValue({ ...refused, canAskAgain: true });
    jest.spyOn(location, 'requestPermission').mockResolvedValue(refused);
    await open('property-search');
    await press('location-improve-link');
    expect(recordedCalls('alert')).toHaveLength(1);
    expect(screen.queryByTestId('location-improve-link')).toBeNull();
  });
});

describe('address autocomplete', () => {
  const INPUT = 'address-search-input';
  const openSearch = () =>
    open('property-search', { flags: { 'onboarding-address-autocomplete': true } });

  it('searches from three characters on, and clears the results below that', async () => {
    const app = await openSearch();
    // Two characters are too few, and '120' is cut back to '12' after only 200, so none of the
    // three entries sends a request.
    await enter(INPUT, '12');
    await enter(INPUT, '120', 200);
    await enter(INPUT, '12');
    expect(app.requestsTo(SEARCH)).toHaveLength(0);
    await enter(INPUT, '120 M');
    expect(app.requestsTo(SEARCH)).toMatchObject([{ query: { search_term: '120 m' } }]);
    expect(screen.getByTestId('address-search-item-0')).toBeOnTheScreen();
    // Dropping below three characters clears the list within 100.
    await enter(INPUT, '12', 100);
    expect(screen.queryByTestId('address-search-item-0')).toBeNull();
    await enter(INPUT, '129', 200);
    // Six entries were made in this test, but the typing is logged once.
    expect(app.events('address_search_input_typed')).toHaveLength(1);
  });

  it('hands the chosen address to the map', async () => {
    const app = await openSearch();
    await enter(INPUT, '120 M');
    await press('address-search-item-0');
    // The map takes the zip code as `postalCode`, unlike the address form, which passes `zipCode`.
    expect(app.getUrl()).toBe(
      '/onboarding/confirm-address-map?addressLine1=120 Maple Street&city=Austin&addressState=TX&postalCode=78701',
    );
    // The event counts from one, so the row with test id 0 is reported as 1.
    expect(app.events('address_search_result_selected')).toMatchObject([
      { flow: 'onboarding', selected_index: 1 },
    ]);
  });

  it('offers the address form when nothing was found', async () => {
    const app = await openSearch();
    await enter(INPUT, 'nowhere');
    await press('address-search-no-results-enter-button');
    expect(app.getPath()).toBe('/onboarding/orva-anywhere-address-entry');
  });
});

describe('the address form', () => {
  const NEXT = '/onboarding/orva-anywhere-portal-question';
  const CONTINUE = 'orva-anywhere-address-entry-continue-button';
  const SUGGEST = 'GET /biller/suggest-address';
  const KEY = PersistKey.ORVA_VOZEZARE_ADDRESS_ENTRY;
  // The server suggests '9 Elm Street' for this line, which makes the two versions distinguishable
  // below.
  const address = {
    addressLine1: '9 Elm St',
    addressLine2: '',
    city: 'Reno',
    state: 'NV',
    zipCode: '89501',
    propertyName: '',
  };
  // The draft is in storage before the form opens. A `storage` in the options would replace it
  // entirely.
  const openForm = (stored: object, options?: Options) =>
    open('orva-anywhere-address-entry', { storage: { [KEY]: JSON.stringify(stored) }, ...options });

  it('takes an address field by field, in the order of the keyboard', async () => {
    // A draft with a number and a null where text belongs must not keep the form from opening.
    const app = await openForm({ addressLine1: 9, city: null });
    // `%` and `#` have a meaning of their own in URLs, so this line shows that the text gets
    // through the route unchanged.
    await enter('address-line1-input', '100% Main, #4');
    await enter('city-input', 'Reno');
    // Submitting the city opens the state sheet, on which the next two presses rely.
    fireEvent(screen.getByTestId('city-input'), 'submitEditing');
    await press('state-selection-modal-states-list-item-NV');
    await press('state-selection-modal-primary-button');
    await enter('zip-code-input', '8950');
    // Leaving the field brings up the error for the four digits. Until the code is valid, no
    // suggestion is requested either.
    fireEvent(screen.getByTestId('zip-code-input'), 'blur');
    await wait();
    expect(screen.getByText('Please enter a valid zip code')).toBeOnTheScreen();
    expect(screen.getByTestId(CONTINUE)).toBeDisabled();
    expect(app.requestsTo(SUGGEST)).toHaveLength(0);
    await enter('zip-code-input', '89501');
    await press(CONTINUE);
    expect(app.getUrl()).toBe(
      `${NEXT}?addressLine1=100% Main, #4&addressLine2=&city=Reno&zipCode=89501&propertyName=&addressState=NV`,
    );
    // The stored draft keeps the name `state`, while the route calls it `addressState`.
    expect(JSON.parse((await persistentStorage.getItem(KEY)) ?? '')).toMatchObject({
      addressLine1: '100% Main, #4',
      state: 'NV',
    });
  });

  it('continues without a suggestion, but not before its request has failed', async () => {
    // setTimeout hands its third argument to the callback, so the promise resolves to `offline`
    // after three seconds.
    const failLate = () => new Promise((resolve) => setTimeout(resolve, 3_000, offline));
    const app = await openForm(address, { answers: { [SUGGEST]: failLate } });
    // The address is complete, so it is the open request that blocks the button.
    expect(screen.getByTestId(CONTINUE)).toBeDisabled();
    await wait(3_000);
    await press(CONTINUE);
    expect(app.getPath()).toBe(NEXT);
  });

  it.each([
    ['suggested', '9 Elm Street'],
    ['original', '9 Elm St'],
  ])('continues with the %s address', async (choice, line) => {
    const app = await openForm(address);
    await press(CONTINUE);
    expect(screen.getByText('9 Elm Street')).toBeOnTheScreen();
    await press(`confirm-suggested-address-modal-use-${choice}-address-button`);
    // The `&` ends the value; without it '9 Elm St' would also be found in '9 Elm Street'.
    expect(app.getUrl()).toContain(`addressLine1=${line}&`);
    // The modal event is logged on opening and on closing, with the choice in between. Only the
    // last three names count, as earlier ones may share the prefix.
    expect(getEventNames('rent_portal_address_').slice(-3)).toEqual([
      'rent_portal_address_modal_clicked',
      `rent_portal_address_${choice}_clicked`,
      'rent_portal_address_modal_clicked',
    ]);
    expect(app.events('rent_portal_address_modal_clicked')).toMatchObject([
      { opened: true, flow: 'onboarding' },
      { opened: false, flow: 'onboarding' },
    ]);
  });
});

describe('the prefill decides where the search starts', () => {
  const PREFILL = 'GET /biller/prefill';
  const START = 'prefills_get_match_resident';

  // Success is logged as soon as there is a property, even with an empty unit, which then adds its
  // own failure. A reply without `propertyId` ends like an error.
  it.each([
    [
      { propertyId: 101, unit: '1B' },
      '/onboarding/confirm-address?withPrefillData=true&property=101&unit=1B',
      [START, `${START}_succ`],
    ],
    [
      { propertyId: 101, unit: '' },
      '/onboarding/unit-selection?withPrefillData=true&property=101',
      [START, `${START}_succ`, 'prefills_match_unit_fail'],
    ],
    [{ unit: '1B' }, '/onboarding/property-search', [START, `${START}_error`]],
    [
      new OrvaError({ code: 'Y60002', message: '' }),
      '/onboarding/property-search',
      [START, `${START}_error`],
    ],
  ])('%j', async (prefill, url, events) => {
    const app = await open('prefills-check', { answers: { [PREFILL]: prefill } });
    expect(app.getUrl()).toBe(url);
    expect(getEventNames('prefills_')).toEqual(events);
  });

  it('waits for the prefill, except on a partner’s page', async () => {
    // Starts on another page, so that the slow reply is in place before the check page asks for
    // it.
    const app = await open('resume-onboarding');
    app.answers[PREFILL] = slowly(60_000);
    await navigate('/onboarding/prefills-check');
    // Ten seconds are far short of the reply's sixty, so the page must still be waiting.
    await wait(10_000);
    expect(app.getPath()).toBe('/onboarding/prefills-check');
    await navigate('/onboarding/prefills-check-embed');
    expect(app.getPath()).toBe('/onboarding/property-search');
  });

  it('uses the property and unit that a partner has sent', async () => {
    const app = await open('resume-onboarding');
    // Seeds the query cache before the embed page opens, so the page finds the data there. The key
    // must carry the same category, and the shape is different from the prefill reply:
    // `property.id` instead of `propertyId`, with the unit beside it.
    queryClient.setQueryData(getGetEmbedResidentPrefillQueryKey({ categoryType: 'SPLIT_RENT' }), {
      property: { id: 101, unit: '1B' },
    });
    await navigate('/onboarding/prefills-check-embed');
    expect(app.getUrl()).toBe(
      '/onboarding/confirm-address?withPrefillData=true&property=101&unit=1B',
    );
  });
});

describe('several prefilled addresses', () => {
  const PAGE = 'choose-address-page';
  const SUBMIT = `${PAGE}-submit-button`;

  // With undefined no option is pressed, so submitting takes the first address, unit 1B of
  // property 101.
  it.each([
    [undefined, '/onboarding/confirm-address?property=101&unit=1B'],
    [102, '/onboarding/unit-selection?withPrefillData=true&fromMultiMatch=true&property=102'],
  ])('continues after choosing property %p', async (propertyId, url) => {
    // Two addresses share this property and with it the id in the option's test id, so the test
    // presses only 102.
    const maple = { propertyId: 101, name: 'Maple Court' };
    const addresses = [
      { property: maple, unit: { unit: '1B' } },
      { property: maple, unit: { unit: '2A' } },
      { property: { propertyId: 102 } },
    ];
    const answers = { 'GET /biller/prefill/matches': { addresses } };
    const app = await open('choose-address', { answers });
    expect(screen.getByText(/we found multiple addresses/)).toBeOnTheScreen();
    if (propertyId) await press(`${PAGE}-address-option-${propertyId}`);
    await press(SUBMIT);
    expect(app.getUrl()).toBe(url);
  });

  it('leaves only the search when they fail to load', async () => {
    // Without a list there is nothing to submit, and the button below is the way on to the search.
    const answers = { 'GET /biller/prefill/matches': offline };
    const app = await open('choose-address', { answers });
    expect(screen.queryByText(/we found/)).toBeNull();
    expect(screen.getByTestId(SUBMIT)).toBeDisabled();
    await press(`${PAGE}-none-of-these-button`);
    expect(app.getPath()).toBe('/onboarding/property-search');
  });
});
