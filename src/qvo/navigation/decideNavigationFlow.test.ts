/*
 * Pins the order of the rules in `decideNavigationFlow` with a table of cases. Each case starts
 * from an active renter, whose inputs lead to HOME, applies a list of partial changes and names
 * the flow that must win. `decide` merges the changes group by group, so a row states only the
 * fields in which it differs. Because the first matching rule wins, several rows set two
 * conditions at once to show which one comes first.
 */
import { decideNavigationFlow, type NavigationFlowInput } from './decideNavigationFlow';
import { NavigationFlow, ProductFlow } from './types';

/**
 * `Partial` leaves a boolean as it is, so a top-level input such as `isUpgradeForced` is given as
 * a plain value, while a group may be given in part.
 */
type Changes = { [K in keyof NavigationFlowInput]?: Partial<NavigationFlowInput[K]> };

/** An active renter whose data has all arrived. */
const activeRenter: NavigationFlowInput = {
  isUpgradeForced: false,
  isSessionRevoked: false,
  isSessionFailed: false,
  authentication: { isSettling: false, isSignedOut: false, hasPhone: true },
  oauth: { hasParams: false, isAuthorizeLink: false },
  session: { hasHydrated: true, hasUuid: true },
  product: {
    hasCategoryType: true,
    isSplitRent: true,
    isMoveIn: false,
    isProductTypeLoading: false,
    isLookupFailed: false,
    flow: ProductFlow.SPLIT_RENT,
    isFlowLoading: false,
  },
  account: {
    hasData: true,
    hasError: false,
    isFetched: true,
    isUserNotFound: false,
    isNotAvailable: false,
    hasFailedAfterInitialization: false,
    isInitializationFailed: false,
    isCfuEligibilityReady: true,
    hasOnlyOnePendingConnection: false,
  },
  onboarding: {
    needsOnboarding: false,
    hasData: true,
    hasBegun: true,
    status: { isLoading: false, isError: false },
    isDataLoading: false,
    isDownPaymentStatusFailed: false,
  },
  connection: {
    isLoading: false,
    isSignUpOver: false,
    isOfferDenied: false,
    isOfferUnderEvaluation: false,
    isCreditFrozen: false,
    isPendingOfferBlocked: false,
    hasPreviousComplete: false,
    hasPendingUpsold: false,
  },
  eligibility: {
    isLoading: false,
    isError: false,
    isChecked: false,
    isIneligible: false,
    isOnlyOneProductAllowed: false,
  },
  moveInLoan: { isLoading: false, isError: false, isLoanUser: false },
  landlord: { isReapplying: false, hasKycFailure: false, isLoading: false },
  isMultiBillAccountLoading: false,
  flags: {
    moveIn: false,
    moveInFrozenCreditCheck: false,
    stepUpToSplitRent: false,
    onboardingFoundation: false,
  },
  embed: { isEmbed: false, isAssociationFailed: false, isPending: false },
};

/**
 * Applies the changes from left to right, so a later one adds to an earlier one or overrides it.
 * With `newUser` followed by `{ account: { isInitializationFailed: true } }`, the account keeps
 * `hasData: false` from the first and gains the failure from the second.
 */
function decide(...changes: Changes[]) {
  const input: Record<string, unknown> = { ...activeRenter };
  for (const [key, change] of changes.flatMap((each) => Object.entries(each))) {
    const current = input[key];
    // A group is replaced by a new object because the shallow copy above still shares its groups
    // with `activeRenter`; writing into one would leak into later cases. The merge is one level
    // deep, so `onboarding.status` is replaced whole and a row has to give both of its fields.
    input[key] = typeof current === 'object' ? { ...current, ...(change as object) } : change;
  }
  return decideNavigationFlow(input as unknown as NavigationFlowInput);
}

const signedOut: Changes = { authentication: { isSignedOut: true } };
/**
 * Alone this leads to RESUME_ONBOARDING, since the base has begun, has no denied or pending offer
 * and has no earlier completed product.
 */
const onboarding: Changes = { onboarding: { needsOnboarding: true } };
const bills: Changes = { product: { isSplitRent: false } };
/**
 * Alone this gives null: the base has a phone number, so `hasFailed` still expects the account to
 * be made, and the missing data then means waiting. A failed initialization, a failure after it or
 * a missing phone number turns the wait into ERROR.
 */
const newUser: Changes = {
  account: { hasData: false, hasError: true, isUserNotFound: true },
};
const F = NavigationFlow;

