import type { Ref } from 'react';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

import { BillPaymentCardFeeModal } from './BillPaymentCardFeeModal';
import { usePaymentFees } from './usePaymentFees';

/** The card fee sheet, filled with the percentages of the user's offer. */
export function CardFeeExplanation({ ref }: { ref?: Ref<ModalHandle> }) {
  const { billPaymentFeePercent, creditCardFeePercent, reads } = usePaymentFees();
  return (
    <BillPaymentCardFeeModal
      ref={ref}
      billPaymentFeePercent={billPaymentFeePercent}
      creditProcessingFeePercent={creditCardFeePercent}
      reads={reads}
    />
  );
}
