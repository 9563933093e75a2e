/*
 * Renders the handler with navigation, analytics and storage mocked, then feeds it resolved links.
 * The mocked `setDeeplinkHandler` keeps the registered handler in `mockHandleLink`, which `open`
 * calls directly. The campaign parameters and the payment hold are the real modules, so these
 * tests also cover how the handler works with them.
 */
import { render, renderHook } from '@testing-library/react-native';

import type { LinkHandler, ResolvedLink } from '@qvo/services/singular/contract';
import { getDeeplinkCampaignParameters } from '@qvo/navigation/deeplinkCampaignParameters';
import { useHoldDuringChallenge } from '@qvo/providers/api/hooks/usePaymentLock';
import { DeeplinkHandler } from '@qvo/shell/DeeplinkHandler';
import { router } from '@qvo/navigation/router';

const mockLogEvent = jest.fn();
const mockWarn = jest.fn();
const mockSetReferralParams = jest.fn();
const mockSetBillsListingUser = jest.fn();
/**
 * Filled when the component's effect runs, so a link can be delivered only after a render.
 */
let mockHandleLink: LinkHandler;

jest.mock('@qvo/navigation/router', () => ({
  router: { push: jest.fn(), replaceAboveTabs: jest.fn() },
}));
jest.mock('@qvo/utils/logger', () => ({
  // Looks up `mockWarn` only when a line is logged: `getLogger` runs as the handler's module
  // loads, which can be before that constant is assigned.
  getLogger: () => ({ warn: (...line: unknown[]) => mockWarn(...line) }),
}));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: mockLogEvent }),
}));
jest.mock('@qvo/analytics/sinks/useSingularAnalyticsService', () => ({
  useSingularAnalyticsService: () => ({
    setDeeplinkHandler: (handler: LinkHandler) => {
      mockHandleLink = handler;
    },
  }),
}));
jest.mock('@qvo/features/referrals/useReferralParams', () => ({
  useReferralParams: () => ({ setReferralParams: mockSetReferralParams }),
}));
jest.mock('@qvo/stores/BillsListingUserProvider', () => ({
  useBillsListingUser: () => ({ setBillsListingUser: mockSetBillsListingUser }),
}));

type Texts = Record<string, string>;

/**
 * Renders a fresh handler and sends it one link. The `deeplink` fields that a test gives replace
 * the defaults, which describe an orva link without params; `linkParams` go into the `singular`
 * half.
 */
function open(
  path: string,
  { linkParams = {}, ...deeplink }: Partial<ResolvedLink['deeplink']> & { linkParams?: Texts } = {},
) {
  render(<DeeplinkHandler />);
  const own = { full: `orva://${path}`, path, params: {}, isOrvaDeeplink: true };
  mockHandleLink({ singular: { linkParams }, deeplink: { ...own, ...deeplink } });
}

beforeEach(() => jest.clearAllMocks());

// Expects the exact route params, so names that a target does not accept, such as `portalUrl` for
// `property`, must be dropped. The deep link's own `of` param is sent each time and must not reach
// the route either.
it.each<[string, Texts, string, Texts]>([
  ['property', { id: '1' }, '/settings/property', { id: '1' }],
  [
    'property',
    { id: '1', screen: 'portal', params: 'x', state: 'TX', portalUrl: 'https://evil.test' },
    '/settings/property',
    { id: '1' },
  ],
  ['change-phone', {}, '/settings/update-account', { type: 'phone' }],
  ['change-phone', { type: 'email' }, '/settings/update-account', { type: 'email' }],
  ['payment-plan', {}, '/', { openPifLaunchModal: 'true', findHome: 'true' }],
])('follows a link to %s with %p', (path, linkParams, pathname, params) => {
  open(path, { linkParams, params: { of: 'the deep link' } });
  expect(router.replaceAboveTabs).toHaveBeenCalledWith({ pathname, params });
});

// Comparing the whole call list also shows that the link's `id` is not passed on.
it('opens the referrals above the current screen', () => {
  open('refer-a-friend', { linkParams: { id: '1' } });
  expect(jest.mocked(router.push).mock.calls).toEqual([['/refer-a-friend']]);
});

it('leaves a payment’s page alone while the bank asks for an approval', () => {
  // Holds the payment lock while the hook is mounted; unmounting it ends the hold.
  const { unmount } = renderHook(() => useHoldDuringChallenge(true));
  open('property');
  expect(router.replaceAboveTabs).not.toHaveBeenCalled();
  unmount();
  open('property');
  // One call, not two: the link that came during the hold is dropped, not replayed.
  expect(router.replaceAboveTabs).toHaveBeenCalledTimes(1);
});

// One path has a target and the other does not, so the token is searched for in the analytics
// event and in the warning. `cid=7` must remain, which shows that only the token is removed and
// not the whole query.
it.each(['magic-link', 'unknown'])(
  'tells nobody but the screen the token of a link to %s',
  (path) => {
    const full = `orva://${path}?cid=7&token=secret&x=1`;
    open(path, { full, params: { token: 'secret' }, linkParams: { cid: '7', token: 'secret' } });

    const told = JSON.stringify([mockLogEvent.mock.calls, mockWarn.mock.calls]);
    expect(told).toContain('cid=7');
    expect(told).not.toContain('secret');
    expect(jest.mocked(router.replaceAboveTabs).mock.calls).toEqual(
      path === 'unknown'
        ? []
        : [[{ pathname: '/auth/validate-magic-link', params: { cid: '7', token: 'secret' } }]],
    );
  },
);

it('keeps the campaign of other links too, but does not follow them', () => {
  // `UTM_Source` is expected back in lower case, and `other` not at all.
  open('home', { linkParams: { UTM_Source: 'mail', utm_id: '1', other: 'x' } });
  open('example.com/home', {
    isOrvaDeeplink: false,
    linkParams: { UTM_Source: 'ad', utm_campaign: 'bills-listing', im_ref: 'r' },
  });

  // The second link replaces the first one's campaign instead of adding to it, so `utm_id` is
  // gone.
  expect(getDeeplinkCampaignParameters()).toEqual({
    utm_source: 'ad',
    utm_campaign: 'bills-listing',
  });
  expect(mockSetBillsListingUser).toHaveBeenCalledWith(true);
  expect(String(mockSetReferralParams.mock.lastCall)).toContain('im_ref=r');
  // The one event and the one navigation come from the first link; the second is not the app's
  // own.
  expect(mockLogEvent).toHaveBeenCalledTimes(1);
  expect(router.replaceAboveTabs).toHaveBeenCalledTimes(1);
});
