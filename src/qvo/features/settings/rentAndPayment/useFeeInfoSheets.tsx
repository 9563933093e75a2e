/*
 * Connects a press on a fee line with the sheet that explains that kind of fee. The hook returns a
 * press handler and the sheets as one element; the handler reaches them through refs, so the
 * element must be mounted by the time a press has finished reading the fee data.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { CardFeeExplanation } from '@qvo/features/fees/CardFeeExplanation';
import { PropertyPassthroughFeeModal } from '@qvo/features/fees/PropertyPassthroughFeeModal';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import { LineItemModelCategory } from '@qvo/providers/api/codegen/schemas/lineItemModelCategory';
import { useReadNow } from '@qvo/providers/api/hooks/useReadNow';
import { getUnread } from '@qvo/providers/api/reads';

import { DebitCardFeeDetailsModal } from './DebitCardFeeDetailsModal';

/** The explanation of each kind of fee. Render `feeInfoSheets` outside any loading branch. */
export function useFeeInfoSheets() {
  const { logEvent } = useAnalytics();
  const { billPaymentFeePercent, reads } = usePaymentFees();
  const readNow = useReadNow();
  const { modalRef: passthroughRef, openModal: explainPassthrough } = useModalRef();
  const { modalRef: debitRef, openModal: explainDebit } = useModalRef();
  const { modalRef: creditRef, openModal: explainCredit } = useModalRef();

  // The press is logged before the read, so it counts even if no sheet follows. A line item
  // without a model category, or with one not listed below, opens nothing.
  const handleFeeInfoPress = async ({ modelCategory }: LineItem) => {
    void logEvent(Analytics.Events.RENT_AND_PAYMENTS_CLICKED, {
      object_name: 'amount_breakdown_fee',
      fee_type: modelCategory?.toLowerCase(),
    });
    // Only reads that have not succeeded yet are fetched. If they fail again the handler stops,
    // because a sheet would otherwise explain a fee whose percentage is unknown.
    if (!(await readNow(...getUnread(...reads)))) return;
    if (modelCategory === LineItemModelCategory.PROPERTY_PASSTHROUGH_FEE_MODAL)
      explainPassthrough();
    if (modelCategory === LineItemModelCategory.DEBIT_CARD_MODAL) explainDebit();
    if (modelCategory === LineItemModelCategory.CREDIT_CARD_MODAL) explainCredit();
  };

  const feeInfoSheets = (
    <>
      <PropertyPassthroughFeeModal ref={passthroughRef} />
      <DebitCardFeeDetailsModal ref={debitRef} billPaymentFeePercent={billPaymentFeePercent} />
      <CardFeeExplanation ref={creditRef} />
    </>
  );
  return { handleFeeInfoPress, feeInfoSheets };
}
