import { randomUUID } from 'node:crypto';

import type { BillerAuthSession, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import type { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';

import { defaultFlags, type FlagTable } from './flags';
import {
  ONBOARDING_STEPS,
  type Address,
  type BillerConnection,
  type BillerType,
  type Bill,
  type CategoryType,
  type Customer,
  type Offer,
  type OnboardingStep,
  type OnOff,
  type Payment,
  type ProductConnection,
  type StepStatus,
  type WalletCard,
} from './types';

/** What the sandbox keeps for each biller account beside the connection that the app sees. */
export interface BillerAccount {
  id: string;
  categoryType: CategoryType;
  autopay: OnOff;
  /** First covered bill month; absent until the offer is accepted. */
  startMonth?: string;
  /** Household bills arrive only after the provider login. */
  billPulled: boolean;
  /** Connected, but missing from the list of bills. */
  hasNoBillYet?: boolean;
  billerId?: number;
  /** The customer was promised a bill without fees. */
  hasNoFee?: boolean;
  /** What the provider shows as owed before there is an offer; by default its typical bill. */
  postedCents?: number;
  /** How many more reads of the payment status find no rows for a new offer. */
  readsWithoutRows?: number;
  landlord: {
    step: 'WAITING_FOR_PROPERTY' | 'WAITING_FOR_ACCEPT_OFFER' | null;
    flow?: 'RELINK' | 'REAPPLY';
    inviteLink?: string;
  };
  unconfirmedChanges: {
    addressChange?: { id: string } & Address;
    rentAmountChange?: { id: string; rentAmountCents: number };
    kycFailure?: { id: string };
    relinkRequiredIssue?: { relinkIssueType: 'INACTIVE' };
  };
  providerLogin?: ProviderLogin;
  /** The fetch of the bill that follows a provider login. */
  billPull?: { readsLeft: number; findsBill: boolean };
  /** The day of the month on which the bill falls due; a shorter month's last day stands in for it. */
  dueDay?: number;
  /** The first due date that the customer gave for a household bill. */
  firstDueDate?: string;
  /** The property takes no other amount than the one it posted. */
  forbidsOverwrite?: boolean;
}

export interface ProviderLogin {
  sessionId: string;
  username?: string;
  /** The answers still to come, once the credentials have been accepted. */
  upcoming?: Pick<BillerAuthSession, 'authState' | 'authStatus' | 'errorDetails'>[];
}

export interface Verification {
  id: string;
  type: 'IDENTITY_DOCUMENT' | 'BANK_INCOME';
  /** Under which the bank link or the document service knows it. */
  token?: string;
  /** What the customer has stated. */
  incomeDollars?: number;
  /** Since when the service has what it needs to judge an income. */
  submittedAt?: number;
  /** How often the identity document has been photographed. */
  captures: number;
}

export interface CardSetup {
  cardId: string;
  cancelled: boolean;
  /** How many challenges the card's bank has asked for. */
  challenges: number;
}

export interface Person {
  id: string;
  phone: string;
  /** False until the app has initialised the account: the account is then "not found". */
  hasAccount: boolean;
  unavailable: boolean;
  sessionId: string;
  emailStepUp: boolean;
  customer: Customer;
  /** Up to when everything that falls due has happened. */
  lastSeen?: Date;
  connections: ProductConnection[];
  billerAccounts: Record<string, BillerAccount>;
  offers: Record<string, Offer>;
  /** By biller account and month, as `billKey` writes it. */
  bills: Record<string, Bill>;
  payments: Payment[];
  cards: WalletCard[];
  funds: { available: number; total: number };
  /** The times of the last attempt and of each completed transfer. */
  transfers: Record<'deposit' | 'withdrawal', { triedAt?: number; doneAt: number[] }>;
  /** The transfers as Activity lists them, the last one first. */
  listedTransfers: PaymentStatusFull[];
  /** By payment method id. Seeded cards have no entry, so they count as old. */
  cardAddedAt: Record<number, number>;
  /** What the response to a challenged deposit leaves out. */
  challengeLacks?: 'stripeChallengeUrl' | 'stripe3dsAuthId';
  cardSetups: Record<string, CardSetup>;
  repaymentAutopay: OnOff;
  rentReporting: OnOff;
  subscriptions: Record<string, boolean>;
  agreements: { type: AgreementType; version: number }[];
  steps: Partial<Record<CategoryType, Record<OnboardingStep, StepStatus>>>;
  storedData: Record<string, unknown>;
  verifications: Record<string, Verification>;
  suspension?: { verificationId: string; deadline: string };
  /** The first month that is not covered until the income has been proved. */
  pausedFrom?: string;
  riskProfile?: { riskProfileId: string; dobYear: string; ssnMask: string };
  /** How many credit checks have found the credit file frozen. */
  timesFrozen?: number;
  tags: string[];
  /** Rent is due on the 5th and repaid in the same month, instead of at the month's end. */
  isRentDueEarly?: boolean;
  /** Why the rent cannot be paid from a partner's page. */
  embedFailureCode?: EmbedEligibilityFailureCode;
  /** How the next charge of several fees or installments goes wrong. */
  chargeFault?: { code: string; after: number };
  /** Fixed reasons against canceling the membership or deleting the account. */
  refusals?: { cancel?: string[]; delete?: string[] };
  /** Why a change of property fails: at the start, or on accepting a pay-in-full offer. */
  relinkRefusal?: 'NOT_ELIGIBLE' | 'PAY_IN_FULL';
  /** The referral or partner click that the customer signed up through. */
  referredBy?: string;
  /** Repays the whole rent later, without a first payment. */
  hasNoDownPayment?: boolean;
  /** Has the pricing under which a second payment carries interest. */
  paysInterest?: boolean;
  /** Most renters can only split the rent. */
  mayPayAtOnce?: boolean;
  /** The server asks the app to start the application over. */
  mustRestart?: boolean;
  /** A partner's page cannot offer a payment plan. */
  isIneligible?: boolean;
  /** Where the bill-pay window stands when the next offer is accepted, if not open. */
  joins?: 'EARLY' | 'LATE';
  /** What the property has told about a resident who has not signed up yet. */
  prefill?: {
    propertyId: number;
    unit?: string;
    /** A second home that may be theirs. */
    other?: { propertyId: number; unit?: string };
    resident: {
      firstName: string;
      lastName: string;
      email: string;
      estimatedRentAmountCent: number;
    };
  };
  experimentContext: Record<string, unknown> & {
    stickyAssignments: Record<string, { value: unknown }>;
  };
  experimentContextLastUpdatedAt: number;
}

export type LinkKind =
  | 'signIn'
  | 'stepUp'
  | 'oauthStepUp'
  | 'delegate'
  | 'verifyEmail'
  | 'changePhone'
  | 'changePhoneCode';

export interface LinkToken {
  personId: string;
  kind: LinkKind;
  expiresAt: number;
  used: boolean;
  /** The new number and its code, while a phone number is being changed. */
  phoneChange?: { phone: string; code: string };
}

export interface Message {
  to: string;
  subject: string;
  /** Route and parameters below the app's scheme. */
  link?: string;
  text?: string;
  sentAt: string;
}

export interface RecordedRequest {
  method: string;
  path: string;
  query: string;
  headers: Record<string, string>;
  body: unknown;
}

/** A planned failure: answers the next matching requests in place of the endpoint. */
export interface PlannedFailure {
  path: string;
  code?: string;
  notJson?: boolean;
  /** The request takes effect, but its response never reaches the app. */
  dropAnswer?: boolean;
  /** The request succeeds, but only after this long. */
  delayMs?: number;
  /** How many requests it still answers; absent means until it is taken back. */
  times?: number;
}

export interface Challenge {
  personId: string;
  outcome: 'open' | 'approved' | 'declined';
  /** Stored funds that arrive once it is completed, and the card that they come from. */
  fundsCents?: number;
  fundsCard?: WalletCard;
}

/** How the endpoints of the wallet differ from the usual. */
export interface CardSwitches {
  maxNumberOfCards?: number;
  setupAnswer?: 'late' | 'never' | 'withoutId';
}

export interface SandboxState {
  people: Record<string, Person>;
  links: Record<string, LinkToken>;
  outbox: Message[];
  requests: RecordedRequest[];
  analyticsEvents: unknown[];
  challenges: Record<number, Challenge>;
  flags: FlagTable;
  stickyFlagKeys: string[];
  failures: PlannedFailure[];
  cards: CardSwitches;
  delayMs: number;
  expiredOnce: string[];
  /** Sign-ins up to this second no longer count, by person. */
  revokedAt: Record<string, number>;
  clockOffsetMs: number;
  sequence: number;
  /** Where the browser build runs, learned from its requests. */
  appOrigin?: string;
}

export const emptyState = (): SandboxState => ({
  people: {},
  links: {},
  outbox: [],
  requests: [],
  analyticsEvents: [],
  challenges: {},
  flags: defaultFlags(),
  stickyFlagKeys: [],
  failures: [],
  cards: {},
  delayMs: 0,
  expiredOnce: [],
  revokedAt: {},
  clockOffsetMs: 0,
  sequence: 0,
});

export const newId = (prefix: string): string => `${prefix}_${randomUUID().slice(0, 13)}`;

/** Reads by a name from outside, which must not reach what every object inherits. */
export const lookUp = <T>(record: Record<string, T>, name: string): T | undefined =>
  Object.hasOwn(record, name) ? record[name] : undefined;

export const billKey = (billerAccountId: string, month: string): string =>
  `${billerAccountId}|${month}`;

export const isBillCategory = (category: string | undefined): boolean =>
  category !== undefined && !['SPLIT_RENT', 'MOVE_IN', 'DISCARDED', ''].includes(category);

const nothingDone = (): Record<OnboardingStep, StepStatus> =>
  Object.fromEntries(ONBOARDING_STEPS.map((step) => [step, 'NOT_STARTED'])) as Record<
    OnboardingStep,
    StepStatus
  >;

/** All household bills share one sign-up, whichever category its biller turns out to have. */
const signUpOf = (category: CategoryType) => (isBillCategory(category) ? 'UTILITIES' : category);

export const stepsOf = (
  person: Person,
  category: CategoryType,
): Record<OnboardingStep, StepStatus> => (person.steps[signUpOf(category)] ??= nothingDone());

export const completeStep = (
  person: Person,
  category: CategoryType,
  step: OnboardingStep,
): void => {
  stepsOf(person, category)[step] = 'COMPLETE';
};

export const restartSteps = (person: Person, category: CategoryType): void => {
  person.steps[signUpOf(category)] = nothingDone();
};

export function newPerson(id: string, phone: string): Person {
  return {
    id,
    phone,
    hasAccount: false,
    unavailable: false,
    sessionId: randomUUID(),
    emailStepUp: false,
    customer: {
      publicId: id,
      firstName: '',
      lastName: '',
      email: '',
      emailVerified: false,
      phone: phone.replace('+', ''),
      status: 'ACTIVE',
      customerType: 'NORMAL',
      financialPartner: 'COLUMN',
      referralId: newId('ref'),
      hasSsn: false,
      hasDob: false,
    },
    connections: [],
    billerAccounts: {},
    offers: {},
    bills: {},
    payments: [],
    cards: [],
    funds: { available: 0, total: 0 },
    transfers: { deposit: { doneAt: [] }, withdrawal: { doneAt: [] } },
    listedTransfers: [],
    cardAddedAt: {},
    cardSetups: {},
    repaymentAutopay: 'DISABLED',
    rentReporting: 'DISABLED',
    subscriptions: {
      EMAIL_TRANSACTIONAL: true,
      EMAIL_MARKETING: false,
      PUSH_TRANSACTIONAL: true,
      PUSH_MARKETING: false,
      SMS_MARKETING: false,
    },
    agreements: [],
    steps: {},
    storedData: {},
    verifications: {},
    tags: [],
    experimentContext: { stickyAssignments: {} },
    experimentContextLastUpdatedAt: 1,
  };
}

/** The connection that a category's requests mean: the pending one first, else the newest. */
export function connectionFor(
  person: Person,
  category: CategoryType,
): ProductConnection | undefined {
  const ofCategory = person.connections.filter((entry) => entry.categoryType === category);
  return ofCategory.find((entry) => entry.status === 'PENDING') ?? ofCategory.at(-1);
}

export const isPaidToLandlord = (person: Person, category: CategoryType): boolean =>
  connectionFor(person, category)?.billerConnection?.billerType === 'P2P';

export function connectionOfBiller(person: Person, billerAccountId: string) {
  return person.connections.find(
    (entry) => entry.billerConnection?.billerAccountPublicId === billerAccountId,
  );
}

export function connect(
  person: Person,
  biller: {
    /** Seeded people may fix the biller account's id, for start links. */
    id?: string;
    category: CategoryType;
    name: string;
    type: BillerType;
    address: Address;
    billerId?: number;
    hasNoFee?: boolean;
    contactName?: string;
    /** By default the biller's own name. */
    propertyName?: string;
  },
): ProductConnection {
  const id = biller.id ?? newId('ba');
  const isBill = isBillCategory(biller.category);
  const billerConnection: BillerConnection = {
    billerAccountPublicId: id,
    billerName: biller.name,
    billerType: biller.type,
    billerAddress: biller.address,
    billerContactName: biller.contactName ?? '',
    propertyName: biller.propertyName ?? biller.name,
    upsellResume: false,
  };
  person.billerAccounts[id] = {
    id,
    categoryType: biller.category,
    autopay: 'ENABLED',
    billPulled: !isBill,
    billerId: biller.billerId,
    hasNoFee: biller.hasNoFee,
    landlord: { step: null },
    unconfirmedChanges: {},
  };

  // A new choice of property replaces the one that was still pending and keeps its offer.
  const pending = person.connections.find(
    (entry) => entry.categoryType === biller.category && entry.status === 'PENDING',
  );
  if (pending && !isBill) {
    pending.billerConnection = billerConnection;
    return pending;
  }
  const connection: ProductConnection = {
    categoryType: biller.category,
    productType: isBill ? 'MULTI_BILL' : 'RENT',
    status: 'PENDING',
    isOfferBlockingDenial: false,
    billerConnection,
  };
  person.connections.push(connection);
  return connection;
}
