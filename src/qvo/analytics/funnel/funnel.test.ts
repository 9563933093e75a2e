/*
 * Checks the onboarding funnel from the public hook down to the event that reaches analytics,
 * together with the pure helpers that shape phones, card brands and hashes. Server data, the link
 * campaign and analytics are replaced by mocks that read shared mutable variables at call time, so
 * a test sets those first and renders afterwards. Trackers are then called through
 * `result.current`, and the assertions look at the events sent or the lines logged. Persisted keys
 * and mocks are reset before each test because the connection details outlive a render.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Customer, ProductConnection } from '@qvo/providers/api/codegen/models';
import { logToDatadog } from '@qvo/services/monitoringLog/monitoringLog';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';

import {
  formatCardBrand,
  mapValuesToHashedSha256,
  normalizedAuthenticatedOrvaUserPhone,
} from './marketingTracking';
import { useOnboardingFunnelEvents } from './useOnboardingFunnelEvents';

/**
 * Jest lifts the `jest.mock` calls above the imports and lets their factories refer to outside
 * variables only under names that start with `mock`, so these names must keep that prefix.
 */
const mockLogEvent = jest.fn();
/**
 * One shared object, because the hooks use the analytics object as a memo dependency and a new one
 * on each render would rebuild the trackers every time.
 */
const mockAnalytics = { logEvent: mockLogEvent };
const mockServer: {
  categoryType?: string;
  customer?: Partial<Customer>;
  connection?: ProductConnection;
  cents?: number;
} = {};
let mockDeeplinkCampaign = {};

jest.mock('../useAnalytics', () => ({ useAnalytics: () => mockAnalytics }));
jest.mock('@qvo/services/monitoringLog/monitoringLog', () => ({ logToDatadog: jest.fn() }));
jest.mock('@qvo/navigation/deeplinkCampaignParameters', () => ({
  getDeeplinkCampaignParameters: () => mockDeeplinkCampaign,
}));
jest.mock('@qvo/providers/product/ProductProvider', () => ({ useProduct: () => mockServer }));
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({
  useAccount: () => ({
    accountData: mockServer.customer && { customer: mockServer.customer },
    offerId: 'offer',
  }),
}));
// The status argument is ignored, so the pending connection and the current one are the same
// object in these tests.
jest.mock('@qvo/providers/api/hooks/useProductConnection', () => () => ({
  productConnection: mockServer.connection,
}));
jest.mock('@qvo/providers/api/codegen/offers/offers', () => ({
  useGetOffer: () => ({ data: { estimatedBillAmountCent: mockServer.cents } }),
}));
jest.mock('@qvo/providers/api/codegen/wallet/wallet', () => ({
  useGetCards: () => ({ data: { cards: [{ brand: 'AMERICAN_EXPRESS' }] } }),
}));

const hash = (value: string) => mapValuesToHashedSha256({ value }).value;

/**
 * The account phone is 15551234567, which loses its leading 1 before hashing. The last name is
 * empty in the default customer, so no digest of it is expected.
 */
const identity = { customerId: 'c1', phone: hash('5551234567'), firstName: hash('Ann') };
/**
 * The ID is random, so only its shape can be matched: 36 characters made of hex digits and
 * hyphens.
 */
const touchpoint = { orva_touchpoint_id: expect.stringMatching(/^[0-9a-f-]{36}$/) };

const portalConnection = {
  categoryType: 'SPLIT_RENT',
  billerConnection: { billerType: 'ORVA_VOZEZARE', propertyName: 'Elm Court' },
} as ProductConnection;

/**
 * Returns the live `result` and not its current value, since a stored connection causes a new
 * render with new trackers. The empty `act` lets pending promises settle first; while the stored
 * campaign is loading, events would go out without campaign data.
 */
async function renderTrackers() {
  const { result } = renderHook(() =>
    useOnboardingFunnelEvents({ resolveBillAmount: true, resolvePaymentMethod: true }),
  );
  await act(async () => {});
  return result;
}

