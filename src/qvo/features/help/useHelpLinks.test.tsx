/*
 * Renders the hook with a mocked user, account, token query and URL opener, then reads the
 * parameters off the URL it tried to open. The link-building code itself is real, with the service
 * domain fixed to orva.example so that the expected hosts hold in any configuration. The closing
 * table pins down which URLs count as the service's own.
 */
import { act, renderHook } from '@testing-library/react-native';

import { openUrl } from '@qvo/utils/links/openUrl';

import { isOrvaLink } from './helpSite';
import { useHelpLinks } from './useHelpLinks';

jest.mock('@qvo/config/settings', () => ({
  ...jest.requireActual('@qvo/config/settings'),
  apiHosts: { serviceDomain: 'orva.example' },
}));
jest.mock('@qvo/utils/links/openUrl', () => ({ openUrl: jest.fn() }));
jest.mock('@qvo/analytics/AnalyticsProvider', () => ({
  useAnalytics: () => ({ logEvent: jest.fn() }),
}));
jest.mock('@qvo/experimentation', () => ({
  useExperiment: () => undefined,
  useLorikeetChatbotExperiment: () => ({ isExperimentVariant: false }),
}));
jest.mock('@qvo/providers/authentication/firebase', () => ({ getCurrentUserId: () => 'me' }));

let mockUser: object | null;
jest.mock('@qvo/providers/authentication/AuthenticationContext', () => ({
  useAuthentication: () => ({ user: mockUser }),
}));
jest.mock('@qvo/providers/api/hooks/useAccount', () => ({
  useAccount: () => ({ billerAccountPublicId: 'rent' }),
}));
const mockFetchToken = jest.fn();
jest.mock('@qvo/providers/api/codegen/account/account', () => ({
  useGenerateChatbotToken: () => ({ refetch: mockFetchToken }),
}));

const article = 'https://help.orva.example/rent';

beforeEach(() => {
  mockUser = { id: 'me' };
  // Reset as well as re-armed, so the missing token of one test cannot carry over into the next.
  // The epoch of 0 checks that a zero still reaches the URL.
  mockFetchToken
    .mockReset()
    .mockResolvedValue({ data: { token: 'secret', providerTokenEpoch: 0 } });
});

async function openHelp(link: string) {
  const { result } = renderHook(() => useHelpLinks());
  await act(() => result.current.openHelpLink(link));
  // openUrl is not cleared between tests here, so the latest call is the one to read. If none was
  // ever recorded, `opened` is empty and `new URL` throws.
  const [[opened = ''] = []] = jest.mocked(openUrl).mock.calls.slice(-1);
  return { opened, params: Object.fromEntries(new URL(opened).searchParams) };
}

const flags = { openChatBot: 'false', test: 'true', experiment: 'false' };
const orvaContext = 'mobile-webview';

it('tells the help site who asks', async () => {
  const { params } = await openHelp(article);
  expect(params).toEqual({
    ...flags,
    uid: 'me',
    provider: 'lorikeet',
    ada_token: 'secret',
    provider_token_epoch: '0',
    orvaContext,
  });
});

it('asks for no token while nobody is signed in', async () => {
  // getCurrentUserId still answers 'me', so the missing user alone must be enough to skip the
  // token.
  mockUser = null;
  expect((await openHelp(article)).params).toEqual({ ...flags, orvaContext });
  expect(mockFetchToken).not.toHaveBeenCalled();
});

it('opens the page without the token when there is none to have', async () => {
  mockFetchToken.mockResolvedValue({ data: undefined });
  // The flags are absent too, because the error path rebuilds the link from the bare URL.
  expect((await openHelp(article)).params).toEqual({ orvaContext });
});

it("gives nothing away to another's site", async () => {
  const link = 'https://bank.example/agreement?page=2';
  expect((await openHelp(link)).opened).toBe(link);
  expect(mockFetchToken).not.toHaveBeenCalled();
});

it.each([
  ['https://orva.example/terms', true],
  ['https://HELP.orva.example', true],
  ['http://help.orva.example', false],
  ['https://help.orva.example:8443', false],
  ['https://notorva.example', false],
  ['https://orva.example.evil.example', false],
  ['https://orva.example@evil.example', false],
  ['help', false],
])('counts %s as a page of its own: %s', (url, expected) => {
  expect(isOrvaLink(url)).toBe(expected);
});
