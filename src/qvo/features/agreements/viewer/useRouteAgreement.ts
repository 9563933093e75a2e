import { useTextParams } from '@qvo/navigation/useTextParams';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

import type { AgreementContent } from '../agreementContent';
import { useGetAgreementsContent } from '../useGetAgreementsContent';

/** The agreement that the route names. With `enabled` false it only reads what the page loaded. */
export function useRouteAgreement({ enabled }: { enabled: boolean }) {
  const params = useTextParams();
  const agreementType = params.agreementType as AgreementType;
  const isPreview = params.isPreview === 'true';
  const { pendingAgreements, acceptedAgreements, isFetching } = useGetAgreementsContent({
    params: { filter: [agreementType] },
    isPreview,
    enabled,
    retryOnMount: true,
  });

  const find = (agreements: AgreementContent[]) =>
    agreements.find(({ type }) => type === agreementType);
  const pending = find(pendingAgreements);
  const accepted = isPreview ? undefined : find(acceptedAgreements);
  // An accepted version and a newer pending one can exist side by side: show the one that was tapped.
  const agreement = params.isPending === 'true' ? (pending ?? accepted) : (accepted ?? pending);
  return { agreement, title: agreement?.name || agreementType, isPreview, isFetching };
}
