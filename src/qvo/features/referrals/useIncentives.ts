/*
 * Reads the referral terms once the kind of account is known and lays them flat on the query
 * result. Without terms the user counts as not eligible.
 */
import { useGetIncentives } from '@qvo/providers/api/codegen/account/account';
import type { QueryOptionsOf } from '@qvo/providers/api/codegen/hooks';
import { extendResult } from '@qvo/providers/api/extendResult';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

/** The user's referral terms. Customers with household bills are not in the program. */
export function useIncentives(queryOptions?: QueryOptionsOf<'getIncentives'>) {
  const { isLoading, isBillsCustomer } = useMultiBillAccount();
  // enabled follows the spread, so a caller's own value cannot override it.
  const query = useGetIncentives({
    query: { ...queryOptions, enabled: !isLoading && !isBillsCustomer },
  });
  // Disabling a query does not drop its cached data, so the terms are blanked here as well.
  const incentivesData = isBillsCustomer ? undefined : query.data;

  return extendResult(query, {
    incentivesData,
    amountPerReferral: incentivesData?.creditPerReferralCent,
    creditForRefereeCent: incentivesData?.creditForRefereeCent,
    creditAnnualLimit: incentivesData?.creditAnnualLimitCent,
    isIncentivesEligible: Boolean(incentivesData?.eligibility),
  });
}
