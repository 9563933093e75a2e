import type { AgreementSourceType } from './schemas/agreementSourceType';
import type { AgreementType } from './schemas/agreementType';
import type { AutopayStatusStatus } from './schemas/autopayStatusStatus';
import type { AvailableActionAvailableActionsItem } from './schemas/availableActionAvailableActionsItem';
import type { BillerAuthSessionAuthState } from './schemas/billerAuthSessionAuthState';
import type { BillerAuthSessionAuthStatus } from './schemas/billerAuthSessionAuthStatus';
import type { BillerAuthSessionErrorDetails } from './schemas/billerAuthSessionErrorDetails';
import type { BillerConnectionBillerType } from './schemas/billerConnectionBillerType';
import type { BillerConnectionReason } from './schemas/billerConnectionReason';
import type { BillStatusBillStatus } from './schemas/billStatusBillStatus';
import type { BillStatusOrvaVozezarePayType } from './schemas/billStatusOrvaVozezarePayType';
import type { BillStatusServiceIssueCode } from './schemas/billStatusServiceIssueCode';
import type { CardBrand } from './schemas/cardBrand';
import type { CardCardType } from './schemas/cardCardType';
import type { ChangedLineItemChangeType } from './schemas/changedLineItemChangeType';
import type { CustomerBlockedReason } from './schemas/customerBlockedReason';
import type { CustomerCustomerType } from './schemas/customerCustomerType';
import type { CustomerFinancialPartner } from './schemas/customerFinancialPartner';
import type { CustomerStatus } from './schemas/customerStatus';
import type { DdaStatus } from './schemas/ddaStatus';
import type { DisplayItemsIconStatus } from './schemas/displayItemsIconStatus';
import type { EligibilityInfoReasonsItem } from './schemas/eligibilityInfoReasonsItem';
import type { IneligibilityReasonCode } from './schemas/ineligibilityReasonCode';
import type { LineItemLineItemType } from './schemas/lineItemLineItemType';
import type { LineItemModelCategory } from './schemas/lineItemModelCategory';
import type { MultiBillStatusBillStatusGeneral } from './schemas/multiBillStatusBillStatusGeneral';
import type { OnboardingFlowStatusNavigateTo } from './schemas/onboardingFlowStatusNavigateTo';
import type { OnboardingStatusActionRequired } from './schemas/onboardingStatusActionRequired';
import type { OnboardingStepStatus } from './schemas/onboardingStepStatus';
import type { OnboardingStepStep } from './schemas/onboardingStepStep';
import type { P2PConnectionStatusFlow } from './schemas/p2PConnectionStatusFlow';
import type { P2PConnectionStatusStep } from './schemas/p2PConnectionStatusStep';
import type { PaymentMethodBreakdownMethod } from './schemas/paymentMethodBreakdownMethod';
import type { PaymentPlanOptionsDataCurrentPlan } from './schemas/paymentPlanOptionsDataCurrentPlan';
import type { PaymentStatusFullAvailableActionsItem } from './schemas/paymentStatusFullAvailableActionsItem';
import type { PaymentStatusFullCategory } from './schemas/paymentStatusFullCategory';
import type { PaymentStatusFullInstallmentPlanType } from './schemas/paymentStatusFullInstallmentPlanType';
import type { PaymentStatusFullStatus } from './schemas/paymentStatusFullStatus';
import type { ProductConnectionCategoryType } from './schemas/productConnectionCategoryType';
import type { ProductConnectionCreditDenialReason } from './schemas/productConnectionCreditDenialReason';
import type { ProductConnectionOfferState } from './schemas/productConnectionOfferState';
import type { ProductConnectionOfferStateLegacy } from './schemas/productConnectionOfferStateLegacy';
import type { ProductConnectionProductType } from './schemas/productConnectionProductType';
import type { ProductConnectionStatus } from './schemas/productConnectionStatus';
import type { RelinkRequiredIssueRelinkIssueType } from './schemas/relinkRequiredIssueRelinkIssueType';
import type { RiskOfferEvaluationMethod } from './schemas/riskOfferEvaluationMethod';
import type { RiskOfferOfferState } from './schemas/riskOfferOfferState';
import type { TransactionPaymentMethodType } from './schemas/transactionPaymentMethodType';
import type { TransactionTransactionStatus } from './schemas/transactionTransactionStatus';
import type { TransactionTransactionType } from './schemas/transactionTransactionType';
import type { UnavailableAmountsReason } from './schemas/unavailableAmountsReason';
import type { VerificationEvaluationInstruction } from './schemas/verificationEvaluationInstruction';
import type { VerificationEvaluationTerminalStatus } from './schemas/verificationEvaluationTerminalStatus';

