/*
 * Puts the rent input inside its form and feeds it the checks and the submit step for correcting a
 * rent. The inner component exists because its hook reads the form context, which is available
 * only below the provider.
 */
import { RentAmountInput } from '@qvo/features/offer/RentAmountInput';

import { RentAmountFormProvider } from './RentAmountFormProvider';
import { useOverwritePaymentStatusInput } from './useOverwritePaymentStatusInput';

function OverwritePaymentStatusForm({
  isGuidedResolutionFlow,
}: {
  isGuidedResolutionFlow: boolean;
}) {
  return (
    <RentAmountInput
      {...useOverwritePaymentStatusInput()}
      isGuidedResolutionFlow={isGuidedResolutionFlow}
    />
  );
}

/** Asks what this month's rent really is. */
export function OverwritePaymentStatusPage({ isGuidedResolutionFlow = false }) {
  return (
    <RentAmountFormProvider>
      <OverwritePaymentStatusForm isGuidedResolutionFlow={isGuidedResolutionFlow} />
    </RentAmountFormProvider>
  );
}

export const GuidedUpdateRent = () => <OverwritePaymentStatusPage isGuidedResolutionFlow />;
