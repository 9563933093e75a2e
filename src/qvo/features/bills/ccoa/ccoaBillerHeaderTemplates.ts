/*
 * Picks the status label and colour for a bill from a table of conditions. getBillerHeaderStatus
 * reduces the bill and its two payments to a small context, and matchTemplate tests that context
 * against the entries of ccoaBillerHeaderTemplates. The conditions can overlap: a complete bill
 * whose two payments are also complete meets both ALL_PAID and BILL_PAID. The outcome then rests
 * on how matchTemplate treats several matches, so take care when adding or reordering entries.
 */
import type { ColorPath } from '@qvo/design-system/theme/themeOptions';
import type { MultiBillStatus, PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { MultiBillStatusBillStatusGeneral } from '@qvo/providers/api/codegen/schemas/multiBillStatusBillStatusGeneral';
import { MultiBillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/multiBillStatusOrvaVozezarePayType';
import { PAYMENT_FAILURES } from '@qvo/utils/payments';
import { isRefunded } from '@qvo/utils/payments/isRefunded';
import {
  matchTemplate,
  type Template,
  type TemplateTable,
} from '@qvo/utils/templates/matchTemplate';
import { isSettlementRejected } from '@qvo/features/serviceIssues/SETTLEMENT_REJECTED_CODES';

import { isBillComplete, isBillOpen, isComplete } from './cardState';

interface CCOABillerHeaderContext {
  billStatus: MultiBillStatus;
  isAllPaid: boolean;
  hasPaymentFailure: boolean;
  isVirtualCard: boolean;
}

export interface HeaderStatus {
  /** In the `multiBill` namespace. */
  statusLabelKey: string;
  statusColor: ColorPath;
}

/**
 * Shared by the rejected and the unpaid entry, so a change here alters both.
 */
export const ESTIMATE_STATUS: HeaderStatus = {
  statusLabelKey: 'ccOaBillerHeader.estimate',
  statusColor: 'tokens.text.subdued',
};

const isSubmitted = ({ billStatusGeneral }: MultiBillStatus) =>
  billStatusGeneral === MultiBillStatusBillStatusGeneral.SUBMITTED;

export const ccoaBillerHeaderTemplates: TemplateTable<
  Template<CCOABillerHeaderContext> & HeaderStatus
> = {
  ALL_PAID: {
    matches: ({ isAllPaid }) => isAllPaid,
    statusLabelKey: 'ccOaBillerHeader.paid',
    statusColor: 'tokens.text.success',
  },
  SETTLEMENT_REJECTED: {
    matches: ({ billStatus }) => isSettlementRejected(billStatus),
    ...ESTIMATE_STATUS,
  },
  PAYMENT_FAILURE: {
    // Either source is enough: the caller's own flag or a failure code on the bill.
    matches: ({ billStatus, hasPaymentFailure }) =>
      hasPaymentFailure || PAYMENT_FAILURES.includes(billStatus.serviceIssueCode),
    statusLabelKey: 'ccOaBillerHeader.pending',
    statusColor: 'tokens.text.critical',
  },
  BILL_PAID: {
    // A submitted bill is split by pay type: without a virtual card it counts as paid here, with
    // one it falls to UNPAID and reads as an estimate.
    matches: ({ billStatus, isVirtualCard }) =>
      isBillComplete(billStatus) || (isSubmitted(billStatus) && !isVirtualCard),
    statusLabelKey: 'ccOaBillerHeader.paid',
    statusColor: 'tokens.text.subdued',
  },
  UNPAID: {
    matches: ({ billStatus, isVirtualCard }) =>
      isBillOpen(billStatus) || (isSubmitted(billStatus) && isVirtualCard),
    ...ESTIMATE_STATUS,
  },
};

interface HeaderInputs {
  oaBill: MultiBillStatus;
  downPayment?: PaymentStatusFull;
  repayment?: PaymentStatusFull;
  hasPaymentFailure: boolean;
}

/** The word under the bill's amount. A bill that is in progress or scheduled has none. */
export function getBillerHeaderStatus({
  oaBill,
  downPayment,
  repayment,
  hasPaymentFailure,
}: HeaderInputs): HeaderStatus | undefined {
  // The list has two entries even when a payment is missing, so a paid down payment with no
  // repayment gives isAllPaid false. A refunded payment also breaks it.
  const context = {
    billStatus: oaBill,
    isAllPaid: [downPayment, repayment].every(
      (payment) => payment && isComplete(payment) && !isRefunded(payment),
    ),
    hasPaymentFailure,
    isVirtualCard: oaBill.orvaVozezarePayType === MultiBillStatusOrvaVozezarePayType.VIRTUAL_CARD,
  };
  // Undefined when no entry matches, and callers must then show no label.
  return matchTemplate(context, ccoaBillerHeaderTemplates, []).template;
}
