/*
 * Answers the calls about a customer's account, the steps of an application and the agreements.
 * The handlers work directly on the person they are given, so what one call changes is seen by the
 * next. An account must be initialized before it can be created, and creating it completes the
 * first of the steps that the status calls report. Both status calls let the application move on
 * before they read the steps; the flow status also tells where the renter must leave the normal
 * path.
 */
import type { OnboardingFlowStatus } from '@qvo/providers/api/codegen/models';

import {
  acceptAgreements,
  listAgreements,
  migrateToNewBank,
  previewAgreements,
} from '../agreements';
import { ApiError } from '../errors';
import { isTakenEmail } from '../people';
import {
  completeStep,
  connectionFor,
  isPaidToLandlord,
  lookUp,
  restartSteps,
  stepsOf,
  type Person,
  type SandboxState,
} from '../state';
import { ONBOARDING_STEPS, type CategoryType, type OnboardingStep } from '../types';
import { currentOffer, followApplication } from '../verifications';
import { text, type CustomerCall, type Handlers } from '../wire';
import { carryOverSteps, currentFirst, endPaidLoan, mayStepUp } from '../secondApplications';

/** Whoever has a product already is at home in rent; other products ask for their own sign-up. */
const categoryToOnboard = (person: Person, category: CategoryType): CategoryType | undefined => {
  // The step-up case comes first, because the rule below would find the earlier product and ask
  // for no sign-up.
  if (category === 'SPLIT_RENT' && mayStepUp(person)) return category;
  // Pending connections do not count as having a product. One active connection of another
  // category is enough to answer undefined for SPLIT_RENT, while any other category needs a begun
  // connection of its own.
  const begun = person.connections.filter((entry) => entry.status !== 'PENDING');
  const has = category === 'SPLIT_RENT' ? begun.length > 0 : begun.some(isOf(category));
  return has ? undefined : category;
};

const isOf = (category: CategoryType) => (entry: { categoryType: CategoryType }) =>
  entry.categoryType === category;

/**
 * The comparison is exact, so the caller must pass the address in lower case, as createAccount
 * does. The person's own current address does not count as taken by somebody else.
 */
const emailInUse = (state: SandboxState, person: Person, email: string): boolean =>
  isTakenEmail(email, person.phone) ||
  Object.values(state.people).some((other) => other !== person && other.customer.email === email);

const exitFrom = ({ person, category, now }: CustomerCall): OnboardingFlowStatus['navigateTo'] => {
  // Goes before the reads below, so that the offer and the connection are seen as this call leaves
  // them.
  const instruction = followApplication(person, category, now());
  const connection = connectionFor(person, category);
  const offer = currentOffer(person, category);
  const account = connection?.billerConnection?.billerAccountPublicId ?? '';
  // The order of these checks is the order of precedence: a frozen credit hides a denial, and a
  // denial hides a failed landlord check or an open verification.
  if (connection?.creditDenialReason === 'FROZEN') return 'FROZEN_CREDIT';
  if (offer?.offerState === 'DENIED') return 'DENIED';
  if (lookUp(person.billerAccounts, account)?.unconfirmedChanges.kycFailure) {
    return 'P2P_NOT_AVAILABLE';
  }
  if (offer?.currentEvaluationStep === 'VerifyIncome') {
    // Leads to the bank link, so it waits until the stated income is not enough.
    return instruction === 'NEEDS_FURTHER_VERIFICATION' ? 'INCOME_VERIFICATION' : undefined;
  }
  // Any evaluation step other than income leads to the documents; with no step open, the renter
  // stays on the normal path.
  if (offer?.currentEvaluationStep) return 'DOCUMENT_VERIFICATION';
  return undefined;
};

/** The steps of an application. Only a landlord has to confirm, so others have one step less. */
const stepsToTake = (person: Person, category: CategoryType): readonly OnboardingStep[] =>
  isPaidToLandlord(person, category)
    ? ONBOARDING_STEPS
    : ONBOARDING_STEPS.filter((step) => step !== 'P2P_PROPERTY_CONFIRMATION');

