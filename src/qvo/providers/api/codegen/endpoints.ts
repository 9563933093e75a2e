/*
 * Describes the API as data: a name maps to a method, path and kind, and to the types that go in
 * and come out. The builders from define supply method, kind and a default timeout, and the row's
 * object is spread over them, so a timeoutMs in a row wins. The types at the end read the table
 * back through typeof to sort the names and extract inputs, responses and braced path names. A
 * wide type annotation on the table would lose the literal names and paths they depend on.
 */
import { charge, get, of, post, postQuery } from './define';
import type {
  AccountData,
  Address,
  Agreement,
  AuthInfo,
  AutopayStatus,
  AvailableActions,
  BillerAuthSession,
  BillStatusData,
  CardSetupReply,
  ConnectBillerRequest,
  DdaDetailsResponse,
  EligibilityInfo,
  ExperimentContext,
  FlagExposure,
  InstallmentChargeResult,
  LineItem,
  MmfChargeResult,
  MmfEnforcementStatus,
  MultiBillStatus,
  PricingOffer,
  OnboardingFlowStatus,
  OnboardingStep,
  OnboardingStatus,
  OutstandingBalanceSummary,
  P2PConnectionStatus,
  PaymentMethodBreakdown,
  PaymentPlanOptionsData,
  PaymentStatusComparison,
  PaymentStatusFull,
  Property,
  PropertySearchHit,
  Resident,
  RiskOffer,
  StoredOnboardingData,
  ThreeDSecureChallenge,
  UnconfirmedChanges,
  Unit,
  WalletActionLimits,
  WalletCard,
  WalletCardList,
  WalletEligibility,
  WalletFunds,
  VerificationEvaluation,
} from './models';
import type { AgreementType } from './schemas/agreementType';
import type { AutopayStatusStatus } from './schemas/autopayStatusStatus';
import type { BillerConnectionBillerType } from './schemas/billerConnectionBillerType';
import type { ChargePaymentV3PaymentType } from './schemas/chargePaymentV3PaymentType';
import type { ChatbotTokenRequestProvider } from './schemas/chatbotTokenRequestProvider';
import type { ConnectedBillerMatchStatus } from './schemas/connectedBillerMatchStatus';
import type { EmbedEligibilityFailureCode } from './schemas/embedEligibilityFailureCode';
import type { EvaluateOfferRequestEvaluationMethod } from './schemas/evaluateOfferRequestEvaluationMethod';
import type { GetAgreementsGroup } from './schemas/getAgreementsGroup';
import type { GetRescheduleOptionsPaymentType } from './schemas/getRescheduleOptionsPaymentType';
import type { GetResidentPrefillMatchesVariant } from './schemas/getResidentPrefillMatchesVariant';
import type { GetSupportedBillerProviderGrouping } from './schemas/getSupportedBillerProviderGrouping';
import type { GetSupportedCategoriesResponseDataItem } from './schemas/getSupportedCategoriesResponseDataItem';
import type { InitiateEvaluateOfferRequestInstallmentPlanType } from './schemas/initiateEvaluateOfferRequestInstallmentPlanType';
import type { LogOnboardingActionRequestActionType } from './schemas/logOnboardingActionRequestActionType';
import type { ProductConnectionCategoryType } from './schemas/productConnectionCategoryType';
import type { ProductConnectionProductType } from './schemas/productConnectionProductType';
import { OnboardingStepStep } from './schemas/onboardingStepStep';
import type { ProductEligibilityIneligibleReason } from './schemas/productEligibilityIneligibleReason';
import type { ProductOptionsOption } from './schemas/productOptionsOption';
import type { RiskOfferEvaluationMethod } from './schemas/riskOfferEvaluationMethod';
import type { SendNotificationRequestNotificationType } from './schemas/sendNotificationRequestNotificationType';
import type { SetPaymentPlanRequestPaymentPlanType } from './schemas/setPaymentPlanRequestPaymentPlanType';
import type { StartVerificationRequestVerificationType } from './schemas/startVerificationRequestVerificationType';
import type { SuggestedPaymentDateReason } from './schemas/suggestedPaymentDateReason';
import type { UpdateSubscriptionsRequestChannel } from './schemas/updateSubscriptionsRequestChannel';
import type { VirtualCardDetailsStatus } from './schemas/virtualCardDetailsStatus';

/**
 * Joined to other inputs with &, so categoryType sits flat beside their fields and not in an
 * object of its own. It is optional, so a call without a category still compiles.
 */
type Category = { categoryType?: ProductConnectionCategoryType };
/** For endpoints that nothing calls yet, so their shape is unknown. */
type Anything = Record<string, unknown>;

// The user cannot leave the screen while these requests run, so they must not hang.
const EVALUATION_TIMEOUT_MS = 5 * 60_000;
/**
 * Equal to the default that post already has, but set separately: the card endpoints that name it
 * keep 60 seconds even if that default changes.
 */
const CARD_TIMEOUT_MS = 60_000;
/** The server logs in at the biller meanwhile. */
const BILLER_LOGIN_TIMEOUT_MS = 3 * 60_000;
/** For requests that run behind a sheet the user cannot close. */
const LOCKED_SHEET_TIMEOUT_MS = 30_000;

/** A step without a screen would end the sign-up. */
const withKnownSteps = (status: { steps?: OnboardingStep[] }) => ({
  ...status,
  steps: status.steps?.filter(({ step }) => step in OnboardingStepStep),
});

