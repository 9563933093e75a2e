/*
 * Binds each screen path to the analytics view that stands for it, as one lookup table shared by
 * the trackers and the name lookup. A value takes one of three forms: a plain event name, a
 * factory that builds a typed event from properties, or null. RouterScreenTracking uses the table
 * whole, while SplitRentAnalyticsScreenTracking copies the entries below the onboarding root and
 * moves them under its own root. getAnalyticsScreenViewEventNameForPath reduces an entry to its
 * name, giving undefined both for null and for a path that has no entry.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import type { AnalyticsEvent, AnalyticsProperties } from '@varno/analytics/newAnalyticsEvent';

import { Screens } from '@qvo/navigation/types';

/**
 * Each group holds event factories, which the table below refers to without calling, so no event
 * is built while this module loads. The groups must exist by then: reading a factory from an
 * undefined group would throw during import and take down the modules that import the table.
 * Groups do not match flows one to one. OnboardingP2PEvents serves the onboarding, relink and
 * reapply invitation screens alike, whereas the step-up screens take theirs from StepUpEvents.
 */
const {
  AgreementsConsentEvents,
  AuthEvents,
  ControlCenterBillsInAppEvents,
  ControlCenterBillsSetupEvents,
  Email2faEvents,
  EmbedEvents,
  GuidedServiceIssueEvents,
  IvSuspensionEvents,
  MakePaymentEvents,
  MigrationAgreementEvents,
  MmfEnforcementEvents,
  MultiCardsEvents,
  OnboardingBillConnectEvents,
  OnboardingEvents,
  OnboardingMoveInEvents,
  OnboardingMultiAddressMatchEvents,
  OnboardingOaCfuExperimentEvents,
  OnboardingP2PEvents,
  OrvaFundsEvents,
  OrvaVozezareEvents,
  ReapplyBillConnectEvents,
  RelinkBillConnectEvents,
  RentAutopayEvents,
  SessionManagementEvents,
  SettingsEvents,
  StepUpEvents,
  UserAttributionEvents,
  WelcomeScreensEvents,
} = AnalyticsV2;

/**
 * Builds an event from its properties without logging it. That separation matters because the name
 * lookup calls a factory with just { path } and reads the event field of the result, so a factory
 * here has to work with no more than a path, and a side effect in it would also run on a mere
 * lookup. Consumers tell this form from a plain name with typeof, so a factory must be stored
 * uncalled.
 */
type ScreenEventFactory = (properties: AnalyticsProperties) => AnalyticsEvent;

/** For each path the name or the event of its screen view, or null where the screen reports itself. */
export type ScreenMap = Readonly<Record<string, string | ScreenEventFactory | null>>;

/**
 * Keys must match the screen path exactly, including a route group where one tells flows apart:
 * "/reapply/(reapply)/rent-amount" has an entry, "/reapply/rent-amount" has none. Names need not
 * be unique; the plain and the prefilled onboarding rent amount screens share one, so a name
 * cannot be turned back into a path. Use null for a screen that logs its own view, since a name
 * here as well would count it twice. Adding or changing an entry below the onboarding root also
 * changes the split-rent map, which is derived from this one, null entries included.
 */
