import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  UserFeedbackModal,
  UserFeedbackModalType,
} from '@qvo/design-system/sheets/UserFeedbackModal';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useMultiBillStatuses } from '@qvo/providers/api/hooks/useMultiBillStatuses';

interface Props {
  visible: boolean;
  billerName?: string;
}

export function ReconnectedModal({ visible, billerName }: Props) {
  const { t } = useTranslation('whiteLabelLogin', { keyPrefix: 'reauthSuccessModal' });
  const { refetch } = useMultiBillStatuses({ enabled: false });
  const { modalRef, openModal, closeModal } = useModalRef();

  useEffect(() => {
    if (visible) openModal();
  }, [visible, openModal]);

  const goToBills = async () => {
    await refetch();
    router.dismissTo(Screens.BILLS);
  };

  return (
    <UserFeedbackModal
      ref={modalRef}
      closeModal={closeModal}
      type="success"
      modalType={UserFeedbackModalType.FULL_SCREEN}
      title={t('title')}
      message={t('description', { providerName: billerName })}
      ctaText={t('ctaLabel')}
      onCtaPress={goToBills}
      testID="reauth-success-modal"
    />
  );
}