/** Every endpoint of the API. The app's hooks and the sandbox are derived from this table. */
export const endpoints = {
  // Test facilities
  getMockRules: get('/admin/mock', { params: of<Anything>(), response: of<unknown>() }),
  setMockStatus: post('/admin/mock', { data: of<Anything>(), response: of<unknown>() }),
  getClock: get('/admin/clock', { response: of<unknown>() }),
  setClock: post('/admin/clock', { data: of<Anything>(), response: of<unknown>() }),
  clearCache: post('/admin/cache/clear', { data: of<Anything>(), response: of<unknown>() }),
  getMockScenarios: get('/admin/mock/scenarios', {
    params: of<Anything>(),
    response: of<unknown>(),
  }),
  getMockPreview: get('/admin/mock/preview', { params: of<Anything>(), response: of<unknown>() }),
  healthCheck: get('/admin/health-check', { response: of<unknown>() }),
  getActionLog: get('/admin/action-log', { params: of<Anything>(), response: of<unknown>() }),

  // Developer
  createDevAuthToken: post('/developer/auth-token', {
    data: of<{ phoneNumber: string; resetAccount: boolean }>(),
    response: of<{ token?: string }>(),
  }),

  // Chatbot
  getChatbotResponse: get('/:customerPublicId/external/chat-bot', { response: of<unknown>() }),

  // Offers
  getOffer: get('/:customerPublicId/offer/{offerId}', { response: of<RiskOffer>() }),
  updateOffer: post('/:customerPublicId/offer/{offerId}', {
    data: of<{
      /**
       * Every field of this update is optional, so a caller sends just what changed. The suffix
       * puts the amount in cents: 150000 is 1500.00.
       */
      estimatedBillAmountCent?: number;
      /**
       * Carries no unit in its name, unlike the estimate above, so check the caller before
       * computing with the two together.
       */
      creditUtilizationAmount?: number;
      repaymentDay?: number;
      /**
       * A plain string here, while initiateEvaluateOffer limits installmentPlanType to a fixed
       * set. The compiler will not catch a misspelt value in this field.
       */
      installmentOption?: string;
    }>(),
    response: of<RiskOffer>(),
  }),
  verifySsn: post('/:customerPublicId/offer/{offerId}/verify-ssn', {
    data: of<{ ssn: string }>(),
    response: of<RiskOffer>(),
    timeoutMs: EVALUATION_TIMEOUT_MS,
  }),
  evaluateOffer: post('/:customerPublicId/offer/{offerId}/evaluate', {
    data: of<
      Category & {
        /**
         * Has the name and type of the id that getRiskProfile returns. It is optional in both
         * places, so an absent profile simply leaves it out.
         */
        riskProfileId?: string;
        /**
         * The profile offers a dobYear, which is not a full date and cannot fill this field.
         */
        dateOfBirth?: string;
        /**
         * The ssnMask in the risk profile is a separate field for a masked form, so do not pass it
         * on as this value. verifySsn sends the number without the other evaluation data.
         */
        ssn?: string;
        /**
         * A different type from the evaluationMethod of initiateEvaluateOffer, so a value of one
         * is not automatically valid for the other.
         */
        evaluationMethod?: EvaluateOfferRequestEvaluationMethod;
      }
    >(),
    response: of<RiskOffer>(),
    timeoutMs: EVALUATION_TIMEOUT_MS,
  }),
  acceptOffer: charge('/:customerPublicId/offer/{offerId}/accept', {
    data: of<
      Category & {
        /**
         * Optional in this body, whereas acceptAgreements requires its list.
         */
        agreements?: AgreementType[];
        /**
         * Phrased as an opt-out, while repaymentAutopayEnabled below is phrased as consent. True
         * means opposite things in the two, so one switch value cannot be copied into both.
         */
        autopayOptOut?: boolean;
        /**
         * No unit is part of this name, unlike the Cent fields of the other offer calls. Confirm
         * the unit at the caller before converting.
         */
        paymentAmount?: number;
        repaymentAutopayEnabled?: boolean;
        /**
         * Part of the body because the path already identifies the offer and has no place for a
         * biller account.
         */
        billerAccountPublicId?: string;
        /**
         * Uses the product type and not the category type that comes in through Category. The two
         * are separate sets of values and can both be sent.
         */
        productType?: ProductConnectionProductType;
      }
    >(),
    response: of<unknown>(),
  }),
  initiateOffer: post('/:customerPublicId/offer/initiate', {
    data: of<Category & { estimatedBillAmountCent: number; billerAccountPublicId?: string }>(),
    response: of<RiskOffer>(),
  }),
  initiateEvaluateOffer: post('/:customerPublicId/offer/initiate-evaluate', {
    data: of<
      Category & {
        /**
         * Required here, since the offer does not exist yet and there is no earlier estimate to
         * fall back on; updateOffer leaves it optional.
         */
        estimatedBillAmountCent: number;
        /**
         * Typed after the offer that comes back, so the method found on a RiskOffer can be sent
         * again without a cast.
         */
        evaluationMethod?: RiskOfferEvaluationMethod;
        billerAccountPublicId?: string;
        productType?: ProductConnectionProductType;
        /**
         * Left out when no plan was chosen. The type allows no null, so a cleared choice has to
         * become undefined.
         */
        installmentPlanType?: InitiateEvaluateOfferRequestInstallmentPlanType;
      }
    >(),
    response: of<RiskOffer>(),
    timeoutMs: EVALUATION_TIMEOUT_MS,
  }),
  getPricingOffer: get('/:customerPublicId/offer/{offerId}/pricing', {
    params: of<Category>(),
    response: of<PricingOffer>(),
  }),
  getRiskProfile: get('/:customerPublicId/offer/profile', {
    response: of<{ riskProfileId?: string; dobYear?: string | number; ssnMask?: string }>(),
  }),

  // Account: signing in
  generateMagicLink: post('/account/magic-link/generate', {
    data: of<{ phone: string; email: string }>(),
    response: of<unknown>(),
  }),
  validateMagicLink: post('/{customerPublicId}/account/magic-link/validate', {
    data: of<{ token: string }>(),
    response: of<{ token?: string; sessionId?: string }>(),
  }),
  validateAuthToken: post('/{customerPublicId}/account/auth/token/validate', {
    data: of<{ token: string }>(),
    response: of<{ token?: string }>(),
  }),
  generateAuthToken: post('/{customerPublicId}/account/auth/token', { response: of<unknown>() }),
  validatePartnerAuthToken: post('/account/partner/token/validate', {
    data: of<{ token: string }>(),
    response: of<{ token?: string }>(),
  }),
  generatePartnerAuthToken: post('/:customerPublicId/account/partner/token', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),
  postLogin: post('/:customerPublicId/account/post-login', {
    data: of<{ phoneNumber: string }>(),
    response: of<unknown>(),
  }),
  signout: post('/:customerPublicId/account/auth/signout', {
    response: of<unknown>(),
    // Caps how long signing out waits for the server.
    timeoutMs: 30_000,
  }),
  getSession: get('/:customerPublicId/account/auth/session', {
    response: of<{ sessionId?: string }>(),
    // Refuses a missing, non-string or empty id, so later code can rely on some text being there.
    // The {} that stands in for an empty reply fails as well, because its sessionId is undefined.
    isUsable: ({ sessionId }) => typeof sessionId === 'string' && sessionId !== '',
  }),
  evaluateNewDeviceLogin: post('/:customerPublicId/account/evaluate-new-device-login', {
    response: of<unknown>(),
  }),
  sendNotification: post('/:customerPublicId/account/send-notification', {
    data: of<{ notificationType: SendNotificationRequestNotificationType }>(),
    response: of<unknown>(),
  }),
  validateEmailTwoFactorMagicLink: post('/:customerPublicId/account/auth/email-2fa/validate', {
    data: of<{ token: string }>(),
    response: of<{ sessionId?: string }>(),
  }),
  emailStartVerification: post('/:customerPublicId/account/email/start-verification', {
    response: of<unknown>(),
  }),
  emailVerify: post('/{customerPublicId}/account/email/verify', {
    data: of<{ token: string }>(),
    response: of<unknown>(),
  }),
  updateEmail: post('/:customerPublicId/account/email/update', {
    data: of<{ email: string }>(),
    response: of<unknown>(),
  }),
  updatePhoneEmailVerification: post('/:customerPublicId/account/phone/email/verify', {
    response: of<unknown>(),
  }),
  updatePhoneSmsVerification: post('/:customerPublicId/account/phone/sms/verify', {
    data: of<{ phone: string; token: string }>(),
    response: of<{ token?: string }>(),
  }),
  updatePhoneVerify: post('/:customerPublicId/account/phone/verify', {
    data: of<{ code: string; token: string }>(),
    response: of<unknown>(),
    timeoutMs: LOCKED_SHEET_TIMEOUT_MS,
  }),
  getStickyFlags: get('/account/sticky-flags', { response: of<{ flagKeys?: string[] }>() }),
  getExperimentContext: get('/:customerPublicId/account/experiment-context', {
    response: of<ExperimentContext>(),
  }),
  registerFlagExposures: post('/:customerPublicId/account/register-flag-exposures', {
    data: of<{ assignments: FlagExposure[] }>(),
    response: of<{
      /**
       * Looked up on the account record and not written out, so the two stay the same type if the
       * record changes.
       */
      experimentContextLastUpdatedAt?: AccountData['experimentContextLastUpdatedAt'];
      /**
       * The same type as the reply of getExperimentContext, so either one can update the same
       * piece of state.
       */
      experimentContext?: ExperimentContext;
    }>(),
  }),

  // Account: onboarding, verification and agreements
  initializeAccount: postQuery('/:customerPublicId/account/initialize', {
    data: of<{ phoneNumber?: string }>(),
    response: of<unknown>(),
  }),
  createAccount: post('/:customerPublicId/account/create', {
    data: of<
      Category & {
        firstName: string;
        lastName: string;
        email: string;
        /**
         * Optional, so an omitted value differs from false in the body. Leave it out when the
         * state is unknown rather than sending a guess.
         */
        emailVerified?: boolean;
        phoneNumber: string;
        /**
         * Required even when false, which forces the caller to decide whether this is the
         * confirming call.
         */
        isConfirmation: boolean;
        /**
         * Optional for the same reason as emailVerified: no answer and a refusal remain
         * distinguishable.
         */
        marketingConsent?: boolean;
        dateOfBirth?: string;
      }
    >(),
    response: of<unknown>(),
  }),
  embedQuickOnboarding: postQuery('/:customerPublicId/account/embed/quick-onboarding', {
    data: of<{ phoneNumber?: string }>(),
    response: of<unknown>(),
  }),
  billerAccountCreate: post('/:customerPublicId/account/biller-account/create', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),
  surveyResponse: post('/:customerPublicId/account/survey-response', {
    data: of<{ sourceName: string }>(),
    response: of<unknown>(),
  }),
  getOnboardingStatus: get('/:customerPublicId/account/onboarding/status', {
    params: of<Category & { fastTrack?: boolean }>(),
    response: of<OnboardingStatus>(),
    // A missing list would leave the sign-up without steps to follow, so such a reply fails; an
    // empty list passes. The check comes before withKnownSteps, which depends on steps being an
    // array to filter it.
    isUsable: ({ steps }) => Array.isArray(steps),
    toKnown: withKnownSteps,
  }),
  getOnboardingFlowStatus: get('/:customerPublicId/account/flow/onboarding', {
    params: of<Category>(),
    response: of<OnboardingFlowStatus>(),
    // The flow has a reply type of its own but the same need for a list. If the server sends three
    // steps and one is unknown here, the reply is usable and two remain.
    isUsable: ({ steps }) => Array.isArray(steps),
    toKnown: withKnownSteps,
  }),
  getAccountOnboardingData: get('/:customerPublicId/account/onboarding/data', {
    response: of<{ storedData?: StoredOnboardingData }>(),
  }),
  setAccountOnboardingData: post('/:customerPublicId/account/onboarding/data', {
    data: of<{ storedData: StoredOnboardingData }>(),
    response: of<{ storedData?: StoredOnboardingData }>(),
  }),
  restartOnboarding: post('/:customerPublicId/account/onboarding/restart', {
    params: of<Category>(),
    response: of<unknown>(),
  }),
  logOnboardingAction: post('/:customerPublicId/account/onboarding/log-action', {
    data: of<{ actionType: LogOnboardingActionRequestActionType }>(),
    response: of<unknown>(),
  }),
  confirmCard: post('/:customerPublicId/account/onboarding/confirm-card', {
    data: of<Category>(),
    response: of<unknown>(),
  }),
  completeEvaluation: post('/:customerPublicId/account/onboarding/complete-evaluation', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),
  continueEvaluation: get('/:customerPublicId/account/onboarding/continue-evaluation', {
    params: of<Category>(),
    response: of<VerificationEvaluation>(),
  }),
  getProductEligibility: get('/:customerPublicId/account/product-eligibility', {
    params: of<Category>(),
    response: of<{
      /**
       * Optional, so undefined has to be told apart from a definite false when a reply lacks the
       * field.
       */
      eligible?: boolean;
      /**
       * The added (string & {}) accepts reasons this app does not know, while editors still
       * suggest the known ones. A switch over the value needs a default branch.
       */
      ineligibleReason?: ProductEligibilityIneligibleReason | (string & {});
      dqBpDate?: string;
    }>(),
  }),
  getProductOptions: get('/:customerPublicId/account/product-options', {
    params: of<Category>(),
    response: of<{ option?: ProductOptionsOption | (string & {}); pifEligible?: boolean }>(),
  }),
  getQvoEligibility: get('/:customerPublicId/account/qvo/eligibility', {
    params: of<Anything>(),
    response: of<unknown>(),
  }),
  startVerification: post('/:customerPublicId/account/verification/{verificationId}/start', {
    data: of<{ verificationType: StartVerificationRequestVerificationType }>(),
    response: of<{ socureDocvTransactionToken?: string; linkToken?: string }>(),
  }),
  selfReportIncome: post(
    '/:customerPublicId/account/verification/{verificationId}/self-report-income',
    {
      data: of<{ annualIncomeDollar: number }>(),
      response: of<{ needFurtherVerification?: boolean }>(),
    },
  ),
  suspensionVerificationStatus: get('/:customerPublicId/account/suspension/verification-status', {
    params: of<Category>(),
    response: of<VerificationEvaluation>(),
  }),
  getAgreements: get('/:customerPublicId/account/agreements', {
    params: of<{ filter?: AgreementType[]; group?: GetAgreementsGroup }>(),
    response: of<{ pending?: Agreement[]; accepted?: Agreement[] }>(),
  }),
  previewAgreements: get('/:customerPublicId/account/agreements/preview', {
    params: of<Category & { filter?: AgreementType[]; group?: GetAgreementsGroup }>(),
    response: of<{ agreements?: Agreement[] }>(),
  }),
  acceptAgreements: post('/:customerPublicId/account/agreements', {
    data: of<Category & { agreements: AgreementType[] }>(),
    response: of<unknown>(),
  }),
  sendAgreements: post('/:customerPublicId/account/agreements/send', {
    data: of<{ agreements: AgreementType[] }>(),
    response: of<unknown>(),
  }),
  migrateFinancialPartner: post('/:customerPublicId/account/migration/financial-partner', {
    response: of<unknown>(),
  }),

  // Account: the record and its settings
  getAccount: get('/:customerPublicId/account', {
    params: of<Category & { productType?: ProductConnectionProductType }>(),
    response: of<AccountData>(),
    // An absent or null list counts as empty, so an account without connections is usable.
    // Anything else that is not an array, such as {}, fails the request, because code that loops
    // over it would break later.
    isUsable: ({ productConnections }) => Array.isArray(productConnections ?? []),
  }),
  cancelAccountEligibility: get('/:customerPublicId/account/cancel/eligibility', {
    response: of<EligibilityInfo>(),
  }),
  cancelAccount: post('/:customerPublicId/account/cancel', {
    /** Send an empty object to cancel the whole membership, or IDs to cancel only those bills. */
    data: of<Record<string, never> | { billerAccountPublicIds: [string, ...string[]] }>(),
    response: of<unknown>(),
    timeoutMs: LOCKED_SHEET_TIMEOUT_MS,
  }),
  deleteEligibility: get('/:customerPublicId/account/delete/eligibility', {
    response: of<EligibilityInfo>(),
  }),
  deleteAccount: post('/:customerPublicId/account/delete', {
    response: of<unknown>(),
    timeoutMs: LOCKED_SHEET_TIMEOUT_MS,
  }),
  unsuspendAccount: charge('/:customerPublicId/account/{billerAccountPublicId}/unsuspend', {
    response: of<unknown>(),
  }),
  getUnconfirmedChanges: get(
    '/:customerPublicId/account/{billerAccountPublicId}/unconfirmed-changes',
    { response: of<UnconfirmedChanges>() },
  ),
  confirmUnconfirmedChanges: post(
    '/:customerPublicId/account/{billerAccountPublicId}/unconfirmed-changes',
    { data: of<{ issueIds: string[] }>(), response: of<unknown>() },
  ),
  getPaymentPlanOptions: get(
    '/:customerPublicId/account/{billerAccountPublicId}/payment-plan-options',
    { response: of<PaymentPlanOptionsData>() },
  ),
  setPaymentPlan: post('/:customerPublicId/account/{billerAccountPublicId}/payment-plan', {
    data: of<{ paymentPlanType: SetPaymentPlanRequestPaymentPlanType }>(),
    response: of<unknown>(),
  }),
  getAutopayStatus: get('/:customerPublicId/account/{billerAccountPublicId}/autopay/status', {
    response: of<AutopayStatus>(),
  }),
  setAutopayStatus: post('/:customerPublicId/account/{billerAccountPublicId}/autopay/status', {
    data: of<{ status: AutopayStatusStatus }>(),
    response: of<unknown>(),
  }),
  getRepaymentAutopayStatus: get('/:customerPublicId/account/repayment-autopay/status', {
    response: of<AutopayStatus>(),
  }),
  setRepaymentAutopayStatus: post('/:customerPublicId/account/repayment-autopay/status', {
    data: of<{ status: AutopayStatusStatus }>(),
    response: of<unknown>(),
  }),
  getRentReportingStatus: get('/:customerPublicId/account/rent-reporting/status', {
    response: of<{ status?: AutopayStatusStatus }>(),
  }),
  setRentReportingStatus: post('/:customerPublicId/account/rent-reporting/status', {
    data: of<{ status: AutopayStatusStatus }>(),
    response: of<unknown>(),
  }),
  getOwedMmfs: get('/:customerPublicId/account/{billerAccountPublicId}/mmf/owed', {
    response: of<MmfEnforcementStatus>(),
  }),
  getMmfEnforcement: get('/:customerPublicId/account/{billerAccountPublicId}/mmf/enforcement', {
    response: of<MmfEnforcementStatus>(),
  }),
  getSubscriptions: get('/:customerPublicId/account/notifications/subscriptions', {
    response: of<Partial<Record<UpdateSubscriptionsRequestChannel, boolean>>>(),
  }),
  updateSubscriptions: post('/:customerPublicId/account/notifications/subscriptions', {
    data: of<{ channel: UpdateSubscriptionsRequestChannel; enabled: boolean }>(),
    response: of<unknown>(),
  }),
  getNotificationsJWT: post('/:customerPublicId/account/notifications/jwt', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),
  getCookieConsents: get('/:customerPublicId/account/cookie-consents', {
    response: of<unknown>(),
  }),
  setCookieConsents: post('/:customerPublicId/account/cookie-consents', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),
  requestCall: post('/:customerPublicId/account/request-call', { response: of<unknown>() }),
  generateChatbotToken: postQuery('/:customerPublicId/account/chatbot-token', {
    data: of<{ provider: ChatbotTokenRequestProvider }>(),
    response: of<{ token?: string; providerToken?: string; providerTokenEpoch?: number }>(),
  }),
  getIncentives: get('/:customerPublicId/account/incentives', {
    response: of<{
      /**
       * In cents, like the two amounts that follow: 2500 is shown as 25.00. A missing value is
       * undefined and would turn a calculation into NaN.
       */
      creditPerReferralCent?: number;
      creditForRefereeCent?: number;
      creditAnnualLimitCent?: number;
      /** Present when the user can earn credit. */
      eligibility?: unknown;
    }>(),
  }),
  incentivesRegister: post('/:customerPublicId/account/incentives/register', {
    params: of<{
      /**
       * The one required parameter; a call without a referral makes no sense to the type.
       */
      referralId: string;
      /**
       * This and the four names after it are spelled as the request sends them. Renaming one to
       * match the camel case elsewhere would send a different parameter.
       */
      im_ref?: string;
      iradid?: string;
      irpid?: string;
      ircid?: string;
      iradtype?: string;
    }>(),
    response: of<unknown>(),
  }),

  // Bills
  createBillOverwrite: charge('/:customerPublicId/bill/{billerAccountPublicId}/overwrite', {
    data: of<{ revisedAmount: number }>(),
    response: of<unknown>(),
  }),
  extendBillPayEndDate: charge(
    '/:customerPublicId/bill/{billerAccountPublicId}/extend-bill-pay-end-date',
    { response: of<unknown>() },
  ),
  submitBillEstimates: post('/:customerPublicId/bill/{billerAccountPublicId}/estimate', {
    data: of<{
      /**
       * A whole estimate in cents, so an entered 1234.56 is sent as 123456. Round after
       * multiplying, since floating-point results can carry a tiny fraction.
       */
      estimatedBillAmountCent: number;
      /**
       * The due date may be left out when just the amount is estimated.
       */
      estimatedBillDueDate?: string;
      /**
       * Required, so the source of the estimate is stated with every submission and cannot be
       * dropped by accident.
       */
      isUserEstimation: boolean;
    }>(),
    response: of<unknown>(),
  }),
  cancelBill: charge('/:customerPublicId/bill/{billerAccountPublicId}/cancel', {
    response: of<unknown>(),
  }),
  switchSelfpay: charge('/:customerPublicId/bill/switch-selfpay', {
    params: of<{ billTransactionId?: string }>(),
    response: of<unknown>(),
  }),
  getBillStatuses: get('/:customerPublicId/bill', {
    params: of<{
      /**
       * Leaving this out sets no account filter in the request. The reply is a list, so even one
       * id gives an array with statuses and not a single status.
       */
      billerAccountPublicIds?: string[];
      productType?: ProductConnectionProductType;
      /**
       * Names a scenario by free text, so a misspelling compiles. As a parameter it belongs to the
       * query's inputs, apart from the same query without it.
       */
      mockScenario?: string;
    }>(),
    response: of<MultiBillStatus[]>([]),
  }),
  getBill: get('/:customerPublicId/bill/{billerAccountPublicId}', {
    params: of<{ billPayDate?: string }>(),
    response: of<BillStatusData>(),
  }),
  getSettlementResolutionDetails: get(
    '/:customerPublicId/bill/{billerAccountPublicId}/settlement-resolution-details',
    {
      params: of<{ billTransactionId?: string }>(),
      response: of<{ resolveByDateTime?: string; totalAmountCharged?: number }>(),
    },
  ),
  getBillHistory: get('/:customerPublicId/bill/{billerAccountPublicId}/history', {
    response: of<{ items?: { billPaidDate?: string; totalAmountCents?: number }[] }>(),
  }),
  getEmbedEligibility: get('/:customerPublicId/bill/{billerAccountPublicId}/embed/eligibility', {
    params: of<{ client?: string; token?: string }>(),
    response: of<{ failureCode?: EmbedEligibilityFailureCode }>(),
  }),
  getBillDetails: get('/:customerPublicId/bill/{billerAccountPublicId}/details', {
    params: of<{ billPayDate?: string }>(),
    /** The amounts are texts to show. */
    response: of<{
      /**
       * Lines of name and amount as text, ready for display. Adding two amounts would join the
       * strings; getBillBreakdown has the numeric total.
       */
      bill?: { name?: string; amount?: string }[];
      revisedAmount?: string;
      totalAmount?: string;
      /**
       * Optional, so check for undefined before formatting it as a date.
       */
      postedAt?: string;
    }>(),
  }),
  getBillDate: get('/:customerPublicId/bill/{billerAccountPublicId}/date', {
    response: of<{ billDueDateTimeCutOff?: string }>(),
  }),
  getBillPayConfiguration: get('/:customerPublicId/bill/{billerAccountPublicId}/configuration', {
    response: of<{
      /**
       * Each direction has its own flag. A reply of { canOverwriteToHigherAmount: true } leaves
       * the lower direction undefined, which reads as not allowed.
       */
      canOverwriteToHigherAmount?: boolean;
      canOverwriteToLowerAmount?: boolean;
      /**
       * Separate from the two directions above, since without posted rent there is no amount to be
       * higher or lower than.
       */
      canOverwriteNoRentPosted?: boolean;
    }>(),
  }),
  getBillBreakdown: get('/:customerPublicId/bill/{billerAccountPublicId}/breakdown', {
    params: of<{ billPayDate?: string }>(),
    response: of<{ totalAmount?: number; lineItems?: LineItem[] }>(),
  }),
  getVirtualCardDetailsV3: get('/:customerPublicId/bill/virtual-card/details', {
    params: of<Category & { billTransactionId?: string }>(),
    response: of<{
      /** The card issuer's page that shows the card. */
      embeddedLithicUrl?: string;
      /**
       * Open to statuses added later, as with ineligibleReason, so handle an unfamiliar text
       * instead of assuming that the known values are complete.
       */
      status?: VirtualCardDetailsStatus | (string & {});
      /**
       * Used and remaining amounts come separately, both in cents. With 40000 used and 10000
       * remaining, the two together make 50000.
       */
      usedBalanceCents?: number;
      remainingBalanceCents?: number;
      /**
       * A duration that starts to age once the reply is made: 60000 read from the cache 45 seconds
       * later stands for about 15 seconds. expirationDateTime below is the better base for a
       * countdown.
       */
      timeToExpiryMs?: number;
      expirationDateTime?: string;
    }>(),
  }),
  switchSelfpayEligibility: get('/:customerPublicId/bill/switch-selfpay/eligibility', {
    params: of<{ billTransactionId?: string }>(),
    response: of<{ canSwitchToVc?: boolean }>(),
  }),
  getBillOnboardingStatuses: get('/:customerPublicId/bill/onboarding-status', {
    params: of<{ billerAccountPublicIds?: string[] }>(),
    response: of<{ billerAccount?: { billerAccountPublicId?: string } }[]>([]),
  }),
  getDdaDetails: get('/:customerPublicId/bill/dda/details', {
    params: of<{ billTransactionId?: string }>(),
    response: of<DdaDetailsResponse>(),
  }),

  // Payments
  payNowV3: charge('/:customerPublicId/payment/{billerAccountPublicId}/pay-now', {
    data: of<
      Category & {
        /**
         * A reply does not yet mean that the rent is paid: while its stripe3dsRequired is true,
         * isPaymentFinished answers false and the bank's challenge is still open.
         */
        rentAmount: number;
        productType?: ProductConnectionProductType;
        billDueDate?: string;
        /**
         * Separate from billDueDate, so the day of repayment can be chosen without changing when
         * the bill is due.
         */
        repaymentDate?: string;
        authInfo?: AuthInfo;
        /**
         * A number here, in chargePaymentV3 and in completeAuth, but a string in setupCard. Keep
         * the types apart when sharing code between card setup and payment.
         */
        stripe3dsAuthId?: number;
        /**
         * Optional, so a payment can be requested without naming a card. It is a number, while
         * addCard expects text under the same name.
         */
        paymentMethodId?: number;
      }
    >(),
    params: of<{ billTransactionId?: string }>(),
    response: of<ThreeDSecureChallenge>(),
  }),
  reschedulePayment: charge('/:customerPublicId/payment/reschedule', {
    data: of<{ date: string }>(),
    params: of<{ paymentType: GetRescheduleOptionsPaymentType; paymentPublicId?: string }>(),
    response: of<{ paymentDetailId?: string | number }>(),
  }),
  chargeOutstandingBalanceV3: charge('/:customerPublicId/payment/outstanding-balance/charge', {
    data: of<{ amount: number }>(),
    params: of<{ product: ProductConnectionCategoryType; billPayMonth?: string }>(),
    response: of<unknown>(),
  }),
  chargeOutstandingMmfs: charge('/:customerPublicId/payment/mmf/charge', {
    data: of<{ paymentIds: string[] }>(),
    params: of<{ attemptReactivation?: boolean }>(),
    response: of<MmfChargeResult>(),
  }),
  chargeInstallment: charge('/:customerPublicId/payment/installment/charge', {
    data: of<{
      /**
       * Required, while a custom amount is not, so the count is the basic way to say how much to
       * charge.
       */
      numberOfInstallments: number;
      /**
       * In cents. Leave it out instead of sending 0 when no custom amount was entered, since 0 is
       * a value of its own.
       */
      customAmountChargeCents?: number;
      billerAccountPublicId?: string;
      /**
       * Sent in the body here, but in params by payNowV3 and chargePaymentV3. Moving a call from
       * one to another means moving this field too.
       */
      billTransactionId?: string;
    }>(),
    response: of<InstallmentChargeResult>(),
  }),
  chargePaymentV3: charge('/:customerPublicId/payment/charge', {
    data: of<{
      /**
       * The amount is in the body while the things it pays for are in params, so both objects are
       * needed for one charge.
       */
      amount: number;
      /**
       * Optional for this charge, whereas addFunds requires it.
       */
      authInfo?: AuthInfo;
      stripe3dsAuthId?: number;
      paymentMethodId?: number;
    }>(),
    params: of<{
      /**
       * Required, so a charge cannot be sent without saying what kind of payment it is. The ids
       * after it are optional, so the compiler does not check that the right one accompanies the
       * kind.
       */
      paymentType: ChargePaymentV3PaymentType;
      /**
       * Accepts a category or a product type, unlike chargeOutstandingBalanceV3, which takes a
       * category alone.
       */
      product?: ProductConnectionCategoryType | ProductConnectionProductType;
      billTransactionId?: string;
      paymentPublicId?: string;
      /**
       * Optional here but required by cancelPayment together with billTransactionId, so keep both
       * ids if the payment may have to be cancelled.
       */
      intentId?: string;
      billerAccountPublicId?: string;
    }>(),
    response: of<ThreeDSecureChallenge>(),
  }),
  chargeMmf: charge('/:customerPublicId/payment/charge/mmf', {
    params: of<Anything>(),
    response: of<unknown>(),
  }),
  cancelPayment: charge('/:customerPublicId/payment/cancel', {
    params: of<{ billTransactionId: string; intentId: string }>(),
    response: of<unknown>(),
  }),
  completeAuth: charge('/:customerPublicId/payment/auth/complete', {
    data: of<{ stripe3dsAuthId: number }>(),
    response: of<unknown>(),
  }),
  paymentStatus: get('/:customerPublicId/payment/{billerAccountPublicId}/status', {
    params: of<{
      /**
       * All the parameters of this query are optional, and a call without them is valid. The reply
       * is a list, replaced by [] when the server sends no data.
       */
      product?: ProductConnectionCategoryType | ProductConnectionProductType;
      overrideBpMonth?: string;
      isActivity?: boolean;
      generalizedSchedule?: boolean;
      /**
       * Asks for the status under another estimate, in cents. Each value typed by a user would be
       * a new query, so settle the input before passing it on.
       */
      overrideEstimatedBillAmountCent?: number;
      isEnableOverlimitPreview?: boolean;
      isCustomPayment?: boolean;
      copySupport?: string;
      /**
       * Has the same name and type as the parameter in paymentStatusComparisonV2, so one chosen
       * date can serve both requests.
       */
      estimatedRepaymentDate?: string;
    }>(),
    response: of<PaymentStatusFull[]>([]),
  }),
  paymentStatusComparison: get(
    '/:customerPublicId/payment/{billerAccountPublicId}/status/{userPaymentPublicId}/comparison',
    { params: of<Anything>(), response: of<unknown>() },
  ),
  paymentStatusComparisonV2: get(
    '/:customerPublicId/payment/{billerAccountPublicId}/status/comparison',
    {
      params: of<
        Category & {
          /**
           * Optional as a parameter here, while paymentStatusComparison has it as a braced part of
           * its path and cannot be sent without it.
           */
          userPaymentPublicId?: string;
          estimatedRepaymentDate?: string;
          paymentMethodId?: number;
          /**
           * In cents and plural in its name, unlike the Cent fields elsewhere. A misspelt key in a
           * literal is refused by the compiler.
           */
          totalBillAmountCents?: number;
          /**
           * Accepts a single value, so the choice is between DOWN_PAYMENT and leaving the field
           * out.
           */
          paymentCategoryType?: 'DOWN_PAYMENT';
        }
      >(),
      response: of<PaymentStatusComparison>(),
    },
  ),
  getRescheduleOptions: get(
    '/:customerPublicId/payment/{billerAccountPublicId}/reschedule/options',
    {
      params: of<{
        /**
         * The same type that reschedulePayment requires, but optional for asking. Keep the value
         * used here so that the options match the payment being moved.
         */
        paymentType?: GetRescheduleOptionsPaymentType;
        installmentId?: string;
        currentDueDate?: string;
        /**
         * A product type and not a category, in contrast to the product of
         * chargeOutstandingBalanceV3.
         */
        product?: ProductConnectionProductType;
      }>(),
      response: of<{
        /**
         * The bounds come as texts and, below, as day numbers. All four are optional, so a picker
         * needs an answer for a missing bound.
         */
        earliest?: string;
        latest?: string;
        /**
         * A number, so compare it with numbers: as texts, '9' would sort after '10'.
         */
        earliestDay?: number;
        latestDay?: number;
      }>(),
    },
  ),
  getAvailableActions: get('/:customerPublicId/payment/{billerAccountPublicId}/available-actions', {
    response: of<AvailableActions>(),
  }),
  suggestedPaymentDate: get('/:customerPublicId/payment/suggest-payment-date', {
    params: of<{ date?: string }>(),
    response: of<{ suggestedDate?: string; reason?: SuggestedPaymentDateReason }>(),
  }),
  listPaymentStatuses: get('/:customerPublicId/payment/statuses', { response: of<unknown>() }),
  getPartialRepaymentEligibility: get('/:customerPublicId/payment/partial-repayment/eligibility', {
    params: of<Anything>(),
    response: of<unknown>(),
  }),
  getPartialPaymentEligibility: get('/:customerPublicId/payment/partial-payment/eligibility', {
    params: of<{ billTransactionId?: string; isOutstandingBalance?: boolean }>(),
    response: of<{ isEligible?: boolean }>(),
  }),
  getOutstandingBalance: get('/:customerPublicId/payment/outstanding-balance', {
    params: of<Anything>(),
    response: of<OutstandingBalanceSummary>(),
  }),
  previewPaymentBreakdown: get('/:customerPublicId/payment/breakdown/preview', {
    params: of<{ billerAccountPublicId?: string; totalAmountToPay?: number }>(),
    response: of<{ paymentMethods?: PaymentMethodBreakdown[] }>(),
  }),

  // Billers and properties
  connectBiller: post('/:customerPublicId/biller/connect', {
    data: of<ConnectBillerRequest>(),
    response: of<{ matchStatus?: ConnectedBillerMatchStatus }>(),
    timeoutMs: BILLER_LOGIN_TIMEOUT_MS,
  }),
  getBillerMatchStatus: get('/:customerPublicId/biller/{billerAccountPublicId}/match-status', {
    response: of<unknown>(),
  }),
  submitBillerAuth: post('/:customerPublicId/biller/{billerAccountPublicId}/auth', {
    data: of<{
      /**
       * Optional, so a first call can go out before a session exists and later ones can name it.
       */
      sessionId?: string;
      /**
       * Taken from the reply's own type, so the state of one answer can be sent back in the next
       * request without conversion.
       */
      authState?: BillerAuthSession['authState'];
      /**
       * Keys are free text because the fields differ with the state. Values are strings, so a
       * number or a checkbox has to be converted first.
       */
      fieldMap?: Record<string, string>;
    }>(),
    response: of<BillerAuthSession>(),
    timeoutMs: BILLER_LOGIN_TIMEOUT_MS,
  }),
  getSupportedCategories: get('/:customerPublicId/biller/supported-categories', {
    params: of<{ billerType?: BillerConnectionBillerType }>(),
    response: of<GetSupportedCategoriesResponseDataItem[]>([]),
  }),
  getSupportedBiller: get('/:customerPublicId/biller/supported', {
    params: of<{
      /**
       * Shares its type with the filter of getSupportedCategories, so one selection can drive both
       * lists.
       */
      billerType?: BillerConnectionBillerType;
      providerGrouping?: GetSupportedBillerProviderGrouping;
    }>(),
    response: of<{
      /**
       * The list is wrapped in an object, so an empty reply becomes {} and supportedBillers is
       * undefined. getSupportedCategories returns a bare list and becomes [] instead.
       */
      supportedBillers?: {
        /**
         * The one field that is certain to be present in an entry, which makes it the choice for a
         * list key. Its name fits the path of getBillerDisplayInfo.
         */
        billerId: number;
        aggregateId?: string;
        /**
         * May be missing, so sorting or searching by name needs a fallback.
         */
        billerName?: string;
        isCustomerConnected?: boolean;
        providerGrouping?: GetSupportedBillerProviderGrouping;
      }[];
    }>(),
  }),
  getBillerDisplayInfo: get('/biller/{billerId}/display-info', {
    response: of<Category & { billerName?: string }>(),
  }),
  verifyBillerHash: get('/biller/verify-hash', {
    params: of<{ hash?: string }>(),
    response: of<Category & { billerId?: number }>(),
  }),
  updateBillerEligibility: get('/:customerPublicId/biller/update-biller-eligibility', {
    params: of<Category>(),
    response: of<{ eligible?: boolean; failures?: { message?: string }[] }>(),
  }),
  getBillerPreConnection: get('/:customerPublicId/biller/pre-connection', {
    params: of<Anything>(),
    response: of<unknown>(),
  }),
  submitBillerPreConnectionWaitlist: post('/:customerPublicId/biller/pre-connection/waitlist', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),
  searchProperties: get('/biller/properties/search', {
    params: of<Category & { search_term?: string; lat?: number; lng?: number }>(),
    response: of<PropertySearchHit[]>([]),
  }),
  findProperty: get('/biller/properties/{propertyId}', { response: of<Property>() }),
  listUnits: get('/biller/properties/{propertyId}/units', { response: of<Unit[]>([]) }),
  findUnit: get('/biller/properties/{propertyId}/units/{unitId}', { response: of<Unit>() }),
  matchProperty: get('/:customerPublicId/biller/properties/match', {
    params: of<{ addressLine1?: string; city?: string; state?: string; postalCode?: string }>(),
    response: of<{
      /**
       * Test this before using the rest, since the other fields are optional and the type does not
       * tie them to a match.
       */
      matched?: boolean;
      /**
       * Text here, while getResidentPrefill returns its propertyId as a number. Convert before
       * comparing the two, as '7' === 7 is false.
       */
      billerPropertyId?: string;
      /**
       * Spelled out in full, whereas searchProperties takes lat and lng, so the values need
       * renaming to start a search from them.
       */
      latitude?: number;
      longitude?: number;
    }>(),
  }),
  suggestAddress: get('/biller/suggest-address', {
    params: of<Omit<Address, 'zipCode'> & { zip?: string }>(),
    response: of<{
      /**
       * Missing reads as false, which leaves the confirmation in place.
       */
      skipConfirmation?: boolean;
      /**
       * Swaps zipCode for zip, the same shape as the request's params. updateBillingAddress takes
       * the full Address, so zip has to be copied to zipCode and the gaps filled first.
       */
      address?: Omit<Address, 'zipCode'> & { zip?: string };
    }>(),
  }),

  // Prefills
  getResidentPrefill: get('/:customerPublicId/biller/prefill', {
    params: of<Category>(),
    response: of<{
      /**
       * Can fill the propertyId in the path of findProperty or listUnits. While it is undefined
       * those queries stay idle.
       */
      propertyId?: number;
      propertyName?: string;
      /**
       * A text and not the Unit object that getResidentPrefillMatches returns, so the two replies
       * need separate handling.
       */
      unit?: string;
      resident?: Resident;
    }>(),
  }),
  getResidentPrefillMatches: get('/:customerPublicId/biller/prefill/matches', {
    params: of<Category & { variant?: GetResidentPrefillMatchesVariant }>(),
    response: of<{ resident?: Resident; addresses?: { property: Property; unit?: Unit }[] }>(),
  }),
  getResidentPrefills: get('/:customerPublicId/biller/prefills', {
    params: of<Anything>(),
    response: of<unknown>(),
  }),
  getBillerEstimatedRent: get('/:customerPublicId/biller/estimated-rent', {
    params: of<Category>(),
    response: of<{ estimatedRentAmountCent?: number }>(),
  }),
  getEmbedResidentPrefill: get('/:customerPublicId/biller/embed/prefill', {
    params: of<Category>(),
    response: of<{
      /**
       * Written out here instead of using Resident, because the amount due and its date are mixed
       * in with the person's details.
       */
      resident?: {
        firstName?: string;
        lastName?: string;
        email?: string;
        /**
         * A number with no unit in its name, so do not assume cents as for
         * estimatedRentAmountCent.
         */
        amountDue?: number;
        dateDue?: string;
        /**
         * Tells whether the amount is an estimate. A missing flag says nothing, so do not present
         * it as a confirmed bill.
         */
        isBillEstimated?: boolean;
      };
      /**
       * The address parts lie directly on the property, beside id and name. As in suggestAddress,
       * the postal code is called zip.
       */
      property?: Omit<Address, 'zipCode'> & {
        id?: number;
        unit?: string;
        name?: string;
        zip?: string;
      };
      /**
       * Nested and optional at both levels, so read it as biller?.billerId.
       */
      biller?: { billerId?: number };
    }>(),
  }),
  getOnboardingData: get('/:customerPublicId/onboarding-data', { response: of<unknown>() }),
  setOnboardingData: post('/:customerPublicId/onboarding-data', {
    data: of<Anything>(),
    response: of<unknown>(),
  }),

  // Landlords, embedding and authorization requests
  generateLandlordInviteLink: post(
    '/:customerPublicId/biller/{billerAccountPublicId}/invite/generate',
    { response: of<{ link?: string }>() },
  ),
  remindLandlord: post('/:customerPublicId/biller/invite/remind', {
    data: of<{ email: string }>(),
    response: of<unknown>(),
  }),
  cancelLandlordInviteLink: post('/:customerPublicId/biller/invite/cancel', {
    response: of<unknown>(),
  }),
  getP2PConnectionStatus: get(
    '/:customerPublicId/biller/{billerAccountPublicId}/p2p-connection-status',
    { response: of<P2PConnectionStatus>() },
  ),
  updateP2PConnectionStatus: post(
    '/:customerPublicId/biller/{billerAccountPublicId}/p2p-connection-status',
    { data: of<Anything>(), response: of<unknown>() },
  ),
  cancelP2pRelinkConnection: post(
    '/:customerPublicId/biller/{billerAccountPublicId}/p2p-connection-status/cancel',
    { response: of<unknown>() },
  ),
  associateEmbedToken: post('/:customerPublicId/biller/embed/token', {
    data: of<{ clientId: string; token: string }>(),
    response: of<unknown>(),
  }),
  validateAuthorizationRequest: post('/oauth/authorize/validate', {
    data: of<{
      /**
       * OAuth parameter names, kept in snake case because they are part of that standard. In the
       * reply, valid is optional and an empty one becomes {}, so test for true instead of for the
       * absence of false.
       */
      client_id: string;
      redirect_uri: string;
      response_type: string;
      /**
       * One text in which OAuth separates scopes by spaces: 'profile email' holds two.
       * submitOAuthConsent wants a list, so it has to be split there into ['profile', 'email'].
       */
      scope: string;
      /**
       * An opaque value of the client, which compares it on return. Pass it on exactly as
       * received.
       */
      state: string;
      /**
       * Belongs to PKCE and may be absent. When it is present without a method, that standard
       * takes the method to be plain.
       */
      code_challenge?: string;
      code_challenge_method?: string;
    }>(),
    response: of<{ valid?: boolean }>(),
  }),

  // Authorization of outside clients
  submitOAuthConsent: post('/oauth/consent', {
    data: of<{
      client_id: string;
      /**
       * Required in the request but optional in the reply, which has a field of the same name.
       * Check the reply before navigating to it.
       */
      redirect_uri: string;
      /**
       * A list even for one scope, unlike the scope text of validateAuthorizationRequest.
       */
      scopes: string[];
      state: string;
      /**
       * Null and undefined are both accepted, but JSON keeps a null and drops an undefined field,
       * so they give different bodies.
       */
      user_id?: string | null;
    }>(),
    response: of<{ redirect_uri?: string }>(),
  }),

  // Wallet
  getCards: get('/:customerPublicId/wallet/cards', {
    params: of<Anything>(),
    response: of<WalletCardList>(),
  }),
  getFunds: get('/:customerPublicId/wallet/funds', { response: of<WalletFunds>() }),
  getWalletInfo: get('/:customerPublicId/wallet/info', {
    response: of<{ actionLimits?: WalletActionLimits }>(),
  }),
  getWalletPaymentsInfo: get('/:customerPublicId/wallet/payments/info', {
    response: of<{ maxNumberOfCards?: number }>(),
  }),
  getWalletEligibility: get('/:customerPublicId/wallet/eligibility', {
    params: of<Anything>(),
    response: of<WalletEligibility>(),
  }),
  getStripeConnectStatus: get('/:customerPublicId/wallet/cards/{paymentMethodId}/stripe-connect', {
    response: of<{ isStripeConnectSetup?: boolean }>(),
  }),
  setupCard: post('/:customerPublicId/wallet/cards/setup', {
    data: of<{
      /**
       * The required input for preparing a card. Its name says Stripe because paymentMethodId
       * elsewhere in the wallet is a separate field.
       */
      stripePaymentMethodId: string;
      stripeCardElementToken?: string;
      isOnboarding?: boolean;
      isBackupCard?: boolean;
      /**
       * Text here but a number in completeAuth and the payment calls, so an id taken from one flow
       * needs conversion for the other.
       */
      stripe3dsAuthId?: string;
      /**
       * Optional, so a first attempt can be made without it, whereas addFunds cannot.
       */
      authInfo?: AuthInfo;
    }>(),
    response: of<CardSetupReply>(),
    timeoutMs: CARD_TIMEOUT_MS,
  }),
  cancelSetupCard: post('/:customerPublicId/wallet/cards/cancel-setup', {
    params: of<{ stripeSetupIntentId: string }>(),
    response: of<unknown>(),
  }),
  addCard: post('/:customerPublicId/wallet/cards/add', {
    data: of<
      Category & {
        /**
         * The name matches the parameter that cancelSetupCard requires. Keep the id until the card
         * is added, or an abandoned setup cannot be cancelled.
         */
        stripeSetupIntentId?: string;
        stripeCardElementToken?: string;
        /**
         * A string in this body, while payNowV3 and addFunds use a number under this name.
         */
        paymentMethodId?: string;
        /**
         * Concerns the card being added, while markPrimaryCardAsBackup below concerns the card
         * that is primary so far. The type allows both, so the caller has to send a combination
         * that makes sense.
         */
        isBackupCard?: boolean;
        markPrimaryCardAsBackup?: boolean;
      }
    >(),
    response: of<WalletCard>(),
    timeoutMs: CARD_TIMEOUT_MS,
  }),
  addUnrankedCard: post('/:customerPublicId/wallet/cards/add-unranked', {
    data: of<{
      stripeSetupIntentId?: string;
      stripeCardElementToken?: string;
      /**
       * Called paymentMethodId in addCard. The two bodies look alike but cannot be exchanged, and
       * all fields here being optional, a cast would hide the mistake.
       */
      stripePaymentMethodId?: string;
    }>(),
    response: of<WalletCard>(),
    timeoutMs: CARD_TIMEOUT_MS,
  }),
  deleteCard: post('/:customerPublicId/wallet/cards/{paymentMethodId}/delete', {
    response: of<unknown>(),
    timeoutMs: CARD_TIMEOUT_MS,
  }),
  updateBillingAddress: post('/:customerPublicId/wallet/cards/{paymentMethodId}/update-address', {
    data: of<{ address: Required<Address> }>(),
    response: of<unknown>(),
  }),
  setPaymentRank: post('/:customerPublicId/wallet/payments/{paymentMethodId}/set-rank', {
    data: of<{ rank: number }>(),
    response: of<unknown>(),
  }),
  addFunds: charge('/:customerPublicId/wallet/funds/add', {
    data: of<{ amount: number; paymentMethodId?: number; authInfo: AuthInfo }>(),
    response: of<ThreeDSecureChallenge>(),
  }),
  withdrawFunds: charge('/:customerPublicId/wallet/funds/withdraw', {
    data: of<{ amount: number; paymentMethodId?: number }>(),
    response: of<unknown>(),
  }),
};