export const PATH_TO_SCREEN_MAP: ScreenMap = {
  [Screens.VERIFY_EMAIL]: Analytics.Screens.VERIFY_EMAIL_SCREEN,
  [Screens.ORVA_IN_APP]: Analytics.Screens.ORVA_IN_APP,
  [Screens.HOME]: Analytics.Screens.QVO_HOME,
  [Screens.AUTH_PHONE]: AuthEvents.ScreenSigninPhoneNumberAnalyticsEvent,
  [Screens.AUTH_CONFIRM]: AuthEvents.ScreenSigninConfirmPinAnalyticsEvent,
  [Screens.AUTH_ACCOUNT_RECOVERY]: AuthEvents.ScreenEmailLoginAnalyticsEvent,
  [Screens.AUTH_VALIDATE_MAGIC_LINK]: AuthEvents.ScreenValidateMagicLinkAnalyticsEvent,
  [Screens.AUTH_DELEGATE]: AuthEvents.ScreenDelegateAuthViewedAnalyticsEvent,
  [Screens.AUTH_EMAIL_2FA]: Email2faEvents.ScreenEmail2faVerifyViewedAnalyticsEvent,
  [Screens.AUTH_EMAIL_2FA_CANT_ACCESS]:
    Email2faEvents.ScreenEmail2faCantAccessEmailViewedAnalyticsEvent,
  [Screens.AUTH_LINK_EXPIRED]: Email2faEvents.ScreenEmail2faLinkExpiredViewedAnalyticsEvent,
  [Screens.CONGRATS]: OnboardingEvents.ScreenOnboardingCongratsAnalyticsEvent,
  [Screens.ERROR]: Analytics.Screens.APP_LOAD_ERROR,
  [Screens.FORCE_UPGRADE]: Analytics.Screens.UPDATE_REQUIRED,
  [Screens.SESSION_REVOKED]: SessionManagementEvents.ScreenSessionRevokedAnalyticsEvent,
  [Screens.NOT_AVAILABLE]: OnboardingEvents.ScreenOnboardingNotAvailableAnalyticsEvent,
  [Screens.NOT_ELIGIBLE]: OnboardingEvents.ScreenOnboardingNotEligibleAnalyticsEvent,
  [Screens.ACTIVITY]: Analytics.Screens.ACTIVITY,
  [Screens.WELCOME]: null,
  [Screens.WELCOME_REFEREE]: WelcomeScreensEvents.ScreenWelcomeRefereeAnalyticsEvent,
  [Screens.HELP_HOME]: Analytics.Screens.HELP_CENTER,
  [Screens.AGREEMENT_UPDATE]: AgreementsConsentEvents.ScreenAgreementsUpdateAnalyticsEvent,
  [Screens.MIGRATION_AGREEMENT]: MigrationAgreementEvents.ScreenMigrationAgreementAnalyticsEvent,
  [Screens.MIGRATION_ACTION_REQUIRED]:
    MigrationAgreementEvents.ScreenMigrationActionRequiredAnalyticsEvent,
  [Screens.ONBOARDING_RESUME]: null,
  [Screens.ONBOARDING_CREATE_ACCOUNT]: Analytics.Screens.SIGNUP_ACCOUNT_CREATION,
  [Screens.ONBOARDING_PREFILLED_CREATE_ACCOUNT]: Analytics.Screens.SIGNUP_ACCOUNT_CREATION,
  [Screens.ONBOARDING_CUSTOMIZE_YOUR_SCHEDULE]: Analytics.Screens.CUSTOMIZE_YOUR_SCHEDULE,
  [Screens.ONBOARDING_ADD_CARD]: Analytics.Screens.ADD_CARD_ONBOARDING_ADD_CARD,
  [Screens.ONBOARDING_PREFILLS_CHECK]: null,
  [Screens.ONBOARDING_CONFIRM_ACCOUNT]: Analytics.Screens.CONFIRM_ACCOUNT,
  [Screens.ONBOARDING_PROPERTY_SEARCH]:
    OnboardingBillConnectEvents.ScreenAddressSelectionAnalyticsEvent,
  [Screens.ONBOARDING_UNIT_SELECTION]:
    OnboardingBillConnectEvents.ScreenAddressUnitSelectionAnalyticsEvent,
  [Screens.ONBOARDING_CONFIRM_ADDRESS]:
    OnboardingBillConnectEvents.ScreenConfirmAddressAnalyticsEvent,
  [Screens.ONBOARDING_CONFIRM_ADDRESS_MAP]:
    OnboardingBillConnectEvents.ScreenConfirmAddressMapAnalyticsEvent,
  [Screens.ONBOARDING_ORVA_VOZEZARE_ADDRESS_ENTRY]:
    OnboardingBillConnectEvents.ScreenRentPortalAddressAnalyticsEvent,
  [Screens.ONBOARDING_ORVA_VOZEZARE_INTRO]:
    OnboardingBillConnectEvents.ScreenOonHowYouPayAnalyticsEvent,
  [Screens.ONBOARDING_ORVA_VOZEZARE_HOW_IT_WORKS]: null,
  [Screens.ONBOARDING_ORVA_VOZEZARE_PORTAL_QUESTION]:
    OnboardingBillConnectEvents.ScreenPortalQuestionAnalyticsEvent,
  [Screens.ONBOARDING_ORVA_VOZEZARE_PORTAL_QUESTION_V2]:
    OnboardingBillConnectEvents.ScreenPortalQuestionAnalyticsEvent,
  [Screens.ONBOARDING_RENT_AMOUNT]: Analytics.Screens.ONBOARDING_RENT_AMOUNT,
  [Screens.ONBOARDING_PREFILLED_RENT_AMOUNT]: Analytics.Screens.ONBOARDING_RENT_AMOUNT,
  [Screens.ONBOARDING_SOFT_CREDIT_CHECK]: Analytics.Screens.SOFT_CREDIT_CHECK,
  [Screens.ONBOARDING_CFU_INTRO]:
    OnboardingOaCfuExperimentEvents.ScreenSplitRentEducationAnalyticsEvent,
  [Screens.ONBOARDING_CFU_CHOICE]:
    OnboardingOaCfuExperimentEvents.ScreenUwMethodChoiceAnalyticsEvent,
  [Screens.ONBOARDING_CFU_UNLOCK]:
    OnboardingOaCfuExperimentEvents.ScreenCfuPlaidConnectAnalyticsEvent,
  [Screens.ONBOARDING_CFU_CONGRATS]:
    OnboardingOaCfuExperimentEvents.ScreenCfuFinalstepsAnalyticsEvent,
  [Screens.ONBOARDING_CFU_CONFIRM_IDENTITY]:
    OnboardingOaCfuExperimentEvents.ScreenCfuVerifyIdentityAnalyticsEvent,
  [Screens.ONBOARDING_CFU_WAITING]:
    OnboardingOaCfuExperimentEvents.ScreenCfuHangTightAnalyticsEvent,
  [Screens.ONBOARDING_READY_TO_GO]: null,
  [Screens.ONBOARDING_DENIED]: OnboardingEvents.ScreenOnboardingNotApprovedAnalyticsEvent,
  [Screens.ONBOARDING_TECH_ISSUE]: Analytics.Screens.ONBOARDING_CONTACT_SUPPORT,
  [Screens.ONBOARDING_APPROVED]: Analytics.Screens.ONBOARDING_APPROVED,
  [Screens.ONBOARDING_CONFIRM_SCHEDULE]: Analytics.Screens.ACCEPTANCE_OFFER_DETAILS,
  [Screens.ONBOARDING_ORVA_VOZEZARE_DDA_ADD_BANK]:
    OnboardingBillConnectEvents.ScreenOaAddBankAccountOnboardingAnalyticsEvent,
  [Screens.ONBOARDING_WAITLIST]: OnboardingEvents.ScreenOnboardingWaitlistAnalyticsEvent,
  [Screens.ONBOARDING_CHOOSE_ADDRESS]:
    OnboardingMultiAddressMatchEvents.ScreenOnboardingChooseAddressAnalyticsEvent,
  [Screens.ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US]:
    UserAttributionEvents.ScreenHdyhauViewedAnalyticsEvent,
  [Screens.ONBOARDING_INCOME_VERIFICATION_BANK_LINK]:
    Analytics.Screens.INCOME_VERIFICATION_BANK_LINK,
  [Screens.ONBOARDING_INCOME_VERIFICATION_HANG_TIGHT]:
    Analytics.Screens.INCOME_VERIFICATION_WAITING_OFFER,
  [Screens.ONBOARDING_INCOME_VERIFICATION_MANUAL_REVIEW]:
    Analytics.Screens.INCOME_VERIFICATION_PROCESSING_OFFER,
  [Screens.ONBOARDING_INCOME_VERIFICATION_JUST_A_LITTLE_LONGER]:
    Analytics.Screens.INCOME_VERIFICATION_JUST_A_LITTLE_LONGER,
  [Screens.ONBOARDING_INCOME_VERIFICATION_INCOME_AMOUNT]: Analytics.Screens.INCOME_AMOUNT,
  [Screens.ONBOARDING_ORVA_VOZEZARE_DDA_NEED_HELP]:
    OrvaVozezareEvents.ScreenOaDdaNeedHelpViewedAnalyticsEvent,
  [Screens.ONBOARDING_ORVA_VOZEZARE_WHERE_DO_YOU_PAY_RENT]:
    OrvaVozezareEvents.ScreenOaDdaWhereDoYouPayRentViewedAnalyticsEvent,
  [Screens.ONBOARDING_ORVA_VOZEZARE_DDA_PORTAL]:
    OrvaVozezareEvents.ScreenOaDdaPortalViewedAnalyticsEvent,
  [Screens.ONBOARDING_DOCUMENT_VERIFICATION_VERIFY_IDENTITY]:
    Analytics.Screens.DOCUMENT_VERIFICATION,
  [Screens.ONBOARDING_DOCUMENT_VERIFICATION_RESUBMIT]:
    Analytics.Screens.DOCUMENT_VERIFICATION_RESUBMIT,
  [Screens.ONBOARDING_DOCUMENT_VERIFICATION_JUST_A_LITTLE_LONGER]:
    Analytics.Screens.DOCUMENT_VERIFICATION_JUST_A_LITTLE_LONGER,
  [Screens.ONBOARDING_DOCUMENT_VERIFICATION_HANG_TIGHT]:
    Analytics.Screens.DOCUMENT_VERIFICATION_WAITING_OFFER,
  [Screens.MOVE_IN_LANDING]: OnboardingMoveInEvents.ScreenMoveInOnboardingLandingAnalyticsEvent,
  [Screens.ONBOARDING_PAYMENT_BREAKDOWN]:
    OnboardingMoveInEvents.ScreenReviewCostBreakdownAnalyticsEvent,
  [Screens.ONBOARDING_PAYMENT_MANUAL_ENTRY]:
    OnboardingMoveInEvents.ScreenManualCostEntryAnalyticsEvent,
  [Screens.ONBOARDING_PAYMENT_MANUAL_ENTRY_EDIT]:
    OnboardingMoveInEvents.ScreenManualCostEntryEditAnalyticsEvent,
  [Screens.ONBOARDING_FROZEN_CREDIT]: OnboardingMoveInEvents.ScreenFrozenCreditAnalyticsEvent,
  [Screens.ONBOARDING_REVIEW_AND_PAY]: null,
  [Screens.MOVE_IN_WAITLIST]: OnboardingMoveInEvents.ScreenWaitlistAnalyticsEvent,
  [Screens.MOVE_IN_COMPLETED]: OnboardingMoveInEvents.ScreenOnboardingCompletedAnalyticsEvent,
  [Screens.ONBOARDING_PAYMENT_SUCCESS]:
    OnboardingMoveInEvents.ScreenOnboardingCongratsAnalyticsEvent,
  [Screens.ONBOARDING_PAYMENT_OPTIONS]: null,
  [Screens.ONBOARDING_CUSTOMIZE_LOAN_DURATION]: null,
  [Screens.ONBOARDING_P2P_INTRO]: OnboardingP2PEvents.ScreenP2pHowItWorksAnalyticsEvent,
  [Screens.ONBOARDING_INVITE_PROPERTY_SET_UP]:
    OnboardingP2PEvents.ScreenP2pPropertySetupStartAnalyticsEvent,
  [Screens.ONBOARDING_INVITE_YOUR_PROPERTY]:
    OnboardingP2PEvents.ScreenP2pInviteYourPropertyAnalyticsEvent,
  [Screens.ONBOARDING_REMIND_YOUR_PROPERTY]:
    OnboardingP2PEvents.ScreenP2pRemindYourPropertyAnalyticsEvent,
  [Screens.ONBOARDING_WAITING_FOR_PROPERTY_TO_CONFIRM]:
    OnboardingP2PEvents.ScreenP2pPropertyConfirmAnalyticsEvent,
  [Screens.RELINK_PROPERTY_SEARCH]:
    RelinkBillConnectEvents.ScreenRelinkAddressSelectionAnalyticsEvent,
  [Screens.RELINK_UNIT_SELECTION]:
    RelinkBillConnectEvents.ScreenRelinkAddressUnitSelectionAnalyticsEvent,
  [Screens.RELINK_CONFIRM_ADDRESS]:
    RelinkBillConnectEvents.ScreenRelinkConfirmAddressAnalyticsEvent,
  [Screens.RELINK_ORVA_VOZEZARE_ADDRESS_ENTRY]:
    RelinkBillConnectEvents.ScreenRelinkRentPortalAddressAnalyticsEvent,
  [Screens.RELINK_ORVA_VOZEZARE_INTRO]:
    RelinkBillConnectEvents.ScreenRelinkOonHowYouPayAnalyticsEvent,
  [Screens.RELINK_ORVA_VOZEZARE_HOW_IT_WORKS]:
    RelinkBillConnectEvents.ScreenRelinkOonHowOrvaWorksAnalyticsEvent,
  [Screens.RELINK_RENT_AMOUNT]: RelinkBillConnectEvents.ScreenRelinkRentAmountAnalyticsEvent,
  [Screens.RELINK_CONFIRM_SCHEDULE]: RelinkBillConnectEvents.ScreenRelinkOfferDetailsAnalyticsEvent,
  [Screens.RELINK_ORVA_VOZEZARE_PORTAL_QUESTION]:
    RelinkBillConnectEvents.ScreenRelinkPortalQuestionAnalyticsEvent,
  [Screens.RELINK_ORVA_VOZEZARE_DI_REMOVE_DDA]:
    RelinkBillConnectEvents.ScreenRelinkOrvaVozezareDiRemoveDdaAnalyticsEvent,
  [Screens.RELINK_P2P_INTRO]: OnboardingP2PEvents.ScreenP2pHowItWorksAnalyticsEvent,
  [Screens.RELINK_INVITE_PROPERTY_SET_UP]:
    OnboardingP2PEvents.ScreenP2pPropertySetupStartAnalyticsEvent,
  [Screens.RELINK_INVITE_YOUR_PROPERTY]:
    OnboardingP2PEvents.ScreenP2pInviteYourPropertyAnalyticsEvent,
  [Screens.RELINK_REMIND_YOUR_PROPERTY]:
    OnboardingP2PEvents.ScreenP2pRemindYourPropertyAnalyticsEvent,
  [Screens.RELINK_WAITING_FOR_PROPERTY_TO_CONFIRM]:
    OnboardingP2PEvents.ScreenP2pPropertyConfirmAnalyticsEvent,
  [Screens.REAPPLY_PROPERTY_SEARCH]:
    ReapplyBillConnectEvents.ScreenReapplyAddressSelectionAnalyticsEvent,
  [Screens.REAPPLY_UNIT_SELECTION]:
    ReapplyBillConnectEvents.ScreenReapplyAddressUnitSelectionAnalyticsEvent,
  [Screens.REAPPLY_CONFIRM_ADDRESS]:
    ReapplyBillConnectEvents.ScreenReapplyConfirmAddressAnalyticsEvent,
  [Screens.REAPPLY_ORVA_VOZEZARE_ADDRESS_ENTRY]:
    ReapplyBillConnectEvents.ScreenReapplyRentPortalAddressAnalyticsEvent,
  [Screens.REAPPLY_ORVA_VOZEZARE_INTRO]:
    ReapplyBillConnectEvents.ScreenReapplyOonHowYouPayAnalyticsEvent,
  [Screens.REAPPLY_ORVA_VOZEZARE_HOW_IT_WORKS]:
    ReapplyBillConnectEvents.ScreenReapplyOonHowOrvaWorksAnalyticsEvent,
  [Screens.REAPPLY_RENT_AMOUNT]: ReapplyBillConnectEvents.ScreenReapplyRentAmountAnalyticsEvent,
  [Screens.REAPPLY_CONFIRM_SCHEDULE]:
    ReapplyBillConnectEvents.ScreenReapplyOfferDetailsAnalyticsEvent,
  [Screens.REAPPLY_ORVA_VOZEZARE_PORTAL_QUESTION]:
    ReapplyBillConnectEvents.ScreenReapplyPortalQuestionAnalyticsEvent,
  [Screens.REAPPLY_P2P_INTRO]: OnboardingP2PEvents.ScreenP2pHowItWorksAnalyticsEvent,
  [Screens.REAPPLY_INVITE_PROPERTY_SET_UP]:
    OnboardingP2PEvents.ScreenP2pPropertySetupStartAnalyticsEvent,
  [Screens.REAPPLY_INVITE_YOUR_PROPERTY]:
    OnboardingP2PEvents.ScreenP2pInviteYourPropertyAnalyticsEvent,
  [Screens.REAPPLY_REMIND_YOUR_PROPERTY]:
    OnboardingP2PEvents.ScreenP2pRemindYourPropertyAnalyticsEvent,
  [Screens.REAPPLY_WAITING_FOR_PROPERTY_TO_CONFIRM]:
    OnboardingP2PEvents.ScreenP2pPropertyConfirmAnalyticsEvent,
  [Screens.STEP_UP_CREATE_ACCOUNT]: StepUpEvents.ScreenStepUpCreateAccountAnalyticsEvent,
  [Screens.STEP_UP_PREFILLS_CHECK]: StepUpEvents.ScreenStepUpPrefillsCheckAnalyticsEvent,
  [Screens.STEP_UP_PROPERTY_SEARCH]: StepUpEvents.ScreenStepUpPropertySearchAnalyticsEvent,
  [Screens.STEP_UP_CONFIRM_ADDRESS]: StepUpEvents.ScreenStepUpConfirmAddressAnalyticsEvent,
  [Screens.STEP_UP_PREVIOUS_BILLER_CHECK]:
    StepUpEvents.ScreenStepUpPreviousBillerCheckAnalyticsEvent,
  [Screens.STEP_UP_ORVA_VOZEZARE_ADDRESS_ENTRY]:
    StepUpEvents.ScreenStepUpOaAddressEntryAnalyticsEvent,
  [Screens.STEP_UP_ORVA_VOZEZARE_INTRO]: StepUpEvents.ScreenStepUpOrvaVozezareIntroAnalyticsEvent,
  [Screens.STEP_UP_ORVA_VOZEZARE_HOW_IT_WORKS]:
    StepUpEvents.ScreenStepUpOrvaVozezareHowItWorksAnalyticsEvent,
  [Screens.STEP_UP_ORVA_VOZEZARE_PORTAL_QUESTION]:
    StepUpEvents.ScreenStepUpOaPortalQuestionAnalyticsEvent,
  [Screens.STEP_UP_UNIT_SELECTION]: StepUpEvents.ScreenStepUpUnitSelectionAnalyticsEvent,
  [Screens.STEP_UP_RENT_AMOUNT]: StepUpEvents.ScreenStepUpRentAmountAnalyticsEvent,
  [Screens.STEP_UP_SOFT_CREDIT_CHECK]: StepUpEvents.ScreenStepUpSoftCreditCheckAnalyticsEvent,
  [Screens.STEP_UP_FROZEN_CREDIT]: StepUpEvents.ScreenStepUpFrozenCreditAnalyticsEvent,
  [Screens.STEP_UP_DENIED]: StepUpEvents.ScreenStepUpDeniedAnalyticsEvent,
  [Screens.STEP_UP_TECH_ISSUE]: StepUpEvents.ScreenStepUpTechIssueAnalyticsEvent,
  [Screens.STEP_UP_APPROVED]: StepUpEvents.ScreenStepUpApprovedAnalyticsEvent,
  [Screens.STEP_UP_APPROVED_REMINDER]: StepUpEvents.ScreenStepUpApprovedReminderAnalyticsEvent,
  [Screens.STEP_UP_WAITING_FOR_PROPERTY_TO_CONFIRM]:
    StepUpEvents.ScreenStepUpWaitingForPropertyAnalyticsEvent,
  [Screens.STEP_UP_INVITE_PROPERTY_SET_UP]:
    StepUpEvents.ScreenStepUpInvitePropertySetUpAnalyticsEvent,
  [Screens.STEP_UP_PROPERTY_CONFIRMATION]:
    StepUpEvents.ScreenStepUpPropertyConfirmationAnalyticsEvent,
  [Screens.STEP_UP_INVITE_YOUR_PROPERTY]: StepUpEvents.ScreenStepUpInviteYourPropertyAnalyticsEvent,
  [Screens.STEP_UP_REMIND_YOUR_PROPERTY]: StepUpEvents.ScreenStepUpRemindYourPropertyAnalyticsEvent,
  [Screens.STEP_UP_CUSTOMIZE_YOUR_SCHEDULE]:
    StepUpEvents.ScreenStepUpCustomizeYourScheduleAnalyticsEvent,
  [Screens.STEP_UP_CONFIRM_SCHEDULE]: StepUpEvents.ScreenStepUpConfirmScheduleAnalyticsEvent,
  [Screens.STEP_UP_CHANGE_CARD]: StepUpEvents.ScreenStepUpChangeCardAnalyticsEvent,
  [Screens.STEP_UP_READY_TO_GO]: StepUpEvents.ScreenStepUpReadyToGoAnalyticsEvent,
  [Screens.STEP_UP_PROPERTY_ACCEPT]: StepUpEvents.ScreenStepUpPropertyAcceptAnalyticsEvent,
  [Screens.STEP_UP_P2P_INTRO]: StepUpEvents.ScreenStepUpP2pIntroAnalyticsEvent,
  [Screens.STEP_UP_CREDIT_CHECK_STAGE]: StepUpEvents.ScreenStepUpCreditCheckStageAnalyticsEvent,
  [Screens.STEP_UP_INCOME_VERIFICATION_BANK_LINK]:
    StepUpEvents.ScreenStepUpIvBankLinkAnalyticsEvent,
  [Screens.STEP_UP_INCOME_VERIFICATION_INCOME_AMOUNT]:
    StepUpEvents.ScreenStepUpIvIncomeAmountAnalyticsEvent,
  [Screens.STEP_UP_INCOME_VERIFICATION_JUST_A_LITTLE_LONGER]:
    StepUpEvents.ScreenStepUpIvJustLittleLongerAnalyticsEvent,
  [Screens.STEP_UP_INCOME_VERIFICATION_HANG_TIGHT]:
    StepUpEvents.ScreenStepUpIvHangTightAnalyticsEvent,
  [Screens.STEP_UP_INCOME_VERIFICATION_MANUAL_REVIEW]:
    StepUpEvents.ScreenStepUpIvManualReviewAnalyticsEvent,
  [Screens.STEP_UP_DOCUMENT_VERIFICATION_VERIFY_IDENTITY]:
    StepUpEvents.ScreenStepUpDocvVerifyIdentityAnalyticsEvent,
  [Screens.STEP_UP_DOCUMENT_VERIFICATION_HANG_TIGHT]:
    StepUpEvents.ScreenStepUpDocvHangTightAnalyticsEvent,
  [Screens.STEP_UP_DOCUMENT_VERIFICATION_JUST_A_LITTLE_LONGER]:
    StepUpEvents.ScreenStepUpDocvJustLittleLongAnalyticsEvent,
  [Screens.STEP_UP_DOCUMENT_VERIFICATION_RESUBMIT]:
    StepUpEvents.ScreenStepUpDocvResubmitAnalyticsEvent,
  [Screens.SETTINGS]: SettingsEvents.ScreenSettingsAnalyticsEvent,
  [Screens.APP_INFO]: SettingsEvents.ScreenSettingsAppInfoAnalyticsEvent,
  [Screens.MEMBERSHIP]: SettingsEvents.ScreenSettingsMembershipAnalyticsEvent,
  [Screens.SETTINGS_PROPERTY]: SettingsEvents.ScreenSettingsPropertyAnalyticsEvent,
  [Screens.RENT_AND_PAYMENTS]: SettingsEvents.ScreenRentAndPaymentsViewedAnalyticsEvent,
  [Screens.RENT_REPORTING]: SettingsEvents.ScreenSettingsRentReportingAnalyticsEvent,
  [Screens.BILL_AND_PAYMENTS]: SettingsEvents.ScreenSettingsBillAndPaymentsViewedAnalyticsEvent,
  [Screens.SETTINGS_PAYMENT_METHODS]: Analytics.Screens.PAYMENT_METHODS,
  [Screens.SERVICE_ISSUES_UPDATE_RENT]: Analytics.Screens.BALANCE_ISSUE_UPDATE_RENT,
  [Screens.SERVICE_ISSUES_CONFIRM_RENT]: Analytics.Screens.CONFIRM_RENT_AMOUNT,
  [Screens.SERVICE_ISSUES_RENT_CONFIRMED]: Analytics.Screens.RENT_CONFIRMED,
  [Screens.GUIDED_SERVICE_ISSUES_INTRO]: null,
  [Screens.GUIDED_SERVICE_ISSUES_REVIEW_RENT]:
    GuidedServiceIssueEvents.ScreenGuidedReviewRentAnalyticsEvent,
  [Screens.GUIDED_SERVICE_ISSUES_CONTACT_PROPERTY]:
    GuidedServiceIssueEvents.ScreenGuidedContactPropertyAnalyticsEvent,
  [Screens.GUIDED_SERVICE_ISSUES_UPDATE_RENT]:
    GuidedServiceIssueEvents.ScreenGuidedUpdateRentAnalyticsEvent,
  [Screens.GUIDED_SERVICE_ISSUES_CONFIRM_RENT]:
    GuidedServiceIssueEvents.ScreenGuidedConfirmRentAnalyticsEvent,
  [Screens.GUIDED_SERVICE_ISSUES_RENT_UPDATED_SUCCESS]:
    GuidedServiceIssueEvents.ScreenGuidedRentUpdatedSuccessAnalyticsEvent,
  [Screens.BILL_DETAILS]: Analytics.Screens.BALANCE_DETAILS,
  [Screens.REFUND_FIRST_PAYMENT]: Analytics.Screens.REFUND_FIRST_PAYMENT,
  [Screens.SWITCH_DDA_TO_VC_INFO]: Analytics.Screens.SWITCH_DDA_TO_VC_INFO,
  [Screens.ORVA_VOZEZARE_DDA_NEED_HELP]: OrvaVozezareEvents.ScreenOaDdaNeedHelpViewedAnalyticsEvent,
  [Screens.ORVA_VOZEZARE_WHERE_DO_YOU_PAY_RENT]:
    OrvaVozezareEvents.ScreenOaDdaWhereDoYouPayRentViewedAnalyticsEvent,
  [Screens.ORVA_VOZEZARE_DDA_PORTAL]: OrvaVozezareEvents.ScreenOaDdaPortalViewedAnalyticsEvent,
  [Screens.ADD_FUNDS]: Analytics.Screens.ADD_FUNDS,
  [Screens.ADD_FUNDS_USER_FEEDBACK]: OrvaFundsEvents.ScreenAddFundsFeedbackViewedAnalyticsEvent,
  [Screens.WITHDRAW_FUNDS]: Analytics.Screens.WITHDRAW_FUNDS,
  [Screens.ORVA_FUNDS_EDUCATION]: Analytics.Screens.ORVA_FUNDS_HELP,
  [Screens.ORVA_FUNDS_EDUCATION_REFRESH]:
    OrvaFundsEvents.ScreenOrvaFundsRefreshHelpViewedAnalyticsEvent,
  [Screens.AUTOPAY_NUDGE]: RentAutopayEvents.ScreenAutopayNudgeViewedAnalyticsEvent,
  [Screens.ORVA_FUNDS_TAKEOVER]: OrvaFundsEvents.ScreenOrvaFundsTakeoverViewedAnalyticsEvent,
  [Screens.PAYMENT_METHODS]: Analytics.Screens.PAYMENT_METHODS,
  [Screens.CHANGE_CARD]: Analytics.Screens.CHANGE_CARD,
  [Screens.CARD_INFO]: MultiCardsEvents.CardInfoScreenViewedAnalyticsEvent,
  [Screens.PAYMENT_SETTINGS]: MultiCardsEvents.ScreenPaymentSettingsViewedAnalyticsEvent,
  [Screens.EDIT_CARD]: null,
  [Screens.MAKE_PAYMENT]: Analytics.Screens.MAKE_PAYMENT,
  [Screens.REVIEW_PAYMENTS]: Analytics.Screens.REVIEW_PAYMENTS,
  [Screens.THREE_D_SECURE_WEBVIEW]: null,
  [Screens.TRANSACTION_DETAILS]: Analytics.Screens.TRANSACTION_DETAILS,
  [Screens.RENT_TRANSACTION_DETAILS]: Analytics.Screens.TRANSACTION_DETAILS,
  [Screens.CHANGE_SECOND_PAYMENT]: Analytics.Screens.CHANGE_SECOND_PAYMENT,
  [Screens.PAYMENT_USER_FEEDBACK]:
    MakePaymentEvents.ScreenPaymentUserFeedbackPageViewedAnalyticsEvent,
  [Screens.UPDATE_OFFER_RENT_AMOUNT]: Analytics.Screens.CHANGE_ESTIMATED_RENT,
  [Screens.OA_CONFIRM_RENT]: Analytics.Screens.OA_CONFIRM_RENT,
  [Screens.NEED_MORE_TIME_EXTEND_BP]: Analytics.Screens.EXTEND_BP_CONFIRMATION,
  [Screens.MMF_DUE_WARNING]: MmfEnforcementEvents.ScreenMmfDueWarningViewedAnalyticsEvent,
  [Screens.EMBED_AUTO_PAY]: EmbedEvents.ScreenEmbedBlockingAutopayOnAnalyticsEvent,
  [Screens.EMBED_INVALID_PRODUCT]: EmbedEvents.ScreenEmbedBlockingInvalidProductAnalyticsEvent,
  [Screens.EMBED_NOT_RENT_DAY]: EmbedEvents.ScreenEmbedBlockingNotRentDayAnalyticsEvent,
  [Screens.EMBED_PROPERTY_MISMATCH]: EmbedEvents.ScreenEmbedPropertyMismatchAnalyticsEvent,
  [Screens.EMBED_PAYMENT_STARTED]: EmbedEvents.ScreenEmbedBlockingPaymentStartedAnalyticsEvent,
  [Screens.EMBED_RENT_SPLIT_IN_PROGRESS]: EmbedEvents.ScreenEmbedBlockingRentProgressAnalyticsEvent,
  [Screens.EMBED_SERVICE_ISSUE]: EmbedEvents.ScreenEmbedBalanceOutOfRangeAnalyticsEvent,
  [Screens.EMBED_SOMETHING_WENT_WRONG]: EmbedEvents.ScreenEmbedBlockingIneligibleAnalyticsEvent,
  [Screens.EMBED_PAY_NOW_REVIEW]: EmbedEvents.ScreenEmbedPayNowReviewAnalyticsEvent,
  [Screens.EMBED_CONGRATS]: EmbedEvents.ScreenEmbedCongratsAnalyticsEvent,
  [Screens.EMBED_HOW_DID_YOU_HEAR_ABOUT_US]: UserAttributionEvents.ScreenHdyhauViewedAnalyticsEvent,
  [Screens.EMBED_RELINK_PREFILLS_CHECK]: null,
  [Screens.EMBED_RELINK_CONFIRM_ADDRESS]: null,
  [Screens.EMBED_RELINK_RENT_AMOUNT]: null,
  [Screens.EMBED_RELINK_CONFIRM_SCHEDULE]: null,
  [Screens.CC_OA_CHANGE_SECOND_PAYMENT]: Analytics.Screens.CHANGE_SECOND_PAYMENT,
  [Screens.BILL_CONNECT_SELECT_PROVIDER]: null,
  [Screens.BILL_CONNECT_TERMS]: null,
  [Screens.BILL_CONNECT_REQUEST_PROVIDER]:
    ControlCenterBillsSetupEvents.ScreenCcRequestProviderViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_WHITE_LABEL_LOGIN]: null,
  [Screens.BILL_CONNECT_CONFIRMATION]: null,
  [Screens.BILL_CONNECT_BILL_UNAVAILABLE]: null,
  [Screens.BILL_CONNECT_PAYMENT_SELECTION]: null,
  [Screens.BILL_CONNECT_APPROVED]: null,
  [Screens.BILL_CONNECT_CUSTOMIZE_SCHEDULE]: null,
  [Screens.BILL_CONNECT_PAYMENT_DETAILS]: null,
  [Screens.BILL_CONNECT_REVIEW_AND_CONFIRM]: null,
  [Screens.BILLS]: ControlCenterBillsInAppEvents.CcScreenBillsHomeViewedAnalyticsEvent,
  [Screens.BILLER_DETAILS]: ControlCenterBillsInAppEvents.CcScreenBillerDetailsViewedAnalyticsEvent,
  [Screens.BILLS_PAYMENT_DETAILS]:
    ControlCenterBillsInAppEvents.CcScreenBillsPaymentDetailsViewedAnalyticsEvent,
  [Screens.BILLS_REVIEW_PAYMENTS]:
    ControlCenterBillsInAppEvents.CcScreenReviewPaymentsViewedAnalyticsEvent,
  [Screens.BILLER_SETTINGS]:
    ControlCenterBillsInAppEvents.CcScreenBillerSettingsViewedAnalyticsEvent,
  [Screens.BILLER_PAYMENT_PLAN]:
    ControlCenterBillsInAppEvents.CcScreenPaymentPlanSelectionViewedAnalyticsEvent,
  [Screens.BILL_CONNECT_CHANGE_CARD]:
    ControlCenterBillsInAppEvents.CcScreenChangeCardViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_ABOUT]: IvSuspensionEvents.ScreenIvSuspensionAboutViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_SELF_REPORT_INCOME]:
    IvSuspensionEvents.ScreenIvSuspensionSelfReportViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_BANK_LINK]:
    IvSuspensionEvents.ScreenIvSuspensionBankLinkViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_HANG_TIGHT]:
    IvSuspensionEvents.ScreenIvSuspensionHangTightViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_APPROVED]:
    IvSuspensionEvents.ScreenIvSuspensionApprovedViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_MANUAL_REVIEW]:
    IvSuspensionEvents.ScreenIvSuspensionManualRevViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_EXPIRED]: IvSuspensionEvents.ScreenIvSuspensionExpiredViewedAnalyticsEvent,
  [Screens.IV_SUSPENSION_ERROR]: IvSuspensionEvents.ScreenIvSuspensionErrorViewedAnalyticsEvent,
};
