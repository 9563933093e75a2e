// Written by `npm run generate` from exports.ts. Each module loads when it is first used.

module.exports = {
  __esModule: true,
  // With __esModule set, import interop takes this property as the default import, so importers
  // get the provider itself and not the whole object. The getter runs on each read, but require
  // keeps the loaded module, so its body runs once and later reads are lookups.
  get default() {
    return require('./AppExperimentationProvider').default;
  },
  // Importers share one ExperimentationContext module whether they come through here or by
  // relative path, as hooks/featureFlags.ts does. React matches a consumer to a provider by the
  // identity of the context object, so a second copy of that module would leave consumers with the
  // default value.
  get useExperimentation() {
    return require('./ExperimentationContext').useExperimentation;
  },
  // useBlockAddFundsFF imports this hook straight from consumerHooks and passes it a LaunchDarkly
  // key. The relative import keeps the hook file from depending on this entry object, which in
  // turn requires that file.
  get useFeatureFlag() {
    return require('./consumerHooks').useFeatureFlag;
  },
  // There is no setter, so assigning to the property throws a TypeError in strict code and is
  // ignored elsewhere. A test that needs a fake has to mock the module or redefine the property.
  get useExperiment() {
    return require('./consumerHooks').useExperiment;
  },
  get useLazyFeatureFlag() {
    return require('./consumerHooks').useLazyFeatureFlag;
  },
  // Lazy describes the hook, not the loading: useExperiment is required just as late, and from the
  // same module. Whichever of the five consumerHooks names is read first loads the file for the
  // others.
  get useLazyExperiment() {
    return require('./consumerHooks').useLazyExperiment;
  },
  get useLatestExperimentVariant() {
    return require('./consumerHooks').useLatestExperimentVariant;
  },
  // Reading the name returns the hook without calling it, so the rules of hooks apply where the
  // caller invokes it, not where it is imported.
  get useExperimentationServiceTeardown() {
    return require('./useExperimentationServiceTeardown').useExperimentationServiceTeardown;
  },
  get usePersistentExperimentationService() {
    return require('./usePersistentExperimentationService').usePersistentExperimentationService;
  },
  // The tests run this component as a hook, without props. It flushes on mount and again when the
  // pathname changes, but not when only the flush function is replaced.
  get FlushExperimentationOnNavigate() {
    return require('./FlushExperimentationOnNavigate').FlushExperimentationOnNavigate;
  },
  // The two key sets share one module but go to different readers: hooks/featureFlags.ts passes
  // Amplitude keys to isFeatureFlagEnabled and LaunchDarkly keys to useFeatureFlag. A new flag
  // hook has to keep that pairing.
  get AmplitudeFeatureFlag() {
    return require('./featureFlags').AmplitudeFeatureFlag;
  },
  get LaunchDarklyFeatureFlag() {
    return require('./featureFlags').LaunchDarklyFeatureFlag;
  },
  // First of six hooks from hooks/featureFlags.ts. Whichever is read first runs that file, so the
  // environment config, consumerHooks, ExperimentationContext and featureFlags can load at this
  // point too.
  get useWebInAppExperience() {
    return require('./hooks/featureFlags').useWebInAppExperience;
  },
  get usePricingConsumerGA() {
    return require('./hooks/featureFlags').usePricingConsumerGA;
  },
  // Named an experiment, yet it reads an on/off flag: the result holds isMakePaymentMMFEnabled and
  // no variant to compare.
  get useMakePaymentMMFExperiment() {
    return require('./hooks/featureFlags').useMakePaymentMMFExperiment;
  },
  get useTransactionLimitIncreaseFF() {
    return require('./hooks/featureFlags').useTransactionLimitIncreaseFF;
  },
  get useHowDidYouHearAboutUs() {
    return require('./hooks/featureFlags').useHowDidYouHearAboutUs;
  },
  get useBlockAddFundsFF() {
    return require('./hooks/featureFlags').useBlockAddFundsFF;
  },
  // Can be called with no experimentation provider above it: the test then gets
  // isBrightPurpleEnabled false and variant undefined. A caller that uses variant has to accept
  // undefined.
  get useBrightPurpleButtonsExperiment() {
    return require('./hooks/experiments').useBrightPurpleButtonsExperiment;
  },
  // This name and LorikeetChatbotExperiment further down differ by the use prefix alone. Leaving
  // the prefix out picks the definition, from another file, instead of the hook.
  get useLorikeetChatbotExperiment() {
    return require('./hooks/experiments').useLorikeetChatbotExperiment;
  },
  get useWalletNewUIExperiment() {
    return require('./hooks/experiments').useWalletNewUIExperiment;
  },
  get useEarlyPayVCSwitchExperiment() {
    return require('./hooks/experiments').useEarlyPayVCSwitchExperiment;
  },
  get useNotificationSystemV1Mar2026Experiment() {
    return require('./hooks/experiments').useNotificationSystemV1Mar2026Experiment;
  },
  // Has no Experiment ending, so a search for WalletImprovementsEducationScreenExperiment does not
  // find it; that longer name is the definition exported further down.
  get useWalletImprovementsEducationScreen() {
    return require('./hooks/experiments').useWalletImprovementsEducationScreen;
  },
  get useRiskEvaluate2FAExperiment() {
    return require('./hooks/experiments').useRiskEvaluate2FAExperiment;
  },
  get useWalletImprovementsOrvaFundsTakeoverExperiment() {
    return require('./hooks/experiments').useWalletImprovementsOrvaFundsTakeoverExperiment;
  },
  // Keeps use in front of Is, because React's lint rule recognises a hook by that prefix and then
  // checks how it is called.
  get useIsSMSLifecycleOptimizationExperimentEnabled() {
    return require('./hooks/experiments').useIsSMSLifecycleOptimizationExperimentEnabled;
  },
  get useSelfHelpTier1Tier2Experiment() {
    return require('./hooks/experiments').useSelfHelpTier1Tier2Experiment;
  },
  // Spelled Prefill here but PreFill in QVOOnboardingCombinedPreFillUxMidSeptember25Experiment, so
  // a case-sensitive search for one misses the other.
  get useOnboardingCombinedPrefillUxExperiment() {
    return require('./hooks/experiments').useOnboardingCombinedPrefillUxExperiment;
  },
  get useCrime71Experiment() {
    return require('./hooks/experiments').useCrime71Experiment;
  },
  // Answers control on the first render and the assignment afterwards. In the tests treatment-3
  // stays treatment-3, no assignment becomes control, and treatment-9 becomes undefined, so a
  // caller needs a branch for an undefined variant.
  get useReferralSharesheetMessageExperiment() {
    return require('./hooks/experiments').useReferralSharesheetMessageExperiment;
  },
  // Returns variant and isLoading together. Loading starts true and turns false even when the flag
  // refresh rejects, with control as the variant, so a screen waiting on isLoading is not stuck
  // when the refresh fails.
  get useMultiCardsModalVariantExperiment() {
    return require('./hooks/experiments').useMultiCardsModalVariantExperiment;
  },
  get usePhoneVerificationRedesignExperiment() {
    return require('./hooks/experiments').usePhoneVerificationRedesignExperiment;
  },
  // The one hook here taken from a default export: its file has no named export, so looking up the
  // hook's name on that module would give undefined. Changing the file to a named export means
  // changing exports.ts and generating this getter again.
  get useMoveInPaymentPlanScreenNov25Experiment() {
    return require('./hooks/useMoveInPaymentPlanScreenNov25Experiment').default;
  },
  // Reading this runs definitions/AllExperiments and whatever it imports at the top. An importer
  // that wants a single experiment avoids that by naming the experiment's own getter.
  get AllExperiments() {
    return require('./definitions/AllExperiments').AllExperiments;
  },
  // CONTROL and DefaultVariantValues come from a shared constants module, so neither getter itself
  // requires an experiment's definition file.
  get CONTROL() {
    return require('./definitions/constants').CONTROL;
  },
  get DefaultVariantValues() {
    return require('./definitions/constants').DefaultVariantValues;
  },
  // From here on many getters come in pairs, a set of variant values and an experiment, both from
  // one definition file. Reading either loads the file, and the other then costs a cache lookup.
  get ResidentDataPrefillVariantValues() {
    return require('./definitions/ResidentDataPrefillsExperiment').ResidentDataPrefillVariantValues;
  },
  get ResidentDataPrefillsExperiment() {
    return require('./definitions/ResidentDataPrefillsExperiment').ResidentDataPrefillsExperiment;
  },
  // The path is a literal string because bundlers find modules by scanning for require calls with
  // constant arguments. A path joined at run time from the experiment name could leave the file
  // out of the bundle.
  get OutOfNetworkSkipPortalSelectionVariantValues() {
    return require('./definitions/OutOfNetworkSkipPortalSelectionExperiment')
      .OutOfNetworkSkipPortalSelectionVariantValues;
  },
  get OutOfNetworkSkipPortalSelectionExperiment() {
    return require('./definitions/OutOfNetworkSkipPortalSelectionExperiment')
      .OutOfNetworkSkipPortalSelectionExperiment;
  },
  // Prefills is plural here, while the set without Mobile is ResidentDataPrefillVariantValues, in
  // the singular. Adding or removing Mobile therefore does not turn one name into the other.
  get MobileResidentDataPrefillsVariantValues() {
    return require('./definitions/MobileResidentDataPrefillsExperiment')
      .MobileResidentDataPrefillsVariantValues;
  },
  get MobileResidentDataPrefillsExperiment() {
    return require('./definitions/MobileResidentDataPrefillsExperiment')
      .MobileResidentDataPrefillsExperiment;
  },
  get WalletStoredFundsVariantValues() {
    return require('./definitions/WalletStoredFundsExperiment').WalletStoredFundsVariantValues;
  },
  // Destructuring loads just the modules behind the names taken: asking for
  // WalletStoredFundsExperiment runs this definition file and its imports, and fires none of the
  // other getters.
  get WalletStoredFundsExperiment() {
    return require('./definitions/WalletStoredFundsExperiment').WalletStoredFundsExperiment;
  },
  get BillPaymentFeeVariantValues() {
    return require('./definitions/BillPaymentFeeExperiment').BillPaymentFeeVariantValues;
  },
  get BillPaymentFeeExperiment() {
    return require('./definitions/BillPaymentFeeExperiment').BillPaymentFeeExperiment;
  },
  // The follow-up has its own file and its own set of values. Compare an assignment with the set
  // from the same file, since like-named entries in the two sets need not hold equal strings.
  get BillPaymentFeeFollowUpVariantValues() {
    return require('./definitions/BillPaymentFeeFollowUpExperiment')
      .BillPaymentFeeFollowUpVariantValues;
  },
  get BillPaymentFeeFollowUpExperiment() {
    return require('./definitions/BillPaymentFeeFollowUpExperiment')
      .BillPaymentFeeFollowUpExperiment;
  },
  // Three chatbot definitions are exported: LLMChatbot, AIChatbot and LorikeetChatbot. Each has
  // its own file, so check which one a screen imports before changing a variant.
  get LLMChatbotVariantValues() {
    return require('./definitions/LLMChatbotExperiment').LLMChatbotVariantValues;
  },
  get LLMChatbotExperiment() {
    return require('./definitions/LLMChatbotExperiment').LLMChatbotExperiment;
  },
  get IncomeCollectionVariantValues() {
    return require('./definitions/IncomeCollectionExperiment').IncomeCollectionVariantValues;
  },
  get IncomeCollectionExperiment() {
    return require('./definitions/IncomeCollectionExperiment').IncomeCollectionExperiment;
  },
  get SecuredLineOfCreditVariantValues() {
    return require('./definitions/SecuredLineOfCreditExperiment').SecuredLineOfCreditVariantValues;
  },
  get SecuredLineOfCreditExperiment() {
    return require('./definitions/SecuredLineOfCreditExperiment').SecuredLineOfCreditExperiment;
  },
  // Keeps Experiment inside the name, unlike SecuredLineOfCreditVariantValues just above. The
  // names follow no fixed pattern, so copy them exactly: a misspelt property on this object reads
  // as undefined and throws nothing.
  get SLCClassicExperimentVariantValues() {
    return require('./definitions/SLCClassicExperiment').SLCClassicExperimentVariantValues;
  },
  get SLCClassicExperiment() {
    return require('./definitions/SLCClassicExperiment').SLCClassicExperiment;
  },
  // Types for importers come from index.d.ts, which re-exports exports.ts, while values come from
  // this object. A name added to exports.ts without generating again passes type checking and is
  // undefined when the code runs.
  get RentPaymentBreakdownVariantValues() {
    return require('./definitions/RentPaymentBreakdownExperiment')
      .RentPaymentBreakdownVariantValues;
  },
  get RentPaymentBreakdownExperiment() {
    return require('./definitions/RentPaymentBreakdownExperiment').RentPaymentBreakdownExperiment;
  },
  get PaymentStatusMigrationVariantValues() {
    return require('./definitions/PaymentStatusMigrationExperiment')
      .PaymentStatusMigrationVariantValues;
  },
  // Requiring inside the getter also softens import cycles: if a definition reaches back to this
  // index, the exports object already has its names, and only a module still being loaded can be
  // incomplete.
  get PaymentStatusMigrationExperiment() {
    return require('./definitions/PaymentStatusMigrationExperiment')
      .PaymentStatusMigrationExperiment;
  },
  get OnboardingAutopayToggleVariantValues() {
    return require('./definitions/OnboardingAutopayToggleExperiment')
      .OnboardingAutopayToggleVariantValues;
  },
  // An error thrown while the definition file loads surfaces at the first read of this name, in
  // whatever code touches it first, not when the index is imported.
  get OnboardingAutopayToggleExperiment() {
    return require('./definitions/OnboardingAutopayToggleExperiment')
      .OnboardingAutopayToggleExperiment;
  },
  get PortalCredentialsUpdateVariantValues() {
    return require('./definitions/PortalCredentialsUpdateExperiment')
      .PortalCredentialsUpdateVariantValues;
  },
  get PortalCredentialsUpdateExperiment() {
    return require('./definitions/PortalCredentialsUpdateExperiment')
      .PortalCredentialsUpdateExperiment;
  },
  // Weekend here and Weekday in the next pair are separate experiments in separate files. Take the
  // values and the definition from the same pair, or one experiment's assignment is compared with
  // the other's values.
  get SuggestADateWeekendExperimentVariantValues() {
    return require('./definitions/SuggestADateWeekendExperiment')
      .SuggestADateWeekendExperimentVariantValues;
  },
  get SuggestADateWeekendExperiment() {
    return require('./definitions/SuggestADateWeekendExperiment').SuggestADateWeekendExperiment;
  },
  get SuggestADateWeekdayExperimentVariantValues() {
    return require('./definitions/SuggestADateWeekdayExperiment')
      .SuggestADateWeekdayExperimentVariantValues;
  },
  get SuggestADateWeekdayExperiment() {
    return require('./definitions/SuggestADateWeekdayExperiment').SuggestADateWeekdayExperiment;
  },
  // A second pair further down puts QVO before VariantValues and Experiment. Editor completion
  // offers both, and they load different files.
  get OnboardingInAppIncomeVerificationVariantValues() {
    return require('./definitions/OnboardingInAppIncomeVerificationExperiment')
      .OnboardingInAppIncomeVerificationVariantValues;
  },
  get OnboardingInAppIncomeVerificationExperiment() {
    return require('./definitions/OnboardingInAppIncomeVerificationExperiment')
      .OnboardingInAppIncomeVerificationExperiment;
  },
  get OrvaVozezareOnboardingUpdatesVariantValues() {
    return require('./definitions/OrvaVozezareOnboardingUpdatesExperiment')
      .OrvaVozezareOnboardingUpdatesVariantValues;
  },
  get OrvaVozezareOnboardingUpdatesExperiment() {
    return require('./definitions/OrvaVozezareOnboardingUpdatesExperiment')
      .OrvaVozezareOnboardingUpdatesExperiment;
  },
  // The OrvaVozezare prefix is shared with the onboarding updates pair above and with the
  // DDAPortal exports in definitions/launchdarkly, so the prefix does not tell which folder a
  // definition is in.
  get OrvaVozezareFlywheelVariantValues() {
    return require('./definitions/OrvaVozezareFlywheelExperiment')
      .OrvaVozezareFlywheelVariantValues;
  },
  get OrvaVozezareFlywheelExperiment() {
    return require('./definitions/OrvaVozezareFlywheelExperiment').OrvaVozezareFlywheelExperiment;
  },
  get YardiEmbedMarchBPVariantValues() {
    return require('./definitions/YardiEmbedMarchBPExperiment').YardiEmbedMarchBPVariantValues;
  },
  get YardiEmbedMarchBPExperiment() {
    return require('./definitions/YardiEmbedMarchBPExperiment').YardiEmbedMarchBPExperiment;
  },
  // A month in a name has no effect on this object: the export stays until it leaves exports.ts
  // and the index is generated again. Deleting only the definition file leaves a require that
  // cannot be resolved.
  get AprilBpConsolidateCardScreenVariantValues() {
    return require('./definitions/AprilBpConsolidateCardScreenExperiment')
      .AprilBpConsolidateCardScreenVariantValues;
  },
  get AprilBpConsolidateCardScreenExperiment() {
    return require('./definitions/AprilBpConsolidateCardScreenExperiment')
      .AprilBpConsolidateCardScreenExperiment;
  },
  get AIChatbotExperimentVariantValues() {
    return require('./definitions/AIChatbotExperiment').AIChatbotExperimentVariantValues;
  },
  get AIChatbotExperiment() {
    return require('./definitions/AIChatbotExperiment').AIChatbotExperiment;
  },
  // Spreading this object, or calling Object.values on it, fires every getter and so loads all the
  // modules at once. Object.keys reads the names alone and loads nothing.
  get AprilBpResumeOnboardingSkippedVariantValues() {
    return require('./definitions/AprilBpResumeOnboardingSkippedExperiment')
      .AprilBpResumeOnboardingSkippedVariantValues;
  },
  get AprilBpResumeOnboardingSkippedExperiment() {
    return require('./definitions/AprilBpResumeOnboardingSkippedExperiment')
      .AprilBpResumeOnboardingSkippedExperiment;
  },
  get MayBpSkipSmsOptInVariantValues() {
    return require('./definitions/MayBpSkipSmsOptInExperiment').MayBpSkipSmsOptInVariantValues;
  },
  get MayBpSkipSmsOptInExperiment() {
    return require('./definitions/MayBpSkipSmsOptInExperiment').MayBpSkipSmsOptInExperiment;
  },
  get MayBpSoftCreditCheckVariantValues() {
    return require('./definitions/MayBpSoftCreditCheckExperiment')
      .MayBpSoftCreditCheckVariantValues;
  },
  get MayBpSoftCreditCheckExperiment() {
    return require('./definitions/MayBpSoftCreditCheckExperiment').MayBpSoftCreditCheckExperiment;
  },
  // The move-in landing screen has no hook in this object, while the payment plan screen does. A
  // caller can pass the definition to getExperimentAssignedVariant, as the payment plan hook does
  // with its own.
  get MoveInLandingScreenNov25VariantValues() {
    return require('./definitions/MoveInLandingScreenNov25Experiment')
      .MoveInLandingScreenNov25VariantValues;
  },
  get MoveInLandingScreenNov25Experiment() {
    return require('./definitions/MoveInLandingScreenNov25Experiment')
      .MoveInLandingScreenNov25Experiment;
  },
  get MoveInPaymentPlanScreenNov25VariantValues() {
    return require('./definitions/MoveInPaymentPlanScreenNov25Experiment')
      .MoveInPaymentPlanScreenNov25VariantValues;
  },
  // useMoveInPaymentPlanScreenNov25Experiment reads controlValue, variantValues.Treatment1 and
  // variantValues.Treatment2 from this definition. Renaming one of them means changing the hook
  // too, or its flag compares the assignment with undefined.
  get MoveInPaymentPlanScreenNov25Experiment() {
    return require('./definitions/MoveInPaymentPlanScreenNov25Experiment')
      .MoveInPaymentPlanScreenNov25Experiment;
  },
  get QvoLaunchExperimentVariantValues() {
    return require('./definitions/QvoLaunchExperiment').QvoLaunchExperimentVariantValues;
  },
  get QvoLaunchExperiment() {
    return require('./definitions/QvoLaunchExperiment').QvoLaunchExperiment;
  },
  get QvoEmbedExperimentVariantValues() {
    return require('./definitions/QvoEmbedExperiment').QvoEmbedExperimentVariantValues;
  },
  get QvoEmbedExperiment() {
    return require('./definitions/QvoEmbedExperiment').QvoEmbedExperiment;
  },
  // QVO is in capitals here but written Qvo in QvoLaunchExperiment and its neighbours. Property
  // names are case-sensitive, so the wrong case gives undefined.
  get OnboardingInAppIncomeVerificationQVOVariantValues() {
    return require('./definitions/OnboardingInAppIncomeVerificationQVOExperiment')
      .OnboardingInAppIncomeVerificationQVOVariantValues;
  },
  get OnboardingInAppIncomeVerificationQVOExperiment() {
    return require('./definitions/OnboardingInAppIncomeVerificationQVOExperiment')
      .OnboardingInAppIncomeVerificationQVOExperiment;
  },
  // Search for Crime71 to find both this pair and useCrime71Experiment, whose name leaves out the
  // Qvo prefix.
  get QvoCrime71ExperimentVariantValues() {
    return require('./definitions/QvoCrime71Experiment').QvoCrime71ExperimentVariantValues;
  },
  get QvoCrime71Experiment() {
    return require('./definitions/QvoCrime71Experiment').QvoCrime71Experiment;
  },
  get QvoPropertyCobrandingExperimentVariantValues() {
    return require('./definitions/QvoPropertyCobrandingExperiment')
      .QvoPropertyCobrandingExperimentVariantValues;
  },
  get QvoPropertyCobrandingExperiment() {
    return require('./definitions/QvoPropertyCobrandingExperiment').QvoPropertyCobrandingExperiment;
  },
  // The getter looks the name up on the module after it has loaded, so an export renamed only in
  // the definition file yields undefined here instead of a load error.
  get QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperimentVariantValues() {
    return require('./definitions/QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment')
      .QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperimentVariantValues;
  },
  get QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment() {
    return require('./definitions/QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment')
      .QVOOnboardingSmsLifecycleOptimizationSeptember25BpExperiment;
  },
  get QVOOnboardingCombinedPreFillUxMidSeptember25VariantValues() {
    return require('./definitions/QVOOnboardingCombinedPreFillUxMidSeptember25Experiment')
      .QVOOnboardingCombinedPreFillUxMidSeptember25VariantValues;
  },
  get QVOOnboardingCombinedPreFillUxMidSeptember25Experiment() {
    return require('./definitions/QVOOnboardingCombinedPreFillUxMidSeptember25Experiment')
      .QVOOnboardingCombinedPreFillUxMidSeptember25Experiment;
  },
  get QVOBillConnectImprovementsMidOctober25ExperimentVariantValues() {
    return require('./definitions/QVOBillConnectImprovementsMidOctober25Experiment')
      .QVOBillConnectImprovementsMidOctober25ExperimentVariantValues;
  },
  get QVOBillConnectImprovementsMidOctober25Experiment() {
    return require('./definitions/QVOBillConnectImprovementsMidOctober25Experiment')
      .QVOBillConnectImprovementsMidOctober25Experiment;
  },
  get ReferralSharesheetMessageVariantValues() {
    return require('./definitions/ReferralSharesheetMessageExperiment')
      .ReferralSharesheetMessageVariantValues;
  },
  get ReferralSharesheetMessageExperiment() {
    return require('./definitions/ReferralSharesheetMessageExperiment')
      .ReferralSharesheetMessageExperiment;
  },
  get ReviewBannerTrafficDistributionNov2025ExperimentVariantValues() {
    return require('./definitions/ReviewBannerTrafficDistributionNov2025Experiment')
      .ReviewBannerTrafficDistributionNov2025ExperimentVariantValues;
  },
  get ReviewBannerTrafficDistributionNov2025Experiment() {
    return require('./definitions/ReviewBannerTrafficDistributionNov2025Experiment')
      .ReviewBannerTrafficDistributionNov2025Experiment;
  },
  // Variant is part of this experiment's own name, as the file name shows, so the set of values
  // does not repeat the word.
  get MultiCardsModalVariantValues() {
    return require('./definitions/MultiCardsModalVariantExperiment').MultiCardsModalVariantValues;
  },
  get MultiCardsModalVariantExperiment() {
    return require('./definitions/MultiCardsModalVariantExperiment')
      .MultiCardsModalVariantExperiment;
  },
  // Has no partner with variant values in this object. The payment plan hook shows another way to
  // reach values, through the variantValues held by its definition.
  get LorikeetChatbotExperiment() {
    return require('./definitions/LorikeetChatbotExperiment').LorikeetChatbotExperiment;
  },
  // Ends in ExperimentValues without the word Variant, as do the two autopay nudge sets below, so
  // a search for VariantValues misses all three.
  get AutopayOptOutExperimentValues() {
    return require('./definitions/AutopayOptOutExperiment').AutopayOptOutExperimentValues;
  },
  get AutopayOptOutExperiment() {
    return require('./definitions/AutopayOptOutExperiment').AutopayOptOutExperiment;
  },
  // V2 has its own file, and its set ends in VariantValues where the first ends in
  // ExperimentValues. Moving a screen to V2 means changing both imported names, not just adding
  // V2.
  get AutopayOptOutV2VariantValues() {
    return require('./definitions/AutopayOptOutV2Experiment').AutopayOptOutV2VariantValues;
  },
  get AutopayOptOutV2Experiment() {
    return require('./definitions/AutopayOptOutV2Experiment').AutopayOptOutV2Experiment;
  },
  get ManualPaymentAutopayOptInNudgeExperimentValues() {
    return require('./definitions/ManualPaymentAutopayOptInNudgeExperiment')
      .ManualPaymentAutopayOptInNudgeExperimentValues;
  },
  get ManualPaymentAutopayOptInNudgeExperiment() {
    return require('./definitions/ManualPaymentAutopayOptInNudgeExperiment')
      .ManualPaymentAutopayOptInNudgeExperiment;
  },
  get NotificationSystemV1Mar2026VariantValues() {
    return require('./definitions/NotificationSystemV1Mar2026Experiment')
      .NotificationSystemV1Mar2026VariantValues;
  },
  get NotificationSystemV1Mar2026Experiment() {
    return require('./definitions/NotificationSystemV1Mar2026Experiment')
      .NotificationSystemV1Mar2026Experiment;
  },
  // WalletImprovements covers three experiments: funds takeover, autopay nudge and education
  // screen. The first and last have hooks above; the autopay nudge has none in this object.
  get WalletImprovementsOrvaFundsTakeoverVariantValues() {
    return require('./definitions/WalletImprovementsOrvaFundsTakeoverExperiment')
      .WalletImprovementsOrvaFundsTakeoverVariantValues;
  },
  get WalletImprovementsOrvaFundsTakeoverExperiment() {
    return require('./definitions/WalletImprovementsOrvaFundsTakeoverExperiment')
      .WalletImprovementsOrvaFundsTakeoverExperiment;
  },
  get WalletImprovementsAutopayNudgeExperimentValues() {
    return require('./definitions/WalletImprovementsAutopayNudgeExperiment')
      .WalletImprovementsAutopayNudgeExperimentValues;
  },
  get WalletImprovementsAutopayNudgeExperiment() {
    return require('./definitions/WalletImprovementsAutopayNudgeExperiment')
      .WalletImprovementsAutopayNudgeExperiment;
  },
  get WalletImprovementsEducationScreenExperimentVariantValues() {
    return require('./definitions/WalletImprovementsEducationScreenExperiment')
      .WalletImprovementsEducationScreenExperimentVariantValues;
  },
  get WalletImprovementsEducationScreenExperiment() {
    return require('./definitions/WalletImprovementsEducationScreenExperiment')
      .WalletImprovementsEducationScreenExperiment;
  },
  get MarchInterstitialV2ExperimentVariantValues() {
    return require('./definitions/MarchInterstitialV2Experiment')
      .MarchInterstitialV2ExperimentVariantValues;
  },
  get MarchInterstitialV2Experiment() {
    return require('./definitions/MarchInterstitialV2Experiment').MarchInterstitialV2Experiment;
  },
  // SelfHelpExperiment and SelfHelpTier1Tier2Experiment come from two files, and neither has a
  // values getter here. Only the tiered one has a hook in this object.
  get SelfHelpExperiment() {
    return require('./definitions/SelfHelpExperiment').SelfHelpExperiment;
  },
  get SelfHelpTier1Tier2Experiment() {
    return require('./definitions/SelfHelpTier1Tier2Experiment').SelfHelpTier1Tier2Experiment;
  },
  get RiskEvaluate2FAVariantValues() {
    return require('./definitions/RiskEvaluate2FAExperiment').RiskEvaluate2FAVariantValues;
  },
  get RiskEvaluate2FAExperiment() {
    return require('./definitions/RiskEvaluate2FAExperiment').RiskEvaluate2FAExperiment;
  },
  get WalletNewUIExperiment() {
    return require('./definitions/WalletNewUIExperiment').WalletNewUIExperiment;
  },
  // From here on the value exports end in the singular VariantValue, apart from
  // PhoneVerificationRedesignExperimentVariant. The ending alone does not say how many variants
  // there are; the definition does.
  get OnboardingOrvaVozezareCfuVariantValue() {
    return require('./definitions/OnboardingOrvaVozezareCfuExperiment')
      .OnboardingOrvaVozezareCfuVariantValue;
  },
  get OnboardingOrvaVozezareCfuExperiment() {
    return require('./definitions/OnboardingOrvaVozezareCfuExperiment')
      .OnboardingOrvaVozezareCfuExperiment;
  },
  get HomeRentStatusCardVariantValue() {
    return require('./definitions/HomeRentStatusCardExperiment').HomeRentStatusCardVariantValue;
  },
  get HomeRentStatusCardExperiment() {
    return require('./definitions/HomeRentStatusCardExperiment').HomeRentStatusCardExperiment;
  },
  get MultiInstrumentsExperiment() {
    return require('./definitions/MultiInstrumentsExperiment').MultiInstrumentsExperiment;
  },
  get BrightPurpleButtonsExperiment() {
    return require('./definitions/BrightPurpleButtonsExperiment').BrightPurpleButtonsExperiment;
  },
  get CcDarvelSplashScreenAprilVariantValue() {
    return require('./definitions/CcDarvelSplashScreenAprilExperiment')
      .CcDarvelSplashScreenAprilVariantValue;
  },
  get CcDarvelSplashScreenAprilExperiment() {
    return require('./definitions/CcDarvelSplashScreenAprilExperiment')
      .CcDarvelSplashScreenAprilExperiment;
  },
  get EarlyPayVCSwitchExperimentVariantValue() {
    return require('./definitions/EarlyPayVCSwitchExperiment')
      .EarlyPayVCSwitchExperimentVariantValue;
  },
  get EarlyPayVCSwitchExperiment() {
    return require('./definitions/EarlyPayVCSwitchExperiment').EarlyPayVCSwitchExperiment;
  },
  // First of the getters that read from definitions/launchdarkly. The folder is part of the
  // literal path, so moving a definition in or out of it breaks the require until the index is
  // generated again.
  get LDActivityScreenExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDActivityScreenExperiment')
      .LDActivityScreenExperimentVariantValue;
  },
  get LDActivityScreenExperiment() {
    return require('./definitions/launchdarkly/LDActivityScreenExperiment')
      .LDActivityScreenExperiment;
  },
  get LDOaPortalQuestionV2ExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDOaPortalQuestionV2Experiment')
      .LDOaPortalQuestionV2ExperimentVariantValue;
  },
  get LDOaPortalQuestionV2Experiment() {
    return require('./definitions/launchdarkly/LDOaPortalQuestionV2Experiment')
      .LDOaPortalQuestionV2Experiment;
  },
  get LDAddCardScreenExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDAddCardScreenExperiment')
      .LDAddCardScreenExperimentVariantValue;
  },
  get LDAddCardScreenExperiment() {
    return require('./definitions/launchdarkly/LDAddCardScreenExperiment')
      .LDAddCardScreenExperiment;
  },
  get LDNativeWelcomeScreenExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDNativeWelcomeScreenExperiment')
      .LDNativeWelcomeScreenExperimentVariantValue;
  },
  get LDNativeWelcomeScreenExperiment() {
    return require('./definitions/launchdarkly/LDNativeWelcomeScreenExperiment')
      .LDNativeWelcomeScreenExperiment;
  },
  // Phone number entry, the phone verification modal and the phone verification redesign are three
  // definitions in this folder, each loaded from its own file.
  get LDPhoneNumberEntryScreenExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDPhoneNumberEntryScreenExperiment')
      .LDPhoneNumberEntryScreenExperimentVariantValue;
  },
  get LDPhoneNumberEntryScreenExperiment() {
    return require('./definitions/launchdarkly/LDPhoneNumberEntryScreenExperiment')
      .LDPhoneNumberEntryScreenExperiment;
  },
  get LDPropertySearchExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDPropertySearchExperiment')
      .LDPropertySearchExperimentVariantValue;
  },
  get LDPropertySearchExperiment() {
    return require('./definitions/launchdarkly/LDPropertySearchExperiment')
      .LDPropertySearchExperiment;
  },
  // Soft credit check appears twice: here with the LD prefix and above as
  // MayBpSoftCreditCheckExperiment, directly under definitions. The getters load different files,
  // so check which one a screen uses.
  get LDSoftCreditCheckScreenExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDSoftCreditCheckScreenExperiment')
      .LDSoftCreditCheckScreenExperimentVariantValue;
  },
  get LDSoftCreditCheckScreenExperiment() {
    return require('./definitions/launchdarkly/LDSoftCreditCheckScreenExperiment')
      .LDSoftCreditCheckScreenExperiment;
  },
  // Leaves Experiment out, unlike LDSoftCreditCheckScreenExperimentVariantValue above, so this
  // name cannot be formed by adding VariantValue to the definition's name.
  get LDServiceIssueTilePaleYellowUpdateVariantValue() {
    return require('./definitions/launchdarkly/LDServiceIssueTilePaleYellowUpdateExperiment')
      .LDServiceIssueTilePaleYellowUpdateVariantValue;
  },
  get LDServiceIssueTilePaleYellowUpdateExperiment() {
    return require('./definitions/launchdarkly/LDServiceIssueTilePaleYellowUpdateExperiment')
      .LDServiceIssueTilePaleYellowUpdateExperiment;
  },
  // One file supplies four exports, this pair and the Amplitude pair after it, so reading any of
  // them loads the code for all four.
  get OrvaVozezareDDAPortalExperimentVariantValue() {
    return require('./definitions/launchdarkly/OrvaVozezareDDAPortalExperiment')
      .OrvaVozezareDDAPortalExperimentVariantValue;
  },
  get OrvaVozezareDDAPortalExperiment() {
    return require('./definitions/launchdarkly/OrvaVozezareDDAPortalExperiment')
      .OrvaVozezareDDAPortalExperiment;
  },
  // Comes from a file under launchdarkly in spite of Amplitude in its name. Use it with the
  // definition that also says Amplitude, as nothing in this object stops a mix of the two pairs.
  get OrvaVozezareDDAPortalAmplitudeExperimentVariantValue() {
    return require('./definitions/launchdarkly/OrvaVozezareDDAPortalExperiment')
      .OrvaVozezareDDAPortalAmplitudeExperimentVariantValue;
  },
  get OrvaVozezareDDAPortalAmplitudeExperiment() {
    return require('./definitions/launchdarkly/OrvaVozezareDDAPortalExperiment')
      .OrvaVozezareDDAPortalAmplitudeExperiment;
  },
  // Has no LD prefix although its file is in definitions/launchdarkly. To list what comes from
  // that folder, search for the path and not the prefix.
  get WebPromptCookieConsentBannerExperimentVariantValue() {
    return require('./definitions/launchdarkly/WebPromptCookieConsentBannerExperiment')
      .WebPromptCookieConsentBannerExperimentVariantValue;
  },
  get WebPromptCookieConsentBannerExperiment() {
    return require('./definitions/launchdarkly/WebPromptCookieConsentBannerExperiment')
      .WebPromptCookieConsentBannerExperiment;
  },
  get LDPhoneVerificationModalExperimentVariantValue() {
    return require('./definitions/launchdarkly/LDPhoneVerificationModalExperiment')
      .LDPhoneVerificationModalExperimentVariantValue;
  },
  get LDPhoneVerificationModalExperiment() {
    return require('./definitions/launchdarkly/LDPhoneVerificationModalExperiment')
      .LDPhoneVerificationModalExperiment;
  },
  // Ends in Variant alone, so a search for VariantValue skips it. The hook of like name,
  // usePhoneVerificationRedesignExperiment, comes from hooks/experiments.
  get PhoneVerificationRedesignExperimentVariant() {
    return require('./definitions/launchdarkly/PhoneVerificationRedesignExperiment')
      .PhoneVerificationRedesignExperimentVariant;
  },
  get PhoneVerificationRedesignExperiment() {
    return require('./definitions/launchdarkly/PhoneVerificationRedesignExperiment')
      .PhoneVerificationRedesignExperiment;
  },
};
