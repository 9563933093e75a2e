/*
 * Turns on autopay for the current bill, accepting the autopay agreement beforehand when none is
 * on record. It returns the agreement for display, a flag for whether the action can be offered,
 * and the action itself.
 */
import { AUTOPAY_AGREEMENTS } from '@qvo/features/agreements/agreementTypeLists';
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useGetAgreementsContent } from '@qvo/features/agreements/useGetAgreementsContent';
import { AutopayStatusStatus } from '@qvo/providers/api/codegen/schemas/autopayStatusStatus';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useSaveAutopay } from '@qvo/providers/api/hooks/useSaveAutopay';
import { getUnread } from '@qvo/providers/api/reads';

export function useTurnOnAutopay() {
  const { billerAccountPublicId } = useAccount();
  const { autopayAgreement, acceptedAgreements, reads, isFetching } = useGetAgreementsContent();
  const { accept } = useAcceptDocuments();
  const { saveAutopay } = useSaveAutopay();

  /**
   * Accepts the autopay authorization first if the user never has. Resolves to false, with autopay
   * still off, if it had yet to be shown.
   */
  const turnOnAutopay = async () => {
    // Rejects rather than resolving to false, so callers must handle an error as well as a
    // refusal.
    if (!billerAccountPublicId) throw new Error('Autopay needs a bill.');
    const isAuthorized = acceptedAgreements.some(({ type }) => AUTOPAY_AGREEMENTS.includes(type));
    // Accepting comes before saving, so autopay is not enabled without an authorization. A user
    // who accepted one earlier skips accept altogether.
    if (!isAuthorized && !(await accept([autopayAgreement], { terms: reads }))) return false;
    await saveAutopay(billerAccountPublicId, AutopayStatusStatus.ENABLED);
    return true;
  };

  // Unread terms also allow a press, because accept receives the same reads and can deal with
  // them.
  const canTurnOn = !isFetching && (Boolean(autopayAgreement) || getUnread(...reads).length > 0);
  return { autopayAgreement, canTurnOn, turnOnAutopay };
}
