/*
 * Narrows the shared pending-agreements lookup to one group and passes its result through with a
 * stricter isReady.
 */
import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { usePendingAgreementsOfGroup } from './usePendingAgreementsOfGroup';

/** The agreements with the bank that the account is moving to. */
export function useMigrationAgreements({ enabled }: { enabled: boolean }) {
  const { isCategoryTypeLoading } = useProduct();
  const agreements = usePendingAgreementsOfGroup(GetAgreementsGroup.COLUMN_MIGRATION, enabled);
  // The override has to follow the spread. The shared isReady ignores a failed group lookup that
  // still holds older data, so isError counts here too.
  return {
    ...agreements,
    isReady: agreements.isReady && !isCategoryTypeLoading && !agreements.isError,
  };
}
