/*
 * Turns what the server reports about a wallet into two permissions, for adding and for
 * withdrawing, and at most one notice. The conditions are worked out first, and both the notice
 * and the permissions are read from the same values. The function is pure: it keeps no state and
 * fetches nothing.
 */
import type { WalletEligibility, WalletFunds } from '@qvo/providers/api/codegen/models';
import { CustomerBlockedReason } from '@qvo/providers/api/codegen/schemas/customerBlockedReason';
import { IneligibilityReasonCode } from '@qvo/providers/api/codegen/schemas/ineligibilityReasonCode';
import { ProductConnectionStatus } from '@qvo/providers/api/codegen/schemas/productConnectionStatus';
import { UnavailableAmountsReason } from '@qvo/providers/api/codegen/schemas/unavailableAmountsReason';
import { hasStanding } from '@qvo/utils/payments/hasStanding';

const CARD_LEVEL_REASONS: readonly (string | undefined)[] = [
  IneligibilityReasonCode.CARD_TYPE,
  IneligibilityReasonCode.ACCOUNT_STATUS,
  IneligibilityReasonCode.UNKNOWN,
];
const FRAUD: readonly (string | undefined)[] = [
  CustomerBlockedReason.FRAUD,
  CustomerBlockedReason.FRAUD_CANCELED,
];

export type FundsNotice =
  | { kind: 'ineligible'; text: string }
  | { kind: 'dispute'; amount?: number }
  | { kind: 'balanceOwed' | 'fraud' | 'feesOwed' };

export interface FundsSituation {
  funds?: WalletFunds;
  eligibility?: WalletEligibility;
  productStatus?: ProductConnectionStatus;
  blockedReason?: string;
  isBlockAddFundsEnabled?: boolean;
  owesReactivationFees?: boolean;
}

/** What the user may do with Orva Funds, and the one notice that explains why not. */
export function getFundsRestrictions({
  funds,
  eligibility,
  productStatus,
  blockedReason,
  isBlockAddFundsEnabled,
  owesReactivationFees,
}: FundsSituation) {
  // A reason counts only when it carries a message, because that message becomes the text of the
  // notice. A card-level reason without one blocks neither adding nor withdrawing.
  const ineligibility = eligibility?.reasons?.find(
    ({ code, message }) => message && CARD_LEVEL_REASONS.includes(code),
  )?.message;
  const dispute = funds?.unavailableAmounts?.find(
    ({ reason }) => reason === UnavailableAmountsReason.DISPUTE,
  );
  // A dispute becomes a balance owed, which stops adding, only while the block is enabled.
  // Otherwise it yields just a notice.
  const owesBalance =
    isBlockAddFundsEnabled && (dispute || hasStanding(productStatus, 'suspended'));
  const isFraud = isBlockAddFundsEnabled && FRAUD.includes(blockedReason);
  const isDeactivated = productStatus === ProductConnectionStatus.DEACTIVATED;

  // The first match wins. A dispute of 20 gives `balanceOwed` without an amount while the block is
  // enabled, and `dispute` with amount 20 while it is not.
  const getNotice = (): FundsNotice | undefined => {
    if (ineligibility) return { kind: 'ineligible', text: ineligibility };
    if (owesBalance) return { kind: 'balanceOwed' };
    if (dispute) return { kind: 'dispute', amount: dispute.amount };
    if (isFraud) return { kind: 'fraud' };
    return isDeactivated && owesReactivationFees ? { kind: 'feesOwed' } : undefined;
  };

  return {
    notice: getNotice(),
    canAdd: !ineligibility && !isDeactivated && !owesBalance && !isFraud,
    canWithdraw: !ineligibility,
  };
}
