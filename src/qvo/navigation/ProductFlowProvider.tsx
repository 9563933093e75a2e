/*
 * Works out which product's onboarding applies and shares it through a context. The provider
 * resolves it during render from the path, the search parameters, the embed state and the stored
 * flow, and an effect saves a changed result to the store.
 */
import { useGlobalSearchParams, usePathname } from 'expo-router';
import { createContext, useContext, useEffect, useMemo, type ReactNode } from 'react';

import { useExperimentation } from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { isInIframe } from '@qvo/utils/embedding';
import { getLogger } from '@qvo/utils/logger';

import { resolveProductFlow } from './resolveProductFlow';
import { FLOWS_PREFIX, ProductFlow } from './types';
import { useProductFlowStore } from './useProductFlowStore';

export { FLOWS_PREFIX, ProductFlow };

interface ProductFlowValue {
  /** The product whose onboarding the user is in, or would be in. */
  productFlow?: ProductFlow;
  isLoading: boolean;
}

const logger = getLogger('ProductFlowProvider');

const ProductFlowContext = createContext<ProductFlowValue>({ isLoading: true });

export const useProductFlow = () => useContext(ProductFlowContext);

/**
 * The type parameter keeps the literal, so each flow gets its exact path as a type.
 */
export const getProductFlowRootScreen = <Flow extends ProductFlow>(productFlow: Flow) =>
  `${FLOWS_PREFIX}${productFlow}` as const;

export function ProductFlowProvider({ children }: { children: ReactNode }) {
  const pathname = usePathname();
  const searchParams = useGlobalSearchParams();
  const { isFeatureFlagEnabled } = useExperimentation();
  const { flowType: iframeFlowType } = useEmbed();
  const { productFlow: stored, hasHydrated, setProductFlow } = useProductFlowStore();

  const inIframe = isInIframe();
  // Resolving before the store has hydrated could save a new flow over the remembered one. While
  // this is true the flow is undefined and the effect below returns early.
  const isLoading = !hasHydrated || (inIframe && !iframeFlowType);
  const productFlow = isLoading
    ? undefined
    : resolveProductFlow({
        pathname,
        searchParams,
        inIframe,
        iframeFlowType,
        isFeatureFlagEnabled,
        stored,
      });

  useEffect(() => {
    // Saving changes `stored` and runs the effect again; the equality check stops it once both
    // agree.
    if (!productFlow || productFlow === stored) return;
    setProductFlow(productFlow);
    logger.info(`Determined product flow: ${productFlow}`);
  }, [productFlow, stored, setProductFlow]);

  const value = useMemo(() => ({ productFlow, isLoading }), [productFlow, isLoading]);
  return <ProductFlowContext.Provider value={value}>{children}</ProductFlowContext.Provider>;
}
