import { act, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { router } from '@qvo/navigation/router';
import { UserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { location } from '@qvo/services/location/location';

import {
  answers,
  getEventNames,
  getEvents,
  getRequests,
  openApp,
  press,
  type,
  wait,
} from './testing/propertyApp';

const SEARCH = '/properties/search';
const FIELD = 'property-locator-input';

const hits = [
  {
    propertyName: 'Maple Court',
    addressLine1: '120 Maple Street',
    addressLine2: ' ',
    city: 'Austin',
    state: 'TX',
    postalCode: '78701',
    billerPropertyId: '101',
  },
  { propertyName: 'Riverside', billerPropertyId: '104', integrationType: 'ORVA_VOZEZARE' },
];
beforeEach(() => (answers[SEARCH] = hits));

describe('by name or address', () => {
  it('searches for what was typed last, once the typing has paused', async () => {
    await openApp('/onboarding/property-search');
    await type(FIELD, 'M', 400);
    await type(FIELD, '', 800);
    expect(getRequests(SEARCH)).toHaveLength(0);
    await type(FIELD, 'M', 400);
    await type(FIELD, 'Ma', 800);
    expect(getRequests(SEARCH)).toMatchObject([{ search_term: 'ma', categoryType: 'SPLIT_RENT' }]);
    expect(screen.getByText('120 Maple Street')).toBeOnTheScreen();
    await type(FIELD, '');
    expect(screen.queryByText('120 Maple Street')).toBeNull();
  });

  it.each([
    ['SPLIT_RENT', 0, '/onboarding/unit-selection?property=101'],
    ['SPLIT_RENT', 1, '/onboarding/orva-anywhere-intro?isInNetwork=true&property=104'],
    ['MOVE_IN', 1, '/move-in/waitlist?isInNetwork=true&property=104'],
  ] as const)('leads on by how the property is paid: %s, row %p', async (...row) => {
    const [categoryType, index, url] = row;
    const { getUrl } = await openApp('/onboarding/property-search', { categoryType });
    await type(FIELD, 'm', 800);
    await press(`property-search-item-${index}`);
    expect(getUrl()).toBe(url);
  });

  it('tells of a failed search, and that nothing was found', async () => {
    answers[SEARCH] = new Error();
    await openApp('/relink/property-search', { flow: UserOnboardingFlow.RELINK });
    expect(screen.getByText('Update your property')).toBeOnTheScreen();
    await type(FIELD, 'm', 800);
    expect(screen.getByText(/hit a snag/)).toBeOnTheScreen();
    answers[SEARCH] = [];
    await type(FIELD, 'ma', 800);
    expect(screen.getByText(/No results found/)).toBeOnTheScreen();
  });

  it('begins anew each time that the renter comes back for another property', async () => {
    await openApp('/onboarding/property-search');
    const params = { shouldResetForm: 'true' };
    for (const term of ['m', 'ma']) {
      await type(FIELD, term, 800);
      await press('property-search-item-0');
      act(() => router.dismissTo({ pathname: '/onboarding/property-search', params }));
      await wait();
      expect(screen.getByTestId(FIELD).props.value).toBe('');
    }
  });

  it('searches near the device once that is allowed', async () => {
    await openApp('/onboarding/property-search');
    await press('location-improve-link');
    expect(screen.queryByTestId('location-improve-link')).toBeNull();
    await type(FIELD, 'm', 800);
    expect(getRequests(SEARCH)).toMatchObject([{ lat: 30.2672, lng: -97.7431 }]);
    expect(getEvents().at(-1)).toMatchObject({ properties: { locationEnabled: true } });
  });

  it('shows the way to the settings when the device refuses', async () => {
    const refused = { granted: false, canAskAgain: false };
    jest.spyOn(location, 'getPermission').mockResolvedValue({ ...refused, canAskAgain: true });
    jest.spyOn(location, 'requestPermission').mockResolvedValue(refused);
    const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
    await openApp('/onboarding/property-search');
    await press('location-improve-link');
    expect(alert).toHaveBeenCalledTimes(1);
    expect(screen.queryByTestId('location-improve-link')).toBeNull();
  });
});

describe('by typing an address', () => {
  const INPUT = 'address-search-input';
  const open = () =>
    openApp('/onboarding/property-search', { flags: ['onboarding-address-autocomplete'] });

  it('asks from three characters on, and forgets as soon as there are fewer', async () => {
    await open();
    await type(INPUT, '12', 400);
    await type(INPUT, '120', 200);
    await type(INPUT, '12', 400);
    expect(getRequests(SEARCH)).toHaveLength(0);
    await type(INPUT, '120 M', 400);
    expect(getRequests(SEARCH)).toMatchObject([{ search_term: '120 m' }]);
    expect(screen.getByTestId('address-search-item-0')).toBeOnTheScreen();
    await type(INPUT, '12');
    expect(screen.queryByTestId('address-search-item-0')).toBeNull();
    await type(INPUT, '129', 200);
    expect(getEventNames().filter((name) => name === 'address_search_input_typed')).toHaveLength(1);
  });

  it('hands the chosen address to the map', async () => {
    const { getUrl } = await open();
    await type(INPUT, '120 M', 400);
    await press('address-search-item-0');
    expect(getUrl()).toBe(
      '/onboarding/confirm-address-map?addressLine1=120 Maple Street&city=Austin&addressState=TX&postalCode=78701',
    );
    expect(getEvents()).toContainEqual({
      event: 'address_search_result_selected',
      properties: { flow: 'onboarding', selected_index: 1 },
    });
  });

  it('offers the address form where nothing was found', async () => {
    answers[SEARCH] = [];
    const { getPath } = await open();
    await type(INPUT, 'nowhere', 400);
    await press('address-search-no-results-enter-button');
    expect(getPath()).toBe('/onboarding/orva-anywhere-address-entry');
  });
});
