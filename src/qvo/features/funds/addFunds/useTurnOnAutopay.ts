import { AUTOPAY_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { useAcceptAgreements } from '@qvo/providers/api/codegen/account/account';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useSaveAutopay } from '@qvo/providers/api/hooks/useSaveAutopay';

export function useTurnOnAutopay() {
  const { billerAccountPublicId } = useAccount();
  const { autopayAgreement, acceptedAgreements, unread, isFetching } = useGetAgreementsContent();
  const { mutateAsync: acceptAgreements } = useAcceptAgreements();
  const { saveAutopay } = useSaveAutopay();

  /** Accepts the autopay authorization first if the user never has. */
  const turnOnAutopay = async () => {
    if (!billerAccountPublicId || !autopayAgreement)
      throw new Error('Autopay needs a bill and its agreement.');
    if (!acceptedAgreements.some(({ type }) => AUTOPAY_AGREEMENTS.includes(type))) {
      await acceptAgreements({ data: { agreements: [autopayAgreement.type] } });
    }
    await saveAutopay(billerAccountPublicId, AutopayStatusStatus.ENABLED);
  };

  const canTurnOn = !isFetching && (Boolean(autopayAgreement) || unread.length > 0);
  return { autopayAgreement, unread, canTurnOn, turnOnAutopay };
}
