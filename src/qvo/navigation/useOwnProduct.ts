import { useGetOnboardingStatus } from '@qvo/providers/api/codegen/account/account';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { findOwnProduct } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useAccountProducts } from '@qvo/providers/product/useAccountProducts';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { hasProgress } from './onboarding/steps';

type Category = ProductConnectionCategoryType;

const { SPLIT_RENT, MOVE_IN, UTILITIES, TELECOM, INSURANCE } = ProductConnectionCategoryType;

/**
 * What a customer in another product's sign-up can go back to: a product that they have or had, a
 * sign-up that they have begun, or else the one that they were in when they pressed the start
 * button. No link leads to the sign-up for rent, so it has no way back.
 */
export function useOwnProduct(): Category | undefined {
  const { categoryType: current, started } = useProduct();
  const mayVisit = Boolean(current) && current !== SPLIT_RENT;
  const { account, hasAccount } = useAccountProducts(mayVisit);
  const own = findOwnProduct(current, account);
  const begun = useBegunSignUp(mayVisit && hasAccount && own === undefined, current);
  if (!mayVisit || own === null) return undefined;
  return own ?? begun ?? (started?.from === current ? undefined : started?.from);
}

/** A sign-up in which no property or biller has been chosen yet is missing from the account. */
function useBegunSignUp(isEnabled: boolean, current: Category | undefined) {
  const isInBills = isMultiBillCategoryType(current);
  const begun = [
    useHasBegun(SPLIT_RENT, isEnabled),
    useHasBegun(MOVE_IN, isEnabled && isInBills),
    useHasBegun(UTILITIES, isEnabled && !isInBills),
    useHasBegun(TELECOM, isEnabled && !isInBills),
    useHasBegun(INSURANCE, isEnabled && !isInBills),
  ];
  return begun.find((category) => category !== undefined);
}

function useHasBegun(categoryType: Category, isEnabled: boolean): Category | undefined {
  const { data } = useGetOnboardingStatus(
    { categoryType, fastTrack: false },
    { query: { enabled: isEnabled } },
  );
  return isEnabled && hasProgress(data?.steps) ? categoryType : undefined;
}
