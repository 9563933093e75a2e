/*
 * Defines what a rent status row is and the facts it is chosen by. The same context goes to
 * matches, to getContextOptions for the chosen row's display options, and to ctaAction when it is
 * pressed.
 */
import type { BillStatusData, PaymentStatusFull } from '@qvo/providers/api/codegen/models';

export interface BillStatusTemplateContext {
  billStatus?: BillStatusData;
  currentBpDate?: string;
  hasActualBalance: boolean;
  /** The route of the screen that shows the status. */
  screenContext: string;
  isOrvaVozezare: boolean;
  downPayment?: PaymentStatusFull;
  isEpisodic: boolean;
  repayment?: PaymentStatusFull;
  nonMembershipPayments: PaymentStatusFull[];
  virtualCardStatus?: string;
  ddaStatus?: string;
  isFullOrvaUser: boolean;
  shouldHandleMmfEnforcement: boolean;
}

export interface BillStatusOptions {
  hideBalance?: boolean;
  hideStatus?: boolean;
  statusTranslationKey?: string;
  /** Picks a variant of the texts. */
  context?: 'billDetails';
  date?: string;
}

export interface BillStatusTemplate {
  keys: { header: string; statusDescription?: string; statusDescriptionBillDetails?: string };
  namespace: 'bill';
  statusColor?: 'yellow' | 'red';
  matches: (context: BillStatusTemplateContext) => boolean;
  getContextOptions?: (context: BillStatusTemplateContext) => BillStatusOptions;
  /**
   * Left undefined for a row that cannot be pressed; the home hero then passes on no press
   * handler.
   */
  ctaAction?: (context: BillStatusTemplateContext) => void;
}
