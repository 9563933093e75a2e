/*
 * Narrows the generated wire models to the records that the sandbox works with. `Kept` makes
 * chosen fields mandatory, and the interfaces do the same by declaring inherited fields again, so
 * that code can read them without a fallback.
 */
import type * as wire from '@qvo/providers/api/codegen/models';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import type { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

// The app's own records, in which the sandbox always fills the fields that it reckons with.
type Kept<T, Fields extends keyof T> = T & { [Field in Fields]-?: Exclude<T[Field], undefined> };

export type CategoryType = ProductConnectionCategoryType;
/**
 * The same categories as run-time values, in which `categoryOf` looks up the text that a request
 * brings.
 */
export const CATEGORY_TYPES = Object.values(ProductConnectionCategoryType);

export type OnboardingStep = OnboardingStepStep;
export type StepStatus = OnboardingStepStatus;
/** In the order of the sign-up. */
export const ONBOARDING_STEPS = Object.values(OnboardingStepStep);

export type OnOff = 'ENABLED' | 'DISABLED';
export type Address = Required<wire.Address>;

/**
 * `Kept` takes away undefined but not null, so a listed field that may be null on the wire still
 * has to be checked.
 */
export type Customer = Kept<
  wire.Customer,
  'publicId' | 'firstName' | 'lastName' | 'email' | 'emailVerified' | 'phone' | 'hasSsn' | 'hasDob'
>;

export interface BillerConnection extends wire.BillerConnection {
  billerAccountPublicId: string;
  billerName: string;
  billerType: BillerType;
  billerAddress: Address;
}
export type BillerType = NonNullable<wire.BillerConnection['billerType']>;

export interface ProductConnection extends wire.ProductConnection {
  categoryType: CategoryType;
  billerConnection?: BillerConnection;
}

/**
 * `currentEvaluationStep` is left optional on purpose of use: `followApplication` clears it on a
 * denial and takes its absence to mean that nothing is left to evaluate.
 */
export type Offer = Kept<
  wire.RiskOffer,
  | 'offerId'
  | 'offerState'
  | 'estimatedBillAmountCent'
  | 'creditLimitAmount'
  | 'creditUtilizationAmount'
  | 'repaymentDay'
>;

/**
 * Both balances are mandatory, but a 0 is still passed over by readers that write `actualBalance
 * || estimatedBalance`.
 */
export type Bill = Kept<
  wire.BillStatusData,
  | 'billStatus'
  | 'billerType'
  | 'billDueDate'
  | 'bpEndDate'
  | 'maximumBpEndDate'
  | 'billTransactionId'
  | 'statementCutoffDate'
  | 'latestBillPullTime'
> & { actualBalance: number; estimatedBalance: number };

/**
 * With `transactions` mandatory, a payment that was never charged carries an empty list, so
 * callers can flatten the lists without a check.
 */
export type Payment = Kept<
  wire.PaymentStatusFull,
  | 'id'
  | 'userPaymentPublicId'
  | 'billerAccountPublicId'
  | 'billTransactionId'
  | 'category'
  | 'status'
  | 'dueDate'
  | 'totalAmountCents'
  | 'totalAmountPaidCents'
  | 'transactions'
  | 'lineItems'
  | 'displayItems'
> & {
  /** How much of the amount and of its fee has been paid, and how much of that from stored funds. */
  paidParts?: { base: number; fee: number; funds: number };
};

export type PaymentCategory = Payment['category'];
export type Transaction = wire.Transaction;

export type WalletCard = Kept<
  wire.WalletCard,
  'paymentMethodId' | 'cardMask' | 'paymentRank' | 'cardType'
>;

export interface Property extends wire.Property {
  propertyId: number;
  identityBillerId: number;
  name: string;
  address: Address;
  latitude: number;
  longitude: number;
  units: string[];
}
