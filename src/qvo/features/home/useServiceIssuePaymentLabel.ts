import { useTranslation } from 'react-i18next';

import { useServiceIssueTemplate } from '@qvo/features/serviceIssues/useServiceIssueTemplate';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isLatestTransactionFailed } from '@qvo/utils/payments';
import { isPastDue } from '@qvo/utils/payments/isPayable';

/** The current service issue's short label for the payment that it concerns. */
export function useServiceIssuePaymentLabel() {
  const { translationKeys, translationNamespace, translationOptions } = useServiceIssueTemplate();
  const { t } = useTranslation();

  const key = translationKeys?.paymentLabel;
  const ns = [translationNamespace ?? 'serviceIssue', 'paymentList'];
  const serviceIssueLabel = key ? t(key, { ...translationOptions, ns }) : undefined;

  // A loan's issues are about overdue or failed installments, never about those still to come.
  const isLoan = useProduct().categoryType === ProductConnectionCategoryType.MOVE_IN;
  const { billTransactionId } = useBillStatus();
  const isOfOtherMonth = (payment: PaymentStatusFull) =>
    payment.category === PaymentStatusFullCategory.REPAYMENT &&
    payment.billTransactionId !== billTransactionId;
  const isUnaffected = (payment: PaymentStatusFull) =>
    payment.status === PaymentStatusFullStatus.COMPLETE ||
    (!isLoan && isOfOtherMonth(payment)) ||
    (isLoan && !isPastDue(payment) && !isLatestTransactionFailed(payment));

  return {
    serviceIssueLabel,
    serviceIssueExists: Boolean(key),
    /** For a screen about one payment. The payment list decides which of its rows get the label. */
    getServiceIssuePaymentLabel: (payment: PaymentStatusFull | undefined) =>
      payment && isUnaffected(payment) ? undefined : serviceIssueLabel,
  };
}
