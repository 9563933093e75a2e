/*
 * Starts a small router at the index, delivers a deep link to it and checks where the layout lets
 * the user end up. A full authorize link stays in the OAuth flow, while a bare consent link leads
 * back to the index.
 */
import { act } from '@testing-library/react-native';
import { Slot } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';

import {
  OAuthParamsProvider,
  useOAuthParams,
} from '@qvo/providers/authentication/oauth/OAuthParamsProvider';

import { OAuthLayout } from './OAuthLayout';

/**
 * Jest moves mock factories above the imports and lets them refer only to outer variables whose
 * names begin with `mock`, hence this alias.
 */
const mockUseOAuthParams = useOAuthParams;
// The forced flow follows the parameters in the URL, so only a link that carries a request counts
// as OAuth.
jest.mock('@qvo/navigation/ForcedNavigationFlowProvider', () => ({
  useForcedNavigationFlow: () => (mockUseOAuthParams().intentFromUrl ? 'oauth' : 'home'),
}));
jest.mock('@qvo/navigation/useRedirectInitialScreens', () => ({
  useRedirectInitialScreens: () => ({ home: '/' }),
}));
jest.mock('@qvo/navigation/headers/renderDefaultBackHeader', () => ({}));

const Screen = () => null;

it.each([
  [
    'authorize?client_id=budget&redirect_uri=budget%3A%2F%2Fback&scope=a&state=s',
    '/oauth/authorize',
  ],
  ['consent', '/'],
])('leads somebody who opens the link %s in the running app to %s', async (link, expected) => {
  let openLink = (_url: string) => {};
  const app = renderRouter({
    _layout: () => (
      <OAuthParamsProvider>
        <Slot />
      </OAuthParamsProvider>
    ),
    '+native-intent': {
      // Keeps the listener that the router registers, so the test can hand it a URL later.
      legacy_subscribe: (listener: typeof openLink) => {
        openLink = listener;
      },
    },
    index: Screen,
    'oauth/_layout': OAuthLayout,
    'oauth/authorize': Screen,
    'oauth/consent': Screen,
  });
  // Lets the first render settle, so that the link reaches an app that is already running.
  await act(async () => {});
  await act(async () => openLink(`orva://oauth/${link}`));
  expect(app.getPathname()).toBe(expected);
});
