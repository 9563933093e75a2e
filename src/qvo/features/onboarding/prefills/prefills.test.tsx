/*
 * Opens the quick-start route inside its provider with prepared answers, then checks the screen
 * reached, its parameters and the analytics events. Each routing case goes through arrive, which
 * fills the shared signUp object before the app opens, and beginSignUp runs before each test. The
 * last group calls the address mapping directly to check the displayed address and the connect
 * request.
 */
import { HttpError, OrvaError } from '@qvo/providers/api/errors';
import { beginSignUp, openScreen, runHook, signUp, wait } from '@qvo/testing/signUp';

import { mapAddressMatchToGetResidentPrefillMultiAddressMatch } from '../addressMatch';
import OnboardingPrefillsProvider from '../OnboardingPrefillsProvider';
import { OnboardingQuickStartRouteContainer } from '../quickStart/OnboardingQuickStartRouteContainer';
import { useDirectIntegrationUtil } from '../useDirectIntegrationUtil';

// Jest hoists this call above the imports, so modules that import the client receive the mock.
jest.mock('@qvo/providers/api/client', () => ({ orvaApiClient: jest.fn() }));

const EXPERIMENT = 'qvo-bill-connect-improvements-mid-october-25';
const MATCHES = 'GET /biller/prefill/matches';
/**
 * The code must equal RESIDENT_NOT_FOUND; with another code the same error would take the general
 * failure route.
 */
const notFound = new OrvaError({ code: 'Y60002', message: '' });
/**
 * The missing last name and the rent of 0 are deliberate edge cases: one must drop out of the
 * parameters and the other must survive as a real amount.
 */
const resident = { firstName: 'Ann', email: 'ann@mail.com', estimatedRentAmountCent: 0 };
const address = {
  addressLine1: '1 Elm St',
  addressLine2: ' ',
  city: 'Rye',
  state: 'NY',
  zipCode: '1',
};
const property = { propertyId: 7, identityBillerId: 70, name: 'Elm Court', address };
const unit = { unit: 'u1', label: 'Apt 1', address };

/**
 * The paths a redirect can end at; a new destination in a test row needs its name added here.
 */
const SCREENS = [
  'create-account',
  'prefilled-create-account',
  'prefills-check',
  'property-search',
  'choose-address',
  'unit-selection',
  'confirm-address',
  'rent-amount',
  'prefilled-rent-amount',
  'tech-issue',
].map((name) => `/onboarding/${name}`);

const Router = () => (
  <OnboardingPrefillsProvider>
    <OnboardingQuickStartRouteContainer />
  </OnboardingPrefillsProvider>
);

async function arrive(step: string, variant: string | undefined, matches: unknown) {
  // Step, variant and answer are set before the screen opens, so that the first render already
  // sees them.
  signUp.navigation = { currentStep: { step, status: 'NOT_STARTED' } as never };
  if (variant) signUp.variants[EXPERIMENT] = variant;
  signUp.answers[MATCHES] = matches;
  const app = await openScreen(Router, '/onboarding/quick-start', SCREENS);
  await wait();
  // A function is returned instead of a path, so a test can read the location again after more
  // time has passed.
  return () => app.getPathnameWithParams().replace('/onboarding/', '');
}

const getOutcomes = () => signUp.events.filter(([name]) => name.includes('prefills'));

beforeEach(beginSignUp);

/**
 * The last name is absent because the record has none, and the at sign appears in its URL-encoded
 * form.
 */
const prefilledAccount = 'prefilled-create-account?firstName=Ann&email=ann%40mail.com';

// A row holds the step, the experiment variant, the expected place with its query, and the answer
// of the matches request. A promise that never settles stands for a request still loading, and an
// error instance for a failed one.
it.each([
  // Without the experience, loading does not delay the redirect.
  ['CREATE_ACCOUNT', undefined, 'create-account', new Promise(() => {})],
  ['SELECT_PROPERTY', 'control', 'prefills-check', {}],
  ['ESTIMATE_RENT', 'combined', 'rent-amount', { resident }],
  ['CREDIT_CHECK', 'separate', 'tech-issue', { resident }],

  ['CREATE_ACCOUNT', 'separate', prefilledAccount, { resident }],
  ['CREATE_ACCOUNT', 'separate', 'prefilled-create-account?firstName=Known', notFound],
  ['CREATE_ACCOUNT', 'separate', 'create-account', new HttpError(500, '')],

  ['SELECT_PROPERTY', 'separate', 'property-search', notFound],
  ['SELECT_PROPERTY', 'separate', 'prefills-check', { addresses: [] }],
  ['SELECT_PROPERTY', 'separate', 'choose-address', { addresses: [{ property }, { property }] }],
  [
    'SELECT_PROPERTY',
    'separate',
    'unit-selection?withPrefillData=true&property=7',
    { addresses: [{ property }] },
  ],
  [
    'SELECT_PROPERTY',
    'separate',
    'confirm-address?withPrefillData=true&property=7&unit=u1',
    { addresses: [{ property, unit }] },
  ],

  ['ESTIMATE_RENT', 'separate', 'prefilled-rent-amount?rentAmountInCents=0', { resident }],
  ['ESTIMATE_RENT', 'separate', 'prefilled-rent-amount', notFound],
  ['ESTIMATE_RENT', 'separate', 'rent-amount', {}],
])('begins %s for the group %s at %s', async (step, variant, place, matches) => {
  // The account name differs from the resident's, so the rows show which source won: Ann when a
  // record arrives, Known when the resident is not found.
  signUp.answers['GET /account'] = { customer: { firstName: 'Known' } };
  const getPlace = await arrive(step, variant, matches);
  expect(getPlace()).toBe(place);
});