// The server's records. Amounts are integer cents and dates are ISO strings. A field that the
// server may omit is optional.

/** One of the values the app knows, or any other the server sends. */
type Open<Known extends string> = Known | (string & {});

export interface Address {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  zipCode?: string;
}

export interface AccountData {
  customer?: Customer;
  productConnections?: ProductConnection[];
  tags?: AccountTag[];
  /** Set while the user still has to sign up for that product. */
  enterOnboardingCategory?: ProductConnectionCategoryType;
  /** Changes whenever the server changes the flag targeting attributes. */
  experimentContextLastUpdatedAt?: string | number;
}

export interface AccountTag {
  /** Those that the app tests are listed in `AccountTagName`. */
  name: string;
}

export interface Customer {
  publicId?: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  emailVerified?: boolean;
  phone?: string;
  address?: Address;
  status?: Open<CustomerStatus>;
  blockedReason?: CustomerBlockedReason;
  customerType?: CustomerCustomerType;
  financialPartner?: Open<CustomerFinancialPartner>;
  /** The id under which the user refers others. */
  referralId?: string;
  hasSsn?: boolean;
  hasDob?: boolean;
}

export interface ProductConnection {
  categoryType?: ProductConnectionCategoryType;
  productType?: ProductConnectionProductType;
  status?: ProductConnectionStatus;
  offerId?: string;
  offerState?: ProductConnectionOfferState;
  offerStateLegacy?: Open<ProductConnectionOfferStateLegacy>;
  isOfferBlockingDenial?: boolean;
  creditDenialReason?: Open<ProductConnectionCreditDenialReason>;
  billerConnection?: BillerConnection;
}

export interface BillerConnection {
  billerAccountPublicId?: string;
  billerName?: string;
  billerType?: BillerConnectionBillerType;
  billerSystem?: string;
  billerAddress?: Address;
  billerContactName?: string;
  propertyName?: string;
  reason?: Open<BillerConnectionReason>;
  /** Whether an application upsold from another product can be resumed. */
  upsellResume?: boolean;
}

export interface Agreement {
  type: AgreementType;
  /** Any value not listed means that the URL is a page to open. */
  sourceType?: Open<AgreementSourceType>;
  url?: string;
  /** Values for the placeholders of a markdown text. */
  data?: Record<string, unknown>;
  sendable?: boolean;
  version?: number;
}

export interface OnboardingStep {
  step: OnboardingStepStep;
  status: OnboardingStepStatus;
}

export interface OnboardingStatus {
  steps?: OnboardingStep[];
  actionRequired?: OnboardingStatusActionRequired;
}

export interface OnboardingFlowStep extends OnboardingStep {
  canGoBack?: boolean;
}

export interface OnboardingFlowStatus {
  steps?: OnboardingFlowStep[];
  /** The step to show; without it the first one that is not complete. */
  currentStep?: OnboardingStepStep;
  /** The screen to leave the flow for. */
  navigateTo?: OnboardingFlowStatusNavigateTo;
}

/** Data the app wants to restore on another device. */
export interface StoredOnboardingData {
  autopayOptOut?: { autopay_enabled?: boolean };
  oaCfuExperimentState?: { variant: string | null };
  [key: string]: unknown;
}

export interface ExperimentContext {
  /** By flag key: the value that the user keeps. */
  stickyAssignments?: Record<string, { value?: unknown }>;
  [attribute: string]: unknown;
}

export interface FlagExposure {
  flagKey: string;
  value: unknown;
  /** Whole seconds since 1970. */
  evaluatedAt: number;
}

