import { useReportAcceptance } from '@qvo/features/offer/useReportAcceptance';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useAcceptAgreements } from '@qvo/providers/api/codegen/account/account';
import type { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { getLogger } from '@qvo/utils/logger';

import type { MoveInOrder } from './useMoveInOrder';

const logger = getLogger('ReviewAndPayScreen');

interface Options {
  order: Pick<MoveInOrder, 'categoryType' | 'dueTodayCents' | 'isLoan'>;
  agreementTypes: AgreementType[];
  isAutopayOn: boolean;
}

/** Runs after a successful payment. No failure in here may block the success screen. */
export function usePaymentCompletion({ order, agreementTypes, isAutopayOn }: Options) {
  const { categoryType, dueTodayCents, isLoan } = order;
  const { ONBOARDING_PAYMENT_SUCCESS } = useOnboardingScreens();
  const { mutateAsync: acceptAgreements } = useAcceptAgreements();
  const reportAcceptance = useReportAcceptance();

  return () => {
    reportAcceptance({ autopay: isAutopayOn });
    acceptAgreements({ data: { agreements: agreementTypes, categoryType } }).catch((error) =>
      logger.error('Failed to accept the agreements after the payment', undefined, error),
    );
    router.push({
      pathname: ONBOARDING_PAYMENT_SUCCESS,
      params: { paymentAmount: String(dueTodayCents), isLoan: String(isLoan) },
    });
  };
}