/**
 * The type is inferred from the value, so adding a row extends all the types below without another
 * edit.
 */
type Endpoints = typeof endpoints;
/**
 * The union of the table's names. Renaming a row breaks each createQuery or createMutation call
 * that still uses the old one at compile time.
 */
export type Operation = keyof Endpoints;
/**
 * Maps each name to itself or to never and then reads all values at once, where never disappears
 * from the union. For query, getClock stays and setClock drops out.
 */
type OperationOf<Kind> = {
  [Op in Operation]: Endpoints[Op]['kind'] extends Kind ? Op : never;
}[Operation];
/**
 * Chosen by kind and not by HTTP method, so the POSTs made with postQuery, such as
 * initializeAccount, are included.
 */
export type QueryOperation = OperationOf<'query'>;
/**
 * Covers rows made with post and with charge, since both have the kind mutation.
 */
export type MutationOperation = OperationOf<'mutation'>;

/**
 * Looks for the key in the row and infers its type. A row without the key gives never, which marks
 * an input the endpoint does not take.
 */
type Input<Op extends Operation, Key> = Endpoints[Op] extends { [K in Key & string]: infer T }
  ? T
  : never;
/**
 * Needs no such test, because Inputs requires a response in every row. The type is carried by the
 * value that of returns.
 */
export type ResponseOf<Op extends Operation> = Endpoints[Op]['response'];
/**
 * DataOf of validateAuthToken is { token: string }, while DataOf of signout is never, as that row
 * has no data.
 */
export type DataOf<Op extends Operation> = Input<Op, 'data'>;
/**
 * Independent of the body: reschedulePayment has both, getBill has parameters alone.
 */
export type ParamsOf<Op extends Operation> = Input<Op, 'params'>;

/**
 * Takes the first braced name and repeats on the rest until no brace is left. The path of findUnit
 * gives propertyId and then unitId; :customerPublicId has no braces and is passed over.
 */
type NamesIn<Path> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest>
  : never;
/**
 * Works because define keeps the path as a literal type; a plain string would yield no usable
 * names. A path without braces gives never, so there is nothing to supply.
 */
export type PathParamName<Op extends Operation> = NamesIn<Endpoints[Op]['path']>;
