// This folder's public API. After a change, `npm run generate` rewrites `index.js`.

export type { ExperimentationService, ExperimentDefinition } from './ExperimentationService';
export type { Experimentation } from './ExperimentationContext';
export { default } from './AppExperimentationProvider';
export { useExperimentation } from './ExperimentationContext';
export {
  useFeatureFlag,
  useExperiment,
  useLazyFeatureFlag,
  useLazyExperiment,
  useLatestExperimentVariant,
} from './consumerHooks';
export { useExperimentationServiceTeardown } from './useExperimentationServiceTeardown';
export { usePersistentExperimentationService } from './usePersistentExperimentationService';
export { FlushExperimentationOnNavigate } from './FlushExperimentationOnNavigate';
export { AmplitudeFeatureFlag, LaunchDarklyFeatureFlag } from './featureFlags';
export {
  useWebInAppExperience,
  usePricingConsumerGA,
  useMakePaymentMMFExperiment,
  useTransactionLimitIncreaseFF,
  useHowDidYouHearAboutUs,
  useBlockAddFundsFF,
} from './hooks/featureFlags';
export {
  useBrightPurpleButtonsExperiment,
  useLorikeetChatbotExperiment,
  useWalletNewUIExperiment,
  useEarlyPayVCSwitchExperiment,
  useNotificationSystemV1Mar2026Experiment,
  useWalletImprovementsEducationScreen,
  useRiskEvaluate2FAExperiment,
  useWalletImprovementsOrvaFundsTakeoverExperiment,
  useIsSMSLifecycleOptimizationExperimentEnabled,
  useSelfHelpTier1Tier2Experiment,
  useOnboardingCombinedPrefillUxExperiment,
  useCrime71Experiment,
  useReferralSharesheetMessageExperiment,
  useMultiCardsModalVariantExperiment,
  usePhoneVerificationRedesignExperiment,
} from './hooks/experiments';
export { default as useMoveInPaymentPlanScreenNov25Experiment } from './hooks/useMoveInPaymentPlanScreenNov25Experiment';
export { AllExperiments } from './definitions/AllExperiments';
export * from './definitions';