export interface EligibilityInfo {
  eligible?: boolean;
  reasons?: Open<EligibilityInfoReasonsItem>[];
}

export interface UnpaidMmf {
  dueDate?: string;
  baseAmountCents?: number;
  userPaymentPublicId?: string;
}

export interface MmfEnforcementStatus {
  /** Unpaid fees must be paid before the next payment. */
  isEnforced?: boolean;
  unpaidMmfs?: UnpaidMmf[];
  allUnpaidMmfs?: UnpaidMmf[];
  unpaidMmfCount?: number;
}

export interface PaymentPlanOptionPayment {
  label?: string;
  amountCent?: number;
}

export interface PaymentPlanOption {
  totalAmountCent?: number;
  billPayFeePercent?: number;
  /** In the order of payment. */
  payments?: PaymentPlanOptionPayment[];
}

export interface PaymentPlanOptionsData {
  isPifEligible?: boolean;
  currentPlan?: PaymentPlanOptionsDataCurrentPlan;
  payInFullOption?: PaymentPlanOption;
  splitRentOption?: PaymentPlanOption;
}

/** What a landlord changed or the server found, to be confirmed by the user. */
export interface UnconfirmedChanges {
  addressChange?: Address & { id: string };
  rentAmountChange?: { id: string; rentAmountCents?: number };
  kycFailure?: { id: string };
  relinkRequiredIssue?: { relinkIssueType?: Open<RelinkRequiredIssueRelinkIssueType> };
}

export interface RiskOffer {
  offerId?: string;
  offerState?: RiskOfferOfferState;
  /** The check that a pending offer waits for. */
  currentEvaluationStep?: Open<'IdentityDocumentVerification' | 'VerifyIncome'>;
  evaluationMethod?: RiskOfferEvaluationMethod;
  estimatedBillAmountCent?: number;
  /** 0 for a customer who pays in full. */
  creditLimitAmount?: number | null;
  /** The part that the credit line carries: the second payment. */
  creditUtilizationAmount?: number | null;
  repaymentAmount?: number;
  /** A day of the month. */
  repaymentDay?: number;
  isPifOffer?: boolean;
  /** The key of the chosen installment plan. */
  selectedInstallmentOption?: string;
  onboardingIncomeVerificationId?: string;
  onboardingIdentityDocumentVerification?: { verificationId?: string };
}

/** Fractions; a fee that does not apply is left out. */
export interface PricingOffer {
  debitCardFeePercent?: number;
  creditCardFeePercent?: number;
  creditCardFeeSurcharge?: number;
  creditUtilizationFeePercent?: number | null;
  creditUtilizationAnnualFeePercent?: number;
  drawFeePercent?: number;
  drawAnnualFeePercent?: number;
  newCreditUtilizationFeeUx?: boolean;
}

export interface AutopayStatus {
  status?: AutopayStatusStatus;
}

/** The rent bill of one bill-pay period. */
export interface BillStatusData {
  billStatus?: BillStatusBillStatus;
  billerType?: BillerConnectionBillerType;
  orvaVozezarePayType?: BillStatusOrvaVozezarePayType;
  serviceIssueCode?: BillStatusServiceIssueCode;
  actualBalance?: number;
  estimatedBalance?: number;
  /** Also names the period. */
  billDueDate?: string;
  bpStartDate?: string;
  bpEndDate?: string;
  /** The latest end that an extension can reach. */
  maximumBpEndDate?: string;
  hasExtendedBpWindow?: boolean;
  eligibleForBpExtension?: boolean;
  canPayExtendedBpWindowFlow?: boolean;
  autopayStatus?: AutopayStatus;
  billTransactionId?: string;
  statementCutoffDate?: string;
  latestBillPullTime?: string;
}

/** One household bill. */
export interface MultiBillStatus {
  billerAccountPublicId: string;
  billerName?: string;
  billerId?: number;
  aggregateId?: string;
  /** The services that the bill covers, separated by commas. */
  serviceType?: string;
  billStatusGeneral?: MultiBillStatusBillStatusGeneral;
  serviceIssueCode?: BillStatusServiceIssueCode;
  orvaVozezarePayType?: BillStatusOrvaVozezarePayType;
  billerType?: BillerConnectionBillerType;
  actualBalance?: number;
  estimatedBalance?: number;
  billDueDate?: string;
  billPaidDate?: string;
  bpStartDate?: string;
  bpEndDate?: string;
  overlappingDpDate?: string;
  billTransactionId?: string;
  autopayStatus?: AutopayStatus;
}

