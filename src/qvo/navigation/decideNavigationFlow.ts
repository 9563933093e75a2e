import { getLogger } from '@qvo/utils/logger';

import { NavigationFlow, type ProductFlow } from './types';

const logger = getLogger('useForcedNavigationFlowInternal');

/** The query state that the decision needs; loading means the first fetch is in flight. */
interface QueryState {
  isLoading: boolean;
  isError: boolean;
}

/** The inputs that can decide the flow before the account has loaded. */
export interface PreAccountInput {
  isUpgradeForced: boolean;
  isSessionRevoked: boolean;

  authentication: { isSettling: boolean; isSignedOut: boolean; hasPhone: boolean };
  oauth: { hasParams: boolean; isAuthorizeLink: boolean };
  session: { hasHydrated: boolean; hasUuid: boolean };
}

export interface NavigationFlowInput extends PreAccountInput {
  /** The session request failed for good, and neither a session nor a step-up is stored. */
  isSessionFailed: boolean;

  product: {
    hasCategoryType: boolean;
    isSplitRent: boolean;
    isMoveIn: boolean;
    isProductTypeLoading: boolean;
    /** The category may be wrong until the user's products can be looked up. */
    isLookupFailed: boolean;
    flow: ProductFlow | undefined;
    isFlowLoading: boolean;
  };

  account: {
    hasData: boolean;
    hasError: boolean;
    isFetched: boolean;
    isUserNotFound: boolean;
    isNotAvailable: boolean;
    /** The account request still fails after the account was created. */
    hasFailedAfterInitialization: boolean;
    isInitializationFailed: boolean;
    isCfuEligibilityReady: boolean;
    hasOnlyOnePendingConnection: boolean;
  };

  onboarding: {
    needsOnboarding: boolean;
    hasData: boolean;
    hasBegun: boolean;
    status: QueryState;
    isDataLoading: boolean;
    isDownPaymentStatusFailed: boolean;
  };

  connection: {
    isLoading: boolean;
    /** The product is in use or has ended, and not only begun. */
    isSignUpOver: boolean;
    isOfferDenied: boolean;
    isOfferUnderEvaluation: boolean;
    isCreditFrozen: boolean;
    isPendingOfferBlocked: boolean;
    hasPreviousComplete: boolean;
    hasPendingUpsold: boolean;
  };

  eligibility: QueryState & {
    isChecked: boolean;
    isIneligible: boolean;
    isOnlyOneProductAllowed: boolean;
  };
  moveInLoan: QueryState & { isLoanUser: boolean };
  landlord: { isReapplying: boolean; hasKycFailure: boolean; isLoading: boolean };
  isMultiBillAccountLoading: boolean;

  flags: {
    moveIn: boolean;
    moveInFrozenCreditCheck: boolean;
    stepUpToSplitRent: boolean;
    onboardingFoundation: boolean;
  };
  embed: { isEmbed: boolean; isAssociationFailed: boolean; isPending: boolean };
}

/** The first rules of the decision; undefined means that it depends on the customer. */
export function decidePreAccountFlow(input: PreAccountInput): NavigationFlow | null | undefined {
  const { authentication, oauth, session } = input;
  const isOAuthPending = oauth.hasParams || oauth.isAuthorizeLink;

  if (input.isUpgradeForced) return NavigationFlow.FORCE_UPGRADE;
  if (input.isSessionRevoked) return NavigationFlow.SESSION_REVOKED;
  if (authentication.isSettling && !isOAuthPending) return null;
  if (oauth.isAuthorizeLink && !oauth.hasParams) return NavigationFlow.OAUTH;
  if (isOAuthPending) {
    if (authentication.isSignedOut) return NavigationFlow.AUTH;
    if (!session.hasHydrated) return null;
    return session.hasUuid ? NavigationFlow.OAUTH : NavigationFlow.AUTH;
  }
  return authentication.isSignedOut ? NavigationFlow.AUTH : undefined;
}

/**
 * Picks the area of the app that the user belongs in. The first matching rule wins; null means an
 * input is still loading.
 */
