/** The records that travel on the wire. Amounts are whole cents, dates "yyyy-MM-dd". */

export const CATEGORY_TYPES = [
  'SPLIT_RENT',
  'MOVE_IN',
  'UTILITIES',
  'TELECOM',
  'INSURANCE',
  'AUTOLOAN',
  'MORTGAGE',
  'CHILDCARE',
  'DISCARDED',
] as const;

export type CategoryType = (typeof CATEGORY_TYPES)[number];

export type OnOff = 'ENABLED' | 'DISABLED';

export interface Address {
  addressLine1: string;
  addressLine2: string;
  city: string;
  state: string;
  zipCode: string;
}

export interface Customer {
  publicId: string;
  firstName: string;
  lastName: string;
  email: string;
  emailVerified: boolean;
  phone: string;
  address?: Address;
  status: 'ACTIVE' | 'BLOCKED';
  blockedReason?: 'FRAUD' | 'FRAUD_CANCELED' | 'IV_PENDING' | 'PENDING_DISPUTE';
  customerType: string;
  financialPartner: 'COLUMN' | 'LEAD_BANK' | 'BLUE_RIDGE_BANK';
  referralId: string;
  hasSsn: boolean;
  hasDob: boolean;
}

export type BillerType = 'DIRECT_INTEGRATION' | 'ORVA_VOZEZARE' | 'P2P' | 'OUT_OF_NETWORK';

export interface BillerConnection {
  billerAccountPublicId: string;
  billerName: string;
  billerType: BillerType;
  billerAddress: Address;
  billerContactName: string;
  propertyName: string;
  reason?: string;
  upsellResume: boolean;
}

export type ConnectionStatus =
  | 'PENDING'
  | 'ACTIVE'
  | 'CANCELED'
  | 'SUSPENDED'
  | 'DELINQUENT'
  | 'DEACTIVATED'
  | 'ROLLOVER'
  | 'ROLLOVER_PENDING_RISK_REVIEW'
  | 'INACTIVE';

export interface ProductConnection {
  categoryType: CategoryType;
  productType: 'RENT' | 'MULTI_BILL';
  status: ConnectionStatus;
  offerId?: string;
  offerState?: OfferState;
  offerStateLegacy?: string;
  isOfferBlockingDenial: boolean;
  creditDenialReason?: string;
  billerConnection?: BillerConnection;
}

export type OfferState = 'ACTIVE' | 'APPROVED' | 'DENIED' | 'PENDING';

export interface Offer {
  offerId: string;
  offerState: OfferState;
  currentEvaluationStep?: 'IdentityDocumentVerification' | 'VerifyIncome';
  evaluationMethod?: 'CFU' | 'SOFT_CREDIT_CHECK' | 'PIF';
  estimatedBillAmountCent: number;
  creditLimitAmount: number | null;
  creditUtilizationAmount: number | null;
  isPifOffer: boolean;
  selectedInstallmentOption: string;
  repaymentDay: number;
  onboardingIncomeVerificationId?: string;
  onboardingIdentityDocumentVerification?: { verificationId: string };
}

export interface Bill {
  billStatus: 'SCHEDULED' | 'PROCESSING' | 'COMPLETE' | 'SERVICE_ISSUE' | 'NOT_COVERED';
  billerType: BillerType;
  orvaVozezarePayType?: 'VIRTUAL_CARD' | 'STANDARD_DDA' | 'EARLY_PAY_DDA';
  serviceIssueCode: string;
  actualBalance: number;
  estimatedBalance: number;
  billDueDate: string;
  bpStartDate: string;
  bpEndDate: string;
  maximumBpEndDate: string;
  hasExtendedBpWindow: boolean;
  eligibleForBpExtension: boolean;
  canPayExtendedBpWindowFlow: boolean;
  billTransactionId: string;
  statementCutoffDate: string;
  latestBillPullTime: string;
}

export interface Transaction {
  dtCreated: string;
  transactionStatus: 'SUCCESS' | 'FAILURE';
  transactionType: 'CHARGE' | 'REFUND';
  paymentMethodType: 'DEBIT_CARD' | 'CREDIT_CARD';
  paymentMethodId: number;
}

export interface LineItem {
  lineItemType: string;
  amountCents: number;
  displayTitle: string;
  modelCategory?: string;
  processingFeePercent?: number;
}

export type PaymentCategory =
  | 'DOWN_PAYMENT'
  | 'ADDITIONAL_DOWN_PAYMENT'
  | 'REPAYMENT'
  | 'MMF'
  | 'REFUND'
  | 'RENT_PAYMENT'
  | 'BILL_PAYMENT';

export interface Payment {
  id: string;
  userPaymentPublicId: string;
  billerAccountPublicId: string;
  billTransactionId: string;
  intentId: string;
  installmentId: string;
  installmentPlanKey: string;
  installmentPlanType: 'FULL' | 'SPLIT_2';
  billPayMonth: string;
  category: PaymentCategory;
  status: 'SCHEDULED' | 'PENDING' | 'PARTIAL_PAID' | 'COMPLETE';
  dueDate: string;
  nextChargeDate?: string;
  completionDate?: string;
  totalAmountCents: number;
  totalAmountPaidCents: number;
  cardChargeAmount: number;
  availableActions: ('PAY_NOW' | 'RESCHEDULE' | 'CAN_REFUND')[];
  isRepaymentOverlap: boolean;
  paymentMethod?: { paymentMethodId: number; paymentMethodType: string; cardBrand: string };
  transactions: Transaction[];
  lineItems: LineItem[];
  displayTitle: string;
  displayItems: {
    iconStatus: 'ALERT' | 'CALENDAR' | 'CHECK' | 'HOURGLASS' | 'PROCESSING' | 'REFUND';
    ordinalLabel: string;
    rentPaymentFeeAmount: number | null;
    sourceName?: string;
  };
}

export interface WalletCard {
  paymentMethodId: number;
  stripePaymentMethodId: string;
  brand: string;
  brandDisplayText?: string;
  cardType: 'debit' | 'credit' | 'prepaid' | 'unknown';
  cardMask: string;
  paymentRank: number | null;
  address: Address;
}

export const ONBOARDING_STEPS = [
  'CREATE_ACCOUNT',
  'SELECT_PROPERTY',
  'ESTIMATE_RENT',
  'CREDIT_CHECK',
  'P2P_PROPERTY_CONFIRMATION',
  'SCHEDULE_REPAYMENT',
  'SETUP_PAYMENT_METHOD',
  'ACCEPT_OFFER',
] as const;

export type OnboardingStep = (typeof ONBOARDING_STEPS)[number];
export type StepStatus = 'NOT_STARTED' | 'PENDING' | 'NEEDS_CONFIRMATION' | 'COMPLETE';

export interface Property {
  propertyId: number;
  identityBillerId: number;
  publicId: string;
  name: string;
  integrationType: 'DIRECT_INTEGRATION' | 'ORVA_VOZEZARE' | 'YARDI' | 'REALPAGE';
  billingIntegrationType: string;
  pmcName: string;
  currentTier: string;
  qualifiedTier: string;
  address: Address;
  latitude: number;
  longitude: number;
  units: string[];
}
