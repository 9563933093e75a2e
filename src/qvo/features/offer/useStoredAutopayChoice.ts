import { useGetAccountOnboardingData } from '@qvo/providers/api/codegen/account/account';
import type { StoredOnboardingData } from '@qvo/providers/api/codegen/models';
import { GeneralApiErrorCodes, OrvaError } from '@qvo/providers/api/errors';

interface Query {
  data?: { storedData?: StoredOnboardingData } | null;
  error: Error | null;
}

/** The service answers with an error of its own for customers who have stored nothing. */
const isUnknown = ({ error }: Query) =>
  Boolean(error) && !(error instanceof OrvaError && error.code !== GeneralApiErrorCodes.RATE_LIMIT);

const readChoice = ({ data }: Query): boolean =>
  data?.storedData?.autopayOptOut?.autopay_enabled ?? true;

/** Whether the renter has left autopay on earlier in the sign-up. */
export function useStoredAutopayChoice({ enabled }: { enabled: boolean }) {
  const query = useGetAccountOnboardingData({ query: { enabled, refetchOnMount: 'always' } });
  return {
    autopayEnabled: readChoice(query),
    isLoading: query.isFetching,
    /** Reads the choice once more where it could not be read, and fails if that fails too. */
    getAutopayEnabled: async () => {
      if (!isUnknown(query)) return readChoice(query);
      const result = await query.refetch();
      if (isUnknown(result)) throw result.error;
      return readChoice(result);
    },
  };
}
