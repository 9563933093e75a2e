/*
 * Maps each navigation flow to the path on which it opens. The multi-bill product type changes the
 * screens for onboarding, resuming and denial, the product flow decides where `FLOWS_ONBOARDING`
 * starts, and the other entries are fixed.
 */
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { useProduct } from '@qvo/providers/product/ProductProvider';

import { getProductFlowRootScreen, useProductFlow } from './ProductFlowProvider';
import { NavigationFlow, ProductFlow, Screens } from './types';

const F = NavigationFlow;

/** The first screen of each flow. */
export function useRedirectInitialScreens(): Record<NavigationFlow, string> {
  const isMultiBill = useProduct().productType === ProductConnectionProductType.MULTI_BILL;
  // Until a product flow is known, `FLOWS_ONBOARDING` leads to the root of split rent.
  const { productFlow = ProductFlow.SPLIT_RENT } = useProductFlow();

  // The `Record` type requires an entry for every flow, so a new flow does not compile until it
  // has a screen here. The object is new on each render: effects should depend on the path they
  // look up, not on the whole map.
  return {
    [F.AUTH]: Screens.WELCOME,
    [F.OAUTH]: Screens.OAUTH_CONSENT,
    [F.ONBOARDING]: isMultiBill
      ? Screens.ONBOARDING_BILLS_CREATE_ACCOUNT
      : Screens.ONBOARDING_QUICK_START,
    [F.RESUME_ONBOARDING]: isMultiBill
      ? Screens.ONBOARDING_BILLS_RESUME
      : Screens.ONBOARDING_RESUME,
    [F.VERIFICATION]: Screens.ONBOARDING_CREDIT_CHECK_STAGE,
    [F.PREVIOUS_BILLER_CHECK]: Screens.ONBOARDING_PREVIOUS_BILLER_CHECK,
    [F.WAITLIST]: Screens.ONBOARDING_WAITLIST,
    [F.HOME]: Screens.HOME,
    [F.ERROR]: Screens.ERROR,
    [F.DENIED]: isMultiBill ? Screens.ONBOARDING_BILLS_DENIED : Screens.ONBOARDING_DENIED,
    [F.FROZEN_CREDIT]: Screens.ONBOARDING_FROZEN_CREDIT,
    [F.ORVA_IN_APP]: Screens.ORVA_IN_APP,
    [F.DENIED_REAPPLY]: Screens.REAPPLY_DENIED,
    [F.FORCE_UPGRADE]: Screens.FORCE_UPGRADE,
    [F.NOT_AVAILABLE]: Screens.NOT_AVAILABLE,
    [F.NOT_ELIGIBLE]: Screens.NOT_ELIGIBLE,
    [F.FEATURE_NOT_AVAILABLE]: Screens.ONBOARDING_BILLS_FEATURE_NOT_AVAILABLE,
    [F.P2P_REAPPLY_PROPERTY_CONFIRMATION]: Screens.REAPPLY_PROPERTY_CONFIRMATION,
    [F.P2P_NOT_AVAILABLE]: Screens.P2P_NOT_AVAILABLE,
    [F.SESSION_REVOKED]: Screens.SESSION_REVOKED,
    [F.FLOWS_ONBOARDING]: getProductFlowRootScreen(productFlow),
  };
}
