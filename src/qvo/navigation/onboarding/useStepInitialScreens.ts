/*
 * Chooses the map from onboarding steps to their first screens. Options override the product and
 * flow found in context one by one, and then a fixed order of tests picks the bills, relink,
 * move-in, reapply or split-rent map. The maps come from constants or from hooks that adjust
 * single screens to flags, the embed state or the biller. A step that a map leaves out has no
 * screen, and the navigation functions then log an error and stay put.
 */
import { useMemo } from 'react';

import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { BillerConnectionBillerType } from '@qvo/providers/api/codegen/schemas/billerConnectionBillerType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import {
  UserOnboardingFlow,
  useUserOnboardingFlow,
} from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';

import { Screens } from '../types';
import { useOnboardingScreens } from '../useOnboardingScreens';
import type { StepScreenMap } from './onboardingNavigation';
import { useReapplyScreens } from './useReapplyScreens';
import { useSplitRentStepScreenMap } from './useSplitRentStepScreenMap';

interface Options {
  categoryType?: ProductConnectionCategoryType;
  productType?: ProductConnectionProductType;
  userOnboardingFlow?: UserOnboardingFlow;
}

/** The first screen of each step, for the given product and flow or else the current ones. */
export function useStepInitialScreens(options: Options = {}): StepScreenMap {
  const product = useProduct();
  const context = useUserOnboardingFlow();
  const {
    categoryType = product.categoryType,
    productType = product.productType,
    userOnboardingFlow = context.userOnboardingFlow,
  } = options;

  const { isEmbed } = useEmbed();
  // The map hooks run on each render, whichever map is returned, because React needs the same
  // hooks in the same order.
  const bills = useBillsMap();
  const moveIn = useMoveInMap();
  const reapply = useReapplyMap();
  const splitRent = useSplitRentStepScreenMap();

  // The order decides between overlapping cases. A relink of a MULTI_BILL product gets the bills
  // map, and reapplying for MOVE_IN gets the move-in map with its payment options screen.
  if (productType === ProductConnectionProductType.MULTI_BILL) return bills;
  if (userOnboardingFlow === UserOnboardingFlow.RELINK) return isEmbed ? EMBED_RELINK : RELINK;
  if (categoryType === ProductConnectionCategoryType.MOVE_IN) return moveIn;
  if (
    userOnboardingFlow === UserOnboardingFlow.REAPPLY ||
    userOnboardingFlow === UserOnboardingFlow.STEP_UP
  ) {
    // The option only selects this map. Whether its screens are the reapply or the step-up ones
    // follows the flow in context, so NONE with the option STEP_UP gives step-up screens.
    return reapply;
  }
  return splitRent;
}

/**
 * Has no CREDIT_CHECK or SCHEDULE_REPAYMENT, so a relink list must not leave such a step open.
 */
const RELINK: StepScreenMap = {
  SELECT_PROPERTY: Screens.RELINK_PROPERTY_SEARCH,
  ESTIMATE_RENT: Screens.RELINK_RENT_AMOUNT,
  P2P_PROPERTY_CONFIRMATION: Screens.RELINK_PROPERTY_CONFIRMATION,
  ACCEPT_OFFER: Screens.RELINK_CONFIRM_SCHEDULE,
};

/**
 * Also lacks the landlord's confirmation, which RELINK has.
 */
const EMBED_RELINK: StepScreenMap = {
  SELECT_PROPERTY: Screens.EMBED_RELINK_PREFILLS_CHECK,
  ESTIMATE_RENT: Screens.EMBED_RELINK_RENT_AMOUNT,
  ACCEPT_OFFER: Screens.EMBED_RELINK_CONFIRM_SCHEDULE,
};

function useBillsMap(): StepScreenMap {
  const screens = useOnboardingScreens();
  const { billerId, isInBillsEmbedOnboarding, isInBillsOaOnboarding } = useBillsOnboarding();
  // In the bills embed the address comes first even without a billerId; elsewhere a missing one
  // leads to the provider choice.
  const isBillerChosen = Boolean(billerId) || isInBillsEmbedOnboarding;

  return useMemo(
    () => ({
      CREATE_ACCOUNT: screens.ONBOARDING_BILLS_CREATE_ACCOUNT,
      SELECT_PROPERTY: isBillerChosen
        ? screens.ONBOARDING_BILLS_ADDRESS
        : screens.ONBOARDING_BILLS_SELECT_PROVIDER,
      ESTIMATE_RENT: screens.ONBOARDING_BILLS_PULL,
      CREDIT_CHECK: screens.ONBOARDING_BILLS_SOFT_CREDIT_CHECK,
      SCHEDULE_REPAYMENT: screens.ONBOARDING_BILLS_APPROVED,
      SETUP_PAYMENT_METHOD: screens.ONBOARDING_BILLS_ADD_CARD,
      ACCEPT_OFFER: isInBillsOaOnboarding
        ? screens.ONBOARDING_BILLS_REVIEW_AND_CONFIRM
        : screens.ONBOARDING_BILLS_PAYMENT_DETAILS,
    }),
    [screens, isBillerChosen, isInBillsOaOnboarding],
  );
}

function useMoveInMap(): StepScreenMap {
  const screens = useOnboardingScreens();
  const isBillPulled = useFeatureFlag(AmplitudeFeatureFlag.MoveInBillPull);

  return useMemo(
    () => ({
      CREATE_ACCOUNT: screens.ONBOARDING_CREATE_ACCOUNT,
      SELECT_PROPERTY: screens.ONBOARDING_PREFILLS_CHECK,
      ESTIMATE_RENT: isBillPulled
        ? screens.ONBOARDING_PAYMENT_CHECK
        : screens.ONBOARDING_PAYMENT_MANUAL_ENTRY,
      CREDIT_CHECK: screens.ONBOARDING_PAYMENT_OPTIONS,
      SCHEDULE_REPAYMENT: screens.ONBOARDING_CUSTOMIZE_LOAN_DURATION,
      SETUP_PAYMENT_METHOD: screens.ONBOARDING_ADD_CARD,
      ACCEPT_OFFER: screens.ONBOARDING_REVIEW_AND_PAY,
    }),
    [screens, isBillPulled],
  );
}

/**
 * There is no SETUP_PAYMENT_METHOD entry, so a step-up list has to be filtered before it is
 * resumed.
 */
function useReapplyMap(): StepScreenMap {
  const screens = useReapplyScreens();
  const { productConnection } = useProductConnection(ProductConnectionStatus.PENDING);
  // While no pending connection is loaded this is false, and SCHEDULE_REPAYMENT opens the plain
  // approved screen.
  const isLandlordPaid =
    productConnection?.billerConnection?.billerType === BillerConnectionBillerType.P2P;

  return useMemo(
    () => ({
      CREATE_ACCOUNT: screens.CREATE_ACCOUNT,
      SELECT_PROPERTY: screens.PROPERTY_SEARCH,
      ESTIMATE_RENT: screens.RENT_AMOUNT,
      CREDIT_CHECK: screens.SOFT_CREDIT_CHECK,
      P2P_PROPERTY_CONFIRMATION: screens.PROPERTY_CONFIRMATION,
      SCHEDULE_REPAYMENT: isLandlordPaid ? screens.APPROVED_REMINDER : screens.APPROVED,
      ACCEPT_OFFER: screens.CONFIRM_SCHEDULE,
    }),
    [screens, isLandlordPaid],
  );
}
