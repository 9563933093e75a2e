/*
 * Gathers what the help center knows about the customer into one context and hands it to
 * `getHelpActions`. Account, product, bill, payment, balance and card data come from separate
 * hooks, which are called unconditionally on each render as React requires. Conditions are applied
 * to their results or arguments instead. The adjustments made here, such as blanking a status or
 * emptying a list, keep actions from being offered that do not apply.
 */
import { useTranslation } from 'react-i18next';

import { useSelfHelpTier1Tier2Experiment } from '@qvo/experimentation';
import { useOutstandingBalance } from '@qvo/features/fees/useOutstandingBalance';
import { usePaymentMethods } from '@qvo/features/paymentMethods/usePaymentMethods';
import { BillerConnectionReason } from '@qvo/providers/api/codegen/schemas/billerConnectionReason';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';
import { paysBalanceFirst } from '@qvo/utils/payments/isPayable';

import { getHelpActions } from './getHelpActions';
import { usePaymentActionEligibility } from './usePaymentActionEligibility';

export function useHelpActions() {
  const { t } = useTranslation('help');
  const { isSelfHelpTier1Tier2Enabled } = useSelfHelpTier1Tier2Experiment();
  const { billerAccountPublicId, productStatus } = useAccount();
  const { productConnection } = useProductConnection();
  const { categoryType } = useProduct();
  const { payments } = usePaymentStatus({ billerAccountPublicId });
  // Decides whether household bills take part at all: it gates the payments, the bill query and
  // the list of bills below.
  const isInBills = isMultiBillCategoryType(categoryType);
  const billPayments = isInBills ? payments : [];
  // A loan that is paid off ends like a canceled membership, but there is nothing to apply for again.
  const isPaidOff = productConnection?.billerConnection?.reason === BillerConnectionReason.COMPLETE;
  const bill = useBillStatus();
  const paymentEligibility = usePaymentActionEligibility();
  // The query is switched off through `enabled` for other categories, since the hook itself cannot
  // be skipped.
  const { billStatuses } = useMultiBillStatuses({ enabled: isInBills });
  const { rentOutstandingBalance } = useOutstandingBalance();
  const { defaultCard } = usePaymentMethods();

  // The product status is blanked for a loan paid off, so tests on the status find nothing to
  // match. `paysBalanceFirst` still reads the real status, and when it holds, the bill payments
  // are left out. `isMultiBill` waits for data: a household category with 0 loaded bills gives
  // false, with 2 it gives true.
  const context = {
    account: { billerAccountPublicId },
    billStatus: bill,
    paymentEligibility,
    serviceIssueCode: bill.serviceIssueCode,
    categoryType,
    productStatus: isPaidOff ? undefined : productStatus,
    isMultiBill: isInBills && billStatuses.length > 0,
    bills: isInBills ? billStatuses : [],
    billPayments: paysBalanceFirst(productStatus) ? [] : billPayments,
    rentOutstandingBalance,
    isOrvaVozezare: bill.isOrvaVozezare,
    payType: bill.payType,
    defaultPaymentCardMask: defaultCard?.cardMask,
  };
  // The returned object carries the actions along with the facts that the page header is chosen
  // from.
  return getHelpActions(t, context, isSelfHelpTier1Tier2Enabled);
}
