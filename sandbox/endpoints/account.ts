import type { OnboardingFlowStatus } from '@qvo/providers/api/codegen/models';
import { acceptAgreements, listAgreements, previewAgreements } from '../agreements';
import { ApiError } from '../errors';
import { approve } from '../offers';
import { isTakenEmail } from '../people';
import {
  completeStep,
  connectionFor,
  lookUp,
  newId,
  restartSteps,
  stepsOf,
  type Person,
  type SandboxState,
} from '../state';
import { ONBOARDING_STEPS, type CategoryType, type Offer } from '../types';
import { text, type CustomerCall, type Handlers } from '../wire';

/** How long a started identity or income check takes. */
const CHECK_MS = 8_000;
const SUFFICIENT_INCOME_DOLLARS = 60_000;

/** Whoever has a product already is at home in rent; other products ask for their own sign-up. */
const categoryToOnboard = (person: Person, category: CategoryType): CategoryType | undefined => {
  const begun = person.connections.filter((entry) => entry.status !== 'PENDING');
  const has = category === 'SPLIT_RENT' ? begun.length > 0 : begun.some(isOf(category));
  return has ? undefined : category;
};

const isOf = (category: CategoryType) => (entry: { categoryType: CategoryType }) =>
  entry.categoryType === category;

const emailInUse = (state: SandboxState, person: Person, email: string): boolean =>
  isTakenEmail(email, person.phone) ||
  Object.values(state.people).some((other) => other !== person && other.customer.email === email);

const currentOffer = (person: Person, category: CategoryType): Offer | undefined =>
  lookUp(person.offers, connectionFor(person, category)?.offerId ?? '');

const exitFrom = (person: Person, category: CategoryType): OnboardingFlowStatus['navigateTo'] => {
  const connection = connectionFor(person, category);
  const offer = currentOffer(person, category);
  const account = connection?.billerConnection?.billerAccountPublicId ?? '';
  if (connection?.creditDenialReason === 'FROZEN') return 'FROZEN_CREDIT';
  if (offer?.offerState === 'DENIED') return 'DENIED';
  if (lookUp(person.billerAccounts, account)?.unconfirmedChanges.kycFailure) {
    return 'P2P_NOT_AVAILABLE';
  }
  if (offer?.currentEvaluationStep === 'VerifyIncome') return 'INCOME_VERIFICATION';
  if (offer?.currentEvaluationStep) return 'DOCUMENT_VERIFICATION';
  return undefined;
};

/** Ends a started check once its time is over. */
const finishChecks = ({ person, category, now }: CustomerCall): 'IN_PROGRESS' | 'DONE' | 'OPEN' => {
  const offer = currentOffer(person, category);
  const started = Object.values(person.verifications).filter((entry) => entry.startedAt);
  if (!offer?.currentEvaluationStep) return 'DONE';
  const check = started.find(
    ({ id }) =>
      id === offer.onboardingIncomeVerificationId ||
      id === offer.onboardingIdentityDocumentVerification?.verificationId,
  );
  if (!check?.startedAt) return 'OPEN';
  if (now().getTime() - check.startedAt < CHECK_MS) return 'IN_PROGRESS';
  approve(offer);
  const connection = connectionFor(person, category);
  if (connection) {
    connection.offerState = 'APPROVED';
    connection.offerStateLegacy = undefined;
  }
  completeStep(person, category, 'CREDIT_CHECK');
  return 'DONE';
};

