import { useQueryClient } from '@tanstack/react-query';

import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import {
  getGetAgreementsQueryKey,
  useAcceptAgreements,
} from '@qvo/providers/api/codegen/account/account';
import type { Agreement } from '@qvo/providers/api/codegen/models';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { bindToCurrentUser } from '@qvo/providers/api/bindToCurrentUser';
import { isAnswer, untilNextTry } from '@qvo/providers/api/failedReads';
import { useAreAsShown } from '@qvo/providers/api/hooks/useReadNow';
import type { Read } from '@qvo/providers/api/reads';
import { getLogger } from '@qvo/utils/logger';

/** After the first one, these take half a minute. */
const MAX_TRIES = 5;

const logger = getLogger('useAcceptDocuments');

interface Options {
  /** The reads behind the documents: `reads` of `useGetAgreementsContent`. */
  terms: Read[];
  categoryType?: ProductConnectionCategoryType;
}

/** The one way to accept agreements: nobody accepts what the page could not show. */
export function useAcceptDocuments() {
  const { mutateAsync, isPending } = useAcceptAgreements();
  const { openErrorModal } = useCommonModal();
  const areAsShown = useAreAsShown();
  const client = useQueryClient();

  /**
   * Resolves to false, with nothing accepted, if a document is missing or has only now been read:
   * the user then sees it, or the error sheet. Rejects if the request fails.
   */
  const accept = async (
    documents: (Pick<Agreement, 'type'> | undefined)[],
    { terms, categoryType }: Options,
  ): Promise<boolean> => {
    if (!(await areAsShown(terms))) return false;
    const agreements = documents.flatMap((document) => document?.type ?? []);
    if (agreements.length === 0 || agreements.length < documents.length) {
      openErrorModal();
      return false;
    }
    await mutateAsync({ data: { agreements, categoryType } });
    return true;
  };

  /**
   * Records what was shown, once money was taken or an account made. It must not stop anyone, so it
   * tries again in the background, and resolves to the error if there is one.
   */
  const acceptAfterwards = async (
    agreements: AgreementType[],
    categoryType: ProductConnectionCategoryType | undefined,
    failure = 'The agreements were not recorded',
  ): Promise<unknown> => {
    if (agreements.length === 0) return undefined;
    const requireSameUser = bindToCurrentUser();
    for (let failures = 1; ; failures += 1) {
      try {
        requireSameUser();
        const response = await mutateAsync({ data: { agreements, categoryType } });
        // Only later pages read again: a refetch now would take the terms off the page on its way out.
        void client.invalidateQueries({
          queryKey: getGetAgreementsQueryKey(),
          refetchType: 'none',
        });
        return response;
      } catch (error) {
        if (isAnswer(error) || failures === MAX_TRIES) {
          logger.error(failure, undefined, error);
          return error;
        }
        await untilNextTry(failures);
      }
    }
  };

  return { accept, acceptAfterwards, isAccepting: isPending };
}
