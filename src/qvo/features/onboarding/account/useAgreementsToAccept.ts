import type { AgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { useAnswerNow } from '@qvo/providers/api/hooks/useReadNow';
import { getUnanswered, notReady } from '@qvo/providers/api/reads';

/**
 * For the press that creates an account, which accepts what its page names. Resolves to undefined
 * if the press has to end: the agreements could not be read, or the page names them only now.
 */
export function useAgreementsToAccept({
  pendingAgreements,
  reads,
}: Pick<AgreementsContent, 'pendingAgreements' | 'reads'>) {
  const unread = getUnanswered(...reads);
  const isShown = unread.length === 0;
  const readNow = useAnswerNow(
    isShown
      ? { isReady: true, types: pendingAgreements.map(({ type }) => type) }
      : notReady(...unread),
  );

  return async (): Promise<AgreementType[] | undefined> => {
    const types = (await readNow())?.types;
    return isShown || types?.length === 0 ? types : undefined;
  };
}
