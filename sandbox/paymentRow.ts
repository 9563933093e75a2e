import type { LineItem } from '@qvo/providers/api/codegen/models';

import { isBillCategory, type BillerAccount } from './state';
import type { Bill, Payment, PaymentCategory } from './types';

/**
 * Parts of what is paid. The first payment carries a fee for paying it, the second one for
 * splitting; a credit card adds to both.
 */
export const FEES = { processing: 0.01, draw: 0.01, creditCard: 0.015, householdBill: 0.01 };

/** Household bills name their fee. */
export const billFeeTitle = (part: number): string => `Bill payment fee (${part * 100}%)`;

/** What every payment starts as. */
export const paymentRow = (
  account: BillerAccount,
  bill: Pick<Bill, 'billDueDate' | 'billTransactionId'>,
  row: {
    category: PaymentCategory;
    amount: number;
    dueDate: string;
    title: string;
    ordinal: string;
    full: boolean;
    fee?: Required<Pick<LineItem, 'lineItemType' | 'displayTitle'>> & {
      part: number;
      /** By default the part, rounded. */
      feeAmount?: number;
    };
  },
): Payment => {
  // The same payment keeps its ids when its bill is planned anew: the app may hold them.
  const name = `${account.id}_${row.category === 'MMF' ? row.dueDate : bill.billDueDate}`;
  const id = `${row.category.toLowerCase()}_${name}`;
  const installmentPlanType = row.full ? 'FULL' : 'SPLIT_2';
  const { part = 0, feeAmount = Math.round(row.amount * part), ...fee } = row.fee ?? {};
  const isBill = isBillCategory(account.categoryType);
  const feeLine: LineItem = {
    ...fee,
    amountCents: feeAmount,
    ...(isBill && { processingFeePercent: part }),
    ...(row.fee?.lineItemType === 'PROCESSING_FEE' && { modelCategory: 'DEBIT_CARD_MODAL' }),
  };
  const total = row.amount + feeAmount;
  return {
    id,
    userPaymentPublicId: isBill ? `user_${id}` : id,
    billerAccountPublicId: account.id,
    billTransactionId: bill.billTransactionId,
    intentId: `intent_${name}`,
    installmentId: `installment_${id}`,
    installmentPlanKey: installmentPlanType,
    installmentPlanType,
    billPayMonth: bill.billDueDate,
    category: row.category,
    status: 'SCHEDULED',
    dueDate: row.dueDate,
    nextChargeDate: row.dueDate,
    totalAmountCents: total,
    totalAmountPaidCents: 0,
    cardChargeAmount: total,
    availableActions: ['PAY_NOW', 'RESCHEDULE'],
    isRepaymentOverlap: false,
    transactions: [],
    lineItems: [
      { lineItemType: 'BASE', amountCents: row.amount, displayTitle: row.title },
      ...(feeAmount ? [feeLine] : []),
    ],
    displayTitle: row.title,
    displayItems: {
      iconStatus: 'CALENDAR',
      ordinalLabel: row.ordinal,
    },
  };
};
