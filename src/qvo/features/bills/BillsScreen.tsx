import { useEffect } from 'react';

import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useCleanupBillsOnboarding } from '@qvo/providers/api/hooks/useCleanupBillsOnboarding';

import { MultiBillPage } from './page/MultiBillPage';
import { SingleBillPage } from './page/SingleBillPage';

export function BillsScreen() {
  const isPhaseOne = useFeatureFlag(LaunchDarklyFeatureFlag.ControlCenterMultiBillPhase1);
  const { cleanup } = useCleanupBillsOnboarding();
  // The way into the first bill's sign-up says nothing about the next bill.
  useEffect(() => void cleanup(), [cleanup]);

  return isPhaseOne ? <MultiBillPage /> : <SingleBillPage />;
}