it('fills in nothing for other products', async () => {
  signUp.product = { categoryType: 'MOVE_IN' };
  // The request never settles, so reaching the regular screen shows that the redirect did not wait
  // for it.
  const getPlace = await arrive('CREATE_ACCOUNT', 'separate', new Promise(() => {}));
  expect(getPlace()).toBe('create-account');
});

it('goes on without records that take too long, and says so', async () => {
  const getPlace = await arrive('SELECT_PROPERTY', 'separate', () => new Promise(() => {}));
  // Before the limit the location has not changed; the spinner case does not navigate.
  expect(getPlace()).toBe('quick-start');
  // Matches the limit in useRemotePrefillsData, so a longer limit there needs a longer wait here.
  await wait(5000);
  expect(getPlace()).toBe('prefills-check');
  expect(getOutcomes()).toEqual([
    ['onboarding_multi_address_match_prefills_fail', { errorReason: 'timed_out' }],
  ]);
});

it.each([
  [
    'SELECT_PROPERTY',
    { resident, addresses: [{ property }] },
    ['prefills_resident_address_fail', { error_reason: 'missing_unit_info' }],
  ],
  [
    'ESTIMATE_RENT',
    { resident, addresses: [{ property }] },
    ['prefills_est_rent_inn_fallback', { fallback_reason: 'zero_amount' }],
  ],
])('reports once how useful the records were for %s', async (step, matches, stepEvent) => {
  await arrive(step, 'separate', matches);
  // Comparing the whole list checks order and count together: the general event comes first, the
  // step event second, and a repeated event would fail. hasRentAmount is true for an amount of 0,
  // while the rent step reports zero_amount.
  expect(getOutcomes()).toEqual([
    [
      'onboarding_multi_address_match_prefills_success',
      {
        hasFirstName: true,
        hasLastName: false,
        hasEmail: true,
        hasRentAmount: true,
        addressMatchesReceived: 1,
      },
    ],
    stepEvent,
  ]);
});

describe('a home that the service knows', () => {
  const map = async (match: object) => {
    // The hook runs on each call, so flags set earlier in a test are taken into account.
    const { shouldUseUnitAddress } = (await runHook(useDirectIntegrationUtil)).current;
    return mapAddressMatchToGetResidentPrefillMultiAddressMatch(
      shouldUseUnitAddress,
      match as never,
    );
  };
  // The unit has its own address but an empty city, which separates the unit's city from the
  // property's in the flag cases below.
  const unitWithoutCity = { ...unit, label: undefined, address: { ...address, city: '' } };

  it('is shown by the property, and cannot be connected without its unit', async () => {
    expect(await map({ property })).toMatchObject({
      isMissingUnit: true,
      displayAddressAs: address,
    });
    // toMatchObject ignores extra properties, so the absence of the request needs its own
    // assertion.
    expect(await map({ property })).not.toHaveProperty('connectBillerRequest');
    // A unit without an address shows its id as the second line and an empty city, but the connect
    // request still takes Rye from the property.
    expect(await map({ property, unit: { unit: 'u1' } })).toMatchObject({
      displayAddressAs: { addressLine1: '1 Elm St', addressLine2: 'u1', city: '' },
      connectBillerRequest: { billerId: 70, billerPublicId: '', unit: 'u1', city: 'Rye' },
    });
  });

  // Without flags the unit's empty city is kept; with the fallback flag the property's city
  // replaces it.
  it.each([
    [[], ''],
    [['property-address-fallback'], 'Rye'],
  ])('with the flags %j takes an address without a city as %j', async (flags, city) => {
    signUp.flags = flags;
    const { connectBillerRequest } = await map({ property, unit: unitWithoutCity });
    expect(connectBillerRequest?.city).toBe(city);
  });
});
