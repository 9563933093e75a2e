/*
 * Shows a bottom sheet that holds the customer until the cardholder terms are accepted. Links in
 * the text open the agreement in the app or related documents by URL. The button sends the
 * acceptance and, if that succeeds, tells the caller, who closes the sheet. Views and presses are
 * logged.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BellWithWarning } from '@qvo/assets/icons';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Stack } from '@qvo/design-system/layout/Stack';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { getUnanswered } from '@qvo/providers/api/reads';
import { openUrl } from '@qvo/utils/links/openUrl';
import { OrvaLink } from '@qvo/utils/links/orvaLink';
import { getLogger } from '@qvo/utils/logger';

import { useOpenAgreementFromSheet } from './useOpenAgreementFromSheet';
import { usePatriotBankAgreements } from './usePatriotBankAgreements';

const {
  AcceptPatriotTermsModalViewedAnalyticsEvent,
  AcceptPatriotTermsModalClickedAnalyticsEvent,
} = AnalyticsV2.OrvaVozezareEvents;

const logger = getLogger('AcceptPatriotTermsModal');

const ICON_SIZE = 80;

interface Props {
  ref?: Ref<ModalHandle>;
  testID?: string;
  /** Called once the server has recorded the acceptance. The caller closes the sheet. */
  onCtaPress: () => void;
}

/** Asks a virtual-card customer for the card issuer's terms. It cannot be dismissed. */
export function AcceptPatriotTermsModal({
  ref,
  testID = 'accept-patriot-terms-modal',
  onCtaPress,
}: Props) {
  const { t } = useTranslation('acceptPatriotTerms');
  const { logEvent } = useAnalytics();
  // modalRef drives the sheet, and the remaining controls go to the agreement opener, which needs
  // them to move the sheet out of the way of the document.
  const { modalRef, ...sheet } = useOwnModal(ref);
  const { openAgreement } = useOpenAgreementFromSheet(sheet);
  const { cardholderAgreement, acceptPatriotBankAgreements, reads } = usePatriotBankAgreements({
    backfillBypass: true,
  });
  // If the server has no such document, the sheet must still let the customer past.
  const hasNothingToAccept = !cardholderAgreement && getUnanswered(...reads).length === 0;

  // The press is logged whatever the outcome. A false result or an exception returns early, so the
  // sheet stays open and the customer can press again. With nothing to accept, no request is sent
  // and onCtaPress is called directly.
  const accept = async () => {
    void logEvent(AcceptPatriotTermsModalClickedAnalyticsEvent());
    try {
      if (!hasNothingToAccept && !(await acceptPatriotBankAgreements())) return;
    } catch (error) {
      logger.error('Failed to accept the cardholder terms', undefined, error);
      return;
    }
    onCtaPress();
  };

  // The element has no text of its own: Trans fills it with the words between the matching tags of
  // the translation. The cardholder link has no test id until its agreement is there.
  const link = (linkTestID: string | undefined, onPress: () => void) => (
    <LinkText inline type="body.md" testID={linkTestID} onPress={onPress} />
  );

  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      testID={testID}
      dismissable={false}
      onOpen={() => void logEvent(AcceptPatriotTermsModalViewedAnalyticsEvent())}
      icon={<BellWithWarning height={ICON_SIZE} />}
      title={t('title')}
      body={
        <Stack space={4}>
          <Typography type="body.md">{t('description')}</Typography>
          <Typography type="body.md">
            <Trans
              t={t}
              i18nKey="agreement"
              components={{
                cardholderAgreementLink: link(cardholderAgreement?.testID, () =>
                  openAgreement(cardholderAgreement),
                ),
                feeScheduleLink: link('fee-schedule-cta', () =>
                  openUrl(OrvaLink.SHORT_LONG_FORM_AGREEMENT),
                ),
                privacyPolicyLink: link('privacy-cta', () => openUrl(OrvaLink.PRIVACY_POLICY)),
              }}
            />
          </Typography>
        </Stack>
      }
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={accept}
    />
  );
}
