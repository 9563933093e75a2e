/*
 * Adds or replaces a card in a wallet that can hold a primary and a backup card. When the primary
 * card is replaced and no backup exists, the customer is also asked whether to keep the old card
 * as the backup. The experiment decides when: outside the treatment the sheet opens shortly after
 * the page and the answer is kept for the submit, while in the treatment the submit opens the
 * sheet and the answer starts the adding. Both ways end in the card sequence's addCard, and its
 * result modal logs the press and calls onNext after a success.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import {
  MultiCardModalCta,
  ObjectType,
  VARIANT_TO_MULTI_CARD_ACTION,
} from '@qvo/analytics/eventValues';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import {
  MultiCardsModalVariantValues,
  useMultiCardsModalVariantExperiment,
  useWalletNewUIExperiment,
} from '@qvo/experimentation';
import { useDefaultCardLabelFF } from '@qvo/experimentation/eligibility/fundingInstruments';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { ThreeDSecureWebviewOrigin } from '@qvo/features/payments/threeDSecureWebviewOrigin';
import { useFrontendPricingQ32025 } from '@qvo/providers/api/hooks/useFrontendPricingQ32025';
import type { CardBillingDetails } from '@qvo/services/cardProcessor/contract';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { toBillingDetails } from './billingDetails';
import { BillingDetailsForm } from './BillingDetailsForm';
import { getAddOrUpdateCardFeeText } from './cardFeeTexts';
import { CardFields } from './CardFields';
import { CardSequenceModals } from './CardSequenceModals';
import { AddOrUpdateCardContentVariant } from './contentVariants';
import { SaveCardAsBackupModal } from './SaveCardAsBackupModal';
import { useAddCardForm } from './useAddCardForm';
import { useCardSequence } from './useCardSequence';

const { stacks } = getTheme().spacing;
const {
  AddUpdateCardFormViewedAnalyticsEvent,
  MultiCardErrorModalClickedAnalyticsEvent,
  MultiCardSuccessModalClickedAnalyticsEvent,
} = AnalyticsV2.MultiCardsEvents;

/**
 * The pause between the page opening and the offer made on entry.
 */
const OFFER_DELAY_MS = 500;

/**
 * A variant without isBackup counts as a primary card. The flag is passed to the card sequence and
 * also brings up the message above the submit button.
 */
const texts: Readonly<
  Record<AddOrUpdateCardContentVariant, { title: string; button: string; isBackup?: boolean }>
> = {
  ADD_CARD: { title: 'addCardTitle', button: 'addCardSubmitButtonText' },
  UPDATE_PRIMARY_CARD: { title: 'updatePrimaryCardTitle', button: 'updateCardSubmitButtonText' },
  ADD_BACKUP_CARD: {
    title: 'addBackupCardTitle',
    button: 'addCardSubmitButtonText',
    isBackup: true,
  },
  UPDATE_BACKUP_CARD: {
    title: 'updateBackupCardTitle',
    button: 'updateCardSubmitButtonText',
    isBackup: true,
  },
};

interface AddOrUpdateCardFormProps {
  variant: AddOrUpdateCardContentVariant;
  /** Of the current default card; empty when there is none. */
  primaryCardLastFour: string;
  primaryCardType: string;
  /**
   * When true, the offer to keep the old card is not made, whatever the experiment says.
   */
  backupCardAlreadyAdded: boolean;
  /** Called from the button of the result once a card has been added. */
  onNext: () => void;
  isMultiBillFlow?: boolean;
  replaceCardPaymentMethodId?: string;
}

