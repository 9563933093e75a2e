/*
 * Fills the shared bill-connect failure sheet with the texts for a property that did not match:
 * the primary button hands over to the caller's account review, the secondary one opens the
 * support chat.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useHelpLinks } from '@qvo/features/help/useHelpLinks';
import { BillConnectFailedModal } from '@qvo/features/onboarding/BillConnectFailedModal';

interface Props {
  ref?: Ref<ModalHandle>;
  /**
   * Passed on as it is, without a default here: when it is left out, BillConnectFailedModal
   * receives undefined and its own handling decides about the button.
   */
  canReviewAccount?: boolean;
  onReviewAccount: () => void;
  closeModal: () => void;
}

/** Shown when the property doesn't match, usually because its records differ from the account. */
export const ReviewAccountModal = ({
  ref,
  canReviewAccount,
  onReviewAccount,
  closeModal,
}: Props) => {
  const { t } = useTranslation('onboardingBillConnectFailedModal');
  const { openChatbot } = useHelpLinks();
  return (
    <BillConnectFailedModal
      ref={ref}
      title={t('title')}
      bodyLine1={t('bodyLine1')}
      bodyLine2={t('bodyLine2')}
      showFooterPrimaryButton={canReviewAccount}
      footerPrimaryButtonCTA={t('reviewAccountCTA')}
      onFooterPrimaryButtonClicked={onReviewAccount}
      footerSecondaryButtonCTA={t('contactSupportCTA')}
      onFooterSecondaryButtonClicked={() => void openChatbot()}
      closeModal={closeModal}
      testID="onboarding-bill-connect-failed-modal"
    />
  );
};
