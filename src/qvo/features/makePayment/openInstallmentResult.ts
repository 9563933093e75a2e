import { getCardBrandDisplayText } from '@qvo/features/paymentMethods/formatBrand';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { formatDollarAmount } from '@qvo/utils/money';

import { UNCONFIRMED } from './getErrorState';
import type { InstallmentOutcome } from './installments/installmentResultContent';

/** The common page has no words for a part of the installments, and must not call all of it failed. */
function getErrorCode({ installmentDetails }: InstallmentOutcome) {
  const { failedCharge, successfulNumberOfCharge } = installmentDetails ?? {};
  return failedCharge && (successfulNumberOfCharge ? UNCONFIRMED : failedCharge.stripeErrorCode);
}

/** Tells the outcome on the common result page to a user who has left the one that would show it. */
export function openInstallmentResult(
  outcome: InstallmentOutcome,
  errorCode = getErrorCode(outcome),
) {
  const { card, fullPaymentAmount } = outcome;
  router.push({
    pathname: Screens.PAYMENT_USER_FEEDBACK,
    params: {
      paymentAmount: formatDollarAmount(fullPaymentAmount),
      cardBrand: getCardBrandDisplayText(card?.brandDisplayText, card?.brand),
      cardType: card?.cardType,
      cardMask: card?.cardMask,
      ...(errorCode && { errorCode }),
    },
  });
}
