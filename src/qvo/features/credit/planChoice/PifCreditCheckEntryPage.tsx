/*
 * Decides whether a user sees the plan choice before the soft credit check. Product options come
 * first: users who aren't eligible are redirected straight to the check, and the offer is
 * requested only once the inner component mounts for eligible ones. Its estimated bill amount is
 * shown on the selection page, and the chosen plan travels on as a route parameter.
 */
import { Analytics } from '@varno/analytics';
import { useEffect } from 'react';

import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { isAnswer } from '@qvo/providers/api/failedReads';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { EvaluateOfferRequestEvaluationMethod } from '@qvo/providers/api/codegen/schemas/evaluateOfferRequestEvaluationMethod';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getLogger } from '@qvo/utils/logger';
import { formatDollarAmount } from '@qvo/utils/money';
import { useLoggedScreenView } from '@qvo/analytics/screenViews/useLoggedScreenView';
import { Redirect } from '@qvo/navigation/Redirect';

import { LeaveWithError } from './LeaveWithError';
import { PaymentPlanSelectionPage, type PaymentPlan } from './PaymentPlanSelectionPage';
import { useProductOptions } from './useProductOptions';

const logger = getLogger('PifCreditCheckEntryPage');

/** Users who are eligible to pay in full pick a plan before the credit check. */
export function PifCreditCheckEntryPage() {
  const { ONBOARDING_SOFT_CREDIT_CHECK } = useOnboardingScreens();
  const query = useProductOptions();
  const { data: options } = query;
  // Only an explicit true counts, so options without the field lead to the credit check, just as
  // false does.
  const isEligible = options?.pifEligible === true;
  useLoggedScreenView(Analytics.Screens.ONBOARDING_PIF_CREDIT_CHECK_ENTRY, isEligible);

  if (!options) return <PageNotLoaded reads={[query]} refused={<LeaveWithError />} />;
  return isEligible ? <PlanChoice /> : <Redirect href={ONBOARDING_SOFT_CREDIT_CHECK} />;
}

function PlanChoice() {
  const { ONBOARDING_SOFT_CREDIT_CHECK, ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  const { offerId, isLoading: isAccountLoading } = useAccount();
  const offer = useGetOffer(
    { offerId },
    { query: { enabled: Boolean(offerId), retryOnMount: true } },
  );
  // A missing offerId means nothing until the account has loaded. A failed offer request counts
  // only if isAnswer accepts the error; otherwise PageNotLoaded below deals with it.
  const hasNoOffer = !isAccountLoading && (!offerId || (!offer.data && isAnswer(offer.error)));
  // Logging in an effect writes the warning when the condition becomes true, not on each render.
  useEffect(() => {
    if (!hasNoOffer) return;
    logger.warn(
      'PiF-eligible user missing offerId or offer fetch errored; redirecting to tech-issue',
    );
  }, [hasNoOffer]);

  const goOn = (plan: PaymentPlan) => {
    logger.info(`User selected plan: ${plan}`);
    // Splitting is the check's default and needs no parameter; only paying in full names an
    // evaluation method.
    if (plan === 'split') return router.push(ONBOARDING_SOFT_CREDIT_CHECK);
    router.push({
      pathname: ONBOARDING_SOFT_CREDIT_CHECK,
      params: { evaluationMethod: EvaluateOfferRequestEvaluationMethod.PIF },
    });
  };

  if (hasNoOffer) return <Redirect href={ONBOARDING_TECH_ISSUE} />;
  if (!offer.data) return <PageNotLoaded reads={[offer]} />;
  return (
    <PaymentPlanSelectionPage
      rentAmount={formatDollarAmount(offer.data.estimatedBillAmountCent, { showCents: false })}
      onContinue={goOn}
    />
  );
}