/**
 * From these one may go back after the credit check: the landlord, the day and the card can be
 * changed until the offer is accepted, but what has been evaluated cannot.
 */
const STEPS_OPEN_BEHIND: readonly OnboardingStep[] = [
  'P2P_PROPERTY_CONFIRMATION',
  'SETUP_PAYMENT_METHOD',
  'ACCEPT_OFFER',
];

export const accountHandlers = {
  getAccount: ({ state, person, category }) => {
    // Checked before the account itself, so an unavailable person gets a 403 even when no account
    // exists. The 404 below lasts until initializeAccount has run.
    if (person.unavailable) throw new ApiError('G20004', 'The service is not available.', 403);
    if (!person.hasAccount) throw new ApiError('G20003', 'The user was not found.', 404);
    // Runs before the connections and the category are worked out, so the answer already reflects
    // a loan that it ends.
    if (state.flags.flags['move-in-step-up-to-split-rent']) endPaidLoan(person);
    return {
      customer: person.customer,
      productConnections: currentFirst(person.connections),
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
    // Reached only after all checks have passed, so a refused call leaves the customer unchanged.
    // The address always starts out unverified. Of the date of birth only the fact that one was
    // given is kept, and a later call without it does not take that back.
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
    const { person, category, now } = call;
    // Steps are carried over and the application is followed before the steps are read, since a
    // status read earlier could be out of date in this very answer.
    if (mayStepUp(person)) carryOverSteps(person);
    followApplication(person, category, now());
    const steps = stepsOf(person, category);
    return {
      steps: stepsToTake(person, category).map((step) => ({ step, status: steps[step] })),
      actionRequired: person.mustRestart ? 'RESTART_ONBOARDING' : undefined,
    };
  },
  getOnboardingFlowStatus: (call) => {
    const { person, category } = call;
    const navigateTo = exitFrom(call);
    const steps = stepsOf(person, category);
    // Until CREDIT_CHECK is COMPLETE, every step can be gone back to. Afterwards
    // SETUP_PAYMENT_METHOD still can, but CREATE_ACCOUNT cannot.
    return {
      steps: stepsToTake(person, category).map((step) => ({
        step,
        status: steps[step],
        canGoBack: steps.CREDIT_CHECK !== 'COMPLETE' || STEPS_OPEN_BEHIND.includes(step),
      })),
      navigateTo,
    };
  },
  getAccountOnboardingData: ({ person }) => ({
    storedData: person.storedData,
  }),
  setAccountOnboardingData: ({ person, body }) => {
    // Replaces what was stored instead of merging into it, so a caller must send all it wants to
    // keep. A missing value empties the store.
    person.storedData = (body.storedData ?? {}) as Record<string, unknown>;
    return { storedData: person.storedData };
  },
  // Also clears the demand that getOnboardingStatus reports as RESTART_ONBOARDING; otherwise the
  // app would be told to restart again.
  restartOnboarding: ({ person, category }) => {
    person.mustRestart = false;
    restartSteps(person, category);
    // Drops only this category's pending connections. An active one of the same category stays,
    // and so does a pending one of another category.
    person.connections = person.connections.filter(
      (entry) => entry.categoryType !== category || entry.status !== 'PENDING',
    );
  },
  confirmCard: ({ person, category }) => {
    completeStep(person, category, 'SETUP_PAYMENT_METHOD');
  },

  getProductOptions: ({ person }) => ({
    option: 'SPLIT_PAY',
    pifEligible: person.mayPayAtOnce === true,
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
    // Put at the front, so the newest message comes first. Agreements that are not a list give an
    // empty text.
    state.outbox.unshift({
      to: person.customer.email,
      subject: 'Your agreement',
      text: Array.isArray(body.agreements) ? body.agreements.join(', ') : '',
      sentAt: new Date().toISOString(),
    });
  },
  migrateFinancialPartner: ({ person }) => migrateToNewBank(person),
} satisfies Partial<Handlers>;
