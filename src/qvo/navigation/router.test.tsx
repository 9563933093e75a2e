/*
 * Runs the app's router against a small tree of tabs and stacks, to check that returning to a tab
 * leaves one home and no stale screens, and that a double tap opens one screen. openAlong builds
 * the tree and walks the given paths, and then each test makes its own move.
 */
import { Stack, useFocusEffect, useLocalSearchParams } from 'expo-router';
import { Tabs } from 'expo-router/js-tabs';
import { act, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';

import { router, trackTabsFocus } from './router';

function TabLayout() {
  // Without this effect the router would take the tabs for covered at all times and choose
  // dismissTo for subscreens.
  useFocusEffect(trackTabsFocus);
  return <Tabs />;
}

/**
 * Shows the sheet param as text, so a test can read whether it arrived.
 */
const Home = () => <Text testID="home">{useLocalSearchParams().sheet}</Text>;
const StackLayout = () => <Stack />;
const Blank = () => null;

function openAlong(...paths: string[]) {
  const app = renderRouter({
    _layout: StackLayout,
    '(tabs)/_layout': TabLayout,
    '(tabs)/index': Home,
    '(tabs)/settings/_layout': StackLayout,
    '(tabs)/settings/index': Blank,
    '(tabs)/settings/membership': Blank,
    'payments/_layout': StackLayout,
    'payments/review': Blank,
    'payments/result': Blank,
    help: Blank,
  });
  // Each push gets its own act, so its screen has rendered before the next push is made.
  paths.forEach((path) => act(() => router.push(path)));
  return app;
}

describe('returning to the tabs', () => {
  it.each(['navigate', 'replace', 'push', 'dismissTo'] as const)(
    '%s reaches the one home with its parameters',
    (method) => {
      openAlong('/settings', '/help', '/payments/review', '/payments/result');
      act(() => router[method]({ pathname: '/', params: { sheet: 'welcome' } }));

      // Hidden elements are included because a second home beneath the visible one would otherwise
      // go unnoticed.
      expect(screen.getAllByTestId('home', { includeHiddenElements: true })).toHaveLength(1);
      expect(screen.getByTestId('home')).toHaveTextContent('welcome');
      expect(router.canGoBack()).toBe(false);
    },
  );

  // The columns are the paths opened first, the target to navigate to, and the path that one step
  // back must then show.
  it.each([
    ['its own subscreen', ['/settings', '/settings/membership'], '/settings', '/'],
    ['a screen over it', ['/settings', '/settings/membership', '/help'], '/settings', '/'],
    ['another tab', ['/settings', '/settings/membership', '/'], '/settings', '/'],
    ['outside, to a subscreen', ['/settings', '/help'], '/settings/membership', '/settings'],
    ['its first screen, to a subscreen', ['/settings'], '/settings/membership', '/settings'],
  ])('leaves no stale screen behind a tab when coming from %s', (_, paths, target, behind) => {
    const app = openAlong(...paths);
    act(() => router.navigate(target));
    expect(app.getPathname()).toBe(target);

    act(() => router.back());
    expect(app.getPathname()).toBe(behind);
  });
});

describe('a double tap', () => {
  const review = { pathname: '/payments/review', params: { id: '1' } };

  it('opens one screen, whether or not the first has rendered, and opens it again later', () => {
    // Both pushes share one act, so the second finds the first still queued. The third comes after
    // the render and finds the screen already open.
    const app = openAlong();
    act(() => {
      router.push(review);
      router.push(review);
    });
    act(() => router.push(review));
    // One step back reaches '/', which proves that three pushes opened one screen. The same push
    // works again afterwards, because the current path no longer matches it.
    act(() => router.back());
    expect(app.getPathname()).toBe('/');

    act(() => router.push(review));
    expect(app.getPathname()).toBe('/payments/review');
  });
});
