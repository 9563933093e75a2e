/*
 * Reads the suspension verification status for the current product category and derives routes
 * from it. One hook returns the plain fields and can poll, one redirects customers who have
 * submitted, and one reads on demand when a button is pressed. The last two share
 * getSubmittedRoute and choose themselves what happens when it returns undefined.
 */
import { Screens } from '@qvo/navigation/types';
import { useSuspensionVerificationStatus as useStatusQuery } from '@qvo/providers/api/codegen/account/account';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import {
  getIVSuspensionRoute,
  type IVSuspensionRoute,
  type SuspensionStatus,
} from './ivSuspensionRoute';

interface QueryOptions {
  enabled?: boolean;
  refetchInterval?: number;
}

export function useSuspensionVerificationStatus(query: QueryOptions = {}) {
  const { categoryType } = useProduct();
  const { data, isLoading } = useStatusQuery({ categoryType }, { query });
  // Without data every field is undefined; isLoading tells a first read from an answer that lacks
  // them.
  const { instruction, verificationId, terminalStatus, deadline } = data ?? {};
  return { instruction, verificationId, terminalStatus, deadline, isLoading };
}

function getSubmittedRoute(status: SuspensionStatus): IVSuspensionRoute | undefined {
  const { instruction } = status;
  // getIVSuspensionRoute would send PENDING back to the explanation, and the income form would
  // redirect away from itself.
  if (!instruction || instruction === VerificationEvaluationInstruction.PENDING) return undefined;
  return getIVSuspensionRoute(status);
}

/** The route for a customer who has already submitted, otherwise undefined. */
export function useIVSuspensionRedirect(givenId?: string): IVSuspensionRoute | undefined {
  const { verificationId, ...status } = useSuspensionVerificationStatus();
  return getSubmittedRoute({ ...status, verificationId: givenId ?? verificationId });
}

/** For the press that begins the verification. Resolves to undefined if the status can't be read. */
export function useReadFirstRoute(givenId?: string) {
  const { categoryType } = useProduct();
  const query = useStatusQuery({ categoryType });
  const readNow = useReadNow();

  return async (): Promise<IVSuspensionRoute | undefined> => {
    const [status] = (await readNow(query)) ?? [];
    if (!status) return undefined;
    const verificationId = givenId ?? status.verificationId;
    if (!verificationId) return { pathname: Screens.IV_SUSPENSION_ERROR };
    // With id 'v-1', PENDING falls through to the income form for v-1, while
    // NEEDS_FURTHER_VERIFICATION goes straight to the bank link.
    return (
      getSubmittedRoute({ ...status, verificationId }) ?? {
        pathname: Screens.IV_SUSPENSION_SELF_REPORT_INCOME,
        params: { verificationId },
      }
    );
  };
}
