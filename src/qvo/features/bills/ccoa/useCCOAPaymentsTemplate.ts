/*
 * Assembles the payments section of one bill for display. The bill's own payments go through
 * describePayments, the remaining ones in the same response go through describeOtherPayments, and
 * both results end up in one list ordered by date. Loading state and failed reads come from the
 * payments query alone, not from the bill statuses.
 */
import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';
import { getUnread } from '@qvo/providers/api/reads';

import { toHubPayments } from '../hub/hubPayments';
import { bySortDate, describeOtherPayments, describePayments } from './paymentItems';
import { useBillPayments } from './useBillPayments';

export function useCCOAPaymentsTemplate(oaBill: MultiBillStatus) {
  const { t } = useTranslation('multiBill');
  const status = useBillPayments(oaBill.billerAccountPublicId);
  const { data, payments } = status;
  const { billStatuses } = useMultiBillStatuses();
  const { getBillerName } = useMultiBillAccount();

  const section = useMemo(() => {
    const own = describePayments(oaBill, payments, t);
    const bills = billStatuses.map((bill) => ({ ...bill, imageUrl: '' }));
    // Compares by reference: payments must hold the same objects as data, or the bill's own
    // payments would appear twice.
    const ofOtherBills = (data ?? []).filter((payment) => !payments.includes(payment));
    const others = describeOtherPayments(toHubPayments(ofOtherBills, bills, getBillerName), t);
    const paymentItems = [...own.paymentItems, ...others].sort((a, b) =>
      bySortDate(a.payment, b.payment),
    );
    // The template, payments and feePercent still describe this bill alone; paymentItems is the
    // one field that covers other bills too.
    return { ...own, paymentItems };
  }, [oaBill, payments, t, billStatuses, data, getBillerName]);
  return { ...section, isLoading: status.isLoading, unread: getUnread(status) };
}

export type CCOAPayments = ReturnType<typeof useCCOAPaymentsTemplate>;
