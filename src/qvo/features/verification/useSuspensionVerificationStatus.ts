import { useSuspensionVerificationStatus as useStatusQuery } from '@qvo/providers/api/codegen/account/account';
import { VerificationEvaluationInstruction } from '@qvo/providers/api/codegen/schemas/verificationEvaluationInstruction';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { getIVSuspensionRoute, type IVSuspensionRoute } from './ivSuspensionRoute';

interface QueryOptions {
  enabled?: boolean;
  refetchInterval?: number;
}

export function useSuspensionVerificationStatus(query: QueryOptions = {}) {
  const { categoryType } = useProduct();
  const { data, isLoading } = useStatusQuery({ categoryType }, { query });
  const { instruction, verificationId, terminalStatus, deadline } = data ?? {};
  return { instruction, verificationId, terminalStatus, deadline, isLoading };
}

/** The route for a customer who has already submitted, otherwise undefined. */
export function useIVSuspensionRedirect(verificationId?: string): IVSuspensionRoute | undefined {
  const status = useSuspensionVerificationStatus();
  const { instruction } = status;
  if (!instruction || instruction === VerificationEvaluationInstruction.PENDING) return undefined;
  return getIVSuspensionRoute({
    ...status,
    verificationId: verificationId ?? status.verificationId,
  });
}
