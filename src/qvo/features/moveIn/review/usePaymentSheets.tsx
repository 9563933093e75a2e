/*
 * Owns the sheets that explain a failed payment, a refused card or the risk of changing the card,
 * and gives the page functions to open them. The page has to render the returned `sheets`, since
 * the refs point to nothing until then. General failures go to the app's common modals instead,
 * which do not depend on this element. Changing the card itself is left to the `openChangeCard`
 * callback.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useNavigation } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { UserFeedbackModal } from '@qvo/design-system/sheets/UserFeedbackModal';

import type { PaymentFailure } from './paymentFailures';

const {
  PaymentReviewNsfModalChangeCardCtaClickedAnalyticsEvent: changeCardClicked,
  PaymentReviewNsfModalDoneCtaClickedAnalyticsEvent: closeClicked,
} = AnalyticsV2.OnboardingMoveInEvents;

/** The payment error sheets and the change-card warning. */
export function usePaymentSheets({ openChangeCard }: { openChangeCard: () => void }) {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const navigation = useNavigation();
  const { openErrorModal, openOutcomeModal } = useCommonModal();
  const { modalRef: fundsRef, openModal: openFunds, closeModal: closeFunds } = useModalRef();
  const {
    modalRef: cardTypeRef,
    openModal: openCardType,
    closeModal: closeCardType,
  } = useModalRef();
  const { modalRef: warningRef, openModal: openWarning, closeModal: closeWarning } = useModalRef();

  // Picks one of three outlets. An unknown failure gets the generic modal, missing funds on the
  // focused page get the local sheet, and everything else gets the common outcome modal.
  const showFailure = (failure: PaymentFailure) => {
    if (failure.kind === 'unknown') return openErrorModal();
    // Its button changes the card, which only this page can do.
    if (failure.kind === 'insufficientFunds' && navigation.isFocused()) return openFunds();
    // Missing funds reach this point only when the page is not focused. They have no title or
    // message of their own, so the sheet's texts are used, without the nudge or the button for
    // changing the card. An explained failure brings its own type, title and message.
    const { type, title, message } =
      failure.kind === 'explained'
        ? failure
        : {
            type: 'error' as const,
            title: t('errorModal.insufficientFunds.title'),
            message: t('errorModal.insufficientFunds.message'),
          };
    // The message may hold payment details, so it is masked in session replays.
    openOutcomeModal({
      testID: 'payment-error-modal',
      type,
      title,
      message,
      maskMessageForSessionReplay: true,
      ctaText: t('errorModal.generic.primaryCta'),
    });
  };

  const sheets = (
    <>
      <BottomSheet
        ref={fundsRef}
        variant="info"
        testID="insufficient-funds-modal"
        title={t('errorModal.insufficientFunds.title')}
        body={t('errorModal.insufficientFunds.message')}
        nudge={
          <NudgeBanner intent={NudgeBannerIntent.WARNING} size="lg">
            {t('errorModal.insufficientFunds.nudge')}
          </NudgeBanner>
        }
        primaryButtonText={t('errorModal.insufficientFunds.primaryCta')}
        onPrimaryPress={() => {
          // Logging is not awaited, so analytics cannot delay the change of card.
          void logEvent(changeCardClicked());
          openChangeCard();
          closeFunds();
        }}
        secondaryButtonText={t('errorModal.insufficientFunds.secondaryCta')}
        onSecondaryPress={() => {
          // Closing leaves the card as it was. The user can press pay again, which starts a new
          // attempt.
          void logEvent(closeClicked());
          closeFunds();
        }}
      />
      <UserFeedbackModal
        ref={cardTypeRef}
        testID="card-type-modal"
        type="error"
        title={t('errorModal.creditCard.title')}
        message={t('errorModal.creditCard.message')}
        ctaText={t('errorModal.creditCard.primaryCta')}
        closeModal={closeCardType}
      />
      <UserFeedbackModal
        ref={warningRef}
        testID="change-card-warning-modal"
        type="warning"
        title={t('warningModal.title')}
        message={t('warningModal.message')}
        ctaText={t('warningModal.primaryCta')}
        onCtaPress={openChangeCard}
        secondaryCtaText={t('warningModal.secondaryCta')}
        onSecondaryCtaPress={closeWarning}
        closeModal={closeWarning}
      />
    </>
  );
  // `refuseCard` and `showFailure` are the two callbacks the payment hook expects.
  // `warnBeforeChange` only opens the warning; `openChangeCard` runs when the user confirms there.
  return {
    sheets,
    showFailure,
    refuseCard: openCardType,
    warnBeforeChange: openWarning,
  };
}
