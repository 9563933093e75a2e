/*
 * Wraps experiments in hooks that give screens a named boolean or a variant, so that they needn't
 * compare variant strings themselves. Many go through `useTreatment`, which reads the assignment
 * from the context; others use the consumer hooks for the latest or a refreshed variant. A missing
 * assignment never counts as treatment. The phone verification hook is the exception, as it
 * returns constants and reads nothing.
 */
import { useOnboardingQuickStartHasNoRemotePrefillDataPersistentState } from '@qvo/stores/useOnboardingQuickStartHasNoRemotePrefillDataPersistentState';

import { useExperiment, useLatestExperimentVariant, useRefreshedVariant } from '../consumerHooks';
import { BrightPurpleButtonsExperiment } from '../definitions/BrightPurpleButtonsExperiment';
import { CONTROL } from '../definitions/constants';
import { EarlyPayVCSwitchExperiment } from '../definitions/EarlyPayVCSwitchExperiment';
import { PhoneVerificationRedesignExperimentVariant } from '../definitions/launchdarkly/PhoneVerificationRedesignExperiment';
import { LorikeetChatbotExperiment } from '../definitions/LorikeetChatbotExperiment';
import { MultiCardsModalVariantExperiment } from '../definitions/MultiCardsModalVariantExperiment';
import { NotificationSystemV1Mar2026Experiment } from '../definitions/NotificationSystemV1Mar2026Experiment';
import { QvoCrime71Experiment } from '../definitions/QvoCrime71Experiment';
import { QVOOnboardingCombinedPreFillUxMidSeptember25Experiment } from '../definitions/QVOOnboardingCombinedPreFillUxMidSeptember25Experiment';
import { QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment } from '../definitions/QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment';
import {
  ReferralSharesheetMessageExperiment,
  ReferralSharesheetMessageVariantValues,
} from '../definitions/ReferralSharesheetMessageExperiment';
import { RiskEvaluate2FAExperiment } from '../definitions/RiskEvaluate2FAExperiment';
import { SelfHelpTier1Tier2Experiment } from '../definitions/SelfHelpTier1Tier2Experiment';
import { WalletImprovementsEducationScreenExperiment } from '../definitions/WalletImprovementsEducationScreenExperiment';
import { WalletImprovementsOrvaFundsTakeoverExperiment } from '../definitions/WalletImprovementsOrvaFundsTakeoverExperiment';
import { WalletNewUIExperiment } from '../definitions/WalletNewUIExperiment';
import { useExperimentation } from '../ExperimentationContext';
import type { ExperimentDefinition } from '../ExperimentationService';

/**
 * Takes any definition that has a `Treatment` value. An undefined variant compares unequal to it,
 * so unassigned users are treated like control while `variant` still shows the difference.
 */
function useTreatment(experiment: ExperimentDefinition<{ readonly Treatment: string }>) {
  const variant = useExperimentation().getExperimentAssignedVariant(experiment);
  return { isTreatment: variant === experiment.variantValues.Treatment, variant };
}

/** Buttons also render outside the experimentation provider. */
export function useBrightPurpleButtonsExperiment() {
  // The annotation adds `undefined` to the type, which makes the optional call below meaningful.
  // Without a provider the variant is undefined and the button keeps its usual colour instead of
  // crashing.
  const experimentation: ReturnType<typeof useExperimentation> | undefined = useExperimentation();
  const variant = experimentation?.getExperimentAssignedVariant(BrightPurpleButtonsExperiment);
  return {
    isBrightPurpleEnabled: variant === BrightPurpleButtonsExperiment.variantValues.Treatment,
    variant,
  };
}

export function useLorikeetChatbotExperiment() {
  const { isTreatment, variant } = useTreatment(LorikeetChatbotExperiment);
  return { isExperimentVariant: isTreatment, variant };
}

export function useWalletNewUIExperiment() {
  const { isTreatment, variant } = useTreatment(WalletNewUIExperiment);
  return { isNewUIEnabled: isTreatment, variant };
}

/**
 * Returns the raw variant next to the boolean, so callers can tell control from no assignment,
 * both of which give false.
 */
