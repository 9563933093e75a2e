import { useTranslation } from 'react-i18next';

import { useServiceIssueTemplate } from '@qvo/features/serviceIssues/useServiceIssueTemplate';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';

/** The current service issue's short label for the payment that it concerns. */
export function useServiceIssuePaymentLabel() {
  const { translationKeys, translationNamespace, translationOptions } = useServiceIssueTemplate();
  const { t } = useTranslation();

  const key = translationKeys?.paymentLabel;
  const ns = [translationNamespace ?? 'serviceIssue', 'paymentList'];
  const serviceIssueLabel = key ? t(key, { ...translationOptions, ns }) : undefined;

  return {
    serviceIssueLabel,
    serviceIssueExists: Boolean(key),
    /** For a screen about one payment. The payment list decides which of its rows get the label. */
    getServiceIssuePaymentLabel: (payment: Pick<PaymentStatusFull, 'status'> | undefined) =>
      payment?.status === PaymentStatusFullStatus.COMPLETE ? undefined : serviceIssueLabel,
  };
}
