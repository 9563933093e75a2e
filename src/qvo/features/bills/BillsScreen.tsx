import { LaunchDarklyFeatureFlag, useFeatureFlag } from '@qvo/experimentation';

import { MultiBillPage } from './page/MultiBillPage';
import { SingleBillPage } from './page/SingleBillPage';

export function BillsScreen() {
  const isPhaseOne = useFeatureFlag(LaunchDarklyFeatureFlag.ControlCenterMultiBillPhase1);
  return isPhaseOne ? <MultiBillPage /> : <SingleBillPage />;
}
