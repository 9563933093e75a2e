import type { AccountData, MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

import { isBillSubmitted } from './isSubmitted';

const { DELINQUENT, SUSPENDED } = ProductConnectionStatus;

/** Any suspended product ends the payment of all household bills, except for one on its way. */
export const isBillStopped = (bill: MultiBillStatus, account: AccountData | undefined) =>
  !isBillSubmitted(bill) &&
  Boolean(
    account?.productConnections?.some(
      ({ status }) => status === SUSPENDED || status === DELINQUENT,
    ),
  );
