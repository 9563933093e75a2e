/*
 * Moves a user on from the credit check stage. It gathers the account, the flags, the experiment
 * and, where needed, the evaluation, lets decideStage turn them into a decision, and carries that
 * out once in an effect. The page itself only shows the state of reads that have no answer yet.
 * The evaluation and decideStage depend on the same pending check, so the two have to change
 * together.
 */
import { useEffect, useEffectEvent, useRef } from 'react';

import { Page } from '@qvo/design-system/page/Page';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useOnboardingOrvaVozezareCFUExperiment } from '@qvo/experimentation/eligibility/useOnboardingOrvaVozezareCFUExperiment';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { useContinueEvaluation } from '@qvo/providers/api/codegen/account/account';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getUnanswered } from '@qvo/providers/api/reads';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { getLogger } from '@qvo/utils/logger';

import { useIncomeVerification } from '../shared/useIncomeVerification';
import { decideStage, isPendingEvaluation, type StageDecision } from './decideStage';

const logger = getLogger('CreditCheckPageContainer');

/** Redirects a user who returns to an unfinished credit check. */
export function CreditCheckPageContainer() {
  const unread = useStageMove();
  return (
    <Page backgroundColor="dark">
      <PageNotLoaded reads={unread} />
    </Page>
  );
}

/** Returns what the move still waits for. */

function useStageMove() {
  const screens = useOnboardingScreens();
  const { completeStep } = useOnboardingNavigation();
  const { isReapply } = useUserOnboardingFlow();
  const { productConnection: connection, isLoading: isAccountLoading } = useProductConnection();
  const cfu = useOnboardingOrvaVozezareCFUExperiment();
  const canVerifyDocument = useFeatureFlag(AmplitudeFeatureFlag.DocVQVO);
  const { isIncomeVerificationEnabled: canVerifyIncome } = useIncomeVerification();
  // This condition matches the guard in decideStage. If it were narrower, the query would stay
  // disabled where decideStage needs its answer, and the decision would remain 'wait'.
  const { evaluation, unread } = useEvaluation(
    (canVerifyDocument || canVerifyIncome) && isPendingEvaluation(connection),
  );

  // Without this wait, a connection that is still loading would count as not found and open the
  // tech issue screen, and an unsettled experiment could pick the wrong income routes.
  const decision: StageDecision =
    isAccountLoading || cfu.isLoading
      ? { action: 'wait' }
      : decideStage({
          connection,
          evaluation,
          canVerifyDocument,
          canVerifyIncome,
          isCfuPrimary: cfu.enabled,
          isReapply,
          screens,
        });

  // As an effect event this sees the values of the latest render, so the effect below can depend
  // on the action alone.
  const move = useEffectEvent(() => {
    if (decision.action === 'completeStep') void completeStep(OnboardingStepStep.CREDIT_CHECK);
    if (decision.action !== 'open') return;
    const { screen, level, reason } = decision;
    // The log prefers the offer state of the evaluation and takes the connection's only if the
    // evaluation has none.
    const { offerState = connection?.offerState, currentEvaluationStep: step } =
      evaluation?.riskOffer ?? {};
    const { instruction } = evaluation ?? {};
    logger[level](reason, { offerState, step, instruction, screenRoutingTo: screen });
    if (screen === screens.ONBOARDING_CFU_UNLOCK) {
      // The offer was already evaluated with CFU and only needs the bank link.
      router.replace({ pathname: screen, params: { skipEvaluateOffer: 'true' } });
    } else {
      router.replace(screen);
    }
  });
  // Lets one decision through per mount. If a later refetch turns 'open' into 'completeStep', the
  // user isn't moved a second time. 'wait' leaves it unset, so the first real decision still
  // counts.
  const hasDecided = useRef(false);
  useEffect(() => {
    if (decision.action === 'wait' || hasDecided.current) return;
    hasDecided.current = true;
    move();
  }, [decision.action]);
  return unread;
}

/** Uses a cached response, but refetches a cached failure. */
function useEvaluation(enabled: boolean) {
  const { categoryType } = useProduct();
  const query = useContinueEvaluation(
    { categoryType },
    {
      query: {
        enabled: enabled && Boolean(categoryType),
        refetchOnMount: false,
        retryOnMount: true,
        refetchOnWindowFocus: false,
      },
    },
  );
  const unread = getUnanswered(query);
  // An error that getUnanswered doesn't list becomes null, which decideStage answers with the tech
  // issue screen. With an error that it does list and no earlier data, the evaluation stays
  // undefined, so the stage keeps waiting and shows the unread request.
  const isRefused = query.isError && unread.length === 0;
  return { evaluation: isRefused ? null : query.data, unread };
}
