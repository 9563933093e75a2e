/*
 * Returns a function that stores the chosen plan on the offer and then moves onboarding forward.
 * The steps depend on their order: find the plan's key, update the offer, read the offer again,
 * complete the step. A failure at any of these first three logs the reason, opens the error modal
 * and resolves to false, so the user stays on the page.
 */
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { useGetOffer, useUpdateOffer } from '@qvo/providers/api/codegen/offers/offers';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import type { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('CustomizeLoanDurationPage');

/** Saves the plan and completes the step. Resolves to true if it navigated away. */
export function useSaveInstallmentPlan(payments: readonly PaymentStatusFull[] | undefined) {
  const { openErrorModal } = useCommonModal();
  const { completeStep } = useOnboardingNavigation();
  const { offerId } = useAccount();
  // Disabled so that this hook does not fetch by itself; refetch still works on a disabled query.
  const { refetch } = useGetOffer({ offerId }, { query: { enabled: false } });
  const { mutateAsync: updateOffer } = useUpdateOffer();

  const fail = (reason: string, error?: unknown) => {
    logger.error(reason, undefined, error);
    openErrorModal();
    return false;
  };

  return async (planType: PaymentStatusFullInstallmentPlanType | undefined): Promise<boolean> => {
    // Several payment rows can share a plan type, and the key is taken from the first. Payments
    // that have not loaded give no key and end in the failure below.
    const installmentOption = payments?.find(
      ({ installmentPlanType }) => installmentPlanType === planType,
    )?.installmentPlanKey;
    if (!installmentOption) {
      return fail(`No installment key found for installment type ${planType}`);
    }
    try {
      await updateOffer({ pathParams: { offerId: offerId ?? '' }, data: { installmentOption } });
    } catch (error) {
      return fail('Error updating offer', error);
    }
    logger.info(`Updated offer installmentOption ${installmentOption}`);

    // By default refetch reports a failure in its result instead of throwing, so the error is
    // checked here rather than caught.
    const { error } = await refetch();
    if (error) {
      return fail(
        'Error refetching offer. Preventing user from continuing to avoid them seeing incorrect installment type.',
        error,
      );
    }
    // Not awaited, so true is returned without waiting for the step to finish.
    void completeStep(OnboardingStepStep.SCHEDULE_REPAYMENT);
    return true;
  };
}
