/*
 * Gathers account, product, onboarding, eligibility, loan and embed state from many hooks and lets
 * `decideNavigationFlow` choose the flow from it. The inputs that need no account come from
 * `usePreAccountInput` and are passed in, so that a signed-out user can be judged without the
 * account requests. The smaller input hooks reduce query results to plain booleans. Several
 * requests wait for others: the account is created only after a not-found answer, and the
 * onboarding data, the eligibility check and the embed requests depend on the onboarding status. A
 * null decision may be covered by the previous flow while the product category stays the same.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { ENABLE_DEV_MENU } from '@qvo/config/environment';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { useOrvaVozezareCfuEligibility } from '@qvo/experimentation/eligibility/useOrvaVozezareCfuEligibility';
import { useEmbed } from '@qvo/providers/embed/EmbedProvider';
import { useEmbedAssociateToken } from '@qvo/providers/embed/useEmbedAssociateToken';
import { useEmbedGetPrefill } from '@qvo/providers/embed/useEmbedGetPrefill';
import useIsMoveInLoanUser from '@qvo/providers/api/hooks/useIsMoveInLoanUser';
import {
  useGetAccountOnboardingData,
  useGetProductEligibility,
  useInitializeAccount,
} from '@qvo/providers/api/codegen/account/account';
import { P2PConnectionStatusFlow } from '@qvo/providers/api/codegen/schemas/p2PConnectionStatusFlow';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ProductConnectionCreditDenialReason } from '@qvo/providers/api/codegen/schemas/productConnectionCreditDenialReason';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { ProductConnectionOfferStateLegacy } from '@qvo/providers/api/codegen/schemas/productConnectionOfferStateLegacy';
import { ProductConnectionProductType } from '@qvo/providers/api/codegen/schemas/productConnectionProductType';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { ProductEligibilityIneligibleReason } from '@qvo/providers/api/codegen/schemas/productEligibilityIneligibleReason';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import { usePendingP2PStatus } from '@qvo/providers/api/hooks/usePendingP2PStatus';
import usePendingUpsoldProductConnection from '@qvo/providers/api/hooks/usePendingUpsoldProductConnection';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useUnconfirmedChanges } from '@qvo/providers/api/hooks/useUnconfirmedChanges';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import { useSessionRevokedStore } from '@qvo/providers/authentication/useSessionRevokedStore';
import { isBill } from '@qvo/providers/product/decideProduct';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import {
  decideNavigationFlow,
  decidePreAccountFlow,
  type PreAccountInput,
  type NavigationFlowInput,
} from './decideNavigationFlow';
import { hasProgress } from './onboarding/steps';
import { useProductFlow } from './ProductFlowProvider';
import type { NavigationFlow } from './types';
import { useIsSessionFailed } from './useIsSessionFailed';

const NOT_AVAILABLE = 'G20004';

/** The inputs of the first rules, which are all there is for a signed-out user. */
export function usePreAccountInput(): PreAccountInput {
  const { isFeatureFlagEnabled } = useExperimentation();
  // Has no effect where the dev menu is enabled: `isUpgradeForced` is then false whatever the flag
  // says.
  const isUpgradeRequired = isFeatureFlagEnabled(AmplitudeFeatureFlag.ForceUpgradeRequired);
  return {
    isUpgradeForced: isUpgradeRequired && !ENABLE_DEV_MENU,
    isSessionRevoked: useSessionRevokedStore((state) => state.isSessionRevoked),
    ...useIdentityInput(),
  };
}

