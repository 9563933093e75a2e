import { useEffect, type ReactNode } from 'react';

import { getLogger } from '@qvo/utils/logger';

import { useForcedNavigationFlow } from './ForcedNavigationFlowProvider';
import { getProductFlowRootScreen } from './ProductFlowProvider';
import { Redirect } from './Redirect';
import { NavigationFlow, ProductFlow } from './types';
import { useRedirectInitialScreens } from './useRedirectInitialScreens';

const logger = getLogger('ForceRedirectContainer');

const SPLIT_RENT_ROOT = getProductFlowRootScreen(ProductFlow.SPLIT_RENT);
const PRODUCT_FLOW_ROOTS: readonly string[] = [
  SPLIT_RENT_ROOT,
  getProductFlowRootScreen(ProductFlow.EMBED),
];

interface Props {
  /** The flow or flows whose users may stay here. */
  ifUserShouldNotBeIn: NavigationFlow | readonly NavigationFlow[];
  children: ReactNode;
}

/** Redirects users who belong in another area of the app to that area's first screen. */
export function ForceRedirectContainer({ ifUserShouldNotBeIn, children }: Props) {
  const screens = useRedirectInitialScreens();
  const flow = useForcedNavigationFlow();

  const allowed = [ifUserShouldNotBeIn].flat();
  const target = flow && !allowed.includes(flow) ? getTarget(flow, screens[flow]) : undefined;

  const names = allowed.join(',');
  useEffect(() => {
    if (!target) return;
    logger.info(`User is in ${names} but should be in ${flow}. Redirecting to ${target}...`);
  }, [names, flow, target]);

  return target ? <Redirect href={target} /> : children;
}

/** The device may remember a product flow that has no screens. */
function getTarget(flow: NavigationFlow, screen: string): string {
  const isMissing =
    flow === NavigationFlow.FLOWS_ONBOARDING && !PRODUCT_FLOW_ROOTS.includes(screen);
  return isMissing ? SPLIT_RENT_ROOT : screen;
}
