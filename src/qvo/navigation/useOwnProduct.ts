import { useGetOnboardingStatus } from '@qvo/providers/api/codegen/account/account';
import type { ProductConnection } from '@qvo/providers/api/codegen/models';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { hasMovedOnFromBills } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isKnownCategoryType, isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { hasProgress } from './onboarding/steps';

type Category = ProductConnectionCategoryType;

const { SPLIT_RENT, MOVE_IN, UTILITIES, TELECOM, INSURANCE, DISCARDED } =
  ProductConnectionCategoryType;
const { ACTIVE, PENDING } = ProductConnectionStatus;

export const isBill = ({ productType }: ProductConnection) =>
  productType === ProductConnectionProductType.MULTI_BILL;

/**
 * What a customer in another product's sign-up can go back to: a product that they have or had, or
 * else a sign-up that they have begun. No link leads to the sign-up for rent, so it has no way back.
 */
export function useOwnProduct(): Category | undefined {
  const current = useProduct().categoryType;
  const mayVisit = Boolean(current) && current !== SPLIT_RENT;
  const { accountData } = useAccount({ enabled: mayVisit });
  const own = findOwnProduct(accountData?.productConnections ?? [], current);
  const begun = useBegunSignUp(mayVisit && Boolean(accountData) && own === undefined, current);
  return mayVisit ? (own ?? begun) : undefined;
}

/** Null for a customer who is at home in the current product. */
export function findOwnProduct(
  connections: readonly ProductConnection[],
  current: Category | undefined,
): Category | null | undefined {
  const isCurrent = (connection: ProductConnection) =>
    isMultiBillCategoryType(current) ? isBill(connection) : connection.categoryType === current;

  if (connections.some((each) => isCurrent(each) && each.status === ACTIVE)) return null;
  const others = connections.filter(
    (each) =>
      !isCurrent(each) && isKnownCategoryType(each.categoryType) && each.categoryType !== DISCARDED,
  );
  return (others.find(({ status }) => status === ACTIVE) ?? others[0])?.categoryType;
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

/** Whether the account alone leads to the product, without it being started. */
export function isAccountsOwn(connections: readonly ProductConnection[], category: Category) {
  const isInBills = connections.some(isBill) && !hasMovedOnFromBills(connections);
  if (isInBills || isMultiBillCategoryType(category)) {
    return isInBills && isMultiBillCategoryType(category);
  }
  return (
    category === SPLIT_RENT ||
    connections.some((each) => each.categoryType === category && each.status !== PENDING)
  );
}
