/*
 * Mounts the sheets of the autopay flow in one place and connects them to the state held by the
 * autopay object. The toggle sheet and the pay-in-full offer start requests through its handlers,
 * while the other three only report an outcome and close. The page that renders this has to pass
 * the same autopay object that its own row uses, or the row would open sheets that aren't mounted
 * here.
 */
import { getFeePercentageFromPricingOffer } from '@qvo/features/fees/getFeePercentageFromPricingOffer';
import { getMembershipFeeDay } from '@qvo/features/fees/membershipFeeDate';
import { PaymentPlanConfirmationModal } from '@qvo/features/paymentPlan/PaymentPlanConfirmationModal';
import { PifErrorModal } from '@qvo/features/paymentPlan/PifErrorModal';
import { useGetNextBillPayStart } from '@qvo/features/paymentPlan/useGetNextBillPayStart';
import type { PaymentStatusFull } from '@qvo/providers/api/codegen/models';
import { ordinalSuffixFor } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

import { ToggleAutopayModal } from '../ToggleAutopayModal';
import { AutopayOffConfirmationModal } from './AutopayOffConfirmationModal';
import { AutopayOptOutPifModal } from './AutopayOptOutPifModal';
import type { RentAutopay } from './useRentAutopay';

interface Props {
  autopay: RentAutopay;
  /**
   * The downpayment shown in the toggle sheet comes from here; without a payment, no amount is
   * passed.
   */
  firstPayment: PaymentStatusFull | undefined;
  /**
   * Used only to find the day of the membership fee.
   */
  payments: PaymentStatusFull[] | undefined;
}

export function AutopaySheets({ autopay, firstPayment, payments }: Props) {
  const { month, year } = useGetNextBillPayStart();
  // Both handlers come from the same object as the refs, and the toggle handler is told which
  // sheet called it: 'toggle' for the toggle sheet, 'offer' for a declined offer.
  const { isOn, isChanging, plan, sheets, handleToggleAutopayAPI, handleAcceptPif } = autopay;
  // Turns a sheet's modalRef and closeModal into the ref and onDone props that the three outcome
  // sheets share.
  const withDone = ({ modalRef, closeModal }: typeof sheets.toggle) => ({
    ref: modalRef,
    onDone: closeModal,
  });
  const feeDay = getMembershipFeeDay(payments);
  // With a fee day of 1 this gives "1st"; without a day it stays undefined, and the sheets get no
  // fee date.
  const membershipFeeDate = feeDay ? ordinalSuffixFor(feeDay) : undefined;
  const { modalRef: toggleRef } = sheets.toggle;
  const { modalRef: offerRef } = sheets.offer;

  return (
    <>
      <ToggleAutopayModal
        ref={toggleRef}
        isOn={isOn}
        loading={isChanging}
        month={month}
        year={String(year)}
        membershipFeeDate={membershipFeeDate}
        downpaymentAmount={
          firstPayment && formatDollarAmount(firstPayment.totalAmountCents, { showCents: false })
        }
        onToggleAutopay={() => void handleToggleAutopayAPI('toggle')}
      />
      <AutopayOptOutPifModal
        ref={offerRef}
        isAutopayOn={isOn}
        loading={isChanging || plan.isSaving}
        payInFullAmountCents={plan.payInFullAmountCents}
        billPayFeePercent={getFeePercentageFromPricingOffer(
          plan.payInFullOption?.billPayFeePercent,
        )}
        onAcceptPif={() => void handleAcceptPif()}
        onDecline={() => void handleToggleAutopayAPI('offer')}
      />
      <AutopayOffConfirmationModal
        {...withDone(sheets.autopayOff)}
        month={month}
        membershipFeeDate={membershipFeeDate}
      />
      <PaymentPlanConfirmationModal {...withDone(sheets.planUpdated)} />
      <PifErrorModal {...withDone(sheets.planError)} />
    </>
  );
}
