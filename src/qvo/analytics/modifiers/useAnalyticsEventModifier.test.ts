/*
 * Runs the whole chain behind the hook against mocked product and embed providers. A test sets the
 * mock variables first and then renders the hook, which reads them at that point. The expected
 * records therefore show the combined effect of the modifiers.
 */
import { renderHook } from '@testing-library/react-native';

import { useAnalyticsEventModifier } from './useAnalyticsEventModifier';

/**
 * Jest lifts the mock factories above the imports and accepts outer variables there when their
 * names start with mock.
 */
let mockCategoryType: string | undefined;
let mockEmbed = { isEmbed: false, clientId: '' };
jest.mock('@qvo/providers/product/ProductProvider', () => ({
  useProduct: () => ({ categoryType: mockCategoryType }),
}));
jest.mock('@qvo/providers/embed/EmbedProvider', () => ({ useEmbed: () => mockEmbed }));

const modifier = () => renderHook(() => useAnalyticsEventModifier()).result.current;

const moveIn = { product_category_type: 'MOVE_IN' };

beforeEach(() => {
  mockCategoryType = undefined;
  mockEmbed = { isEmbed: false, clientId: '' };
});

// The prefix goes in front of a plain name but behind 'screen_', even if the name then holds
// move_in_ twice. The exempt names match in full, so signup_completed_oon is renamed although
// signup_completed would not be.
it.each([
  ['rent_amount_cta_clicked', 'move_in_rent_amount_cta_clicked', moveIn],
  ['screen_move_in_onboarding_landing', 'screen_move_in_move_in_onboarding_landing', moveIn],
  ['signup_completed_oon', 'move_in_signup_completed_oon', moveIn],
  ['phone_verified', 'phone_verified', undefined],
])('sends %s of a move-in user as %s', async (event, sent, properties) => {
  mockCategoryType = 'MOVE_IN';

  expect(await modifier().logEvent(event)).toEqual({ event: sent, properties });
});

it('marks the product without renaming in every other category', async () => {
  // The properties become {} rather than undefined, because the category modifier spreads them
  // into a new object.
  expect(await modifier().logEvent({ event: 'home_clicked' })).toEqual({
    event: 'home_clicked',
    properties: {},
  });

  mockCategoryType = 'SPLIT_RENT';
  expect(await modifier().logScreenView('screen_home_viewed', { path: '/' })).toEqual({
    event: 'screen_home_viewed',
    properties: { path: '/', product_category_type: 'SPLIT_RENT' },
  });
});

it('names the partner on the agreed events alone', async () => {
  mockEmbed = { isEmbed: true, clientId: 'partner' };

  expect(await modifier().logEvent('hdyhau_skipped')).toHaveProperty('properties.embed', 'partner');
  expect(await modifier().logEvent('home_clicked')).toHaveProperty('properties', {});
});

it('refuses a record without a name and a record with separate properties', async () => {
  await expect(modifier().logEvent({} as { event: string })).rejects.toThrow(
    'unable to generate a flattened event payload',
  );
  // Even an empty object counts as separate properties, since it is truthy.
  await expect(modifier().logEvent({ event: 'home_clicked' }, {})).rejects.toThrow('absent');
});