// Some rows depend on where a rule stands. A landlord's failed check is read only after users
// without onboarding have been sent HOME, so an active renter isn't affected by it. `hasBegun:
// false` returns ONBOARDING before the offer under evaluation is looked at. A loan holder whose
// products can't be looked up gets null instead of WAITLIST, because the category may be wrong.
// Frozen credit needs `hasPreviousComplete` here, as the base is not a move-in, and its flag must
// be on as well.
test.each<[string, NavigationFlow | null, Changes[]]>([
  ['an active renter is at home', F.HOME, []],
  [
    'a forced upgrade beats a revoked session',
    F.FORCE_UPGRADE,
    [{ isUpgradeForced: true, isSessionRevoked: true }],
  ],
  [
    'a revoked session beats being signed out',
    F.SESSION_REVOKED,
    [signedOut, { isSessionRevoked: true }],
  ],
  ['signing out has no answer yet', null, [signedOut, { authentication: { isSettling: true } }]],
  ['nobody signed in', F.AUTH, [signedOut]],

  [
    'an authorize link opens at once',
    F.OAUTH,
    [signedOut, { authentication: { isSettling: true }, oauth: { isAuthorizeLink: true } }],
  ],
  [
    'a stored request asks a stranger to sign in',
    F.AUTH,
    [signedOut, { oauth: { hasParams: true } }],
  ],
  [
    'a stored request waits for the session store',
    null,
    [{ oauth: { hasParams: true }, session: { hasHydrated: false } }],
  ],
  ['a stored request with a session', F.OAUTH, [{ oauth: { hasParams: true } }]],
  [
    'a stored request without a session',
    F.AUTH,
    [{ oauth: { hasParams: true }, session: { hasUuid: false } }],
  ],

  [
    'a session that could not be had',
    F.ERROR,
    [{ isSessionFailed: true, account: { isFetched: false } }],
  ],
  ['no product settled yet', null, [{ product: { hasCategoryType: false } }]],
  [
    'products that cannot be looked up',
    F.ERROR,
    [{ product: { hasCategoryType: false, isLookupFailed: true } }],
  ],
  ['the account on its way', null, [{ account: { isFetched: false } }]],
  ['a new user whose account is being made', null, [newUser]],
  [
    'a new user whose account could not be made',
    F.ERROR,
    [newUser, { account: { isInitializationFailed: true } }],
  ],
  [
    'a new user whose account is still missing once made',
    F.ERROR,
    [newUser, { account: { hasFailedAfterInitialization: true } }],
  ],
  [
    'a new identity without a phone number',
    F.ERROR,
    [newUser, { authentication: { hasPhone: false } }],
  ],
  ['an account that fails', F.ERROR, [{ account: { hasData: false, hasError: true } }]],
  ['a move-in while it is switched off', F.NOT_AVAILABLE, [bills, { product: { isMoveIn: true } }]],
  ['bills while a move-in is switched off', F.HOME, [bills]],
  [
    'bills that the service refuses',
    F.NOT_AVAILABLE,
    [bills, { account: { hasData: false, hasError: true, isNotAvailable: true } }],
  ],
  ['a holder of a move-in loan', F.WAITLIST, [{ moveInLoan: { isLoanUser: true } }]],
  [
    'a holder of a move-in loan who also splits the rent',
    F.HOME,
    [{ moveInLoan: { isLoanUser: true }, connection: { isSignUpOver: true } }],
  ],
  [
    'a holder of a move-in loan whose product is not looked up yet',
    null,
    [{ moveInLoan: { isLoanUser: true }, product: { isLookupFailed: true } }],
  ],

  [
    'a move-in whose first payment is still being read',
    null,
    [{ onboarding: { status: { isLoading: true, isError: false } } }],
  ],
  [
    'the new onboarding',
    F.FLOWS_ONBOARDING,
    [onboarding, { flags: { onboardingFoundation: true } }],
  ],
  [
    'the new onboarding before its product is known',
    null,
    [onboarding, { flags: { onboardingFoundation: true }, product: { isFlowLoading: true } }],
  ],
  ['onboarding without its steps', F.ERROR, [onboarding, { onboarding: { hasData: false } }]],
  ['a denied offer', F.DENIED, [onboarding, { connection: { isOfferDenied: true } }]],
  ['a denied reapplication', F.DENIED_REAPPLY, [{ connection: { isPendingOfferBlocked: true } }]],
  [
    'a reapplication that waits for the landlord',
    F.P2P_REAPPLY_PROPERTY_CONFIRMATION,
    [{ landlord: { isReapplying: true } }],
  ],
  [
    'a first application that waits for the landlord',
    F.HOME,
    [{ landlord: { isReapplying: true }, account: { hasOnlyOnePendingConnection: true } }],
  ],
  [
    'a landlord who failed the check',
    F.P2P_NOT_AVAILABLE,
    [onboarding, { landlord: { hasKycFailure: true } }],
  ],
  [
    'an active renter whose landlord failed the check',
    F.HOME,
    [{ landlord: { hasKycFailure: true } }],
  ],
  [
    'a second product that is not allowed',
    F.FEATURE_NOT_AVAILABLE,
    [
      bills,
      onboarding,
      { eligibility: { isChecked: true, isIneligible: true, isOnlyOneProductAllowed: true } },
    ],
  ],
  [
    'an ineligible user',
    F.NOT_ELIGIBLE,
    [bills, onboarding, { eligibility: { isChecked: true, isIneligible: true } }],
  ],
  [
    'frozen credit',
    F.FROZEN_CREDIT,
    [
      onboarding,
      {
        connection: { hasPreviousComplete: true, isCreditFrozen: true },
        flags: { moveInFrozenCreditCheck: true },
      },
    ],
  ],
  [
    'nothing begun, even under evaluation',
    F.ONBOARDING,
    [onboarding, { onboarding: { hasBegun: false }, connection: { isOfferUnderEvaluation: true } }],
  ],
  [
    'an offer under evaluation',
    F.VERIFICATION,
    [onboarding, { connection: { isOfferUnderEvaluation: true } }],
  ],
  [
    'a step up after a completed product',
    F.PREVIOUS_BILLER_CHECK,
    [onboarding, { connection: { hasPreviousComplete: true }, flags: { stepUpToSplitRent: true } }],
  ],
  ['an application begun earlier', F.RESUME_ONBOARDING, [onboarding]],
])('%s: %s', (_, flow, changes) => {
  // The title uses the first two values of a row, the description and the expected flow. `toBe`
  // tells null from undefined, so a row that expects to wait fails if the decision returns
  // nothing.
  expect(decide(...changes)).toBe(flow);
});