const sentEvents = () => mockLogEvent.mock.calls.map(([event]) => event);
/**
 * Keeps the level and the text and drops further arguments, so an attached error does not have to
 * be matched.
 */
const loggedLines = () =>
  jest.mocked(logToDatadog).mock.calls.map(([level, line]) => [level, line]);

beforeEach(async () => {
  // Clears recorded calls but leaves implementations in place, which is why the resolved value is
  // set again on the next line after a test that made it reject.
  jest.clearAllMocks();
  mockLogEvent.mockResolvedValue(undefined);
  mockDeeplinkCampaign = {};
  Object.assign(mockServer, {
    categoryType: 'SPLIT_RENT',
    customer: { publicId: 'c1', phone: '15551234567', firstName: 'Ann', lastName: '' },
    connection: portalConnection,
    cents: 100,
  });
  // Details or a campaign stored by one test would otherwise take part in the events of the next.
  await Promise.all(Object.values(PersistKey).map((key) => persistentStorage.removeItem(key)));
});

// The digest is a literal and not computed with the helper, so a change of algorithm or output
// format makes this fail.
it('hashes a text as it stands', () => {
  expect(hash('abc')).toBe('ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad');
});

// Only a +1 number of exactly 12 characters is shortened; the +44 number passes through whole.
it.each([
  ['+15551234567', '5551234567'],
  ['+445551234567', '+445551234567'],
  [undefined, undefined],
])('reads the phone %s as %s', (phone, normalized) => {
  expect(normalizedAuthenticatedOrvaUserPhone(phone)).toBe(normalized);
});

// Covers the three ways to a name: the lookup table, lower case for a brand without spaces, and
// removal of spaces with the case kept.
it.each([
  ['AMERICAN_EXPRESS', 'AmericanExpress'],
  ['VISA', 'visa'],
  ['EFTPOS_AUSTRALIA', 'eftpos'],
  ['UNKNOWN', 'card'],
  ['Some Card', 'SomeCard'],
])('names the network of %s %s', (brand, network) => {
  expect(formatCardBrand(brand)).toBe(network);
});

it('tells the end of a sign-up through the rent portal twice, then forgets the connection', async () => {
  const result = await renderTrackers();

  // Runs inside `act` because it stores the details, and the next tracker must come from the
  // render that has them.
  await act(() => result.current.trackOrvaVozezareBillConnected({ propertyName: 'Oak Park' }));
  await act(() => result.current.trackSignUpCompleted());

  const bill = {
    propName: 'Oak Park',
    pmcName: 'Orva Vozezare',
    integrationType: 'ORVA_VOZEZARE',
  };
  const payment = {
    ...identity,
    ...bill,
    productType: 'RENT_SPLIT_LEGACY',
    rentAmount: '1.00',
    cardNetwork: 'AmericanExpress',
    ...touchpoint,
  };
  expect(sentEvents()).toEqual([
    { event: 'bill_connected', properties: { ...identity, ...bill, ...touchpoint } },
    { event: 'signup_completed', properties: payment },
    { event: 'signup_completed_oon', properties: payment },
  ]);
  // Both sign-up events carry the same payment data, yet each draws its own touchpoint ID.
  const [, first, second] = sentEvents();
  expect(first.properties.orva_touchpoint_id).not.toBe(second.properties.orva_touchpoint_id);

  // With the stored Oak Park details gone, the next event falls back to the product connection,
  // whose property is Elm Court.
  mockLogEvent.mockClear();
  await act(() => result.current.trackUnderwritingRequested());
  expect(sentEvents()[0].properties.propName).toBe('Elm Court');
});

// The last row has no integration type at all, and the property is then left out of the event
// instead of being sent empty.
it.each([
  [{ integrationType: 'REALPAGE' }, 'DIRECT_INTEGRATION_REALPAGE'],
  [
    { integrationType: 'DIRECT_INTEGRATION', billingIntegrationType: 'entrata' },
    'DIRECT_INTEGRATION_ENTRATA',
  ],
  [{ integrationType: 'DIRECT_INTEGRATION' }, 'DIRECT_INTEGRATION'],
  [{}, undefined],
])('names the integration of the property %p', async (property, integrationType) => {
  const result = await renderTrackers();

  await act(() => result.current.trackDirectIntegrationBillConnected(property));

  expect(sentEvents()[0].properties.integrationType).toBe(integrationType);
});

