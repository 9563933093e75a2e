/*
 * Shows a bottom sheet with a month and an amount for each unpaid fee. It is driven through its
 * ref, not through props: `present` stores the fees in state and opens the sheet, and the rows
 * render from that state. The sheet's button and `dismiss` share one close function.
 */
import { useImperativeHandle, useState, type Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import type { UnpaidMmf } from '@qvo/providers/api/codegen/models';
import { getDateTimeFromISO } from '@qvo/utils/dates';
import { formatDollarAmount } from '@qvo/utils/money';

export interface MmfDetailsModalHandle {
  present: (fees: readonly UnpaidMmf[]) => void;
  dismiss: () => void;
}

/** Itemizes the overdue monthly membership fees that it is presented with. */
export function MmfDetailsModal({ ref }: { ref?: Ref<MmfDetailsModalHandle> }) {
  const { t } = useTranslation('serviceIssue', { keyPrefix: 'mmfDetails' });
  const { modalRef, openModal, closeModal } = useModalRef();
  // Closing does not clear the list; the next `present` replaces it as a whole.
  const [fees, setFees] = useState<readonly UnpaidMmf[]>([]);

  // `present` overwrites the fees without reading them, so the handle need not be rebuilt when
  // they change.
  useImperativeHandle(
    ref,
    () => ({
      present: (unpaidFees) => {
        // Stored before opening, so the sheet does not come up with the previous fees.
        setFees(unpaidFees);
        openModal();
      },
      dismiss: closeModal,
    }),
    [openModal, closeModal],
  );

  return (
    <BottomSheet
      ref={modalRef}
      variant="content"
      testID="mmf-fee-details-modal"
      title={t('header')}
      body={t('body')}
      primaryButtonText={t('cta')}
      onPrimaryPress={closeModal}
    >
      <Stack space={3} divider={<Divider />}>
        {fees.map(({ userPaymentPublicId: id, dueDate = '', baseAmountCents }) => (
          <Stack key={id} horizontal space={4} alignX="between" testID={`mmf-fee-item-${id}`}>
            <Typography>{`${getDateTimeFromISO(dueDate).toFormat('MMM yyyy')} ${t('lineItemLabel')}`}</Typography>
            <Typography type="number" testID={`mmf-fee-amount-${id}`}>
              {formatDollarAmount(baseAmountCents)}
            </Typography>
          </Stack>
        ))}
      </Stack>
    </BottomSheet>
  );
}