export interface LineItem {
  lineItemType?: LineItemLineItemType;
  amountCents?: number;
  displayTitle?: string;
  subtitle?: string;
  /** The explanation that the line opens. */
  modelCategory?: LineItemModelCategory;
  /** A fraction. */
  processingFeePercent?: number;
}

export interface ChangedLineItem {
  lineItemType?: LineItemLineItemType;
  changeType?: ChangedLineItemChangeType;
  current?: LineItem;
  projected?: LineItem;
}

export interface Transaction {
  dtCreated?: string;
  transactionDate?: string;
  completionDate?: string;
  transactionStatus?: Open<TransactionTransactionStatus>;
  transactionType?: Open<TransactionTransactionType>;
  paymentMethodType?: Open<TransactionPaymentMethodType>;
  paymentMethodId?: string | number;
  amountCents?: number;
}

/** One payment of a bill: scheduled, in progress or paid. */
export interface PaymentStatusFull {
  id?: string;
  userPaymentPublicId?: string;
  billerAccountPublicId?: string;
  billTransactionId?: string;
  intentId?: string;
  installmentId?: string;
  /** The period that the payment belongs to, named as in the bill's due date. */
  billPayMonth?: string;
  category?: PaymentStatusFullCategory;
  status?: PaymentStatusFullStatus;
  dueDate?: string;
  /** The next automatic attempt. */
  nextChargeDate?: string;
  completionDate?: string;
  totalAmountCents?: number;
  totalAmountPaidCents?: number;
  cardChargeAmount?: number;
  installmentPlanKey?: string;
  installmentPlanType?: PaymentStatusFullInstallmentPlanType;
  /** In percent. */
  apr?: number;
  availableActions?: PaymentStatusFullAvailableActionsItem[];
  isRepaymentOverlap?: boolean;
  overlimitDecision?: boolean;
  paymentMethod?: {
    paymentMethodId?: string | number;
    paymentMethodType?: string;
    cardBrand?: string;
    cardBrandDisplayText?: string;
    cardPaidAmount?: number;
    fundPaidAmount?: number;
  };
  transactions?: Transaction[];
  lineItems?: LineItem[];
  displayTitle?: string;
  displayItems?: {
    iconStatus?: DisplayItemsIconStatus;
    ordinalLabel?: string;
    billPayTitle?: string;
    activityExtraLineItem?: string;
    rentPaymentFeeAmount?: number;
    sourceName?: string;
  };
  headingAddress?: { propertyName?: string; address?: Address };
}

/** Device details for the risk checks of a card payment. */
export interface AuthInfo {
  userAgent: string;
  colorDepth: number;
  screenWidth: number;
  screenHeight: number;
  /** Minutes from UTC, positive west of it. */
  timezoneOffset: number;
}

/** The response to a card payment, which may require a challenge from the card's bank first. */
export interface ThreeDSecureChallenge {
  stripe3dsRequired?: boolean;
  stripeChallengeUrl?: string;
  stripe3dsAuthId?: number;
}

export interface PaymentStatusComparison {
  paymentStatus?: { totalAmountCents?: number };
  changes?: {
    totalAmountCents?: { projected?: number };
    changedLineItems?: ChangedLineItem[];
  };
}

export interface InstallmentChargeResult {
  successfulNumberOfCharge?: number;
  totalNumberOfCharge?: number;
  failedCharge?: {
    totalAmountCents?: number;
    stripeErrorCode?: string;
    card?: { cardBrand?: string; cardMask?: string };
  };
}

export interface MmfChargeResult {
  isSuccess?: boolean;
  errorCode?: string;
  /** How many of the listed fees were paid, counted from the start of the list. */
  numSuccessfulMmfCharges?: number;
}

