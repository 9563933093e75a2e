/*
 * Shows the success sheet on the screen that the user returns to after a removal. A flag in a
 * store carries the news across the navigation. Once the flag is up and this screen has focus, the
 * end of the transition or a timeout, whichever comes first, lowers the flag, logs the view and
 * opens the sheet.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MultiCardAction, MultiCardModalCta } from '@qvo/analytics/eventValues';
import { useIsScreenFocused } from '@qvo/design-system/sheets/useIsScreenFocused';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';

import { useCardDeleteSuccessStore } from './useCardDeleteSuccessStore';

const { MultiCardSuccessModalClickedAnalyticsEvent, MultiCardSuccessModalViewedAnalyticsEvent } =
  AnalyticsV2.MultiCardsEvents;
const { REMOVE_BACKUP } = MultiCardAction;

/** Native stacks inside tabs can miss `transitionEnd` on Android, and the web never sends it. */
const TRANSITION_LIMIT_MS = 600;

/** Confirms a removal on the card info screen, once that screen has slid away. */
export function CardRemovedModal() {
  const { t } = useTranslation('multiCards', { keyPrefix: 'cardInfo.successModal' });
  const { logEvent } = useAnalytics();
  const navigation = useNavigation<{
    addListener: (event: 'transitionEnd', listener: () => void) => () => void;
  }>();
  const pendingSuccess = useCardDeleteSuccessStore((state) => state.pendingSuccess);
  const isFocused = useIsScreenFocused();
  const { modalRef, openModal, closeModal } = useModalRef();

  // The flag is read from the store and not from the last render, because the transition and the
  // timer may both call this. The first call lowers the flag and the second stops at the check, so
  // there is one sheet and one event. As an effect event it can use the latest `logEvent` and
  // `openModal` without restarting the effect.
  const show = useEffectEvent(() => {
    const store = useCardDeleteSuccessStore.getState();
    if (!store.pendingSuccess) return;
    store.setPendingSuccess(false);
    void logEvent(MultiCardSuccessModalViewedAnalyticsEvent({ object_name: REMOVE_BACKUP }));
    openModal();
  });
  useEffect(() => {
    // Without focus nothing is scheduled and the flag stays up, so the sheet can still appear when
    // focus comes.
    if (!pendingSuccess || !isFocused) return;
    const removeListener = navigation.addListener('transitionEnd', () => show());
    const timer = setTimeout(() => show(), TRANSITION_LIMIT_MS);
    // Losing focus or unmounting cancels both triggers, so neither opens the sheet afterwards.
    return () => {
      removeListener();
      clearTimeout(timer);
    };
  }, [pendingSuccess, isFocused, navigation]);

  const logPress = () =>
    void logEvent(
      MultiCardSuccessModalClickedAnalyticsEvent({
        object_name: MultiCardModalCta.PRIMARY_CTA,
        action: REMOVE_BACKUP,
      }),
    );

  return (
    <UserFeedbackModal
      ref={modalRef}
      type="success"
      title={t('title')}
      ctaText={t('cta')}
      testID="card-removed-modal"
      onCtaPress={logPress}
      closeModal={closeModal}
    />
  );
}
