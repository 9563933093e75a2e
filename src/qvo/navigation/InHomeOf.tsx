import { useEffect, useEffectEvent, type ReactNode } from 'react';

import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { hasHome, isInUse, isSameProduct } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { useStartProduct } from '@qvo/providers/product/useStartProduct';
import { useIsFocused } from '@qvo/utils/useIsFocused';

interface Props {
  /** The products that the page is for. The first one in use is entered. */
  products: readonly ProductConnectionCategoryType[];
  /** Whether a rent that has ended is entered, too. Its home offers to reapply. */
  mayHaveEnded?: boolean;
  children: ReactNode;
}

/**
 * For a page of one product that a link or the settings open from any home: it enters the home of its
 * own product first. For a customer who does not use that product, nothing changes.
 */
export function InHomeOf({ products, mayHaveEnded = false, children }: Props) {
  const { categoryType } = useProduct();
  const { account, isLoading } = useAccountProducts();
  const startProduct = useStartProduct();
  const isFocused = useIsFocused();

  const isHere = products.some((product) => isSameProduct(product, categoryType));
  const isHome = mayHaveEnded ? hasHome : isInUse;
  const target = isHere ? undefined : products.find((product) => isHome(product, account));
  const enter = useEffectEvent(() => target && startProduct(target));
  useEffect(() => {
    if (isFocused) enter();
  }, [isFocused, target]);

  return target || (!isHere && isLoading) ? <FullScreenLoadingSpinner /> : children;
}
