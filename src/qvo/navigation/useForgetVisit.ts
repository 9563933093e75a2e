import { useEffect } from 'react';

import { isAccountsOwn } from '@qvo/providers/product/decideProduct';
import { storeNextStart } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';

import { useOwnProduct } from './useOwnProduct';

/** For a page that turns a customer of another product away, so that the next start leads home. */
export function useForgetVisit() {
  const own = useOwnProduct();
  const { account } = useAccountProducts();
  // The account does not know a sign-up without a property or biller.
  const next = own && !isAccountsOwn(own, account) ? own : undefined;
  const isVisiting = Boolean(own);
  useEffect(() => {
    if (isVisiting) void storeNextStart(next);
  }, [isVisiting, next]);
}
