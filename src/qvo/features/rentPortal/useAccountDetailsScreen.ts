import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { getProductFlowRootScreen } from '@qvo/navigation/ProductFlowProvider';
import { NavigationFlow, ProductFlow, Screens } from '@qvo/navigation/types';
import { getOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';

/** Each tree with the page of the bank account lets in only the users who belong there. */
export function useAccountDetailsScreen(): string {
  const flow = useForcedNavigationFlow();
  if (flow === NavigationFlow.HOME) return Screens.BILL_DETAILS_ACCOUNT_DETAILS;
  const isLedByServer = flow === NavigationFlow.FLOWS_ONBOARDING;
  const root = isLedByServer ? getProductFlowRootScreen(ProductFlow.SPLIT_RENT) : '';
  return getOnboardingScreens(root).ONBOARDING_ORVA_VOZEZARE_DDA_ACCOUNT_DETAILS;
}
