/*
 * Puts one action into the viewer's header: emailing a copy of a Markdown agreement, or
 * downloading the PDF that the page has cached. The agreement comes from the same route hook that
 * the page uses, but with fetching off, so the button depends on the page's load. A modal confirms
 * the email, and failures of either action open the common error modal.
 */
import { Analytics } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { useSendAgreements } from '@qvo/providers/api/codegen/account/account';
import { AgreementSourceType } from '@qvo/providers/api/codegen/schemas/agreementSourceType';
import { AgreementType } from '@qvo/providers/api/codegen/schemas/agreementType';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { downloadPDF } from '../agreementFiles';
import { useRouteAgreement } from './useRouteAgreement';

const {
  MARKDOWN_SEND_ME_A_COPY_CLICKED,
  MARKDOWN_SEND_ME_A_COPY_SUCCESS,
  MARKDOWN_SEND_ME_A_COPY_FAILURE,
} = Analytics.Events;

function AgreementHeaderAction() {
  const { t } = useTranslation('agreementScreen');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { agreement, title, isPreview, isFetching } = useRouteAgreement({ enabled: false });
  const { mutateAsync: sendAgreements } = useSendAgreements();
  const { modalRef, openModal, closeModal } = useModalRef();
  const isMarkdown = agreement?.sourceType === AgreementSourceType.MARKDOWN;

  const getCopy = useSingleFlight(async (type: AgreementType) => {
    // Logged for PDFs too, before the two paths part. The success and failure events belong to the
    // email alone.
    void logEvent(MARKDOWN_SEND_ME_A_COPY_CLICKED);
    // The file is found by its title, which must equal the name that the page saved it under. Both
    // come from useRouteAgreement.
    if (!isMarkdown) return downloadPDF(title, openErrorModal);
    try {
      await sendAgreements({ data: { agreements: [type] } });
      void logEvent(MARKDOWN_SEND_ME_A_COPY_SUCCESS);
      openModal();
    } catch {
      void logEvent(MARKDOWN_SEND_ME_A_COPY_FAILURE);
      openErrorModal();
    }
  });

  // The modal stands outside the button's condition, so a refetch that hides the button does not
  // take the confirmation away.
  return (
    <>
      {agreement?.sendable && !isPreview && !isFetching ? (
        <LinkButton
          size="sm"
          label={t(isMarkdown ? 'emailMe' : 'download')}
          testID="agreement-header-action"
          onPress={() => void getCopy(agreement.type)}
        />
      ) : null}
      <UserFeedbackModal
        ref={modalRef}
        testID="agreement-email-sent-modal"
        type="info"
        title={t('emailSentHeader')}
        message={t('emailSentBody')}
        ctaText={t('doneBtn')}
        closeModal={closeModal}
      />
    </>
  );
}

/** Returns the renderer of the header's "Email me a copy" or "Download" action. */
export function renderAgreementHeader() {
  // The header calls this as a plain function, so the hooks live in the component that it returns.
  return function renderAction() {
    return <AgreementHeaderAction />;
  };
}
