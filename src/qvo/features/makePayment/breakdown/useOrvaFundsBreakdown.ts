/*
 * Reads the stored funds and returns the lines and total to display once those funds are taken
 * off. The inputs are left unmodified.
 */
import { useTranslation } from 'react-i18next';

import type { LineItem } from '@qvo/providers/api/codegen/models';
import { useGetFunds } from '@qvo/providers/api/codegen/wallet/wallet';

export const ORVA_FUNDS_BALANCE = 'ORVA_FUNDS_BALANCE';

/**
 * Widens the API's line type with the local one for funds.
 */
export type BreakdownLineItem = Omit<LineItem, 'lineItemType'> & {
  lineItemType?: LineItem['lineItemType'] | typeof ORVA_FUNDS_BALANCE;
};

interface Breakdown {
  isRedesignEnabled: boolean;
  lineItems?: LineItem[];
  totalAmount?: number;
}

/** Takes the stored funds that will be applied off the total, as a line of their own. */
export function useOrvaFundsBreakdown({
  isRedesignEnabled,
  lineItems = [],
  totalAmount,
}: Breakdown) {
  const { t } = useTranslation('makePayment');
  const funds = useGetFunds().data;
  // With the redesign on, the total stays undefined until the funds have loaded, so that no amount
  // is shown that would drop a moment later.
  const isUnknown = totalAmount === undefined || (isRedesignEnabled && !funds);
  const available = isRedesignEnabled ? (funds?.available ?? 0) : 0;
  // Funds never exceed the total: 50_00 against 1200_00 leaves 1150_00, while 2000_00 applies just
  // 1200_00 and leaves 0.
  const applied = Math.max(0, Math.min(available, totalAmount ?? 0));
  const fundsLine: BreakdownLineItem = {
    lineItemType: ORVA_FUNDS_BALANCE,
    amountCents: -applied,
    displayTitle: t('paymentDetails.orvaFunds'),
  };

  return {
    displayLineItems: applied > 0 ? [...lineItems, fundsLine] : lineItems,
    displayTotalAmountCents: isUnknown ? undefined : totalAmount - applied,
  };
}
