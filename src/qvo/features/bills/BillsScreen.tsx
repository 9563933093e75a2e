/*
 * Decides what the bills tab shows. The outer component wraps the content in the utilities home,
 * and the inner one starts the onboarding cleanup, reads the account, and then either redirects to
 * home or renders a page picked by the feature flag.
 */
import { useEffect } from 'react';

import { InHomeOf } from '@qvo/navigation/InHomeOf';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

import { MultiBillPage } from './page/MultiBillPage';
import { SingleBillPage } from './page/SingleBillPage';

function Bills() {
  const isPhaseOne = useFeatureFlag(LaunchDarklyFeatureFlag.ControlCenterMultiBillPhase1);
  const { cleanup } = useCleanupBillsOnboarding();
  // The way into the first bill's sign-up says nothing about the next bill.
  useEffect(() => void cleanup(), [cleanup]);

  // The redirect needs both values. A user who is no bills customer but has no multi-bill
  // connection either still gets a page.
  const { isBillsCustomer, hasMultiBillProductConnection } = useMultiBillAccount();
  // Another product is home, and the tabs no longer show this one.
  if (hasMultiBillProductConnection && !isBillsCustomer) return <Redirect href={Screens.HOME} />;

  return isPhaseOne ? <MultiBillPage /> : <SingleBillPage />;
}

export const BillsScreen = () => (
  <InHomeOf products={[ProductConnectionCategoryType.UTILITIES]}>
    <Bills />
  </InHomeOf>
);
