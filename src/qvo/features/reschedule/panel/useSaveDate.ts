/*
 * Carries a picked date from the Save press to the server. For a repayment it first asks whether
 * another date would be better, and hands the host a suggestion to show instead of saving; the
 * user's choice in that sheet then starts the save. Other payments skip the question. The outcome
 * reaches the host through onSaved, onSuggestion or onError, and both the first press and the
 * later choice run under the same busy state.
 */
import { Analytics } from '@varno/analytics';
import { usePathname } from 'expo-router';

import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { Screens } from '@qvo/navigation/types';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import {
  getPaymentStatusQueryKey,
  useSuggestedPaymentDate,
} from '@qvo/providers/api/codegen/payments/payments';
import { PaymentStatusFullCategory } from '@qvo/providers/api/codegen/schemas/paymentStatusFullCategory';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useInvalidateMultiBillQueries } from '@qvo/providers/api/hooks/useInvalidateMultiBillQueries';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { isResponseLost } from '@qvo/providers/api/hooks/usePaymentLock';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { isMultiBillCategoryType } from '@qvo/utils/payments/bills';

import { useReschedulePayment } from '../useReschedulePayment';
import { toReschedulePaymentType } from '../useRescheduleRangeMultiMonth';
import { useSuggestADate, type SuggestADateModalContent } from './useSuggestADate';

const { RESCHEDULE_ERROR, RESCHEDULE_SUCCESS } = Analytics.Events;

interface Options {
  /** The picked date, as yyyy-MM-dd. */
  date?: string;
  category?: PaymentStatusFullCategory;
  userPaymentPublicId?: string;
  /**
   * Awaited as part of the save, so the run lasts until the host has finished.
   */
  onSaved: (paymentDetailId?: string) => Promise<void>;
  onSuggestion: (content: SuggestADateModalContent) => void;
  onError: () => void;
}

/** Saves the picked date on the server, unless the review page sends it with the payment. */
export function useSaveDate({ date, category, userPaymentPublicId, ...host }: Options) {
  const { logEvent } = useAnalytics();
  const pathname = usePathname();
  const { categoryType } = useProduct();
  const { billerAccountPublicId } = useAccount();
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  const invalidateMultiBillQueries = useInvalidateMultiBillQueries();
  const { mutateAsync } = useReschedulePayment();
  // Disabled so that it does not fetch on each pick. checkAndSave fetches it with refetch, for the
  // date of the current render.
  const suggestion = useSuggestedPaymentDate({ date }, { query: { enabled: false } });
  const { getSuggestADateModalContent } = useSuggestADate();
  const { isBusy, run } = useBusyUntilAway();
  const isRepayment = category === PaymentStatusFullCategory.REPAYMENT;

  // Marks the cached payments as stale so that screens load the new date. The calls are not
  // awaited, so a slow refresh does not hold up onSaved.
  const refreshPayments = () => {
    void invalidateQueryPrefixes([getPaymentStatusQueryKey({ billerAccountPublicId })]);
    if (isMultiBillCategoryType(categoryType)) void invalidateMultiBillQueries();
  };

  // Sends the date and reports the result. A failed request is handled here and does not reject,
  // so callers need no catch for it.
  const handleReschedule = async (newDate: string) => {
    let response;
    try {
      // The payment's id goes along for a repayment only; other payments are identified by their
      // type.
      response = await mutateAsync({
        data: { date: newDate },
        params: {
          paymentType: toReschedulePaymentType(category),
          ...(isRepayment && { paymentPublicId: userPaymentPublicId }),
        },
      });
    } catch (error) {
      // Errors of another class have no code to log, so the event is then sent without properties.
      const code = error instanceof OrvaError ? error.code : undefined;
      void logEvent(RESCHEDULE_ERROR, code ? { error_code: code } : undefined);
      // When the response was lost, the server may have moved the payment all the same, so the
      // payments are fetched again even though the user sees an error.
      if (isResponseLost(error)) refreshPayments();
      host.onError();
      return;
    }
    void logEvent(RESCHEDULE_SUCCESS);
    refreshPayments();
    // Outside the try block on purpose of order: the date is saved by now, so a failure in the
    // host's onSaved is not reported as a failed reschedule.
    await host.onSaved(response?.paymentDetailId?.toString());
  };

  // The save button and the sheet's two choices both start here, so isSaving covers either of
  // them.
  const runOnce = (action: () => Promise<void>) => void run(() => action().then(() => false));

  const checkAndSave = async () => {
    if (!date) return;
    if (isRepayment) {
      // By default refetch resolves even when the request fails. If there is then no data, there
      // is no suggestion either, and the save goes ahead with the picked date.
      const { data } = await suggestion.refetch();
      // Called later, from a button in the sheet, so it starts a run of its own. It saves the
      // choice directly and does not ask for a suggestion again.
      const choose = (choice: string) => runOnce(() => handleReschedule(choice));
      const content = getSuggestADateModalContent(date, choose, data);
      // Ends this run with nothing saved. Closing the sheet without a choice leaves the payment
      // where it was.
      if (content) return host.onSuggestion(content);
    }
    // On the review page the host gets no id, which tells it that the date was not sent to the
    // server.
    await (pathname.includes(Screens.REVIEW_PAYMENTS) ? host.onSaved() : handleReschedule(date));
  };

  return { onSavePress: () => runOnce(checkAndSave), isSaving: isBusy };
}
