/*
 * Decides whether to suggest a backup card: the experiment is on and the wallet holds cards, none
 * of them a backup. Without loaded cards the list is empty, so nothing shows.
 */
import { useMultipleFundingInstruments } from '@qvo/experimentation/eligibility/fundingInstruments';
import { useGetCards } from '@qvo/providers/api/codegen/wallet/wallet';

import { isBackupCard } from '../cardRank';

export function useBackupCardNudge() {
  const { isMultipleFundingInstrumentsEnabled } = useMultipleFundingInstruments();
  const cards = useGetCards().data?.cards ?? [];
  return {
    shouldShowBackupNudge:
      isMultipleFundingInstrumentsEnabled && cards.length > 0 && !cards.some(isBackupCard),
  };
}
