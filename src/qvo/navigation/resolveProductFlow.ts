/*
 * Decides which product flow the app is in. A flow named in the path comes first, then the table
 * of criteria, then the stored flow, and finally SPLIT_RENT. Each step yields undefined when it
 * has no answer, which hands the decision to the next.
 */
import { EmbedFlowType } from '@qvo/providers/embed/useEmbedStore';

import { FLOWS_PREFIX, ProductFlow } from './types';

/** What identifies a product flow outside the "/flows/" tree. Every given condition must match. */
interface Criteria {
  pathname?: string;
  searchParams?: Record<string, string>;
  /**
   * Leaving this out sets no condition, whereas false would demand that the app runs outside an
   * iframe.
   */
  inIframe?: boolean;
  iframeFlowType?: EmbedFlowType;
  featureFlag?: string;
}

/**
 * The pathname is compared as a prefix, so '/bills-signup/' followed by anything matches too.
 */
const PRODUCT_FLOW_CRITERIA: readonly [ProductFlow, Criteria][] = [
  [ProductFlow.CONTROL_CENTER, { pathname: '/bills-signup' }],
  [ProductFlow.CONTROL_CENTER_EMBED, { inIframe: true, iframeFlowType: EmbedFlowType.BILLS }],
];

export interface ProductFlowContext {
  pathname: string;
  searchParams: Record<string, string | string[] | undefined>;
  inIframe: boolean;
  iframeFlowType?: EmbedFlowType;
  isFeatureFlagEnabled: (key: string) => boolean;
  /**
   * Typed as unknown because its content is not assumed: it counts only if it equals one of the
   * values of ProductFlow.
   */
  stored: unknown;
}

const isProductFlow = (value: unknown): value is ProductFlow =>
  Object.values<unknown>(ProductFlow).includes(value);

/** The product flow that a path under "/flows/" belongs to. */
export function resolveFromPath(pathname: string): ProductFlow | undefined {
  if (!pathname.startsWith(FLOWS_PREFIX)) return undefined;
  // '/flows/embed/approved' leaves 'embed/approved' after the prefix, and its first segment
  // 'embed' names the flow.
  const [flow] = pathname.slice(FLOWS_PREFIX.length).split('/');
  return isProductFlow(flow) ? flow : undefined;
}

function matches(criteria: Criteria, context: ProductFlowContext): boolean {
  // A search param may hold one text or several; wrapping and flattening makes a list of either.
  // An absent param becomes a list with undefined, which equals no required text.
  const { pathname, searchParams = {}, inIframe, iframeFlowType, featureFlag } = criteria;
  return (
    (pathname === undefined || context.pathname.startsWith(pathname)) &&
    Object.entries(searchParams).every(([name, value]) =>
      [context.searchParams[name]].flat().includes(value),
    ) &&
    (inIframe === undefined || inIframe === context.inIframe) &&
    (iframeFlowType === undefined || iframeFlowType === context.iframeFlowType) &&
    (featureFlag === undefined || context.isFeatureFlagEnabled(featureFlag))
  );
}

/** The flow whose criteria all hold; the one with the most criteria when there are several. */
function resolveFromConfigMap(context: ProductFlowContext): ProductFlow | undefined {
  // For '/bills-signup' in an iframe of type BILLS both entries match, and two criteria beat one,
  // so CONTROL_CENTER_EMBED wins. Equal counts keep the table's order. The filter returns a new
  // array, so sorting leaves the table untouched.
  const [best] = PRODUCT_FLOW_CRITERIA.filter(([, criteria]) => matches(criteria, context)).sort(
    ([, a], [, b]) => Object.keys(b).length - Object.keys(a).length,
  );
  return best?.[0];
}

export function resolveProductFlow(context: ProductFlowContext): ProductFlow {
  return (
    resolveFromPath(context.pathname) ??
    resolveFromConfigMap(context) ??
    (isProductFlow(context.stored) ? context.stored : ProductFlow.SPLIT_RENT)
  );
}
