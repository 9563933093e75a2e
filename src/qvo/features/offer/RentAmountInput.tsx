/*
 * Lets the user enter their rent in cents and submits it through the caller's form. The form
 * context holds the amount and its error, while the caller supplies the texts, the validation and
 * the submit handler. A press either submits directly or, where the amount is compared with the
 * known balance, validates first and may ask for confirmation in a modal. Clicks and displayed
 * errors are logged along the way.
 */
import { Analytics } from '@varno/analytics';
import { usePathname } from 'expo-router';
import type { TFunction } from 'i18next';
import { useEffect, useEffectEvent } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useBalanceDifference } from '@qvo/features/rentTracker/useBalanceDifference';
import { Screens } from '@qvo/navigation/types';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { toDollars } from '@qvo/utils/money';

import { RentAmountDoesntMatchModal } from './rentAmount/RentAmountDoesntMatchModal';

const { stacks } = getTheme().spacing;
const { OVERWRITE_INPUT_RENT_CLICKED, OVERWRITE_INPUT_RENT_ERROR_VIEWED } = Analytics.Events;
const FIELD = 'rentAmountInCents';
const DISCLAIMER_WIDTH = 400;

interface FormValues {
  /**
   * An empty input is '', not 0, so the button can tell "nothing entered" from a number.
   */
  [FIELD]: number | '';
}

interface RentAmountInputProps {
  /** Bound to the caller's namespace. */
  t: TFunction;
  tOptions: Record<string, unknown>;
  /**
   * Wraps a submit handler and returns a function that still has to be called, hence the second
   * pair of parentheses in `submit`.
   */
  handleSubmit: (submit: (values: FormValues) => unknown) => () => Promise<unknown>;
  handleFormSubmit: (values: FormValues) => unknown;
  getErrorText: () => string;
  /** Shows the error for a reason other than the limits. */
  showCustomError: boolean;
  isPaymentStatusLoading: boolean;
  handleTriggerValidation?: () => unknown;
  shouldOpenRentDoesntMatchModal?: boolean;
  isGuidedResolutionFlow: boolean;
}

/** Must be rendered inside the caller's form. */
export function RentAmountInput({
  t,
  tOptions,
  handleSubmit,
  handleFormSubmit,
  getErrorText,
  showCustomError,
  isPaymentStatusLoading,
  handleTriggerValidation,
  shouldOpenRentDoesntMatchModal = false,
  isGuidedResolutionFlow,
}: RentAmountInputProps) {
  const { logEvent } = useAnalytics();
  const { userOnboardingFlow: flow } = useUserOnboardingFlow();
  const { formState, getFieldState } = useFormContext<FormValues>();
  const amount = useWatch<FormValues, typeof FIELD>({ name: FIELD });
  const { actualBalance, actualBalanceCents } = useBalanceDifference();
  const { modalRef, openModal, closeModal } = useModalRef();
  // Either the route or the guided flow turns on the validate-then-compare path in `press`.
  // Elsewhere the press goes straight to `submit`.
  const isComparing =
    usePathname() === Screens.SERVICE_ISSUES_UPDATE_RENT || isGuidedResolutionFlow;

  const error = formState.errors[FIELD];
  const errorText = getErrorText();
  // An error without a text isn't counted, as the user would have nothing to read.
  const hasShownError = (showCustomError || Boolean(error)) && Boolean(errorText);
  const reportError = useEffectEvent(() => {
    if (hasShownError) void logEvent(OVERWRITE_INPUT_RENT_ERROR_VIEWED);
  });
  // Runs when the error or its text changes, so going from one message to another logs a second
  // view. Reading `hasShownError` through the effect event keeps it out of the dependencies.
  useEffect(() => reportError(), [showCustomError, error, errorText]);

  // The click is logged even when an error then stops the submission. An empty amount is logged as
  // 0.
  const submit = async () => {
    void logEvent(OVERWRITE_INPUT_RENT_CLICKED, {
      rentAmount: toDollars(amount || 0),
      object_type: ObjectType.PRIMARY_CTA,
      flow,
    });
    // Asks the form for its current state instead of using `error`, which belongs to the render
    // that created this function and would miss a validation awaited just before.
    if (!getFieldState(FIELD).error) await handleSubmit(handleFormSubmit)();
  };
  const press = async () => {
    if (!isComparing) return submit();
    // Validate first, or a stale error state would let an out-of-range amount through.
    await handleTriggerValidation?.();
    if (getFieldState(FIELD).error) return undefined;
    // With a balance of 145000 cents, entering 150000 opens the modal and submits nothing yet,
    // while 145000 goes straight through.
    if (shouldOpenRentDoesntMatchModal && amount !== actualBalanceCents) return openModal();
    return submit();
  };

  const align = isGuidedResolutionFlow ? 'left' : 'center';
  // The button needs an edited form, so an untouched prefilled amount can't be submitted. Zero
  // passes the number test and is left to the form's validation.
  return (
    <Page backgroundColor="lighter" stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_100} paddingX={isGuidedResolutionFlow ? stacks.spacing_50 : 0}>
          <Typography
            type={isGuidedResolutionFlow ? 'hero.md' : 'page.title'}
            weight={isGuidedResolutionFlow ? undefined : 'bold'}
            align={align}
          >
            {t('rentAmountTitleLabel', tOptions)}
          </Typography>
          <Typography align={align}>{t('rentAmountSubtitleText', tOptions)}</Typography>
          <LargeCurrencyInput
            name={FIELD}
            allowCents
            roundUpOnBlur={false}
            helperText={t('rentAmountHelperText', tOptions)}
            errorText={errorText}
            hasError={showCustomError || Boolean(error)}
            testID="amount-input"
            onFocus={() =>
              void logEvent(OVERWRITE_INPUT_RENT_CLICKED, { object_type: ObjectType.AMOUNT_INPUT })
            }
          />
          {actualBalance && (
            <Typography
              type="body.md"
              color="tokens.text.subdued"
              align="center"
              style={{ maxWidth: DISCLAIMER_WIDTH, alignSelf: 'center' }}
            >
              {t('rentAmountDisclaimerText', { balanceAmount: actualBalance })}
            </Typography>
          )}
        </Stack>
        <RentAmountDoesntMatchModal
          ref={modalRef}
          amount={amount || 0}
          handleClose={closeModal}
          handlePrimaryCtaPress={() => {
            closeModal();
            // Calls `submit` rather than `press`, which would compare the same amounts again and
            // reopen the modal.
            void submit();
          }}
          isLoading={isPaymentStatusLoading}
        />
      </Page.Content>
      <Page.Footer>
        <SubmitButton
          testID="submit-button"
          label={t('rentAmountContinueButtonText', tOptions)}
          disabled={!formState.isDirty || typeof amount !== 'number' || showCustomError}
          loading={isPaymentStatusLoading}
          onPress={() => void press()}
        />
      </Page.Footer>
    </Page>
  );
}
