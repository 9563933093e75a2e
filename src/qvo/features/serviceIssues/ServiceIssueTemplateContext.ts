import type { AnalyticsService } from '@qvo/analytics/types';
import type { SuspensionStatus } from '@qvo/features/verification/ivSuspensionRoute';
import type { ResponseOf } from '@qvo/providers/api/codegen/endpoints';
import type {
  BillStatusData,
  Customer,
  PaymentStatusFull,
  UnpaidMmf,
} from '@qvo/providers/api/codegen/models';
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';

/** What every service-issue row tests, and what its buttons act on. */
export interface ServiceIssueTemplateContext {
  billStatus?: BillStatusData;
  billPayConfiguration?: ResponseOf<'getBillPayConfiguration'>;
  /** The additional first payment's id when there is one, else the first payment's. */
  paymentId?: string;
  downPayment?: PaymentStatusFull;
  repayment?: PaymentStatusFull;
  /** The second payment of an earlier month that was declined. It falls due after its month. */
  earlierRepayment?: PaymentStatusFull;
  mmf?: PaymentStatusFull;
  payType?: BillStatusOrvaVozezarePayType;
  unconfirmedAddressId?: string;
  unconfirmedRentAmountId?: string;
  kycFailureExists?: boolean;
  relinkIssueType?: string;
  /** The last four digits of the default card. */
  defaultPaymentMethod?: string;
  failedDownPaymentCardMask?: string;
  isMakePaymentMMFEnabled?: boolean;
  categoryType?: ProductConnectionCategoryType;
  hasExtendedBpWindow?: boolean;
  eligibleForBPExtension?: boolean;
  openExtendedBpWindowModal?: () => void;
  pastDuePayments?: PaymentStatusFull[];
  pastDuePaymentAmount?: number;
  isGuidedServiceIssueFlow?: boolean;
  isMembershipReactivationRequired?: boolean;
  isMembershipOverdue?: boolean;
  shouldHandleMmfEnforcement?: boolean;
  unpaidMmfs?: UnpaidMmf[];
  openMmfDetailsModal?: (fees: UnpaidMmf[]) => void;
  customer?: Customer;
  ivSuspensionInstruction?: SuspensionStatus['instruction'];
  ivSuspensionVerificationId?: string;
  ivSuspensionTerminalStatus?: SuspensionStatus['terminalStatus'];
  ivSuspensionDeadline?: string;
  analytics?: AnalyticsService;
  /** Set for actions only: the key of the matched row. */
  variant?: string;
  /** Set for actions only: the pressed button's label in snake case. */
  ctaType?: string;
}
