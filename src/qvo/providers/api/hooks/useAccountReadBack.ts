import { wasDoneAnyway } from '../confirmChange';
import { useAccount } from './useAccount';

type Account = NonNullable<ReturnType<typeof useAccount>['accountData']>;

/** Returns a check for a failed change: was only its response lost, and does the account show it? */
export function useAccountReadBack() {
  const { refetch } = useAccount();
  return (error: unknown, showsChange: (account: Account) => boolean): Promise<boolean> =>
    wasDoneAnyway(error, async () => {
      const { isSuccess, data } = await refetch();
      return isSuccess && Boolean(data && showsChange(data));
    });
}
