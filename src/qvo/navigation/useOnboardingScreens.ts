/*
 * Gives screens the onboarding paths that fit the product flow found in the current pathname.
 * Flows listed in `ONBOARDING_ROOTS` reuse an existing tree under their own root, so its paths are
 * rewritten once per pair of roots and cached. Without a flow, or with one that is not listed, the
 * paths stay as `Screens` has them.
 */
import { usePathname } from 'expo-router';

import { resolveFromPath } from './resolveProductFlow';
import {
  BILLS_ONBOARDING_ROOT,
  FLOWS_PREFIX,
  ONBOARDING_ROOT,
  ProductFlow,
  Screens,
  type ScreenName,
} from './types';

type OnboardingScreenName = Extract<ScreenName, `ONBOARDING_${string}`>;
export type OnboardingScreens = Readonly<Record<OnboardingScreenName, string>>;

/** The tree whose screens a product flow shows under its own root. */
const ONBOARDING_ROOTS: Partial<Record<ProductFlow, string>> = {
  [ProductFlow.SPLIT_RENT]: ONBOARDING_ROOT,
  [ProductFlow.CONTROL_CENTER]: BILLS_ONBOARDING_ROOT,
  [ProductFlow.CONTROL_CENTER_EMBED]: BILLS_ONBOARDING_ROOT,
};

export const isOnboardingScreenName = (name: string): name is OnboardingScreenName =>
  name.startsWith('ONBOARDING_');

/**
 * Moves the old root and what lies below it, and keeps other paths. From `/old` to `/new`,
 * `/old/a` becomes `/new/a`, but `/older` stays, because the comparison includes the slash.
 */
function buildScreenMap(newRoot: string, oldRoot: string): OnboardingScreens {
  const moved = Object.entries(Screens)
    .filter(([name]) => isOnboardingScreenName(name))
    .map(([name, path]) => [
      name,
      path === oldRoot || path.startsWith(`${oldRoot}/`)
        ? newRoot + path.slice(oldRoot.length)
        : path,
    ]);
  return Object.fromEntries(moved);
}

/**
 * Moving a root onto itself changes no path.
 */
const defaultScreens = buildScreenMap(ONBOARDING_ROOT, ONBOARDING_ROOT);

const flowScreenMaps = new Map<string, OnboardingScreens>();

/** Cached, so screens can compare the maps by identity. */
function getFlowScreenMap(newRoot: string, oldRoot: string): OnboardingScreens {
  const key = `${newRoot}:${oldRoot}`;
  const screens = flowScreenMaps.get(key) ?? buildScreenMap(newRoot, oldRoot);
  flowScreenMaps.set(key, screens);
  return screens;
}

export function getOnboardingScreens(pathname: string): OnboardingScreens {
  const flow = resolveFromPath(pathname);
  const oldRoot = flow && ONBOARDING_ROOTS[flow];
  return oldRoot ? getFlowScreenMap(FLOWS_PREFIX + flow, oldRoot) : defaultScreens;
}

/** The paths of the onboarding screens within the tree that the user is in. */
export const useOnboardingScreens = () => getOnboardingScreens(usePathname());
