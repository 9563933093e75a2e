import { GetAgreementsGroup } from '@qvo/providers/api/codegen/schemas/getAgreementsGroup';

import { usePendingAgreementsOfGroup } from './usePendingAgreementsOfGroup';

/** The sign-up agreements that have changed since the customer accepted them. */
export function useGetMissingAgreements({ enabled }: { enabled: boolean }) {
  return usePendingAgreementsOfGroup(GetAgreementsGroup.ALL_ONBOARDING, enabled);
}