/** The page of a wallet with several cards. Needs a card's form around it. */
export function AddOrUpdateCardForm({
  variant,
  primaryCardLastFour,
  primaryCardType,
  backupCardAlreadyAdded,
  onNext,
  isMultiBillFlow = false,
  replaceCardPaymentMethodId,
}: AddOrUpdateCardFormProps) {
  const { t } = useTranslation('addCard');
  const { logEvent } = useAnalytics();
  const { isNewUIEnabled } = useWalletNewUIExperiment();
  const { isDefaultCardLabel } = useDefaultCardLabelFF();
  const experiment = useMultiCardsModalVariantExperiment();
  const { feeDisclaimer, isLoading } = useFeeDisclaimer(isMultiBillFlow);
  // Waits for the experiment as well, because its variant decides whether the backup offer comes
  // on entry or at the submit.
  const isOpen = useIsReadyOnce(!isLoading && !experiment.isLoading);

  const { title, button, isBackup = false } = texts[variant];
  const form = useAddCardForm();
  const sequence = useCardSequence({
    modalCTA: t('changeCardDismissModalCTA'),
    isOnboarding: false,
    debitOnly: false,
    isBackupCard: isBackup,
    variant,
    replaceCardPaymentMethodId,
  });

  // Any other variant, including none, is handled as the offer on entry.
  const isTreatment = experiment.variant === MultiCardsModalVariantValues.Treatment;
  // For example, UPDATE_PRIMARY_CARD with no backup qualifies, while UPDATE_BACKUP_CARD does not,
  // as it leaves the primary card in place.
  const canKeepOldCard =
    variant === AddOrUpdateCardContentVariant.UPDATE_PRIMARY_CARD && !backupCardAlreadyAdded;
  const { backupModalRef, choice, offerBackupFor, choose } = useBackupOffer({
    isOfferedOnEntry: canKeepOldCard && !isTreatment && isOpen,
    addCard: sequence.addCard,
  });

  const handleUpdatePrimaryAndSaveCardAsBackup = () => choose(true);
  const handleUpdatePrimaryAndDontSaveCardAsBackup = () => choose(false);

  const logPress = (element: string) =>
    void logEvent(Analytics.Events.CHANGE_CARD_CLICKED, { object_name: element });

  // An effect event reads the current variant without being a dependency, so the empty list below
  // gives one view per mount and a changed variant does not log another. The view is logged even
  // while the spinner is still showing.
  const logView = useEffectEvent(
    () => void logEvent(AddUpdateCardFormViewedAnalyticsEvent({ variant })),
  );
  useEffect(() => logView(), []);

  // Only valid values get here. In the treatment the billing details are set aside and the
  // submission ends with the sheet open; choose adds the card later. Otherwise the card is added
  // at once with the choice made on entry, which is false if the customer gave none or was not
  // asked.
  const submit = form.handleSubmit(async (values) => {
    logPress(ObjectType.PRIMARY_CTA);
    const billingDetails = toBillingDetails(values);
    if (canKeepOldCard && isTreatment) offerBackupFor(billingDetails);
    else await sequence.addCard({ billingDetails, ...choice });
  });

  // A press is logged for both outcomes, with the event picked by the result, but only a success
  // leaves the page through onNext.
  const handleResultPress = (isSuccess: boolean) => {
    const toEvent = isSuccess
      ? MultiCardSuccessModalClickedAnalyticsEvent
      : MultiCardErrorModalClickedAnalyticsEvent;
    const action = VARIANT_TO_MULTI_CARD_ACTION[variant];
    void logEvent(toEvent({ object_name: MultiCardModalCta.PRIMARY_CTA, action }));
    if (isSuccess) onNext();
  };

  return (
    <>
      {isOpen ? (
        <Page backgroundColor="lighter">
          <Page.Content>
            <Stack space={stacks.spacing_150}>
              <LargeHeading title={t(title)} testID="add-card-heading" />
              <CardFields feeDisclaimer={feeDisclaimer} onPress={logPress} />
              <Stack space={stacks.spacing_100}>
                <Typography type="section.title" testID="billing-details-header">
                  {t('billingDetailsHeader')}
                </Typography>
                <BillingDetailsForm />
              </Stack>
            </Stack>
          </Page.Content>
          <Page.Footer shadow={isNewUIEnabled}>
            <Stack space={stacks.spacing_100}>
              {isBackup ? (
                <Typography type="body.sm" align="center" testID="security-message">
                  {t(
                    isDefaultCardLabel
                      ? 'addBackupCardSubmitButtonDisclaimerDefault'
                      : 'addBackupCardSubmitButtonDisclaimer',
                    { buttonText: t(button) },
                  )}
                </Typography>
              ) : null}
              <SubmitButton
                label={t(button)}
                testID="add-card-submit-button"
                onPress={() => form.handleFormSubmit(submit)}
              />
            </Stack>
          </Page.Footer>
        </Page>
      ) : (
        <FullScreenLoadingSpinner testID="add-or-update-card-form-loading-spinner" />
      )}
      <SaveCardAsBackupModal
        ref={backupModalRef}
        cardType={primaryCardType}
        lastFour={primaryCardLastFour}
        modalExperimentVariant={experiment.variant}
        handlePrimaryCtaPress={handleUpdatePrimaryAndSaveCardAsBackup}
        handleSecondaryCtaPress={handleUpdatePrimaryAndDontSaveCardAsBackup}
      />
      <CardSequenceModals
        sequence={sequence}
        origin={ThreeDSecureWebviewOrigin.ADD_OR_UPDATE_CARD}
        testID="add-or-update-card"
        onResultPress={handleResultPress}
      />
    </>
  );
}

