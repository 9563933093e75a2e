/*
 * Passes the wallet experiment's isNewUIEnabled on as isNewWalletUI.
 */
import { useWalletNewUIExperiment } from '@qvo/experimentation';

export function useWalletFundingInstruments() {
  return { isNewWalletUI: useWalletNewUIExperiment().isNewUIEnabled };
}
