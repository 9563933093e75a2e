/*
 * Explains in an info sheet why personal details are asked for; the parent opens it through the
 * ref, and the button calls closeModal.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

interface Props {
  ref?: Ref<ModalHandle>;
  closeModal: () => void;
}

export function WhyWeCollectPersonalInformationModal({ ref, closeModal }: Props) {
  const { t } = useTranslation('onboardingSoftCreditCheck');
  // The body is a single string, so the two translated paragraphs are joined with a blank line
  // between them.
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('softCreditCheckWhyWeCollectPersonalInfoModalHeader')}
      body={[
        t('softCreditCheckWhyWeCollectPersonalInfoMainContent1'),
        t('softCreditCheckWhyWeCollectPersonalInfoMainContent2'),
      ].join('\n\n')}
      primaryButtonText={t('softCreditCheckWhyWeCollectPersonalInfoCTA')}
      onPrimaryPress={closeModal}
      testID="why-we-collect-personal-info-modal"
    />
  );
}
