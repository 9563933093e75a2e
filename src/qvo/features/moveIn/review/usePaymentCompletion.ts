/*
 * Finishes the onboarding step once the payment is settled: it reports the acceptance, sends the
 * agreements and opens the success screen. The agreements are not awaited, so a slow or failing
 * request does not hold up the navigation.
 */
import { useAcceptDocuments } from '@qvo/features/agreements/useAcceptDocuments';
import { useReportAcceptance } from '@qvo/features/offer/useReportAcceptance';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';

import type { MoveInOrder } from './useMoveInOrder';

interface Options {
  order: Pick<MoveInOrder, 'categoryType' | 'dueTodayCents' | 'isLoan'>;
  agreementTypes: AgreementType[];
  isAutopayOn: boolean;
}

/** Runs after a successful payment. No failure in here may block the success screen. */
export function usePaymentCompletion({ order, agreementTypes, isAutopayOn }: Options) {
  const { categoryType, dueTodayCents, isLoan } = order;
  const { ONBOARDING_PAYMENT_SUCCESS } = useOnboardingScreens();
  const { acceptAfterwards } = useAcceptDocuments();
  const reportAcceptance = useReportAcceptance();

  return () => {
    reportAcceptance({ autopay: isAutopayOn });
    void acceptAfterwards(agreementTypes, categoryType);
    // Both parameters travel as text. `String(false)` is 'false', which is truthy, so a reader has
    // to compare the text and not test it as a boolean.
    router.push({
      pathname: ONBOARDING_PAYMENT_SUCCESS,
      params: { paymentAmount: String(dueTodayCents), isLoan: String(isLoan) },
    });
  };
}
