/*
 * Offers help in a feedback modal with two ways out: the main button only closes it, while the
 * secondary one closes it and opens the support chatbot. The parent opens it through the ref.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';

interface Props {
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

/** For users whose stored date of birth or SSN looks wrong. */
export function SoftCreditCheckHelpModal({ ref, closeModal }: Props) {
  const { t } = useTranslation('softCreditCheckHelpModal');
  const { openChatbot } = useHelpLinks();

  // Closing comes first, so the modal isn't left over the chat. The chatbot call isn't awaited.
  const askSupport = () => {
    closeModal();
    void openChatbot();
  };
  return (
    <UserFeedbackModal
      ref={ref}
      type="help"
      title={t('title')}
      message={t('message')}
      ctaText={t('cta')}
      onCtaPress={closeModal}
      closeModal={closeModal}
      secondaryCtaText={t('secondaryCta')}
      onSecondaryCtaPress={askSupport}
      testID="soft-credit-check-help-modal"
    />
  );
}
