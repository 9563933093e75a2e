import { router as stackRouter } from 'expo-router';

import type { ScreenPath } from './types';

type Navigate = () => void;

let isHeld = false;
let waiting: Navigate[] = [];

function navigate(go: Navigate) {
  if (isHeld) waiting.push(go);
  else go();
}

/** While the root stack is away there is nothing to navigate in, so what is asked for waits. */
export function holdNavigation() {
  isHeld = true;
}

export function releaseNavigation() {
  isHeld = false;
  const asked = waiting;
  waiting = [];
  asked.forEach((go) => go());
}

type Router = typeof stackRouter;

/** Opens a screen ahead of what has been asked for while the root stack was away. */
export const reopen: Router['push'] = (...args) => stackRouter.push(...args);

/** The one way to move between screens from code. */
export const router = {
  push: (...args: Parameters<Router['push']>) => navigate(() => stackRouter.push(...args)),
  replace: (...args: Parameters<Router['replace']>) => navigate(() => stackRouter.replace(...args)),
  navigate: (...args: Parameters<Router['navigate']>) =>
    navigate(() => stackRouter.navigate(...args)),
  dismissTo: (...args: Parameters<Router['dismissTo']>) =>
    navigate(() => stackRouter.dismissTo(...args)),
  setParams: (...args: Parameters<Router['setParams']>) =>
    navigate(() => stackRouter.setParams(...args)),
  back: () => navigate(() => stackRouter.back()),
  canGoBack: () => !isHeld && stackRouter.canGoBack(),
};

/** Leaves a screen that a link may have opened first, so that there is nothing to go back to. */
export function goBackOr(screen: ScreenPath) {
  if (router.canGoBack()) router.back();
  else router.replace(screen);
}
