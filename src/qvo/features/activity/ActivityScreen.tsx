/*
 * Chooses the activity list by kind of account; a falsy `isBillsCustomer` leads to the rent list.
 */
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';

import { MultiBillActivity } from './lists/MultiBillActivity';
import { RentActivity } from './lists/RentActivity';

export function ActivityScreen() {
  const { isBillsCustomer } = useMultiBillAccount();
  return isBillsCustomer ? <MultiBillActivity /> : <RentActivity />;
}
