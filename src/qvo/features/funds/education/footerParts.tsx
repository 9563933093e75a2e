/*
 * Holds the footer pieces that the education screens share: a bank disclaimer and an error modal.
 * Each takes the translation namespace of its screen, so the wording differs while the layout
 * stays the same.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { SessionReplayMaskAll } from '@qvo/analytics/monitoring/SessionReplayMaskAll';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useFinancialPartners } from '@qvo/providers/api/hooks/useFinancialPartners';

/**
 * Every namespace listed here needs the footerDisclaimer and errorModal keys used below.
 */
type Namespace = 'fundsEducation' | 'fundsEducationRefresh';

/**
 * The whole text is masked in session replays, including the bank name filled in from
 * useFinancialPartners.
 */
export function BankDisclaimer({ namespace }: { namespace: Namespace }) {
  const { t } = useTranslation(namespace);
  const { displayBankName } = useFinancialPartners();
  return (
    <SessionReplayMaskAll>
      <Typography type="body.sm" color="tokens.text.subdued" align="center">
        {t('footerDisclaimer', { bankName: displayBankName })}
      </Typography>
    </SessionReplayMaskAll>
  );
}

/**
 * The parent opens the modal through ref, while closing is handled here with the function from
 * useOwnModal.
 */
export function ConsentErrorModal({
  ref,
  namespace,
}: {
  ref?: Ref<ModalHandle>;
  namespace: Namespace;
}) {
  const { t } = useTranslation(namespace);
  const { modalRef, closeModal } = useOwnModal(ref);
  return (
    <UserFeedbackModal
      ref={modalRef}
      type="warning"
      title={t('errorModalTitle')}
      message={t('errorModalMessage')}
      messageAlign="center"
      ctaText={t('errorModalCta')}
      testID="consent-error-modal"
      closeModal={closeModal}
    />
  );
}
