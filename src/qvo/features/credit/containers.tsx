/*
 * Connects credit screens to the router. The screens don't know which flow they are in, so the
 * wrappers here look up the paths of the onboarding or the reapply tree and pass them as props.
 * Some also choose what to render: the onboarding check may resume a pending evaluation or switch
 * to the pay-in-full form, and the bills check waits until its variant is known.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useReapplyScreens } from '@qvo/navigation/onboarding/useReapplyScreens';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { EvaluateOfferRequestEvaluationMethod } from '@qvo/providers/api/codegen/schemas/evaluateOfferRequestEvaluationMethod';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { OnboardingCFUConfirmIdentityPage } from './bankData/OnboardingCFUConfirmIdentityPage';
import { FrozenCreditPage } from './frozenCredit/FrozenCreditPage';
import { OnboardingSoftCreditCheckPifContainer } from './payInFull/OnboardingSoftCreditCheckPifContainer';
import { PaymentPlanSelectionPage } from './planChoice/PaymentPlanSelectionPage';
import { SoftCreditCheckPageContainerVariant } from './shared/SoftCreditCheckPageContainerVariant';
import { useIncomeVerification } from './shared/useIncomeVerification';
import SoftCreditCheckPageContainer from './softCreditCheck/SoftCreditCheckPageContainer';
import { isPendingEvaluation } from './stage/decideStage';
import { CreditCheckPageContainer } from './stage/CreditCheckPageContainer';

// Route components. Each passes its screen the paths of the current route tree.

/** Whether a pending evaluation resumes where the user left off. */
function useIsResumed(): boolean {
  // All the hooks run before anything is combined, so their order stays the same on every render.
  const isBackNavigationEnabled = useFeatureFlag(AmplitudeFeatureFlag.WebBackNavigation);
  const canVerifyDocument = useFeatureFlag(AmplitudeFeatureFlag.DocVQVO);
  const { isIncomeVerificationEnabled } = useIncomeVerification();
  const { productConnection } = useProductConnection();
  // Without any verification the stage would send the user back here.
  const hasStage = canVerifyDocument || isIncomeVerificationEnabled;
  // One false condition is enough to show the form again. With document and income verification
  // both off, for example, a pending evaluation does not resume.
  return isBackNavigationEnabled && hasStage && isPendingEvaluation(productConnection);
}

export function OnboardingSoftCreditCheckContainer() {
  const screens = useOnboardingScreens();
  const { evaluationMethod } = useTextParams();
  // This comes before the evaluation method is looked at, so a pending evaluation resumes even if
  // the URL asks for PIF. It is also the last hook, so returning early from here on is allowed.
  if (useIsResumed()) return <Redirect href={screens.ONBOARDING_CREDIT_CHECK_STAGE} />;
  // The method is read from the URL: ?evaluationMethod=PIF selects the pay-in-full form, and any
  // other value, or none, the ordinary check.
  if (evaluationMethod === EvaluateOfferRequestEvaluationMethod.PIF) {
    return <OnboardingSoftCreditCheckPifContainer deniedScreen={screens.ONBOARDING_DENIED} />;
  }
  return (
    <SoftCreditCheckPageContainer
      deniedScreen={screens.ONBOARDING_DENIED}
      frozenCreditScreen={screens.ONBOARDING_FROZEN_CREDIT}
      redirectForIV={screens.ONBOARDING_INCOME_VERIFICATION_INCOME_AMOUNT}
      redirectForDocV={screens.ONBOARDING_DOCUMENT_VERIFICATION_VERIFY_IDENTITY}
    />
  );
}

/**
 * Uses the same form as onboarding with the paths of the reapply tree, but neither resumes an
 * evaluation nor offers the pay-in-full form.
 */
export function ReapplySoftCreditCheckScreen() {
  const screens = useReapplyScreens();
  return (
    <SoftCreditCheckPageContainer
      deniedScreen={screens.DENIED}
      frozenCreditScreen={screens.FROZEN_CREDIT}
      redirectForIV={screens.INCOME_VERIFICATION_INCOME_AMOUNT}
      redirectForDocV={screens.DOCUMENT_VERIFICATION_VERIFY_IDENTITY}
    />
  );
}

export const ReapplyCreditCheckPageContainer = () => <CreditCheckPageContainer />;

/**
 * The hook call among the props belongs to this component and runs on each of its renders, as
 * hooks must.
 */
export const OnboardingFrozenCreditContainer = () => (
  <FrozenCreditPage softCreditCheckScreen={useOnboardingScreens().ONBOARDING_SOFT_CREDIT_CHECK} />
);

export const ReapplyFrozenCreditPage = () => (
  <FrozenCreditPage softCreditCheckScreen={useReapplyScreens().SOFT_CREDIT_CHECK} />
);

/**
 * The same page would work in another flow, given other paths for the two outcomes.
 */
export function OnboardingCfuConfirmIdentityContainer() {
  const { ONBOARDING_CONFIRM_SCHEDULE, ONBOARDING_DENIED } = useOnboardingScreens();
  return (
    <OnboardingCFUConfirmIdentityPage
      acceptedScreen={ONBOARDING_CONFIRM_SCHEDULE}
      deniedScreen={ONBOARDING_DENIED}
    />
  );
}

/** The developer preview has no offer, so it shows no amount. */
export const PaymentPlanSelectionPreview = () => <PaymentPlanSelectionPage rentAmount="" />;

export function BillsSoftCreditCheckContainer() {
  const screens = useOnboardingScreens();
  const { isInBillsEmbedOnboarding, isLoading } = useBillsOnboarding();
  const { BILLS_EMBED, BILLS_OA } = SoftCreditCheckPageContainerVariant;

  // The variant depends on the bills state, so the form waits for it; rendered earlier, it could
  // start as BILLS_OA and then change.
  if (!useIsReadyOnce(!isLoading)) return <FullScreenLoadingSpinner />;
  return (
    <SoftCreditCheckPageContainer
      deniedScreen={screens.ONBOARDING_BILLS_DENIED}
      frozenCreditScreen={screens.ONBOARDING_FROZEN_CREDIT}
      redirectForIV={screens.ONBOARDING_INCOME_VERIFICATION_INCOME_AMOUNT}
      redirectForDocV={screens.ONBOARDING_DOCUMENT_VERIFICATION_VERIFY_IDENTITY}
      variant={isInBillsEmbedOnboarding ? BILLS_EMBED : BILLS_OA}
    />
  );
}
