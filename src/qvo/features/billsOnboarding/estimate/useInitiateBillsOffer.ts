/*
 * Checks an estimate and then makes four calls that depend on their order: start the offer, store
 * the estimate, refetch the account, complete the onboarding step. Both estimate screens end here,
 * whichever comes second. Callers need no error handling of their own for a failed call or a value
 * that does not pass, since both end in the error modal.
 */
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useSubmitBillEstimates } from '@qvo/providers/api/codegen/bills/bills';
import { useInitiateOffer } from '@qvo/providers/api/codegen/offers/offers';
import { InitiateOfferRequestCategoryType } from '@qvo/providers/api/codegen/schemas/initiateOfferRequestCategoryType';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { getLogger } from '@qvo/utils/logger';

import { isAmountInBounds, isCalendarDay } from './estimateRules';

const logger = getLogger('useInitiateBillsOffer');

interface Estimate {
  estimatedBillAmountCent: number | undefined;
  estimatedBillDueDate: string | undefined;
  isUserEstimation: boolean;
}

/** Starts the offer for an estimated bill, stores the estimate and completes the step. */
export function useInitiateBillsOffer() {
  const { openErrorModal } = useCommonModal();
  const { completeStep } = useOnboardingNavigation();
  const { billerAccountPublicId, refetch: refetchAccount } = useMultiBillAccount();
  const { mutateAsync: initiateOffer } = useInitiateOffer();
  const { mutateAsync: submitEstimates } = useSubmitBillEstimates();
  const { isBusy, run } = useBusyUntilAway();

  // Resolves to true only after all four calls have succeeded. A refused estimate or a failed call
  // resolves to false instead of throwing.
  const send = async ({
    estimatedBillAmountCent,
    estimatedBillDueDate,
    isUserEstimation,
  }: Estimate) => {
    if (!billerAccountPublicId) {
      logger.error('Missing billerAccountPublicId');
      return false;
    }
    // Either value may come from the route, and so from an outside link.
    const hasAmount = isAmountInBounds(estimatedBillAmountCent);
    const hasDueDate = isCalendarDay(estimatedBillDueDate);
    // Both checks are type guards, so below this point the amount is a number and the date a
    // string. The warning names just the values that failed.
    if (!hasAmount || !hasDueDate) {
      logger.warn(
        `Missing required fields to initiate offer: ${hasAmount ? '' : 'amount'} ${hasDueDate ? '' : 'dueDate'}`,
      );
      return false;
    }
    try {
      await initiateOffer({
        data: {
          estimatedBillAmountCent,
          categoryType: InitiateOfferRequestCategoryType.UTILITIES,
          billerAccountPublicId,
        },
      });
      // Runs only once the offer has been started, for the same biller account.
      await submitEstimates({
        pathParams: { billerAccountPublicId },
        data: { estimatedBillAmountCent, estimatedBillDueDate, isUserEstimation },
      });
      // The credit check needs the new offer's id.
      await refetchAccount({ throwOnError: true });
      // Comes last, so that a failure in any call above leaves the step uncompleted.
      await completeStep(OnboardingStepStep.ESTIMATE_RENT);
      return true;
    } catch (error) {
      logger.error('Failed to initiate bills offer:', undefined, error);
      return false;
    }
  };

  const initiateBillsOffer = (estimate: Estimate) =>
    run(async () => {
      // The result is also returned to run, which thereby learns whether the step was completed or
      // the user stays here with the modal.
      const isDone = await send(estimate);
      if (!isDone) openErrorModal();
      return isDone;
    });

  return { initiateBillsOffer, isPending: isBusy };
}
