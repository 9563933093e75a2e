/*
 * Shows a warning when a card fails to load, and leads the user away from the screen. The `isOpen`
 * flag drives the sheet through an effect, which also logs the view, while the button logs the
 * close and then navigates.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';
import { goBackOr } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

const { CardInfoErrorModalClosedAnalyticsEvent, CardInfoErrorModalViewedAnalyticsEvent } =
  AnalyticsV2.MultiCardsEvents;

/** Opens when the card cannot be loaded. Its only way out is back. */
export function CardLoadErrorModal({ isOpen }: { isOpen: boolean }) {
  const { t } = useTranslation('multiCards', { keyPrefix: 'cardInfo.errorModal' });
  const { logEvent } = useAnalytics();
  const { modalRef, openModal, closeModal } = useModalRef();

  // An effect event sees the latest `logEvent` without being a dependency, so a new logger does
  // not log a second view.
  const logViewed = useEffectEvent(() => void logEvent(CardInfoErrorModalViewedAnalyticsEvent()));
  useEffect(() => {
    if (!isOpen) return;
    logViewed();
    openModal();
    // Closes the sheet when `isOpen` turns false or the component unmounts.
    return closeModal;
  }, [isOpen, openModal, closeModal]);

  // The sheet is closed before navigating, so it does not stay over the next screen.
  const handleErrorModalClose = () => {
    void logEvent(CardInfoErrorModalClosedAnalyticsEvent());
    closeModal();
    goBackOr(Screens.HOME);
  };

  return (
    <UserFeedbackModal
      ref={modalRef}
      type="warning"
      title={t('title')}
      message={t('body')}
      messageAlign="center"
      ctaText={t('cta')}
      canClose={false}
      testID="card-info-error-modal"
      closeModal={handleErrorModalClose}
    />
  );
}
