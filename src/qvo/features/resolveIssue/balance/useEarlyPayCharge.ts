/*
 * Works out what is owed on the first payment, fees included, and prepares the charge for it. The
 * hook builds one attempt object per render, holding the request, a way to check afterwards
 * whether the payment went through, and the routes for success and failure. charge hands that
 * attempt to the payment runner, which the caller also needs for its overlay and busy state. The
 * amount returned for display is the same one that the request sends.
 */
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { sumMmfAmounts, useMmfEnforcement } from '@qvo/features/fees/useMmfEnforcement';
import { useEnforcedMembershipFees } from '@qvo/features/fees/withMembershipFees';
import { readPaymentError } from '@qvo/features/makePayment/getErrorState';
import { MmfPartialSuccessCode } from '@qvo/features/makePayment/MmfPartialSuccessCode';
import { usePaymentRunner, type PaymentAttempt } from '@qvo/features/makePayment/usePaymentRunner';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { buildAuthInfo } from '@qvo/features/payments/buildAuthInfo';
import { Screens } from '@qvo/navigation/types';
import { useChargePaymentV3 } from '@qvo/providers/api/codegen/payments/payments';
import { ChargePaymentV3PaymentType } from '@qvo/providers/api/codegen/schemas/chargePaymentV3PaymentType';
import { PaymentStatusFullStatus } from '@qvo/providers/api/codegen/schemas/paymentStatusFullStatus';
import { ProductConnectionCategoryType } from '@qvo/providers/api/codegen/schemas/productConnectionCategoryType';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { OrvaError } from '@qvo/providers/api/errors';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { usePaymentStatus } from '@qvo/providers/api/hooks/usePaymentStatus';
import { formatLocalDateFullMonth } from '@qvo/utils/dates';
import { getLogger } from '@qvo/utils/logger';
import { formatDollarAmount } from '@qvo/utils/money';
import { getAmountOwed } from '@qvo/utils/payments/getAmountOwed';
import { getPaymentKey } from '@qvo/utils/payments/getPaymentKey';

const logger = getLogger('BalancePage');

/** Charges the first payment of an early-pay bill whose rent was out of range. */
export function useEarlyPayCharge() {
  const { openErrorModal } = useCommonModal();
  const { billerAccountPublicId } = useAccount();
  const schedule = usePaymentStatus({ billerAccountPublicId });
  const { payments, downPayment, isLoading, refetch } = schedule;
  const { feesRead, isLoading: areFeesLoading } = useMmfEnforcement();
  const cards = useCards();
  // The server takes enforced membership fees out of a first payment's amount.
  const fees = useEnforcedMembershipFees(downPayment ?? {}) ?? [];
  const { mutateAsync: chargePayment } = useChargePaymentV3();
  // Reads that the amount and the payment depend on. The runner gets them, and the page uses the
  // same list to decide whether it can be shown.
  const terms = [schedule, feesRead, cards];
  const runner = usePaymentRunner(billerAccountPublicId, terms);

  // A completed payment counts as nothing owed, which brings the amount to 0 and stops charge
  // below.
  const isOpen = downPayment && downPayment.status !== PaymentStatusFullStatus.COMPLETE;
  const owed = isOpen ? getAmountOwed([downPayment]) : 0;
  // Since the server takes the fees out of the amount, they are added on top: 70000 owed with a
  // 500 fee gives 70500. With no rent owed the result is 0, so fees are not charged alone.
  const amount = owed > 0 ? owed + sumMmfAmounts(fees) : 0;
  // The extra parameters are spread last, so a caller can replace the default paymentAmount.
  const toResult = (params: Record<string, string | undefined>) =>
    runner.toResultPage(Screens.PAYMENT_USER_FEEDBACK, {
      paymentAmount: formatDollarAmount(amount),
      ...params,
    });

  const attempt: PaymentAttempt = {
    amount,
    // The first request carries freshly built auth info; a request with a 3DS id sends that id
    // instead. The amount is the same in both.
    request: async (stripe3dsAuthId) =>
      chargePayment({
        data: stripe3dsAuthId
          ? { amount, stripe3dsAuthId }
          : { amount, authInfo: await buildAuthInfo() },
        params: {
          paymentType: ChargePaymentV3PaymentType.DOWN_PAYMENT,
          product: ProductConnectionCategoryType.SPLIT_RENT,
          billerAccountPublicId,
          billTransactionId: downPayment?.billTransactionId,
          intentId: downPayment?.intentId,
        },
      }),
    paymentId: downPayment && getPaymentKey(downPayment),
    // throwOnError makes a failed refetch reject, so old cached rows are not taken as an answer. A
    // match needs both the same payment key and a COMPLETE status; another completed payment does
    // not count.
    readBack: async () => {
      const { data = [] } = await refetch({ throwOnError: true });
      return data.some(
        (row) =>
          row.status === PaymentStatusFullStatus.COMPLETE &&
          downPayment &&
          getPaymentKey(row) === getPaymentKey(downPayment),
      );
    },
    onPaid: () => toResult({ isEarlyPayOutOfRange: 'true' }),
    onFailed: (error) => {
      if (
        error instanceof OrvaError &&
        error.code === ResponseErrorCode.P50030 &&
        fees.length > 0
      ) {
        // This error code is reported as a fee that went through while the rest did not. With two
        // fees of 500 and 70000 owed, the amount is 71000: 500 is shown as paid and 70500 as
        // outstanding.
        const firstFee = sumMmfAmounts(fees.slice(0, 1));
        return toResult({
          errorCode: MmfPartialSuccessCode.MMF_WITH_BILL,
          paymentAmount: formatDollarAmount(firstFee),
          outstandingAmount: formatDollarAmount(amount - firstFee),
        });
      }
      // An OrvaError is an expected kind of failure and goes to the result page unlogged; other
      // errors are logged as well.
      if (!(error instanceof OrvaError)) {
        logger.error('Error charging down payment', undefined, error);
      }
      // The amount to show comes from the error reading, which may differ from the amount
      // requested, and so overrides the default.
      const told = readPaymentError(error, amount);
      return toResult({
        paymentAmount: formatDollarAmount(told.amount),
        paymentDate: formatLocalDateFullMonth(downPayment?.nextChargeDate) || undefined,
        errorCode: told.code,
      });
    },
  };

  const charge = (onSubmit: () => void) =>
    runner.pay(async () => {
      // Nothing left to pay, perhaps because the schedule has changed: it is fetched again, the
      // user sees an error, and undefined is returned in place of an attempt.
      if (amount <= 0) {
        void refetch();
        openErrorModal();
        return undefined;
      }
      // Comes after the check, so the caller's callback runs just for a charge that is really
      // handed over.
      onSubmit();
      return attempt;
    });

  return {
    payments,
    downPayment,
    fees,
    amount,
    isLoading: isLoading || areFeesLoading,
    terms,
    charge,
    runner,
  };
}