// Zero cents count as no amount. The rent funnel would skip this event, while the bills funnel
// sends it without `billAmount`. The biller system `grid` becomes DIRECT_INTEGRATION_GRID.
it('follows the bills funnel for household bills, which needs no amount', async () => {
  Object.assign(mockServer, {
    categoryType: 'UTILITIES',
    cents: 0,
    connection: {
      productType: 'MULTI_BILL',
      billerConnection: { billerType: 'DIRECT_INTEGRATION', billerSystem: 'grid', billerName: 'P' },
    },
  });
  const result = await renderTrackers();

  await result.current.trackCustomerAcceptedLoan();

  expect(sentEvents()).toEqual([
    {
      event: 'bills_customer_accepted_loan',
      properties: {
        ...identity,
        billerName: 'P',
        integrationType: 'DIRECT_INTEGRATION_GRID',
        productType: 'MULTI_BILL',
        ...touchpoint,
      },
    },
  ]);
});

it('sends nothing and says why when something is missing', async () => {
  // Without a biller connection the rent funnel cannot describe the bill, and the category is one
  // that the product type mapping rejects, so no request can be built.
  Object.assign(mockServer, { cents: 0, connection: { categoryType: 'DISCARDED' } });
  const result = await renderTrackers();

  await result.current.trackPhoneVerified(null);
  await result.current.trackUnderwritingRequested();
  // A card is available here, but the same reason is logged when the underwriting data is what is
  // missing. The logged name is the rent funnel's own, `sign_up_completed`, and differs from the
  // event name.
  await result.current.trackSignUpCompleted();

  expect(sentEvents()).toEqual([]);
  expect(loggedLines()).toEqual(
    [
      ['warn', 'phone_verified', 'the authenticated user is null'],
      ['error', 'underwriting_requested', 'biller connection information was not populated'],
      ['error', 'sign_up_completed', 'connected payment method information was not populated'],
    ].map(([level, name, reason]) => [
      level,
      `[useSplitRentOnboardingFunnelEvents] unable to fire \`${name}\` onboarding funnel event as ${reason}`,
    ]),
  );
});

// The link wins for `utm_source`, and `gclid` survives from storage. The empty `utm_term` and the
// excluded `li_fat_id` are dropped, and `referring_user_id` does not reach the event either.
it('lays the campaign of the last link over the stored one', async () => {
  const stored = { gclid: 'g', utm_source: 'stored', utm_term: '', li_fat_id: 'l' };
  await persistentStorage.setItem(PersistKey.MARKETING_CAMPAIGN_DATA, JSON.stringify(stored));
  mockDeeplinkCampaign = { utm_source: 'link', referring_user_id: 'r' };
  const result = await renderTrackers();

  await result.current.trackPhoneVerified({ id: 'u1', phone: '+15551234567', isNewUser: true });

  expect(sentEvents()[0].properties).toEqual({
    customerId: 'u1',
    phone: identity.phone,
    isNewUser: true,
    gclid: 'g',
    utm_source: 'link',
    ...touchpoint,
  });
});

it('keeps the connection when the sign-up could not be told', async () => {
  const result = await renderTrackers();
  await act(() => result.current.trackOrvaVozezareBillConnected({ propertyName: 'Oak Park' }));
  // Set only after the bill was connected, because a failure at that step would have kept the
  // details from being stored.
  mockLogEvent.mockRejectedValue(new Error('offline'));

  await expect(result.current.trackSignUpCompleted()).rejects.toThrow('offline');

  const stored = persistentStorage.getItem(PersistKey.ONBOARDING_BILLER_CONNECTION_DETAILS);
  expect(await stored).toContain('Oak Park');
});
