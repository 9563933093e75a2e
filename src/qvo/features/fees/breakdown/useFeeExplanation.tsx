/*
 * Keeps the fee whose explanation was last asked for and picks one sheet by its model category.
 * Calling explainFee stores the fee, the next render mounts the matching sheet on the shared ref,
 * and an effect then opens it. The caller therefore has to render feeSheet, or nothing will
 * appear.
 */
import { useEffect, useState, type ReactElement } from 'react';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import type { LineItem } from '@qvo/providers/api/codegen/models';
import type { LineItemModelCategory } from '@qvo/providers/api/codegen/schemas/lineItemModelCategory';

import { CardFeeExplanation } from '../CardFeeExplanation';
import { MonthlyMembershipFeeModal } from '../MonthlyMembershipFeeModal';
import { PropertyPassthroughFeeModal } from '../PropertyPassthroughFeeModal';

/** Opens the sheet that explains a fee. It is mounted on demand: a schedule has many cards. */
export function useFeeExplanation() {
  const { modalRef, openModal, closeModal } = useModalRef();
  const [fee, setFee] = useState<LineItem>();
  // The sheet is mounted by the render that follows setFee, so opening it has to wait for this
  // effect.
  useEffect(() => {
    if (fee) openModal();
  }, [fee, openModal]);

  // A category without an entry here renders nothing.
  const sheets: Partial<Record<LineItemModelCategory, ReactElement>> = {
    PROPERTY_PASSTHROUGH_FEE_MODAL: <PropertyPassthroughFeeModal ref={modalRef} />,
    DEBIT_CARD_MODAL: <CardFeeExplanation ref={modalRef} />,
    CREDIT_CARD_MODAL: <CardFeeExplanation ref={modalRef} />,
    PERIODIC_FEE_MODAL: (
      <MonthlyMembershipFeeModal
        ref={modalRef}
        monthlyMembershipFeeAmount={fee?.amountCents}
        closeModal={closeModal}
      />
    ),
  };

  return {
    // A copy, so that the same fee opens again.
    explainFee: (lineItem: LineItem) => setFee({ ...lineItem }),
    feeSheet: fee?.modelCategory ? sheets[fee.modelCategory] : null,
  };
}
