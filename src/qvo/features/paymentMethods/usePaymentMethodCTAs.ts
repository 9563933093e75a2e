/*
 * Derives two switches for a payment method list from several reads: cards and funds, wallet
 * eligibility, the PIF state of the user, and the down payment for the bill date that
 * `useBillStatus` gives. Both switches pass through one shared eligibility check. The one with a
 * button also needs the feature flag, an open down payment and a debit default card, while the
 * other needs only a balance.
 */
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import { CardCardType } from '@qvo/providers/api/codegen/schemas/cardCardType';
import { PaymentStatusFullAvailableActionsItem } from '@qvo/providers/api/codegen/schemas/paymentStatusFullAvailableActionsItem';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { useGetWalletEligibility } from '@qvo/providers/api/codegen/wallet/wallet';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useIsPifUser } from '@qvo/providers/api/hooks/useIsPifUser';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';

import { usePaymentMethods } from './usePaymentMethods';

/** Whether a list of payment methods has an Orva Funds line, and whether that offers "Add funds". */
export function usePaymentMethodCTAs() {
  const { defaultCard, funds } = usePaymentMethods();
  const { data: eligibility } = useGetWalletEligibility();
  const pif = useIsPifUser();
  const { billerAccountPublicId } = useAccount();
  const { currentBpDate } = useBillStatus();
  const { downPayment } = usePaymentStatus(
    { billerAccountPublicId },
    { overrideBpMonth: currentBpDate },
  );
  const { isFeatureFlagEnabled } = useExperimentation();
  const isAddFundsCtaOn = isFeatureFlagEnabled(AmplitudeFeatureFlag.ShowHideAddFundsCTA);

  // Eligibility that has not arrived is undefined, so `=== true` makes it false and neither line
  // appears early.
  const isEligible = pif.isReady && !pif.isPif && eligibility?.eligible === true;
  // Money is set aside for a payment that is still open but cannot be paid yet.
  const isDownPaymentAhead =
    downPayment !== undefined &&
    downPayment.status !== PaymentStatusFullStatus.COMPLETE &&
    !downPayment.availableActions?.includes(PaymentStatusFullAvailableActionsItem.PAY_NOW);

  // The two can be true together: an eligible user with a debit default card, an open down payment
  // and a balance above 0 gets both. Missing funds count as 0.
  return {
    showFundsWithAddButton:
      isAddFundsCtaOn &&
      isEligible &&
      isDownPaymentAhead &&
      defaultCard?.cardType === CardCardType.debit,
    showFundsWithoutCta: isEligible && (funds?.total ?? 0) > 0,
  };
}
