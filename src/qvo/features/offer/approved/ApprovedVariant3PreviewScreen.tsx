/*
 * Renders ApprovedPageV3 with fixed amounts, so the layout can be seen without an account or an
 * offer. No draw fee is given, so the passthrough fee of 100 cents selects the passthrough wording
 * for the second payment.
 */
import { showAlert } from '@qvo/services/alert/alert';

import { ApprovedPageV3 } from './ApprovedPageV3';

/**
 * Stands in for navigation: the button only explains where it would lead.
 */
const explainContinue = () =>
  showAlert('Continue Pressed', 'This button would lead to the Customize Your Schedule screen.');

/** Developer preview with sample amounts. */
export const ApprovedVariant3PreviewScreen = () => (
  <ApprovedPageV3
    firstPaymentTotalAmount="$909.00"
    firstPaymentRentAmount="$900"
    firstPaymentBpFee="$9"
    secondPaymentTotalAmount="$606.00"
    secondPaymentRentAmount="$600"
    secondPaymentBpFee="$6"
    membershipFeeAmount="$14.99"
    membershipFeeBillingDay="15th"
    creditLineAmount="$600"
    debitCardFeePercent={0.01}
    creditUtilizationFeePercent={0}
    mmfTotalAmountCents={1499}
    mmfDay={15}
    propertyPassthroughFeeAmountCents={100}
    showCreditLineDisclosure={false}
    onContinue={explainContinue}
  />
);