export function decideNavigationFlow(input: NavigationFlowInput): NavigationFlow | null {
  const { product, account, connection, flags } = input;
  const { needsOnboarding } = input.onboarding;

  const preAccountFlow = decidePreAccountFlow(input);
  if (preAccountFlow !== undefined) return preAccountFlow;

  if (input.isSessionFailed || account.isInitializationFailed) return NavigationFlow.ERROR;
  if (!product.hasCategoryType) return product.isLookupFailed ? NavigationFlow.ERROR : null;
  if (!account.isFetched) return null;
  if (account.isUserNotFound && !account.isCfuEligibilityReady) return null;
  if ((!product.isSplitRent && account.isNotAvailable) || (product.isMoveIn && !flags.moveIn)) {
    return NavigationFlow.NOT_AVAILABLE;
  }
  if (hasFailed(input)) return NavigationFlow.ERROR;

  if (!product.isMoveIn) {
    if (input.moveInLoan.isLoading) return null;
    // A renter keeps their home next to the loan, even when the rent is suspended or canceled.
    if (input.moveInLoan.isLoanUser && !connection.isSignUpOver) {
      return product.isLookupFailed ? null : NavigationFlow.WAITLIST;
    }
  }
  if (
    input.onboarding.status.isLoading ||
    (needsOnboarding && input.onboarding.isDataLoading) ||
    connection.isLoading ||
    product.isProductTypeLoading ||
    !account.hasData
  ) {
    return null;
  }
  if (needsOnboarding && !input.onboarding.hasData) {
    logger.error('Onboarding data is undefined.');
    return NavigationFlow.ERROR;
  }

  if (
    flags.onboardingFoundation &&
    product.isSplitRent &&
    !input.embed.isEmbed &&
    needsOnboarding
  ) {
    if (product.isFlowLoading) return null;
    if (product.flow) return NavigationFlow.FLOWS_ONBOARDING;
  }
  if (needsOnboarding && connection.isOfferDenied) return NavigationFlow.DENIED;
  if (!needsOnboarding && connection.isPendingOfferBlocked) return NavigationFlow.DENIED_REAPPLY;
  if (input.landlord.isReapplying && !account.hasOnlyOnePendingConnection) {
    return NavigationFlow.P2P_REAPPLY_PROPERTY_CONFIRMATION;
  }
  if (!needsOnboarding) return input.isMultiBillAccountLoading ? null : NavigationFlow.HOME;
  if (input.landlord.hasKycFailure) return NavigationFlow.P2P_NOT_AVAILABLE;

  return decideOnboardingFlow(input);
}

function hasFailed({
  product,
  account,
  onboarding,
  eligibility,
  moveInLoan,
  authentication,
}: NavigationFlowInput) {
  // Without a phone number the account can't be created, so the wait would never end.
  const canStillBeMade = account.isUserNotFound && authentication.hasPhone;
  return (
    (!account.hasData &&
      account.hasError &&
      (!canStillBeMade || account.hasFailedAfterInitialization)) ||
    (!onboarding.hasData && onboarding.status.isError) ||
    (!product.isSplitRent && (onboarding.isDownPaymentStatusFailed || eligibility.isError)) ||
    (!product.isMoveIn && moveInLoan.isError && !account.isUserNotFound)
  );
}

function decideOnboardingFlow(input: NavigationFlowInput): NavigationFlow | null {
  const { connection, eligibility, embed, flags, landlord, onboarding, product } = input;

  if (embed.isEmbed && embed.isAssociationFailed) return NavigationFlow.ERROR;
  if (embed.isEmbed && embed.isPending) return null;
  if (eligibility.isChecked) {
    if (eligibility.isLoading) return null;
    if (eligibility.isIneligible) {
      return eligibility.isOnlyOneProductAllowed
        ? NavigationFlow.FEATURE_NOT_AVAILABLE
        : NavigationFlow.NOT_ELIGIBLE;
    }
  }
  if (
    (product.isMoveIn || connection.hasPreviousComplete) &&
    flags.moveInFrozenCreditCheck &&
    connection.isCreditFrozen
  ) {
    return NavigationFlow.FROZEN_CREDIT;
  }
  if (!onboarding.hasBegun) return NavigationFlow.ONBOARDING;
  if (landlord.isLoading) return null;
  if (connection.isOfferUnderEvaluation) return NavigationFlow.VERIFICATION;
  if (flags.stepUpToSplitRent && connection.hasPreviousComplete && !connection.hasPendingUpsold) {
    return NavigationFlow.PREVIOUS_BILLER_CHECK;
  }
  return NavigationFlow.RESUME_ONBOARDING;
}