export function useEarlyPayVCSwitchExperiment() {
  const variant = useExperiment(EarlyPayVCSwitchExperiment);
  return {
    isEarlyPayVCSwitchEnabled: variant === EarlyPayVCSwitchExperiment.variantValues.Treatment,
    variant,
  };
}

/**
 * Just the boolean is returned here, so callers can't tell control from a missing assignment.
 */
export const useNotificationSystemV1Mar2026Experiment = () => ({
  isNotificationSystemV1Enabled: useTreatment(NotificationSystemV1Mar2026Experiment).isTreatment,
});

export const useWalletImprovementsEducationScreen = () => ({
  isWalletImprovementsEducationScreenEnabled: useTreatment(
    WalletImprovementsEducationScreenExperiment,
  ).isTreatment,
});

export const useRiskEvaluate2FAExperiment = () => ({
  isRiskEvaluate2FAEnabled: useTreatment(RiskEvaluate2FAExperiment).isTreatment,
});

export const useWalletImprovementsOrvaFundsTakeoverExperiment = () => ({
  isOrvaFundsTakeoverEnabled: useTreatment(WalletImprovementsOrvaFundsTakeoverExperiment)
    .isTreatment,
});

export const useIsSMSLifecycleOptimizationExperimentEnabled = () => ({
  isEnabled: useTreatment(QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment).isTreatment,
});

export function useSelfHelpTier1Tier2Experiment() {
  const { isTreatment, variant } = useTreatment(SelfHelpTier1Tier2Experiment);
  return { isSelfHelpTier1Tier2Enabled: isTreatment, variant };
}

/**
 * The two values are independent: the missing prefill data is reported whatever the variant, and
 * callers have to combine them. Both hooks must run on every render, so don't make the second
 * depend on the first.
 */
export function useOnboardingCombinedPrefillUxExperiment() {
  const { isTreatment } = useTreatment(QVOOnboardingCombinedPreFillUxMidSeptember25Experiment);
  const { hasNoRemotePrefillData } = useOnboardingQuickStartHasNoRemotePrefillDataPersistentState();
  return { isCombinedPrefillUxEnabled: isTreatment, hasNoRemotePrefillData };
}

/**
 * Uses the latest-variant hook and not `useTreatment`, so keep that difference if these hooks are
 * ever merged.
 */
export function useCrime71Experiment() {
  const variant = useLatestExperimentVariant(QvoCrime71Experiment);
  return {
    isClosePaymentWarningEnabled: variant === QvoCrime71Experiment.variantValues.Treatment,
    variant,
  };
}

/**
 * Lists every message that may be returned. Control is added explicitly because it is the fallback
 * below and has to be found in the list.
 */
const referralMessages = [CONTROL, ...Object.values(ReferralSharesheetMessageVariantValues)];

export function useReferralSharesheetMessageExperiment() {
  // `||` replaces any falsy assignment with control before the lookup.
  const assigned = useLatestExperimentVariant(ReferralSharesheetMessageExperiment) || CONTROL;
  // The lookup narrows a plain string to the known messages. No assignment gives control, but a
  // string outside the list gives undefined, which callers must handle.
  return { variant: referralMessages.find((message) => message === assigned) };
}

export function useMultiCardsModalVariantExperiment() {
  const { variant, isLoading } = useRefreshedVariant(MultiCardsModalVariantExperiment);
  // Control also stands in while no variant has arrived, so check `isLoading` before treating it
  // as the final answer.
  return { variant: variant ?? CONTROL, isLoading };
}

/** The redesign is held back: everyone sees the control layout, and nobody is exposed. */
export function usePhoneVerificationRedesignExperiment() {
  // The flags must agree with `variant`: control is true and each treatment false. Keeping the
  // full shape lets screens go on branching on these fields, and since no hook is called the
  // result is the same on every render.
  return {
    variant: PhoneVerificationRedesignExperimentVariant.Control,
    isControl: true,
    isTreatmentA: false,
    isTreatmentB: false,
    isTreatmentC: false,
    usesBrandLayout: false,
  };
}
