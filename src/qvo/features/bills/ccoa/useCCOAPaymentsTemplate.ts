import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { getUnread } from '@qvo/providers/api/reads';

import { describePayments } from './paymentItems';
import { useBillPayments } from './useBillPayments';

export function useCCOAPaymentsTemplate(oaBill: MultiBillStatus) {
  const { t } = useTranslation('multiBill');
  const status = useBillPayments(oaBill.billerAccountPublicId);
  const { data } = status;
  const { getBillerName } = useMultiBillAccount();
  const section = useMemo(
    () => describePayments(oaBill, data ?? [], t, getBillerName),
    [oaBill, data, t, getBillerName],
  );
  return { ...section, isLoading: status.isLoading, unread: getUnread(status) };
}

export type CCOAPayments = ReturnType<typeof useCCOAPaymentsTemplate>;
