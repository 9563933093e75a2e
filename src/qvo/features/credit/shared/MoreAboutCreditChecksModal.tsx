/*
 * Shows background on credit checks in an info sheet that the parent opens through the ref. Only
 * the body depends on the variant; title and button are shared.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';

import { SoftCreditCheckPageContainerVariant } from './SoftCreditCheckPageContainerVariant';

interface Props {
  ref?: Ref<ModalHandle>;
  variant: SoftCreditCheckPageContainerVariant;
  closeModal: () => void;
}

export function MoreAboutCreditChecksModal({ ref, variant, closeModal }: Props) {
  const { t } = useTranslation('onboardingSoftCreditCheck');
  // Both bills variants share one text: 'bills-embed' and 'bills-oa' each select the translation
  // key ending in multiBill. A new variant would get that text too.
  const product = variant === SoftCreditCheckPageContainerVariant.DEFAULT ? 'default' : 'multiBill';
  return (
    <BottomSheet
      ref={ref}
      variant="info"
      title={t('softCreditCheckMoreAboutCreditChecksModalHeader')}
      body={t(`softCreditCheckMoreAboutCreditChecksMainContent.${product}`)}
      primaryButtonText={t('softCreditCheckMoreAboutCreditChecksCTA')}
      onPrimaryPress={closeModal}
      testID="more-about-credit-checks-modal"
    />
  );
}
