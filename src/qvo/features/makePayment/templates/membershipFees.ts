import {
  DateTime,
  formatLocalDateFullMonth,
  getDateTimeFromISO,
  getISOFormatDateString,
  getMonthNameFromDate,
} from '@qvo/utils/dates';
import { hasStanding } from '@qvo/utils/payments/hasStanding';

import type { MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import { PaymentEndpoint, type MakePaymentTemplate } from './MakePaymentTemplate';

type Context = MakePaymentTemplateContext;

/** Whether the visit pays membership fees and nothing else. */
export const isPayingFeesAlone = ({ data, flags, searchParams }: Context) =>
  searchParams.isMmfManualPay ||
  data.shouldHandleReactivation ||
  (data.shouldHandleEpisodicPreBillPullMmf && !flags.isPayingOutstandingBalance) ||
  (searchParams.isMmfEncouragement &&
    (data.shouldHandleMmfEncouragement || (data.shouldHandleMmfEnforcement && !data.paymentData)));

/** The texts of a fee promise that paying it keeps the membership. */
export const canKeepMembership = ({ data }: Context) =>
  !hasStanding(data.productConnection?.status, 'canceled');

export function mmfTranslationOptions({ data }: Context) {
  const billDate = data.currentBpDate ? getDateTimeFromISO(data.currentBpDate) : DateTime.now();
  const lastDay = getISOFormatDateString(billDate.endOf('month'));
  // A fee can be of an earlier month, and every other screen names it by its due date.
  const month = getMonthNameFromDate(data.paymentData?.dueDate ?? lastDay);
  return { month, date: formatLocalDateFullMonth(lastDay) };
}

export const membershipFeeTemplate: MakePaymentTemplate = {
  // Enforced fees ride on the first payment only; any other payment keeps its own row.
  matches: (context) =>
    isPayingFeesAlone(context) ||
    (context.data.shouldHandleMmfEnforcement &&
      context.flags.isDownPayment &&
      !context.flags.isPayingOutstandingBalance),
  paymentEndpoint: PaymentEndpoint.MMF_ENFORCEMENT,
  keys: (context) => {
    if (context.data.shouldHandleMmfEncouragement || !canKeepMembership(context)) return {};
    return {
      description: isPayingFeesAlone(context)
        ? 'mmfEnforcement.description'
        : 'mmfEnforcement.descriptionWithBill',
    };
  },
  translationOptions: mmfTranslationOptions,
};
