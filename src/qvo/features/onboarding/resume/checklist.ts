/*
 * Turns the server's onboarding steps into the list a user sees. getChecklistKind first sorts the
 * application into one of four kinds; getChecklist then uses that kind to drop steps and finds the
 * current one. Both are pure functions, so a caller can memoize the result.
 */
import type { OnboardingStep } from '@qvo/providers/api/codegen/models';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';

export type ChecklistKind = 'fastTrack' | 'multiBill' | 'splitRent' | 'moveIn';

const {
  CREATE_ACCOUNT,
  SELECT_PROPERTY,
  ESTIMATE_RENT,
  CREDIT_CHECK,
  SCHEDULE_REPAYMENT,
  SETUP_PAYMENT_METHOD,
} = OnboardingStepStep;

/**
 * Steps left out per kind. P2P_PROPERTY_CONFIRMATION and ACCEPT_OFFER are in none of the lists, so
 * they show whenever the server sends them.
 */
const hiddenSteps: Record<ChecklistKind, readonly OnboardingStepStep[]> = {
  fastTrack: [CREATE_ACCOUNT, SELECT_PROPERTY, CREDIT_CHECK, SETUP_PAYMENT_METHOD],
  multiBill: [CREDIT_CHECK, SETUP_PAYMENT_METHOD],
  splitRent: [ESTIMATE_RENT, SETUP_PAYMENT_METHOD],
  moveIn: [CREDIT_CHECK, SCHEDULE_REPAYMENT],
};

/**
 * The last part of a translation key, which the page puts after the kind, as in
 * steps.moveIn.creditCheck. The Record type makes a newly added step a type error until it has a
 * text here.
 */
export const stepTextKeys: Record<OnboardingStepStep, string> = {
  CREATE_ACCOUNT: 'createAccount',
  SELECT_PROPERTY: 'selectProperty',
  ESTIMATE_RENT: 'estimateRent',
  CREDIT_CHECK: 'creditCheck',
  P2P_PROPERTY_CONFIRMATION: 'p2pPropertyConfirmation',
  SCHEDULE_REPAYMENT: 'scheduleRepayment',
  SETUP_PAYMENT_METHOD: 'setupPaymentMethod',
  ACCEPT_OFFER: 'acceptOffer',
};

interface Application {
  hasPreviousProduct: boolean;
  productType?: ProductConnectionProductType;
  categoryType?: ProductConnectionCategoryType;
}

/**
 * The order of the checks matters: a previous product wins over MULTI_BILL, and MULTI_BILL over
 * the category. A missing or different category ends as moveIn.
 */
export function getChecklistKind(application: Application): ChecklistKind {
  if (application.hasPreviousProduct) return 'fastTrack';
  if (application.productType === ProductConnectionProductType.MULTI_BILL) return 'multiBill';
  return application.categoryType === ProductConnectionCategoryType.SPLIT_RENT
    ? 'splitRent'
    : 'moveIn';
}

interface Checklist {
  steps: OnboardingStep[];
  /** The first step that is not done; without one, the number of steps. */
  currentIndex: number;
}

/** With an expired offer, every step starts over. */
export function getChecklist(
  steps: readonly OnboardingStep[],
  kind: ChecklistKind,
  isExpired: boolean,
): Checklist {
  // Keeps the server's order. Expired steps are copied with a new status, so the input, which may
  // be shared query data, is not changed.
  const listed = steps
    .filter(({ step }) => !hiddenSteps[kind].includes(step))
    .map((each) => (isExpired ? { ...each, status: OnboardingStepStatus.NOT_STARTED } : each));
  // Any status other than COMPLETE counts as unfinished. For COMPLETE, PENDING, NOT_STARTED the
  // result is 1; if nothing is found, -1 is replaced by the length.
  const current = listed.findIndex(({ status }) => status !== OnboardingStepStatus.COMPLETE);
  return { steps: listed, currentIndex: current < 0 ? listed.length : current };
}
