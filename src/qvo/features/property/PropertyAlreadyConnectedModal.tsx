/*
 * Confirms that the property was updated and then sends the renter back to the property settings,
 * unwinding to that screen instead of stacking a new one.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';

interface Props {
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export const PropertyAlreadyConnectedModal = ({ ref, closeModal }: Props) => {
  const { t } = useTranslation('confirmSchedule');
  // The address comes from the account as it is at render time, not from a prop, so the message
  // shows a new address only once the account data holds it.
  const { customerAddress } = useAccount();
  return (
    <UserFeedbackModal
      ref={ref}
      type="success"
      canClose={false}
      testID="property-updated-modal"
      title={t('confirmSchedulePropertyUpdatedModalHeader')}
      message={t('confirmSchedulePropertyUpdatedModalBody', {
        address: customerAddress.streetAddress,
      })}
      maskMessageForSessionReplay
      ctaText={t('confirmSchedulePropertyUpdatedModalCta')}
      onCtaPress={() => router.dismissTo(Screens.SETTINGS_PROPERTY)}
      closeModal={closeModal}
    />
  );
};
