import { useEffect, useLayoutEffect } from 'react';

import { getLogger } from '@qvo/utils/logger';

import { useProduct } from './ProductProvider';

const logger = getLogger('ProductHandler');

/**
 * The overrides for the current user. One left by another user is cleared; one set since then by
 * the referring page stays.
 */
export function useOwnOverrides(userId: string | undefined) {
  const {
    categoryTypeOverride,
    categoryTypeOverrideLeftBy,
    clearCategoryTypeOverride,
    productTypeOverride,
    productTypeOverrideLeftBy,
    clearProductTypeOverride,
    leaveOverridesBehind,
  } = useProduct();
  const isCategoryOwn = [undefined, userId].includes(categoryTypeOverrideLeftBy);
  const isProductOwn = [undefined, userId].includes(productTypeOverrideLeftBy);

  // In the layout phase, so that no decision for the next user starts from them.
  useLayoutEffect(
    () => (userId ? () => leaveOverridesBehind(userId) : undefined),
    [userId, leaveOverridesBehind],
  );

  const mustClearCategory = Boolean(userId && categoryTypeOverride) && !isCategoryOwn;
  const mustClearProduct = Boolean(userId && productTypeOverride) && !isProductOwn;
  useEffect(() => {
    Promise.all([
      mustClearCategory && clearCategoryTypeOverride(),
      mustClearProduct && clearProductTypeOverride(),
    ]).catch((error) => logger.warn(`Could not clear a former user's product: ${error}`));
  }, [mustClearCategory, mustClearProduct, clearCategoryTypeOverride, clearProductTypeOverride]);

  return {
    categoryTypeOverride: isCategoryOwn ? categoryTypeOverride : undefined,
    productTypeOverride: isProductOwn ? productTypeOverride : undefined,
  };
}
