import { useEffect } from 'react';

import { forgetStartedProduct } from '@qvo/providers/product/ProductProvider';

import { useOwnProduct } from './useOwnProduct';

/** For a page that turns a customer of another product away, so that the next start leads home. */
export function useForgetVisit() {
  const isVisiting = Boolean(useOwnProduct());
  useEffect(() => {
    if (isVisiting) void forgetStartedProduct();
  }, [isVisiting]);
}