export interface OutstandingBalanceSummary {
  totalAmount?: number;
  outstandingBreakdownList?: {
    billerAccountPublicId?: string;
    amountBreakdownList?: { amountCents?: number }[];
  }[];
}

export interface AvailableActions {
  availableActions?: Open<AvailableActionAvailableActionsItem>[];
}

export interface PaymentMethodBreakdown {
  method?: PaymentMethodBreakdownMethod;
  amount?: number;
  card?: { cardType?: CardCardType; cardMask?: string; brand?: Open<CardBrand> };
}

export interface DdaDetailsResponse {
  status?: DdaStatus;
  ddaDetails?: { accountNumber?: string; routingNumber?: string };
}

export interface Property {
  propertyId?: number;
  /** What a connect request sends as its biller. */
  identityBillerId?: number;
  publicId?: string;
  name?: string;
  integrationType?: Open<'ORVA_VOZEZARE' | 'DIRECT_INTEGRATION' | 'YARDI' | 'REALPAGE'>;
  billingIntegrationType?: string;
  pmcName?: string;
  currentTier?: string;
  qualifiedTier?: string;
  address?: Address;
}

export interface Unit {
  /** The unit's id. */
  unit?: string;
  label?: string;
  address?: Address;
}

export interface PropertySearchHit {
  integrationType?: Property['integrationType'];
  /** The id by which the property and its units are looked up. */
  billerPropertyId?: string;
  propertyId?: string | number;
  pmcId?: string | number;
  propertyName?: string;
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
}

export interface ConnectBillerRequest extends Address {
  billerId?: number;
  billerPublicId?: string;
  unit?: string;
  propertyName?: string;
  categoryType?: ProductConnectionCategoryType;
  upsellFromCategoryType?: ProductConnectionCategoryType;
  isP2P?: boolean;
  /** Connects the biller of the previous product again. */
  usePrevProductBiller?: boolean;
}

/** One step of a login to a biller's site. */
export interface BillerAuthSession {
  sessionId?: string;
  authState?: BillerAuthSessionAuthState;
  authStatus?: BillerAuthSessionAuthStatus;
  errorDetails?: Open<BillerAuthSessionErrorDetails>;
  /** Regular expressions by form field. */
  authValidations?: Record<string, string>;
  currentFields?: unknown;
  failedMetaData?: unknown;
}

export interface Resident {
  firstName?: string;
  lastName?: string;
  email?: string;
  estimatedRentAmountCent?: number;
}

export interface P2PConnectionStatus {
  step?: P2PConnectionStatusStep | null;
  flow?: P2PConnectionStatusFlow;
}

export interface CardSetupReply {
  stripeClientSecret?: string;
  stripeSetupIntentId?: string;
  is3dsPass?: boolean;
  authCheck?: ThreeDSecureChallenge;
}

export interface WalletCardList {
  default?: WalletCard;
  cards?: WalletCard[];
}

export interface WalletCard {
  paymentMethodId?: number;
  stripePaymentMethodId?: string;
  brand?: Open<CardBrand>;
  brandDisplayText?: string;
  cardType?: CardCardType;
  /** The last four digits. */
  cardMask?: string;
  /** 1 for the default card, 2 for the backup; empty or from 10 on for the others. */
  paymentRank?: number;
  address?: Address;
}

export interface WalletFunds {
  available?: number;
  total?: number;
  unavailableAmounts?: { reason?: Open<UnavailableAmountsReason>; amount?: number }[];
}

export interface WalletActionLimits {
  maximumDepositsPerPeriod?: number;
  numberOfDepositsRemaining?: number;
  maximumWithdrawalsPerPeriod?: number;
  numberOfWithdrawalsRemaining?: number;
}

export interface WalletEligibility {
  eligible?: boolean;
  reasons?: { code?: IneligibilityReasonCode; message?: string }[];
}

export interface VerificationEvaluation {
  instruction?: VerificationEvaluationInstruction;
  /** Only during onboarding. */
  riskOffer?: RiskOffer;
  /** These three only for a suspended account. */
  verificationId?: string;
  terminalStatus?: Open<VerificationEvaluationTerminalStatus>;
  deadline?: string;
}