/** Decides the flow of a signed-in user. Only the provider calls it. */
export function useForcedNavigationFlowInternal(
  preAccount: PreAccountInput,
): NavigationFlow | null {
  const flags = useFlags();
  const { productFlow, isLoading: isFlowLoading } = useProductFlow();
  const { categoryType, productType, isProductTypeLoading, isLookupFailed } = useProduct();
  const isSplitRent = categoryType === ProductConnectionCategoryType.SPLIT_RENT;
  const isMoveIn = categoryType === ProductConnectionCategoryType.MOVE_IN;
  const isMultiBill = productType === ProductConnectionProductType.MULTI_BILL;

  const { accountData, ...account } = useAccountInput();
  const bills = accountData?.productConnections?.filter(isBill) ?? [];
  // The length check is needed because `every` is true for an empty list, and a user without bills
  // must still be able to onboard. Two canceled bills give true, a canceled and an active one give
  // false.
  const isAllCanceled =
    isMultiBill &&
    bills.length > 0 &&
    bills.every(({ status }) => status === ProductConnectionStatus.CANCELED);

  const status = useOnboardingStatus();
  // An unfinished sign-up or an unpaid down payment is enough, but neither counts for a multi-bill
  // user whose bills are all canceled.
  const needsOnboarding =
    (status.userNeedsToOnboard || status.userNeedsToPayDownpayment) && !isAllCanceled;
  // Waits for the status, because until then it is not known whether this user needs the data at
  // all.
  const onboardingData = useGetAccountOnboardingData({
    query: { enabled: status.isFetched && needsOnboarding },
  });

  // Asks about eligibility only during a sign-up with a known category other than split rent. With
  // `moveIn` on and `moveInV2` off, the check runs for the multi-bill product alone; with both on,
  // it runs for the other categories too.
  const isEligibilityChecked =
    status.userNeedsToOnboard &&
    Boolean(categoryType) &&
    !isSplitRent &&
    ((flags.moveIn && flags.moveInV2) || isMultiBill);
  // The decision gets three states from this that exclude each other. A ready answer wins over an
  // error, and without either it is still loading, so a late error does not undo an answer that is
  // already there.
  const moveInLoan = useIsMoveInLoanUser({ enabled: !isMoveIn });

  // Some hooks are called inside this literal, so it must be reached on every render and in the
  // same order. Don't put an early return above it; to save a request, pass a hook its enabling
  // argument, as `isEligibilityChecked` does.
  const flow = decideNavigationFlow({
    ...preAccount,
    isSessionFailed: useIsSessionFailed(),
    product: {
      hasCategoryType: Boolean(categoryType),
      isSplitRent,
      isMoveIn,
      isProductTypeLoading,
      isLookupFailed,
      flow: productFlow,
      isFlowLoading,
    },
    account,
    onboarding: {
      needsOnboarding,
      hasData: Boolean(status.data),
      hasBegun: hasProgress(status.data?.steps),
      status: { isLoading: status.isLoading, isError: status.isError },
      isDataLoading: onboardingData.isLoading,
      isDownPaymentStatusFailed: status.paymentStatus.isLoadingError,
    },
    ...useConnectionInput(),
    eligibility: useEligibilityInput(isEligibilityChecked),
    moveInLoan: {
      isLoading: !moveInLoan.isReady && !moveInLoan.isError,
      isError: !moveInLoan.isReady && moveInLoan.isError,
      isLoanUser: moveInLoan.isReady && moveInLoan.isMoveInLoanUser,
    },
    isMultiBillAccountLoading: useMultiBillAccount().isLoading,
    flags,
    embed: useEmbedInput(status.isFetched),
  });

  // The account only counts as not fetched before its first response and after a cache reset.
  const canHold = account.isFetched && decidePreAccountFlow(preAccount) === undefined;
  // An undefined scope switches the holding off and lets a null flow through. That way the
  // previous flow does not linger after a cache reset or once a rule that comes before the account
  // has an answer of its own.
  return useLastDecidedFlow(flow, canHold ? categoryType : undefined);
}

/**
 * A null flow unmounts every screen, so a request that starts after the decision keeps the last
 * flow until it has settled. A change of `scope` starts over.
 */
