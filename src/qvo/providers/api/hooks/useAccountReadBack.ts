import { withTimeLimit } from '@qvo/utils/withTimeLimit';

import { useAccount } from './useAccount';
import { isResponseLost } from './usePaymentLock';

const READ_BACK_LIMIT_MS = 5_000;

type Account = NonNullable<ReturnType<typeof useAccount>['accountData']>;

/** Returns a check for a failed change: was only its response lost, and does the account show it? */
export function useAccountReadBack() {
  const { refetch } = useAccount();
  return async (error: unknown, showsChange: (account: Account) => boolean): Promise<boolean> => {
    if (!isResponseLost(error)) return false;
    const result = await withTimeLimit(refetch(), READ_BACK_LIMIT_MS).catch(() => undefined);
    return Boolean(result?.isSuccess && result.data && showsChange(result.data));
  };
}