/**
 * Builds the fee text from the fees and the pricing switch. Without a text there is no disclaimer,
 * and the loading flag holds the page back until both sources are in.
 */
function useFeeDisclaimer(isMultiBill: boolean) {
  const { t } = useTranslation('addCard');
  const pricing = useFrontendPricingQ32025();
  const fees = usePaymentFees();
  const text = getAddOrUpdateCardFeeText({
    ...fees,
    isMultiBill,
    hasNewPricing: pricing.showFrontendPricingQ32025,
  });
  return {
    feeDisclaimer:
      text &&
      t(text.key, {
        billPaymentFeePercent: fees.billPaymentFeePercent,
        creditProcessingFeePercent: fees.creditCardFeePercent,
      }),
    isLoading: pricing.isLoading || fees.isLoading,
  };
}

/**
 * The offer to keep the old default card as the backup. On entry the choice is kept for the submit;
 * at the submit it adds the card that waits for it.
 */
function useBackupOffer({
  isOfferedOnEntry,
  addCard,
}: {
  isOfferedOnEntry: boolean;
  addCard: ReturnType<typeof useCardSequence>['addCard'];
}) {
  const { modalRef, openModal, closeModal } = useModalRef();
  // Holds the answer given on entry until the submit reads it through choice.
  const [markPrimaryCardAsBackup, setMarkPrimaryCardAsBackup] = useState(false);
  // Set only between a submit in the treatment and its answer. A ref is enough, as nothing on
  // screen depends on it, and choose can read and clear it at once.
  const waiting = useRef<CardBillingDetails>(undefined);

  useEffect(() => {
    // The timer starts when the offer becomes due and is cleared if the page goes away or the
    // offer lapses first, so the sheet does not open late. A new openModal identity would start
    // the wait again.
    if (!isOfferedOnEntry) return;
    const timer = setTimeout(openModal, OFFER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOfferedOnEntry, openModal]);

  return {
    backupModalRef: modalRef,
    choice: { markPrimaryCardAsBackup },
    offerBackupFor: (billingDetails: CardBillingDetails) => {
      // Stored before the sheet opens, so the details are there whichever button is pressed.
      waiting.current = billingDetails;
      openModal();
    },
    // Serves both moments of the offer. On entry nothing is waiting, so the answer is just stored.
    // After a submit in the treatment the waiting details are added with it: pressing the primary
    // button calls addCard with markPrimaryCardAsBackup true.
    choose: (isKept: boolean) => {
      const billingDetails = waiting.current;
      // Cleared before the card is added, so a second press finds nothing waiting and does not add
      // the card twice.
      waiting.current = undefined;
      setMarkPrimaryCardAsBackup(isKept);
      closeModal();
      // Uses isKept directly, because the state set above is not readable until the next render.
      if (billingDetails) void addCard({ billingDetails, markPrimaryCardAsBackup: isKept });
    },
  };
}
