import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';

import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';

import { describePayments } from './paymentItems';
import { useBillPayments } from './useBillPayments';

export function useCCOAPaymentsTemplate(oaBill: MultiBillStatus) {
  const { t } = useTranslation('multiBill');
  const { payments, isLoading, hasFailed } = useBillPayments(oaBill.billerAccountPublicId);
  const section = useMemo(() => describePayments(oaBill, payments, t), [oaBill, payments, t]);
  return { ...section, isLoading, hasFailed };
}

export type CCOAPayments = ReturnType<typeof useCCOAPaymentsTemplate>;
