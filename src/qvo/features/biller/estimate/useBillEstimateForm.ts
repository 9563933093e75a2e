/*
 * Holds the amount of a bill's estimate in cents, checks it against the limits and saves it. The
 * field starts from the bill's present estimate and is filled later if the bill arrives late.
 * onContinue either shows the range error or runs save, which sends the request through
 * confirmChange, names the queries to refresh and ends with the caller's onSaved. The boolean that
 * save returns says whether the caller navigated.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import type { CentsValue } from '@qvo/design-system/forms/currencyInput';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import {
  MAX_BILLS_ESTIMATE_AMOUNT_CENTS,
  MIN_BILLS_ESTIMATE_AMOUNT_CENTS,
} from '@qvo/features/billConnect/billEstimateBounds';
import { toCalendarDay } from '@qvo/features/billConnect/toCalendarDay';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getGetBillStatusesQueryKey,
  useSubmitBillEstimates,
} from '@qvo/providers/api/codegen/bills/bills';
import { callEndpoint } from '@qvo/providers/api/codegen/request';
import { confirmChange } from '@qvo/providers/api/confirmChange';
import type { MultiBillStatus } from '@qvo/providers/api/codegen/models';
import { getGetOfferQueryKey } from '@qvo/providers/api/codegen/offers/offers';
import { isMultiBillPaymentStatusKey } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { getLogger } from '@qvo/utils/logger';

import { useBillerProductConnection } from '../useBillerProductConnection';

interface Options {
  bill: MultiBillStatus | undefined;
  /** Names the screen in the log. */
  loggerName: string;
  /** Called just before a valid amount is sent. */
  onSend?: (cents: number) => void;
  /** Called once the bill has been refetched. Returns whether it navigated. */
  onSaved: (cents: number) => boolean;
}

export type BillEstimateForm = ReturnType<typeof useBillEstimateForm>;

/** The field for a bill's estimate, and the request that saves it. */
export function useBillEstimateForm({ bill, loggerName, onSend, onSaved }: Options) {
  const { productConnection } = useBillerProductConnection(bill?.billerAccountPublicId);
  const { mutateAsync: submitEstimate } = useSubmitBillEstimates();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const { openErrorModal } = useCommonModal();
  const { isBusy, run } = useBusyUntilAway();

  // An estimate of 0 counts as none, so the field starts empty instead of showing a zero amount.
  const estimate = bill?.estimatedBalance || '';
  const form = useForm<{ amount: CentsValue }>({ defaultValues: { amount: estimate } });
  const amount = useWatch({ control: form.control, name: 'amount' }) || 0;

  // The bill may arrive after the user has begun to type.
  const { isDirty } = form.formState;
  // defaultValues are read when the form is created, so a bill that arrives later has to be put in
  // with reset. An effect event sees the latest isDirty without making it a dependency: the effect
  // runs when estimate changes, not when the user's first keystroke makes the form dirty.
  const fill = useEffectEvent(() => {
    if (estimate && !isDirty) form.reset({ amount: estimate });
  });
  useEffect(() => fill(), [estimate]);

  // Both limits are themselves allowed. An empty field is 0 and doesn't count as out of range,
  // since canSubmit already blocks it.
  const isOutOfRange =
    amount > 0 &&
    (amount < MIN_BILLS_ESTIMATE_AMOUNT_CENTS || amount > MAX_BILLS_ESTIMATE_AMOUNT_CENTS);
  // The message appears on a press, not while the user is still typing.
  const [showError, setShowError] = useState(false);
  // State is set while rendering, and the showError test keeps this from looping: in the render
  // that follows it is false.
  if (showError && !isOutOfRange) setShowError(false);

  const save = async () => {
    if (!bill?.billDueDate) return false;
    onSend?.(amount);
    const pathParams = { billerAccountPublicId: bill.billerAccountPublicId };
    const params = { billerAccountPublicIds: [bill.billerAccountPublicId] };
    const data = {
      estimatedBillAmountCent: amount,
      estimatedBillDueDate: toCalendarDay(bill.billDueDate),
      isUserEstimation: true,
    };
    try {
      await confirmChange(() => submitEstimate({ pathParams, data }), {
        hasChange: async () =>
          (await callEndpoint('getBillStatuses', { params })).some(
            ({ estimatedBalance }) => estimatedBalance === amount,
          ),
        refresh: () =>
          invalidateQueryPrefixes(
            [
              getGetBillStatusesQueryKey(),
              getGetOfferQueryKey({ offerId: productConnection?.offerId }),
            ],
            isMultiBillPaymentStatusKey,
          ),
      });
    } catch (error) {
      getLogger(loggerName).error('Failed to update bill estimate', undefined, error);
      openErrorModal();
      return false;
    }
    // onSaved is called outside the try, so an error thrown there isn't reported as a failed save.
    return onSaved(amount);
  };

  return {
    form,
    amount,
    showError,
    isSubmitting: isBusy,
    canSubmit: amount > 0 && Boolean(bill?.billDueDate),
    // An amount one cent under the minimum passes canSubmit, so the button works, but the press
    // sets showError and sends nothing.
    onContinue: () => (isOutOfRange ? setShowError(true) : void run(save)),
  };
}
