import { useEffect, useEffectEvent, useMemo } from 'react';

import { useSetBillerTypeAnalytics } from '@qvo/analytics/useSetBillerTypeAnalytics';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { isAnswer, untilNextTry } from '@qvo/providers/api/failedReads';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { getLogger } from '@qvo/utils/logger';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import {
  correctStarted,
  decideCategoryType,
  hasMovedOnFromBills,
  type AccountProducts,
} from './decideProduct';
import { useLazyGetOffer, useLazyGetPaymentStatus } from './lazyLookups';
import { useProduct } from './ProductProvider';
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
    if (product.started) setStarted(started && { categoryType: started, userId });
  });
  useEffect(() => {
    if (userId && !isStartedLoading) claimStarted();
  }, [userId, isStartedLoading]);

  const enabled = Boolean(userId) && !isStartedLoading && !started;
  const { accountData, isLoading, billerType, error } = useAccount({ enabled });
  const { hasMultiBillProductConnection, categoryType } = useMultiBillAccount({ enabled });
  const isAccountKnown = Boolean(accountData) || isAnswer(error);
  const connections = accountData?.productConnections;
  const account = useMemo<AccountProducts>(
    () => ({
      connections: connections ?? [],
      hasMultiBillConnection: hasMultiBillProductConnection,
      multiBillCategoryType: categoryType,
    }),
    [connections, hasMultiBillProductConnection, categoryType],
  );
  useSetBillerTypeAnalytics(billerType);

  // Reading the flag logs an exposure for this user.
  useExperimentation().isFeatureFlagEnabled(AmplitudeFeatureFlag.StepUpToSplitRent);

  useEffect(() => {
    if (userId) return;
    setIsCategoryTypeSettled(false);
    setIsLookupFailed(false);
  }, [userId, setIsCategoryTypeSettled, setIsLookupFailed]);

  const getOffer = useLazyGetOffer();
  const getPaymentStatus = useLazyGetPaymentStatus();
  const prefetchBillCategory = usePrefetchBillCategory();

  useEffect(() => {
    if (isLoading || initializing) return undefined;

    let isOvertaken = false;

    /** False when the switch has to wait for the next decision. */
    const prepareSwitch = async (next: ProductConnectionCategoryType) => {
      const current = useCategoryTypeStore.getState().categoryType;
      const isBetweenBills = next !== current && [current, next].every(isMultiBillCategoryType);
      if (!isBetweenBills || account.connections.length === 0) return true;
      try {
        await prefetchBillCategory(next);
        return !isOvertaken;
      } catch (error) {
        logger.warn(`Staying in ${current}: ${next} could not be loaded`, undefined, error);
        return false;
      }
    };
    /** Looks up again after a failure, until there is an answer or a newer decision. */
    const decideOwnCategoryType = async () => {
      for (let failures = 0; !isOvertaken;) {
        try {
          return await decideCategoryType(account, { getOffer, getPaymentStatus });
        } catch {
          if (isOvertaken) break;
          setIsLookupFailed(true);
          // The sign-in goes on without the category.
          setIsCategoryTypeSettled(true);
          await untilNextTry(++failures);
        }
      }
      return undefined;
    };
    const determineCategoryType = async () => {
      if (isStartedLoading) return undefined;
      // Bills that were removed cannot be started again next to another product.
      const isRefused =
        isMultiBillCategoryType(started) && hasMovedOnFromBills(account.connections);
      if (started && !isRefused) {
        const corrected = correctStarted(started, account);
        return (await prepareSwitch(corrected)) ? corrected : undefined;
      }
      if (!userId) return undefined;
      // Without an account, what an earlier decision stored is still the best answer.
      const former = useCategoryTypeStore.getState().categoryType;
      return isAccountKnown || !former ? decideOwnCategoryType() : former;
    };

    const settle = async () => {
      const decided = await determineCategoryType();
      // The lookups take a while: by now the account or even the user may have changed.
      if (isOvertaken || !decided) return;
      logger.info(`Determined category type ${decided}`);
      if (started && decided !== started) setStarted({ categoryType: decided, userId });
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
    initializing,
    isAccountKnown,
    isLoading,
    isStartedLoading,
    prefetchBillCategory,
    setCategoryType,
    setIsCategoryTypeSettled,
    setIsLookupFailed,
    setStarted,
    started,
    userId,
  ]);

  return null;
}
