/*
 * Drives the provider picker through the rendered app, from opening the route to the analytics
 * events it leaves behind. Each test calls `openPicker`, which signs in, seeds storage and
 * navigates. The tests then act by test ID or visible text, and judge the result by the tiles and
 * cards on screen, the logged events or the current path. Server replies are replaced per test
 * through `answers`.
 */
import { screen } from '@testing-library/react-native';

import { enter, navigate, press, renderApp, tap, wait } from '@qvo/testing/renderApp';
import type { Answers } from '@qvo/testing/server';

/**
 * With `isOa` false the spread adds nothing, so the variant key is absent from storage rather than
 * set to another value.
 */
async function openPicker({ isOa = true, answers = {} as Answers } = {}) {
  const app = await renderApp({
    phone: '7025550100',
    answers,
    storage: {
      CATEGORY_TYPE_OVERRIDE: 'UTILITIES',
      ...(isOa && { BILLS_ONBOARDING_VARIANT: 'oa' }),
    },
  });
  await navigate('/bills-onboarding/select-provider');
  return app;
}

/**
 * The pattern allows no further hyphen after the prefix, so `provider-card-501` yields `501` while
 * a nested ID such as `provider-card-501-icon` is left out. Results keep their order on screen.
 */
const idsOf = (prefix: string) =>
  screen
    .queryAllByTestId(new RegExp(`^${prefix}[^-]+$`))
    .map(({ props }) => String(props.testID).slice(prefix.length));

describe('the provider picker', () => {
  it.each([
    [
      true,
      ['all', 'auto', 'childcare', 'income_tax', 'internet_phone_tv', 'mortgage', 'utilities'],
    ],
    [false, ['all', 'childcare', 'internet_phone_tv', 'utilities']],
  ])('adds the waitlist tiles only in the OA variant (%s)', async (isOa, tiles) => {
    await openPicker({ isOa });
    expect(idsOf('category-card-')).toEqual(tiles);
  });

  it('opens the list at once for few billers, without those that cannot be connected', async () => {
    const supportedBillers = [
      { billerId: 1, billerName: 'Water', providerGrouping: 'UTILITIES' },
      { billerId: 2, billerName: 'Gas', providerGrouping: 'UTILITIES' },
      { billerId: 3, billerName: 'Mine', providerGrouping: 'UTILITIES', isCustomerConnected: true },
      { billerId: 4, billerName: 'Cars', providerGrouping: 'AUTO' },
      { billerId: 5, billerName: 'Zoo', providerGrouping: 'CHILDCARE' },
    ];
    await openPicker({ answers: { 'GET /biller/supported': { supportedBillers } } });
    // Biller 3 is already connected and biller 4 is in AUTO, so both drop out. The rest come by
    // grouping and then by name: Zoo in childcare, then Gas and Water in utilities.
    expect(idsOf('provider-card-')).toEqual(['5', '2', '1']);
  });

  it('searches in the same field after the grid has gone, and logs a settled search once', async () => {
    const app = await openPicker();
    const field = screen.getByTestId('provider-search');
    await enter('provider-search', 'ELEC');
    await wait();

    // `toBe` compares identity, so a field that was mounted anew, and would lose focus, fails
    // here.
    expect(screen.getByTestId('provider-search')).toBe(field);
    expect(idsOf('provider-card-')).toEqual(['501']);
    expect(app.events('cc_oa_provider_selection_clicked')).toMatchObject([{ search: 'ELEC' }]);

    await press('filter-pill-childcare');
    expect(screen.getByText('No results found')).toBeOnTheScreen();
  });

  it('remembers a joined waitlist and logs one click per opening', async () => {
    const app = await openPicker();
    await tap('Car');
    await tap('Join waitlist');
    await tap('Done');
    await tap('Car');
    expect(screen.getByTestId('waitlist-nudge-banner')).toBeOnTheScreen();
    await tap('Dismiss');

    expect(app.events('cc_oa_category_waitlist_clicked')).toMatchObject([
      { object_name: 'join_waitlist', category_name: 'AUTO' },
      { object_name: 'dismiss', category_name: 'AUTO' },
    ]);
  });

  it('takes a request for a named biller and returns to the picker', async () => {
    const app = await openPicker();
    await press('request-provider-button');
    // A blank name must not be submitted. The single event expected below proves that this first
    // press logged nothing.
    await enter('provider-name-input', '  ');
    await press('submit-button');
    await enter('provider-name-input', 'City Water');
    await press('submit-button');
    await press('done-button');

    expect(app.events('cc_request_provider_submitted')).toMatchObject([
      { provider_name: 'City Water' },
    ]);
    expect(app.getPath()).toBe('/bills-onboarding/select-provider');
  });
});
