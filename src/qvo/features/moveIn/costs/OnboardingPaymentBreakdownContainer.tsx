/*
 * Connects the cost breakdown to the offer: it waits for the first load, shows the amounts and
 * lets the user confirm or override them. Confirming goes through useUpsertOffer, which then
 * completes the costs or leads to the denial screen. Overriding first opens a sheet, and that
 * sheet's primary button leads to manual entry. While a confirmation runs, one busy flag shows the
 * loading state and disables the override link.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { BottomSheet } from '@qvo/design-system/sheets/BottomSheet';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { getUnread } from '@qvo/providers/api/reads';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { useOnboardingPaymentBreakdown } from '@qvo/features/fees/useOnboardingPaymentBreakdown';

import { MoveInPaymentBreakdownPage } from './MoveInPaymentBreakdownPage';
import { useCompleteCosts } from './useCompleteCosts';
import { useUpsertOffer } from './useUpsertOffer';

const {
  ReviewCostBreakdownCtaClickedAnalyticsEvent: continueClicked,
  ReviewCostBreakdownSecondaryCtaClickedAnalyticsEvent: overrideClicked,
} = AnalyticsV2.OnboardingMoveInEvents;

/** The user confirms the move-in costs or overrides them. */
export function OnboardingPaymentBreakdownContainer() {
  const { t } = useTranslation('onboardingPaymentBreakdown');
  const { t: tPayment } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { ONBOARDING_PAYMENT_MANUAL_ENTRY } = useOnboardingScreens();
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const { productConnection, isLoading } = useProductConnection();
  // Move-in v2 leaves the fees out of the total, which is why confirm can then send the total as
  // it is.
  const breakdown = useOnboardingPaymentBreakdown({ excludeFees: isMoveInV2 });
  const { totalAmountCents } = breakdown;
  const completeCosts = useCompleteCosts();
  // A failed request opens the error modal and keeps the user here; completeCosts runs only for an
  // offer that was saved and not denied.
  const offer = useUpsertOffer({ onError: openErrorModal, onSuccess: completeCosts });
  // Two quick presses must not create two offers, so confirm is started through run and not called
  // directly.
  const { isBusy, run } = useBusyUntilAway();
  const { modalRef, openModal, closeModal } = useModalRef();

  // Creating an offer triggers a first load, which must not bring the spinner back.
  const unread = getUnread(...breakdown.reads);
  const isReady = useIsReadyOnce(
    !isLoading && !breakdown.isLoading && !offer.isLoading && unread.length === 0,
  );
  // Has to stay below the hooks, because React needs them called in the same order on each render.
  if (!isReady) return <PageNotLoaded reads={unread} />;

  const confirm = () => {
    // Read before the upsert, so the event names what this press is about to do, such as
    // 'initiate' when there is no offer yet.
    const properties = { amount_in_cents: totalAmountCents, offer_action: offer.offerAction };
    void logEvent(continueClicked(properties));
    // Without the flag the total includes the fee, which the server adds again.
    const estimatedBillAmountCent = isMoveInV2 ? totalAmountCents : breakdown.amountCents;
    // With the flag off and a 1% fee on $2,000, the page shows 202000 cents and 200000 are sent.
    // The promise is handed to run: it resolves to true after navigation and to false after an
    // error, when the user can press again.
    return offer.upsert({ estimatedBillAmountCent });
  };
  // Sends nothing to the server; the offer keeps its amount until the manual entry is submitted.
  // The sheet is closed explicitly because push doesn't replace this screen.
  const override = () => {
    void logEvent(overrideClicked());
    router.push(ONBOARDING_PAYMENT_MANUAL_ENTRY);
    closeModal();
  };

  // Picks the group of translation keys, so a manual entry reads moveInManualEntry.heading and
  // reported costs read moveIn.heading.
  const texts = breakdown.isManualEntry ? 'moveInManualEntry' : 'moveIn';
  return (
    <>
      <MoveInPaymentBreakdownPage
        billerConnection={productConnection?.billerConnection}
        heading={t(`${texts}.heading`)}
        body={t(`${texts}.body`)}
        totalLabel={tPayment('transactionBreakdown.title')}
        lineItems={breakdown.lineItems}
        totalAmountCents={totalAmountCents}
        primaryButtonCTA={t('primaryButton')}
        onPrimaryButtonPressed={() => void run(confirm)}
        primaryButtonLoading={isBusy}
        secondaryButtonCTA={t('secondaryButton')}
        onSecondaryButtonPressed={openModal}
        secondaryButtonDisabled={isBusy}
      />
      <BottomSheet
        ref={modalRef}
        variant="info"
        testID="payment-breakdown-override-modal"
        title={t('modal.title')}
        body={
          <Typography>
            <Trans
              ns="onboardingPaymentBreakdown"
              i18nKey="modal.description"
              components={{ bold: <Typography type="body.bold" /> }}
            />
          </Typography>
        }
        primaryButtonText={t('modal.ctaLabel')}
        onPrimaryPress={override}
        secondaryButtonText={t('modal.secondaryCtaLabel')}
        onSecondaryPress={closeModal}
      />
    </>
  );
}
