import type { BillStatusBillStatus } from '@qvo/providers/api/codegen/schemas/billStatusBillStatus';
import type { EmbedEligibilityFailureCode } from '@qvo/providers/api/codegen/schemas/embedEligibilityFailureCode';
import type { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';

/** From a server state to the text namespace of the page that blocks it. */
type ContentMap<State extends string> = Partial<Record<State, string>>;

/** RELINK_PROPERTY has no row: it starts the relink journey. */
export const EligibilityContentMap: ContentMap<EmbedEligibilityFailureCode> = {
  BALANCE_TOO_HIGH: 'partnerBillError',
  BALANCE_TOO_LOW: 'partnerBillError',
  INVALID_BALANCE: 'partnerBillError',
  BP_WINDOW: 'partnerEarlyError',
  UNKNOWN: 'partnerEligibilityError',
  INVALID_PRODUCT: 'partnerEligibilityError',
};

/** SCHEDULED has no row: it starts the payment journey. */
export const BillStatusContentMap: ContentMap<BillStatusBillStatus> = {
  COMPLETE: 'partnerInProgressSuccess',
  PROCESSING: 'partnerInProgressSuccess',
  NOT_COVERED: 'partnerEligibilityError',
  SERVICE_ISSUE: 'partnerBillError',
};

export const ProductStatusContentMap: ContentMap<ProductConnectionStatus> = {
  DELINQUENT: 'partnerEligibilityError',
  CANCELED: 'partnerEligibilityError',
  SUSPENDED: 'partnerEligibilityError',
};