function useLastDecidedFlow(flow: NavigationFlow | null, scope: string | undefined) {
  const [last, setLast] = useState({ flow, scope });
  // HOME followed by null in the same category stays HOME. If the category changes from MOVE_IN to
  // UTILITIES in the render that brings the null, the stored scope is still MOVE_IN, so the result
  // is null.
  const current = flow ?? (scope && scope === last.scope ? last.flow : null);
  // Setting state while rendering makes React repeat this render before it goes on to the
  // children. The comparison ends the repetition: afterwards the stored flow and scope equal the
  // current ones.
  if (current !== last.flow || scope !== last.scope) setLast({ flow: current, scope });
  return current;
}

/** Read on every render: the user's own flags arrive after those of the device. */
function useFlags() {
  const { isFeatureFlagEnabled: isOn } = useExperimentation();
  return {
    moveIn: isOn(AmplitudeFeatureFlag.MoveIn),
    moveInV2: isOn(AmplitudeFeatureFlag.MoveInV2),
    moveInFrozenCreditCheck: isOn(AmplitudeFeatureFlag.MoveInFrozenCreditCheck),
    stepUpToSplitRent: isOn(AmplitudeFeatureFlag.StepUpToSplitRent),
    onboardingFoundation: isOn(AmplitudeFeatureFlag.OnboardingFoundation),
  };
}

/**
 * Signing out counts as settling, just as starting up does. A user object alone does not mean
 * signed in: while a phone attempt is open, `isSignedOut` stays true.
 */
function useIdentityInput(): Pick<PreAccountInput, 'authentication' | 'oauth' | 'session'> {
  const { initializing, isLoggingOut, user, phoneAuthAttempt } = useAuthentication();
  const { params, intentFromUrl } = useOAuthParams();
  return {
    authentication: {
      isSettling: Boolean(initializing || isLoggingOut),
      // The sign-in screens have more steps after the code is confirmed.
      isSignedOut: !user || Boolean(phoneAuthAttempt),
      hasPhone: Boolean(user?.phone),
    },
    oauth: { hasParams: Boolean(params), isAuthorizeLink: intentFromUrl },
    session: {
      hasHydrated: useSessionUuidStore((state) => state.hasHydrated),
      hasUuid: useSessionUuidStore((state) => Boolean(state.sessionUuid)),
    },
  };
}

/** Reads the account, and creates it for a user the server does not know yet. */
function useAccountInput() {
  const queryClient = useQueryClient();
  const phoneNumber = useAuthentication().user?.phone ?? undefined;
  const account = useAccount();
  const { accountData, isFetched, errorUpdatedAt, queryKey } = account;
  // A failed refetch changes nothing while the account is cached.
  const error = accountData ? null : account.error;
  // Cached data rules this out as well, so a not-found answer to a later refetch cannot start the
  // creation below.
  const isUserNotFoundError = !accountData && account.isUserNotFoundError;

  // This query has a side effect on the server, so the automatic refetches are off and a success
  // never goes stale. Without retries, a failure shows up at once as `isInitializationFailed`. It
  // needs a phone number and stays disabled for a user who has none.
  const initialization = useInitializeAccount(
    { phoneNumber },
    {
      query: {
        enabled: isUserNotFoundError && Boolean(phoneNumber),
        staleTime: Infinity,
        refetchOnReconnect: false,
        refetchOnMount: false,
        refetchOnWindowFocus: false,
        retry: false,
      },
    },
  );
  const { isSuccess: isInitialized } = initialization;
  // Last step of the creation: the account query still holds its not-found error, and nothing else
  // here would make it ask again.
  useEffect(() => {
    // The key changes with the category, and an account that is already loaded must stay.
    if (!isInitialized || queryClient.getQueryData(queryKey)) return;
    // Clears the old error and fetches again if the query is in use. `exact` spares other queries
    // whose keys merely begin with this one.
    void queryClient.resetQueries({ queryKey, exact: true });
  }, [isInitialized, queryClient, queryKey]);

  // Empty until the account has loaded, so `hasOnlyOnePendingConnection` is false until then.
  const connections = accountData?.productConnections ?? [];
  // The two timestamps tell the expected not-found error from a new one. If the creation succeeded
  // at 1500, an error from 1000 is the one that led to it, while an error from 2000 means that the
  // account failed to load even after it was created.
  return {
    accountData,
    hasData: Boolean(accountData),
    hasError: Boolean(error),
    isFetched,
    isUserNotFound: isUserNotFoundError,
    isNotAvailable: error instanceof OrvaError && error.code === NOT_AVAILABLE,
    hasFailedAfterInitialization: isInitialized && errorUpdatedAt > initialization.dataUpdatedAt,
    isInitializationFailed: initialization.isError,
    isCfuEligibilityReady: useOrvaVozezareCfuEligibility({ isNewUser: isUserNotFoundError })
      .isReady,
    hasOnlyOnePendingConnection:
      connections.length === 1 && connections[0]?.status === ProductConnectionStatus.PENDING,
  };
}

