/*
 * Weighs a persisted flag against the current bill to decide whether a notice is due, and returns
 * the translation keys and values for it. The flag is only read here, so showing the notice does
 * not by itself stop it from coming back.
 */
import { BillStatusOrvaVozezarePayType } from '@qvo/providers/api/codegen/schemas/billStatusOrvaVozezarePayType';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { formatLocalDate, getEasternDay, getFullMonthName, isPreBP } from '@qvo/utils/dates';
import { PersistKey } from '@qvo/utils/storage/persistKeys';
import { usePersistentState } from '@qvo/utils/storage/usePersistentState';

/** Whether to tell the renter that the bank account only works from next month. */
export function useDDALateOnboardSpeedbump() {
  // The flag is stored as text, so it must be compared with 'true': the string 'false' is truthy.
  const [hasShown] = usePersistentState({
    key: PersistKey.SHOWN_DDA_LATE_ONBOARD_SPEEDBUMP,
    defaultValue: 'false',
  });
  const { data: bill, payType, serviceIssueCode } = useBillStatus();
  const { bpStartDate, bpEndDate } = bill ?? {};

  // Until the bill has loaded there is no start date, so the answer is false and the options stay
  // empty.
  const showDDALateOnboardSpeedbump =
    hasShown !== 'true' &&
    serviceIssueCode !== BillStatusServiceIssueCode.OA_BP_LATE_ONBOARD &&
    payType === BillStatusOrvaVozezarePayType.EARLY_PAY_DDA &&
    Boolean(bpStartDate) &&
    isPreBP(bpStartDate);

  return {
    showDDALateOnboardSpeedbump,
    translationNamespace: 'ddaLateOnboardSpeedbump',
    translationKey: 'modal',
    translationOptions: showDDALateOnboardSpeedbump
      ? {
          nextMonth: bpEndDate ? getFullMonthName(getEasternDay(bpEndDate)) : '',
          bpStartDate: formatLocalDate(bpStartDate),
          bpEndDate: formatLocalDate(getEasternDay(bpEndDate)),
        }
      : {},
  };
}
