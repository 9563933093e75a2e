/*
 * Reads the autopay choice from the stored onboarding data and treats a missing one as on.
 */
import { useGetAccountOnboardingData } from '@qvo/providers/api/codegen/account/account';
import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';
import { unlessRefused } from '@qvo/providers/api/reads';

interface Query {
  data?: { storedData?: StoredOnboardingData } | null;
}

const readChoice = ({ data }: Query): boolean =>
  data?.storedData?.autopayOptOut?.autopay_enabled ?? true;

/** Whether the renter left autopay on earlier in the sign-up. */
export function useStoredAutopayChoice({ enabled }: { enabled: boolean }) {
  // With enabled false nothing is fetched, and unless data is already cached autopayEnabled is the
  // default true. Callers should wait for isLoading, which also covers a refetch over cached data.
  const query = useGetAccountOnboardingData({ query: { enabled, refetchOnMount: 'always' } });
  return {
    autopayEnabled: readChoice(query),
    isLoading: query.isFetching,
    reads: unlessRefused(query),
  };
}
