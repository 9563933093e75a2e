/*
 * Shows the success message at the end of a relink. The address comes from persistent storage, and
 * the button removes that entry and asks the onboarding navigation to complete the offer step.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { getLogger } from '@qvo/utils/logger';
import { persistentStorage } from '@qvo/utils/storage/persistentStorage';
import { PersistKey, usePersistentObjectState } from '@qvo/utils/storage/usePersistentState';

const logger = getLogger('PropertyUpdatedModal');

interface Props {
  /**
   * The parent opens the modal through this handle; there is no visibility prop.
   */
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

/** Ends every relink: names the new address, and its button completes the last step. */
export function PropertyUpdatedModal({ ref, closeModal }: Props) {
  const { t } = useTranslation('confirmSchedule');
  const { completeStep } = useOnboardingNavigation();
  const [stored] = usePersistentObjectState<{ addressLine1?: string; unit?: string }>({
    key: PersistKey.PERSISTED_ADDRESS_LINE,
  });
  // Missing parts become empty text instead of the word undefined. For example, '12 Main St' with
  // unit '4B' gives '12 Main St 4B'.
  const address = `${stored?.addressLine1 ?? ''} ${stored?.unit ?? ''}`;

  // The removal is not awaited, and its failure is only logged, so a storage problem cannot keep
  // the renter from finishing.
  const finish = () => {
    persistentStorage
      .removeItem(PersistKey.PERSISTED_ADDRESS_LINE)
      .catch((error) => logger.warn('Error removing the address line', undefined, error));
    // RelinkLayout places this step after the landlord's, at the end of its list.
    void completeStep(OnboardingStepStep.ACCEPT_OFFER);
  };

  return (
    <UserFeedbackModal
      ref={ref}
      type="success"
      testID="property-updated-modal"
      title={t('confirmSchedulePropertyUpdatedModalHeader')}
      message={t('confirmSchedulePropertyUpdatedModalBody', { address })}
      messageAlign="center"
      maskMessageForSessionReplay
      ctaText={t('confirmSchedulePropertyUpdatedModalCta')}
      onCtaPress={finish}
      canClose={false}
      closeModal={closeModal}
    />
  );
}
