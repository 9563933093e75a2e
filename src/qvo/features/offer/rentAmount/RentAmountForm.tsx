/*
 * Renders the rent entry step and turns a valid amount into an offer. The field and its errors
 * live in the surrounding react-hook-form context, so the component has to sit inside a form that
 * holds `rentAmountInCents`. A press validates, logs the click, creates the offer, refetches the
 * account, logs the success and only then calls `onNext`. A failed offer request ends that chain
 * and opens the error modal, which leaves the user on the form. Keyboard events are recorded on
 * the side and read when the click is logged.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useFormContext } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { OutlineKeyIcon } from '@qvo/assets/icons';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getLogger } from '@qvo/utils/logger';
import { toDollars } from '@qvo/utils/money';
import { useRentAmountLimits } from '@qvo/providers/product/useRentAmountLimits';

import { ChosenAddress } from './ChosenAddress';
import { useInitiateOfferWithAmount } from './useInitiateOfferWithAmount';
import { useTrackedEvents } from './useTrackedEvents';

const { stacks } = getTheme().spacing;
const { RENT_AMOUNT_CTA_CLICKED, RENT_AMOUNT_CTA_ERROR, RENT_AMOUNT_CTA_SUCCESS } =
  Analytics.Events;
const { PrefillsEstRentInnOverrideAnalyticsEvent } = AnalyticsV2.PrefillsEvents;

const logger = getLogger('RentAmountPage');

export interface RentAmountFormProps {
  /**
   * The submission awaits this, so a returned promise keeps the work given to `run` pending until
   * it settles.
   */
  onNext: () => Promise<void> | void;
  autoFocusFirstFormField?: boolean;
  /**
   * Here it only decides about the key icon in the heading: true removes it.
   */
  enableFrictionlessClarityIterations?: boolean;
  /** In cents. */
  initialPrefilledAmount?: number;
}

interface FormValues {
  rentAmountInCents: number;
}

export function RentAmountForm({
  onNext,
  autoFocusFirstFormField,
  enableFrictionlessClarityIterations = false,
  initialPrefilledAmount,
}: RentAmountFormProps) {
  const { t } = useTranslation('onboardingINNPrefillRentAmount');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { interpolate } = useRentAmountLimits();
  const account = useAccount();
  const initiateOffer = useInitiateOfferWithAmount();
  const { trackEvent, getTrackedEventCounts, getTrackedEventStream } = useTrackedEvents();
  const { isBusy, run } = useBusyUntilAway();
  const { formState, getValues, handleSubmit } = useFormContext<FormValues>();
  // Compared with undefined rather than tested for truth, so a prefill of 0 still counts as one.
  const isPrefilled = initialPrefilledAmount !== undefined;

  const logPress = (amount: number) => {
    // A kind that was not tracked has no entry, hence the defaults. Equal totals add nothing to
    // the event. One text change without a key press gives 0 against 1, and the flag and the
    // recorded stream go along.
    const { keyPress = 0, changeText = 0 } = getTrackedEventCounts();
    void logEvent(RENT_AMOUNT_CTA_CLICKED, {
      flow,
      rentAmount: toDollars(amount),
      ...(keyPress !== changeText && {
        onKeyPressOnChangeTextEventMismatch: true,
        onKeyPressOnChangeTextEventStream: getTrackedEventStream(),
      }),
    });
    // Prefilled with 95050 and submitted as 120000, the override is logged; submitted unchanged,
    // it is not. Both amounts stay in cents here, while the click event above carries dollars.
    if (isPrefilled && amount !== initialPrefilledAmount) {
      void logEvent(
        PrefillsEstRentInnOverrideAnalyticsEvent({
          original_prefilled_amount: initialPrefilledAmount,
          user_entered_amount: amount,
        }),
      );
    }
  };

  // Resolves to true once `onNext` is done and to false when the offer could not be created. Only
  // the offer request is inside the try, so a rejection from the refetch or from `onNext` passes
  // on to the caller without the error event or the modal.
  const submit = async ({ rentAmountInCents: amount }: FormValues) => {
    logPress(amount);
    const properties = { flow, rentAmount: toDollars(amount) };
    try {
      await initiateOffer(amount);
    } catch (error) {
      void logEvent(RENT_AMOUNT_CTA_ERROR, properties);
      logger.error('initiateOffer', undefined, error);
      openErrorModal();
      return false;
    }
    // The next step needs the new offer id.
    await account.refetch();
    // Logged ahead of `onNext`, so the event stands for a created offer and a settled refetch, not
    // for a completed navigation.
    void logEvent(RENT_AMOUNT_CTA_SUCCESS, properties);
    await onNext();
    return true;
  };

  // `handleSubmit` runs the first callback only when validation passes. Otherwise the second one
  // logs the value still in the field, and the user sees the field error: no click event, no
  // request and no busy state.
  const press = handleSubmit(
    (values) => run(() => submit(values)),
    () =>
      logger.warn(
        `Submit CTA pressed with invalid rent amount (in cents): ${getValues('rentAmountInCents')}`,
      ),
  );

  const subtitle = isPrefilled ? 'withPrefilledAmount' : 'withNoPrefilledAmount';
  // The account fetch counts as well, so the button also shows loading during a refetch that this
  // form did not start.
  const isLoading = isBusy || account.isFetching;
  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <LargeHeading
            testID="rent-amount-heading"
            title={t('rentAmountTitleLabel')}
            subtitle={t(`rentAmountSubtitleText.${subtitle}`)}
            Icon={enableFrictionlessClarityIterations ? undefined : OutlineKeyIcon}
          />
          <LargeCurrencyInput
            name="rentAmountInCents"
            helperText={t('rentAmountHelperText')}
            autoFocus={autoFocusFirstFormField}
            onKeyPress={({ nativeEvent }) => trackEvent('keyPress', nativeEvent.key)}
            onChangeText={(text) => trackEvent('changeText', text)}
            testID="rent-amount-input"
            containerTestID="rent-amount-input-container"
          />
          {formState.errors.rentAmountInCents && (
            <Typography
              color="tokens.text.critical"
              align="center"
              accessibilityLiveRegion="polite"
            >
              {t('rentAmountErrorText', interpolate)}
            </Typography>
          )}
          <ChosenAddress />
          <Typography type="body.md" align="center">
            {t('rentAmountDisclaimerText')}
          </Typography>
        </Stack>
      </Page.Content>
      <Page.Footer shadow>
        <SubmitButton
          testID="rent-amount-submit-button"
          label={t('rentAmountContinueButtonText')}
          loading={isLoading}
          onPress={press}
        />
      </Page.Footer>
    </Page>
  );
}
