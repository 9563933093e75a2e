/*
 * Tells the user that the switch succeeded and offers two ways on: closing the sheet, or going
 * straight to the payment review for the down payment. Both ways log the click under their own
 * object name and close the sheet first.
 */
import { AnalyticsV2 } from '@varno/analytics';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';

import { ObjectType } from '@qvo/analytics/eventValues';
import { useAnalytics } from '@qvo/analytics/useAnalytics';
import { CheckCircleGreenIcon } from '@qvo/assets/icons';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import type { ModalHandle } from '@qvo/design-system/sheets/useModalRef';
import { useOwnModal } from '@qvo/design-system/sheets/useOwnModal';
import { RichText } from '@qvo/design-system/theme/RichText';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

/**
 * Shared by the hook and the rich text. The hook adds the success prefix by itself, while the rich
 * text gets the namespace and needs the full key, success.description.
 */
const NS = 'switchDDAtoVCautoRefund';

interface Props {
  ref?: Ref<ModalHandle>;
  downPaymentId?: string;
  currentBpDate?: string;
}

export function SwitchDDAToVCSuccessModal({ ref, downPaymentId = '', currentBpDate }: Props) {
  const { t } = useTranslation(NS, { keyPrefix: 'success' });
  const { logEvent } = useAnalytics();
  const { modalRef, closeModal } = useOwnModal(ref);
  const events = AnalyticsV2.OrvaVozezareEvents;

  // The object name is what tells the two buttons apart in the same click event.
  const logAndClose = (object: string) => {
    void logEvent(events.HomeSwitchedToVcModalClickedAnalyticsEvent({ object }));
    closeModal();
  };
  // The sheet is closed before navigating, so it is not left open on home underneath the review
  // screen. The viewed month goes along as the override, so that the review concerns the same
  // month as the payment.
  const payNow = () => {
    logAndClose(ObjectType.MAKE_FIRST_PAYMENT);
    router.navigate({
      pathname: Screens.REVIEW_PAYMENTS,
      params: {
        paymentId: downPaymentId,
        overrideBpMonth: currentBpDate,
        redirectOnSuccessRoute: Screens.HOME,
      },
    });
  };

  return (
    <BottomSheet
      ref={modalRef}
      variant="status"
      icon={<CheckCircleGreenIcon width={32} height={32} />}
      title={t('title')}
      body={<RichText ns={NS} i18nKey="success.description" type="body.md" align="center" />}
      primaryButtonText={t('ctaLabel')}
      onPrimaryPress={() => logAndClose(ObjectType.GOT_IT)}
      secondaryButtonText={t('secondaryCtaLabel')}
      secondaryButtonAsLink
      onSecondaryPress={payNow}
      onOpen={() => logEvent(events.HomeSwitchedToVcModalViewedAnalyticsEvent())}
      testID="switch-dda-to-vc-success-modal"
    />
  );
}
