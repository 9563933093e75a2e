/*
 * Shows a full-screen error when evaluating an offer fails, opened by the parent through the ref.
 * The button is given `onLeave` alone and closing is passed separately, so the caller decides
 * where leaving leads.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';

interface Props {
  ref?: Ref<ModalHandle>;
  /** Called by the button. Hardware Back only closes the modal. */
  onLeave: () => void;
  /**
   * Required, with no default, so each place that shows the modal names its own.
   */
  testID: string;
}

export function EvaluateOfferFailureModal({ ref, onLeave, testID }: Props) {
  const { t } = useTranslation('multiBill', { keyPrefix: 'evaluateOfferFailure' });
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <UserFeedbackModal
      ref={modalRef}
      modalType={UserFeedbackModalType.FULL_SCREEN}
      type="error"
      title={t('title')}
      message={t('description')}
      ctaText={t('cta')}
      onCtaPress={onLeave}
      closeModal={closeModal}
      testID={testID}
    />
  );
}