export const accountHandlers = {
  getAccount: ({ person, category }) => {
    if (person.unavailable) throw new ApiError('G20004', 'The service is not available.', 403);
    if (!person.hasAccount) throw new ApiError('G20003', 'The user was not found.', 404);
    return {
      customer: person.customer,
      productConnections: person.connections,
      tags: person.tags.map((name) => ({ name })),
      enterOnboardingCategory: categoryToOnboard(person, category),
      experimentContextLastUpdatedAt: person.experimentContextLastUpdatedAt,
    };
  },
  initializeAccount: ({ person }) => {
    person.hasAccount = true;
  },
  createAccount: ({ state, person, category, body }) => {
    if (!person.hasAccount) throw new ApiError('A40012', 'The account was not found.', 404);
    const email = text(body, 'email').toLowerCase();
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) {
      throw new ApiError('A40021', 'This e-mail address is not valid.');
    }
    if (emailInUse(state, person, email)) {
      throw new ApiError('A40017', 'This e-mail address is already in use.');
    }
    Object.assign(person.customer, {
      firstName: text(body, 'firstName'),
      lastName: text(body, 'lastName'),
      email,
      emailVerified: false,
      hasDob: person.customer.hasDob || typeof body.dateOfBirth === 'string',
    });
    completeStep(person, category, 'CREATE_ACCOUNT');
  },

  getOnboardingStatus: (call) => {
    finishChecks(call);
    const steps = stepsOf(call.person, call.category);
    return { steps: ONBOARDING_STEPS.map((step) => ({ step, status: steps[step] })) };
  },
  getOnboardingFlowStatus: (call) => {
    const { person, category } = call;
    finishChecks(call);
    const steps = stepsOf(person, category);
    return {
      steps: ONBOARDING_STEPS.map((step) => ({
        step,
        status: steps[step],
        // An evaluated application cannot be changed behind the evaluation's back.
        canGoBack: steps.CREDIT_CHECK !== 'COMPLETE',
      })),
      navigateTo: exitFrom(person, category),
    };
  },
  getAccountOnboardingData: ({ person }) => ({
    storedData: person.storedData,
  }),
  setAccountOnboardingData: ({ person, body }) => {
    person.storedData = (body.storedData ?? {}) as Record<string, unknown>;
    return { storedData: person.storedData };
  },
  restartOnboarding: ({ person, category }) => {
    restartSteps(person, category);
    person.connections = person.connections.filter(
      (entry) => entry.categoryType !== category || entry.status !== 'PENDING',
    );
  },
  confirmCard: ({ person, category }) => {
    completeStep(person, category, 'SETUP_PAYMENT_METHOD');
  },

  continueEvaluation: (call) => {
    const progress = finishChecks(call);
    const riskOffer = currentOffer(call.person, call.category);
    if (!riskOffer) throw new ApiError('G20000', 'There is no offer to evaluate.', 404);
    const instructions = {
      DONE: 'EVALUATION_COMPLETED',
      IN_PROGRESS: 'IN_PROGRESS',
      OPEN: 'NEEDS_FURTHER_VERIFICATION',
    } as const;
    return { riskOffer, instruction: instructions[progress] };
  },
  startVerification: ({ person, param, body, now }) => {
    const check = lookUp(person.verifications, param('verificationId'));
    if (!check) throw new ApiError('G20000', 'There is no such verification.', 404);
    check.startedAt ??= now().getTime();
    return body.verificationType === 'BANK_INCOME'
      ? { linkToken: newId('link-sandbox') }
      : { socureDocvTransactionToken: newId('docv-sandbox') };
  },
  selfReportIncome: (call) => {
    const check = lookUp(call.person.verifications, call.param('verificationId'));
    if (!check) throw new ApiError('G20000', 'There is no such verification.', 404);
    const isEnough = Number(call.body.annualIncomeDollar) >= SUFFICIENT_INCOME_DOLLARS;
    if (isEnough) check.startedAt ??= call.now().getTime();
    return { needFurtherVerification: !isEnough };
  },
  suspensionVerificationStatus: ({ person, now }) => {
    const { suspension } = person;
    const check = suspension && lookUp(person.verifications, suspension.verificationId);
    if (!check) return { instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' };
    if (!check.startedAt) return { ...suspension, instruction: 'PENDING' };
    if (now().getTime() - check.startedAt < CHECK_MS) {
      return { ...suspension, instruction: 'IN_PROGRESS' };
    }
    person.customer.status = 'ACTIVE';
    person.customer.blockedReason = undefined;
    return { ...suspension, instruction: 'EVALUATION_COMPLETED', terminalStatus: 'APPROVED' };
  },
  getProductEligibility: () => ({ eligible: true }),
  getProductOptions: () => ({
    option: 'SPLIT_PAY',
    pifEligible: true,
  }),

  getAgreements: ({ person, list, query, origin }) =>
    listAgreements(person, list('filter'), query('group'), origin),
  previewAgreements: ({ person, list, query, origin }) => ({
    agreements: previewAgreements(person, list('filter'), query('group'), origin),
  }),
  acceptAgreements: ({ person, body }) => {
    acceptAgreements(person, body.agreements);
  },
  sendAgreements: ({ state, person, body }) => {
    state.outbox.unshift({
      to: person.customer.email,
      subject: 'Your agreement',
      text: Array.isArray(body.agreements) ? body.agreements.join(', ') : '',
      sentAt: new Date().toISOString(),
    });
  },
  migrateFinancialPartner: ({ person }) => {
    person.customer.financialPartner = 'COLUMN';
    person.tags = person.tags.filter((name) => name !== 'LEAD_TO_COLUMN_MIGRATION_CANDIDATE');
  },
} satisfies Partial<Handlers>;
