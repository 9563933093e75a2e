import { useEffect, useMemo } from 'react';

import { useSetBillerTypeAnalytics } from '@qvo/analytics/useSetBillerTypeAnalytics';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { getLogger } from '@qvo/utils/logger';

import {
  correctCategoryOverride,
  decideCategoryType,
  decideProductType,
  type AccountProducts,
} from './decideProduct';
import { useLazyGetOffer, useLazyGetPaymentStatus } from './lazyLookups';
import { useProduct } from './ProductProvider';
import { useOwnOverrides } from './useOwnOverrides';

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

  // Reading the flag tells the flag service that this user has met it.
  useExperimentation().isFeatureFlagEnabled(AmplitudeFeatureFlag.StepUpToSplitRent);

  useEffect(() => {
    if (!userId) setIsCategoryTypeSettled(false);
  }, [userId, setIsCategoryTypeSettled]);

  const getOffer = useLazyGetOffer();
  const getPaymentStatus = useLazyGetPaymentStatus();

  useEffect(() => {
    if (isLoading || initializing) return undefined;

    const determineCategoryType = async () => {
      if (isCategoryTypeOverrideLoading) return undefined;
      if (categoryTypeOverride) {
        const corrected = correctCategoryOverride(categoryTypeOverride, account);
        if (corrected !== categoryTypeOverride) await setCategoryTypeOverride(corrected);
        return corrected;
      }
      return userId ? decideCategoryType(account, { getOffer, getPaymentStatus }) : undefined;
    };
    const determineProductType = () => {
      if (isProductTypeOverrideLoading || !userId) return undefined;
      return productTypeOverride ?? decideProductType(account);
    };

    let isOvertaken = false;
    const settle = async () => {
      const decidedProductType = determineProductType();
      const decidedCategoryType = await determineCategoryType();
      // The lookups take a while: by now the account or even the user may be another.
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
    productTypeOverride,
    setCategoryType,
    setCategoryTypeOverride,
    setIsCategoryTypeSettled,
    setProductType,
    userId,
  ]);

  return null;
}
