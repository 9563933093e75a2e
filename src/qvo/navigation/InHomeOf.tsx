import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { hasHome, isInUse, isSameProduct } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { Redirect } from './Redirect';
import type { ScreenPath } from './types';

interface Props {
  /** The products that the page is for. The first one in use is entered. */
  products: readonly ProductConnectionCategoryType[];
  /** Whether a rent that has ended is entered, too. Its home offers to reapply. */
  mayHaveEnded?: boolean;
  /** Where to go instead for a customer who uses none of the products. By default the page shows. */
  otherwise?: ScreenPath;
  children: ReactNode;
}

/**
 * For a page of one product that a link or the settings open from any home: it enters the home of its
 * own product first.
 */
export function InHomeOf({ products, mayHaveEnded = false, otherwise, children }: Props) {
  const { categoryType } = useProduct();
  const { account, isLoading, reads } = useAccountProducts();
  const startProduct = useStartProduct();
  const isFocused = useIsFocused();

  const isHere = products.some((product) => isSameProduct(product, categoryType));
  const isHome = mayHaveEnded ? hasHome : isInUse;
  const target = isHere ? undefined : products.find((product) => isHome(product, account));
  const enter = useEffectEvent(() => target && startProduct(target));
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused, target]);

  if (target || (!isHere && isLoading)) return <FullScreenLoadingSpinner />;
  if (isHere || !otherwise) return children;
  const away = <Redirect href={otherwise} />;
  return <PageNotLoaded reads={reads} refused={away} missing={away} />;
}
