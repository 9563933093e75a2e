import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useSetBillerTypeAnalytics } from '@qvo/analytics/useSetBillerTypeAnalytics';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { getGetAccountQueryKey } from '@qvo/providers/api/codegen/account/account';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { isAnswer, untilNextTry } from '@qvo/providers/api/failedReads';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { getLogger } from '@qvo/utils/logger';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { decideCategoryType, decideStarted, hasHome, isInUse } from './decideProduct';
import { useLazyGetOffer, useLazyGetPaymentStatus } from './lazyLookups';
import { useProduct } from './ProductProvider';
import { useAccountProducts } from './useAccountProducts';
import { usePrefetchBillCategory } from './usePrefetchBillCategory';

const logger = getLogger('ProductHandler');

/** Decides which product the user is in, whenever the account changes or a product is started. */
export function ProductHandler() {
  const {
    setCategoryType,
    setIsCategoryTypeSettled,
    setIsLookupFailed,
    setStarted,
    isStartedLoading,
    ...product
  } = useProduct();
  const { initializing, user } = useAuthentication();
  const userId = user?.id;
  const isOwn = [undefined, userId].includes(product.started?.userId);
  const started = isOwn ? product.started?.categoryType : undefined;

  // The first to sign in owns what a visitor has started. For anybody else it ends.
  const claimStarted = useEffectEvent(() => {
    if (product.started) setStarted(started && { ...product.started, userId });
  });
  const correctStarted = useEffectEvent((categoryType: ProductConnectionCategoryType) =>
    setStarted({ ...product.started, categoryType, userId }),
  );
  useEffect(() => {
    if (userId && !isStartedLoading) claimStarted();
  }, [userId, isStartedLoading]);

  /** Whether what is started dates from before this start of the app. */
  const isRestored = useRef(true);

  const enabled = Boolean(userId) && !isStartedLoading && !started;
  const { account, isLoading, isKnown, hasAccount, hasFailed, billerType } =
    useAccountProducts(enabled);
  useSetBillerTypeAnalytics(billerType);

  // Reading the flag logs an exposure for this user.
  useExperimentation().isFeatureFlagEnabled(AmplitudeFeatureFlag.StepUpToSplitRent);

  useEffect(() => {
    if (userId) return;
    setIsCategoryTypeSettled(false);
    setIsLookupFailed(false);
  }, [userId, setIsCategoryTypeSettled, setIsLookupFailed]);

  const queryClient = useQueryClient();
  const getOffer = useLazyGetOffer();
  const getPaymentStatus = useLazyGetPaymentStatus();
  const prefetchBillCategory = usePrefetchBillCategory();

  useEffect(() => {
    if (isLoading || initializing) return undefined;

    let isOvertaken = false;

    const prepareSwitch = async (next: ProductConnectionCategoryType) => {
      const current = useCategoryTypeStore.getState().categoryType;
      const isBetweenBills = next !== current && [current, next].every(isMultiBillCategoryType);
      if (isBetweenBills && account.connections.length > 0) await prefetchBillCategory(next);
      return next;
    };
    const failLookup = () => {
      setIsLookupFailed(true);
      // The sign-in goes on without the category.
      setIsCategoryTypeSettled(true);
    };

    /** Tries again after a failure, until there is an answer or a newer decision. */
    const untilAnswered = async (decide: () => Promise<ProductConnectionCategoryType>) => {
      for (let failures = 0; !isOvertaken;) {
        try {
          return await decide();
        } catch (error) {
          if (isOvertaken || isAnswer(error)) break;
          failLookup();
          await untilNextTry(++failures);
        }
      }
      return undefined;
    };
    const determineCategoryType = async () => {
      if (isStartedLoading || (!started && !userId)) return undefined;
      // Until the account is read, what was started or decided earlier is still the best answer.
      const former = started ?? useCategoryTypeStore.getState().categoryType;
      if (former && !isKnown) return former;
      if (!isKnown && !hasAccount) {
        if (hasFailed) failLookup();
        // There is no session to read it with yet, and the sign-in has to go on to get one.
        else setIsCategoryTypeSettled(true);
        return undefined;
      }
      const wasRestored = isRestored.current;
      isRestored.current = false;
      if (!started) {
        return untilAnswered(() => decideCategoryType(account, { getOffer, getPaymentStatus }));
      }

      // A rent that has ended is only visited: the next start begins with what is in use.
      const isOver = wasRestored && !isInUse(started, account) && hasHome(started, account);
      const corrected = isOver ? undefined : decideStarted(started, account);
      // Without a started product, the effect runs again and the account decides.
      if (!corrected) setStarted(undefined);
      return corrected && untilAnswered(() => prepareSwitch(corrected));
    };

    const settle = async () => {
      const decided = await determineCategoryType();
      // The lookups take a while: by now the account or even the user may have changed.
      if (isOvertaken || !decided) return;
      logger.info(`Determined category type ${decided}`);
      if (started && decided !== started) correctStarted(decided);
      // Each product has its own copy of the account. An older one could lead back.
      if (decided !== useCategoryTypeStore.getState().categoryType) {
        queryClient.removeQueries({ queryKey: getGetAccountQueryKey({ categoryType: decided }) });
      }
      setCategoryType(decided);
      setIsCategoryTypeSettled(true);
      setIsLookupFailed(false);
    };
    void settle();
    return () => {
      isOvertaken = true;
    };
  }, [
    account,
    getOffer,
    getPaymentStatus,
    hasAccount,
    hasFailed,
    initializing,
    isKnown,
    isLoading,
    isStartedLoading,
    prefetchBillCategory,
    queryClient,
    setCategoryType,
    setIsCategoryTypeSettled,
    setIsLookupFailed,
    setStarted,
    started,
    userId,
  ]);

  return null;
}
