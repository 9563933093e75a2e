import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

import { MultiBillActivity } from './lists/MultiBillActivity';
import { RentActivity } from './lists/RentActivity';

export function ActivityScreen() {
  const { hasMultiBillProductConnection } = useMultiBillAccount();
  return hasMultiBillProductConnection ? <MultiBillActivity /> : <RentActivity />;
}