/**
 * A missing connection does not count as a finished sign-up, hence the `Boolean(current)` check
 * before the status is compared. An offer is under evaluation only if the current and the legacy
 * state both say so.
 */
function useConnectionInput(): Pick<NavigationFlowInput, 'connection' | 'landlord'> {
  const { productConnection: current, isLoading } = useProductConnection();
  const { productConnection: pending } = useProductConnection(ProductConnectionStatus.PENDING);
  // An error ends the loading state too, so a failed request does not keep the decision waiting;
  // `hasKycFailure` is true only with a ready answer.
  const changes = useUnconfirmedChanges();
  const { p2pConnectionStatus: landlord } = usePendingP2PStatus();

  return {
    connection: {
      isLoading,
      isSignUpOver: Boolean(current) && current?.status !== ProductConnectionStatus.PENDING,
      isOfferDenied: current?.offerState === ProductConnectionOfferState.DENIED,
      isOfferUnderEvaluation:
        current?.offerState === ProductConnectionOfferState.PENDING &&
        current.offerStateLegacy === ProductConnectionOfferStateLegacy.PENDINGEVALUATE,
      isCreditFrozen: current?.creditDenialReason === ProductConnectionCreditDenialReason.FROZEN,
      isPendingOfferBlocked: Boolean(pending?.isOfferBlockingDenial),
      hasPreviousComplete: Boolean(usePreviousCompleteProductConnection()),
      hasPendingUpsold: Boolean(usePendingUpsoldProductConnection()),
    },
    landlord: {
      isReapplying: Boolean(landlord?.step) && landlord?.flow === P2PConnectionStatusFlow.REAPPLY,
      hasKycFailure: changes.isReady && Boolean(changes.kycFailure?.id),
      isLoading: !changes.isReady && !changes.isError,
    },
  };
}

function useEligibilityInput(isChecked: boolean): NavigationFlowInput['eligibility'] {
  const { categoryType } = useProduct();
  // `isLoadingError` covers a failed first load only. When a refetch fails, the earlier answer
  // stays in use.
  const { data, isLoading, isLoadingError } = useGetProductEligibility(
    { categoryType },
    { query: { enabled: isChecked } },
  );
  // Without an answer `data?.eligible` is undefined, not false, so a pending or failed check is
  // never taken for a refusal.
  return {
    isChecked,
    isLoading,
    isError: isLoadingError,
    isIneligible: data?.eligible === false,
    isOnlyOneProductAllowed:
      data?.ineligibleReason === ProductEligibilityIneligibleReason.ONLY_ONE_PRODUCT_ALLOWED,
  };
}

/**
 * The steps run in order: onboarding status, token association, prefill. The prefill hook gets
 * true only after an association that settled without an error, and a failed association is
 * reported in a field of its own, apart from `isPending`.
 */
function useEmbedInput(isOnboardingStatusFetched: boolean): NavigationFlowInput['embed'] {
  const { isEmbed } = useEmbed();
  const association = useEmbedAssociateToken(isOnboardingStatusFetched);
  const isAssociated = association.isSettled && !association.isError;
  const prefill = useEmbedGetPrefill(isOnboardingStatusFetched && isAssociated);
  return {
    isEmbed,
    isAssociationFailed: association.isError,
    isPending: !prefill.isFetched || !association.isSettled,
  };
}
