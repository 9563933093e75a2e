import { useEarlyPayVCSwitchExperiment } from '@qvo/experimentation';
import { useNextMonthBill } from '@qvo/providers/api/hooks/useNextMonthBill';
import {
  formatLocalDate,
  getEasternDay,
  getMonthNameFromDate,
  ordinalSuffixFor,
} from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';
import { matchTemplate } from '@qvo/utils/templates/matchTemplate';

import {
  getSwitchLabelKey,
  isAllPaid,
  oaCardTemplatesByPayType,
  type OACardTemplateContext,
} from './oaCard/templates';
import { useViewedMonth } from './state/useViewedMonth';

/** What to tell a renter who pays in the property's portal. No row is chosen until all has loaded. */
export function useOACardTemplate() {
  const { bill, payments, virtualCard, dda, errors } = useViewedMonth();
  const { isEarlyPayVCSwitchEnabled } = useEarlyPayVCSwitchExperiment();
  const { data, payType } = bill;
  const { downPayment, repayment } = payments;

  const context: OACardTemplateContext = {
    virtualCardStatus: virtualCard.status,
    ddaStatus: dda.status,
    downPayment,
    repayment,
    billStatus: data,
    payType,
    serviceIssueCode: bill.serviceIssueCode,
  };
  const isDone = Boolean(payType && payments.data) && isAllPaid(context);
  const next = useNextMonthBill(data?.billDueDate, isDone);

  // A refetch does not count: the card would vanish while the user copies numbers from it.
  const isLoading =
    bill.isInitialLoading || [payments, next, virtualCard, dda].some((query) => query.isLoading);
  // Next month's bill has the day to come back on. Without it, the page just says "Rent paid".
  const isReady = !isLoading && (!isDone || next.nextBill !== undefined);
  const templates = payType && isReady ? oaCardTemplatesByPayType[payType] : undefined;
  const { template } = matchTemplate(context, templates ?? {}, errors);

  return {
    translationKeys: template?.keys,
    translationNamespace: template?.namespace,
    translationOptions: {
      bpStartDate: formatLocalDate(data?.bpStartDate),
      bpEndDate: formatLocalDate(getEasternDay(data?.bpEndDate)),
      ordinal: ordinalSuffixFor(payments.repaymentNumber),
      repaymentAmount: repayment
        ? formatDollarAmount(repayment.cardChargeAmount, { showCents: false })
        : '',
      repaymentDueDate: formatLocalDate(repayment?.nextChargeDate),
      nextMonthBpStartDate: formatLocalDate(next.nextBill?.bpStartDate),
      nextMonth: getMonthNameFromDate(getEasternDay(next.nextBill?.bpEndDate)) ?? '',
    },
    showCardAndHeader: template?.showCardAndHeader,
    icon: template?.icon,
    theme: template?.theme,
    analytics: template?.analytics,
    switchPaymentMethodLabelKey:
      isEarlyPayVCSwitchEnabled && payType && template
        ? getSwitchLabelKey(payType, template.theme)
        : undefined,
    errors,
    context,
  };
}
