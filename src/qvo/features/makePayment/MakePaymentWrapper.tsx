/*
 * Chooses between the template screen and the legacy screen for a visit and logs which one was
 * chosen. The visit's context and template are read first, then the experiments and flags are
 * weighed against them. The outcome is held together with the context and template while a payment
 * is busy, so all three stay consistent with each other. Both screens report their busy state
 * through the same setter, which closes that loop.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MakePaymentRefactorType } from '@qvo/analytics/eventValues';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useHeldValue } from '@qvo/utils/useHeldValue';

import { useMakePaymentExperiments } from './data/useMakePaymentExperiments';
import { LegacyMakePayment } from './MakePaymentScreen';
import { useForgetRepaymentDateOnLeave } from './repaymentDate';
import { MakePaymentScreenNew } from './templates/MakePaymentScreenNew';
import { useMakePaymentTemplate } from './templates/useMakePaymentTemplate';

type Visit = ReturnType<typeof useMakePaymentTemplate>;

/**
 * A forced visit skips all rollout checks. Otherwise both general switches and at least one
 * matching case are needed: a split-rent visit without `isOrvaVozezare` qualifies through the
 * direct-integration experiment, but stays on the legacy screen while the hook consolidation flag
 * is off.
 */
function useIsTemplateExperience({ context: { flags, data, searchParams }, template }: Visit) {
  const experiments = useMakePaymentExperiments();
  const isHookConsolidated = useFeatureFlag(LaunchDarklyFeatureFlag.ThreeDSecureHookConsolidation);
  const isSplitRent =
    data.productConnection?.categoryType === ProductConnectionCategoryType.SPLIT_RENT;

  // Entries pair an experiment with the kind of visit it covers. They may hold a template object
  // or undefined instead of a boolean, hence the reduction with `Boolean`.
  const isCaseRolledOut = [
    experiments.useMakePaymentRefactorOutstandingBalance &&
      template &&
      flags.isPayingOutstandingBalance,
    experiments.useMakePaymentRefactorEpisodic && data.isEpisodic,
    experiments.useMakePaymentRefactorOrvaVozezare && isSplitRent && data.isOrvaVozezare,
    experiments.useMakePaymentRefactorDirectIntegration && isSplitRent && !data.isOrvaVozezare,
    experiments.useMakePaymentRefactorMoveIn && template && flags.isMoveIn,
  ].some(Boolean);
  return (
    searchParams.forceTemplateExperience ||
    (isHookConsolidated && experiments.useAprilMakePaymentTemplate && isCaseRolledOut)
  );
}

/** Shows the template screen or the legacy screen, whichever applies to the visit. */
export function MakePaymentWrapper() {
  const { logEvent } = useAnalytics();
  const visit = useMakePaymentTemplate();
  const isTemplateExperience = useIsTemplateExperience(visit);
  const [isBusy, setIsBusy] = useState(false);
  // A payment changes the data that picked the screen, and must not lose its screen midway.
  const { context, template, isTemplate } = useHeldValue(
    { ...visit, isTemplate: isTemplateExperience },
    isBusy,
  );
  useForgetRepaymentDateOnLeave();

  const templateKey = template?.matchedTemplateKey;
  const logDecision = useEffectEvent(() => {
    void logEvent(
      Analytics.Events.MAKE_PAYMENT_WRAPPER_RENDERED,
      isTemplate
        ? { version: MakePaymentRefactorType.TEMPLATE, template_key: templateKey }
        : { version: MakePaymentRefactorType.LEGACY },
    );
  });
  // Logs on mount and again when the screen or the template key changes, not on other renders.
  useEffect(() => logDecision(), [isTemplate, templateKey]);

  // Being picked for the template experience is not sufficient: when no template was found, the
  // legacy screen is rendered.
  return isTemplate && template ? (
    <MakePaymentScreenNew context={context} template={template} onBusyChange={setIsBusy} />
  ) : (
    <LegacyMakePayment context={context} onBusyChange={setIsBusy} />
  );
}
