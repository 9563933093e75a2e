/*
 * Finds the drawing for a payment category in two steps: `iconsByCategory` points categories at
 * entries of `IconsMap`, so that several can share one drawing.
 */
import {
  AddFundsIcon,
  HeartActivityIcon,
  MembershipFeeIcon,
  MoveInCircleIcon,
  OrvaPaymentIcon,
  RefundIcon,
  RentIcon,
  RentTransactionDetails,
  WithdrawFundsIcon,
  type Drawing,
} from '@qvo/assets/icons';
import type { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';

/**
 * Exported for callers that choose a drawing without going by category, as `TransactionListItem`
 * does for a move-in.
 */
export const IconsMap = {
  REFUND: RefundIcon,
  ADD_FUNDS: AddFundsIcon,
  WITHDRAW_FUNDS: WithdrawFundsIcon,
  RENT: RentIcon,
  MEMBERSHIP_FEE: MembershipFeeIcon,
  MOVE_IN: MoveInCircleIcon,
  ORVA_PAYMENT: OrvaPaymentIcon,
  RENT_TRANSACTION_DETAILS: RentTransactionDetails,
  HEART: HeartActivityIcon,
};

/**
 * The type is partial, so a category left out here raises no type error and gets the fallback
 * below.
 */
const iconsByCategory: Partial<Record<PaymentStatusFullCategory, Drawing>> = {
  REFUND: IconsMap.REFUND,
  FUNDS_CARD_REFUNDED: IconsMap.REFUND,
  FUNDS_WALLET_REFUNDED: IconsMap.REFUND,
  RENT_PAYMENT: IconsMap.RENT_TRANSACTION_DETAILS,
  DEPOSIT: IconsMap.ORVA_PAYMENT,
  DOWN_PAYMENT: IconsMap.ORVA_PAYMENT,
  REPAYMENT: IconsMap.ORVA_PAYMENT,
  ADDITIONAL_DOWN_PAYMENT: IconsMap.ORVA_PAYMENT,
  SECURITY_DEPOSIT: IconsMap.MOVE_IN,
  FUNDS_ADDED: IconsMap.ADD_FUNDS,
  FUNDS_APPLIED: IconsMap.ADD_FUNDS,
  DIRECT_DEPOSIT: IconsMap.ADD_FUNDS,
  FUNDS_WITHDRAWN: IconsMap.WITHDRAW_FUNDS,
  CREDIT: IconsMap.HEART,
};

/**
 * A missing or unlisted category gets the membership fee icon, so `icon` is always set and can be
 * rendered without a check.
 */
export function getCategoryIconConfig(category: PaymentStatusFullCategory | undefined) {
  return { icon: (category && iconsByCategory[category]) ?? IconsMap.MEMBERSHIP_FEE };
}
