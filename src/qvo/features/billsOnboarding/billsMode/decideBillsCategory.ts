import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

type Category = ProductConnectionCategoryType;

interface Categories {
  /** The category of the biller whose link the user followed. */
  requested?: Category;
  override?: Category;
  /** The category of the account's first bill. */
  account?: Category;
  current?: Category;
}

/** The category that bills mode runs under, or undefined when the current one will do. */
export function decideBillsCategory({ requested, override, account, current }: Categories) {
  // The product handler always returns to the account's category, so overruling it would never end.
  if (requested) return account ?? requested;
  if (isMultiBillCategoryType(override)) return override;
  if (account) return account;
  return isMultiBillCategoryType(current) ? undefined : ProductConnectionCategoryType.UTILITIES;
}
