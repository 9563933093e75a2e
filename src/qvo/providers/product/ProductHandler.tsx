import { useEffect, useMemo } from 'react';

import { useSetBillerTypeAnalytics } from '@qvo/analytics/useSetBillerTypeAnalytics';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useCategoryTypeStore } from '@qvo/stores/useCategoryTypeStore';
import { getLogger } from '@qvo/utils/logger';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import {
  correctCategoryOverride,
  decideCategoryType,
  decideProductType,
  type AccountProducts,
} from './decideProduct';
import { useLazyGetOffer, useLazyGetPaymentStatus } from './lazyLookups';
import { useProduct } from './ProductProvider';
import { useOwnOverrides } from './useOwnOverrides';
import { usePrefetchBillCategory } from './usePrefetchBillCategory';

const logger = getLogger('ProductHandler');

/** Decides which product the user is in, whenever the account or a flow's override changes. */
export function ProductHandler() {
  const {
    setCategoryType,
    setProductType,
    setIsCategoryTypeSettled,
    setCategoryTypeOverride,
    isCategoryTypeOverrideLoading,
    isProductTypeOverrideLoading,
  } = useProduct();
  const { initializing, user } = useAuthentication();
  const userId = user?.id;
  const { categoryTypeOverride, productTypeOverride } = useOwnOverrides(userId);

  const enabled = Boolean(userId) && !isCategoryTypeOverrideLoading && !categoryTypeOverride;
  const { accountData, isLoading, billerType } = useAccount({ enabled });
  const { hasMultiBillProductConnection, categoryType } = useMultiBillAccount({ enabled });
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
    if (!userId) setIsCategoryTypeSettled(false);
  }, [userId, setIsCategoryTypeSettled]);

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
    const determineCategoryType = async () => {
      if (isCategoryTypeOverrideLoading) return undefined;
      if (categoryTypeOverride) {
        const corrected = correctCategoryOverride(categoryTypeOverride, account);
        if (!(await prepareSwitch(corrected))) return undefined;
        if (corrected !== categoryTypeOverride) await setCategoryTypeOverride(corrected);
        return corrected;
      }
      return userId ? decideCategoryType(account, { getOffer, getPaymentStatus }) : undefined;
    };
    const determineProductType = () => {
      if (isProductTypeOverrideLoading || !userId) return undefined;
      return productTypeOverride ?? decideProductType(account);
    };

    const settle = async () => {
      const decidedProductType = determineProductType();
      const decidedCategoryType = await determineCategoryType();
      // The lookups take a while: by now the account or even the user may have changed.
      if (isOvertaken) return;
      if (decidedCategoryType) {
        logger.info(`Determined category type ${decidedCategoryType}`);
        setCategoryType(decidedCategoryType);
        setIsCategoryTypeSettled(true);
      }
      if (decidedProductType) {
        logger.info(`Determined product type ${decidedProductType}`);
        setProductType(decidedProductType);
      }
    };
    void settle();
    return () => {
      isOvertaken = true;
    };
  }, [
    account,
    categoryTypeOverride,
    getOffer,
    getPaymentStatus,
    initializing,
    isCategoryTypeOverrideLoading,
    isLoading,
    isProductTypeOverrideLoading,
    prefetchBillCategory,
    productTypeOverride,
    setCategoryType,
    setCategoryTypeOverride,
    setIsCategoryTypeSettled,
    setProductType,
    userId,
  ]);

  return null;
}
