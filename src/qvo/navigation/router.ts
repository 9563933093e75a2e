import { router as stackRouter, type Href } from 'expo-router';
import { routingQueue } from 'expo-router/build/global-state/routingQueue';
import { store } from 'expo-router/build/global-state/store';

import { Screens } from './types';

type Navigate = () => void;

let isHeld = false;
let waiting: Navigate[] = [];

function navigate(go: Navigate) {
  if (isHeld) waiting.push(go);
  else go();
}

/** Navigation is queued while the root stack is unmounted. */
export function holdNavigation() {
  isHeld = true;
  // Expo Router dispatches a render later. Without a stack, that would mount a second root layout.
  const undispatched = routingQueue.queue.splice(0);
  waiting.push(...undispatched.map((action) => () => routingQueue.add(action)));
}

export function releaseNavigation() {
  isHeld = false;
  const asked = waiting;
  waiting = [];
  asked.forEach((go) => go());
}

type Router = typeof stackRouter;

const TAB_ROOTS: readonly string[] = [
  Screens.HOME,
  Screens.BILLS,
  Screens.ACTIVITY,
  Screens.SETTINGS,
];

let areTabsFocused = false;

/** Focus effect of the tab layout, which tells the router whether a screen covers the tabs. */
export function trackTabsFocus() {
  areTabsFocused = true;
  return () => {
    areTabsFocused = false;
  };
}

function getPathname(href: Href): string {
  const url = typeof href === 'string' ? href : href.pathname;
  return url.replace(/[?#].*/, '').replace(/^\/\(tabs\)\/?/, '/');
}

const isInsideTab = (href: Href) =>
  TAB_ROOTS.some((root) => getPathname(href).startsWith(`${root}/`));

/** Each step does nothing where it does not apply, so this works from any screen. */
function returnToTab(href: Href) {
  stackRouter.dismissTo(href); // Closes the screens that cover the tabs.
  stackRouter.dismissTo(href); // Unwinds the tab if it is the selected one.
  stackRouter.navigate(href); // Selects it otherwise,
  stackRouter.dismissTo(href); // and unwinds it then.
}

let lastPush: { key: string; action: unknown } | undefined;

/** The second tap of a double tap finds the first one still queued, or its screen open. */
function pushOnce(...args: Parameters<Router['push']>) {
  const [href] = args;
  const key = JSON.stringify(href);
  const queued = routingQueue.queue.at(-1);
  const isRepeat =
    key === lastPush?.key &&
    (queued ? queued === lastPush.action : store.getRouteInfo().pathname === getPathname(href));
  if (isRepeat) return;

  stackRouter.push(...args);
  lastPush = { key, action: routingQueue.queue.at(-1) };
}

/** Left alone, Expo Router would mount a second set of tabs on top of the first. */
function withOneHome(method: 'push' | 'replace' | 'navigate' | 'dismissTo') {
  return (...args: Parameters<Router['navigate']>) =>
    navigate(() => {
      const pathname = getPathname(args[0]);
      if (TAB_ROOTS.includes(pathname)) return returnToTab(args[0]);

      if (method === 'push') return pushOnce(...args);

      stackRouter[isInsideTab(args[0]) && !areTabsFocused ? 'dismissTo' : method](...args);
    });
}

/** Opens a screen ahead of the navigation that was queued while the root stack was unmounted. */
export const reopen = (href: Href) =>
  TAB_ROOTS.includes(getPathname(href)) ? returnToTab(href) : stackRouter.push(href);

/** The one way to move between screens from code. */
export const router = {
  push: withOneHome('push'),
  replace: withOneHome('replace'),
  navigate: withOneHome('navigate'),
  dismissTo: withOneHome('dismissTo'),
  /** Replaces the current screen, but stays above the tabs if those are in front. */
  replaceAboveTabs: (...args: Parameters<Router['replace']>) =>
    navigate(() => router[areTabsFocused && !isInsideTab(args[0]) ? 'push' : 'replace'](...args)),
  /** Goes back to the first screen of the closest stack. */
  dismissAll: () =>
    navigate(() => {
      if (stackRouter.canDismiss()) stackRouter.dismissAll();
    }),
  setParams: (...args: Parameters<Router['setParams']>) =>
    navigate(() => stackRouter.setParams(...args)),
  back: () => navigate(() => stackRouter.back()),
  canGoBack: () => !isHeld && stackRouter.canGoBack(),
};

/** Goes back, or to the fallback if a deep link opened this screen and there is no history. */
export function goBackOr(screen: string) {
  if (router.canGoBack()) router.back();
  else router.replace(screen);
}
