/*
 * Asks for the bill's amount, starting from the prefilled one, and stops an amount outside the
 * bounds. The amount and due date screens can come in either order: each reads what the other has
 * confirmed from the route params. If the due date is still open, this screen navigates there with
 * its amount; if not, it starts the offer itself through useInitiateBillsOffer. Amounts are held
 * in cents.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { FormProvider, useForm, useWatch } from 'react-hook-form';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SpotBillFullImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { StepHeading } from '../shared/StepHeading';
import { isAmountInBounds, isUserEstimation } from './estimateRules';
import { useEstimateParams } from './useEstimateParams';
import { useInitiateBillsOffer } from './useInitiateBillsOffer';

const { CcBillPullEstBillAmountClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

export function EstimateBillAmountPage() {
  const {
    billsOnboardingVariant = 'default',
    isInBillsEmbedOnboarding,
    isLoading,
  } = useBillsOnboarding();
  const { t } = useTranslation('multiBill', {
    keyPrefix: `estimateBillAmount.${billsOnboardingVariant}`,
  });
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  const { passedOn, prefill, confirmed, billerName } = useEstimateParams();
  const { initiateBillsOffer, isPending } = useInitiateBillsOffer();
  // If isLoading turned true again, a bare check of it would swap the form for the spinner and
  // take the input away while the user types.
  const isReady = useIsReadyOnce(!isLoading);

  // The form takes its default on the first render, so a later change of the params does not
  // overwrite what the user has typed. With null the field starts empty.
  const form = useForm<{ amount?: number | null }>({
    defaultValues: { amount: prefill.amountCents ?? null },
  });
  const amountCents = useWatch({ control: form.control, name: 'amount' });
  const [showsRangeError, setShowsRangeError] = useState(false);
  // Clears the error during render once the amount is empty or back in bounds. The condition is
  // false right after, so this cannot loop.
  if (showsRangeError && (!amountCents || isAmountInBounds(amountCents))) setShowsRangeError(false);

  const submit = () => {
    // The button is disabled only for an empty or zero amount, so the bounds are checked on the
    // press. The guard also narrows amountCents to a number.
    if (!isAmountInBounds(amountCents)) {
      setShowsRangeError(true);
      return;
    }
    void logEvent(
      CcBillPullEstBillAmountClickedAnalyticsEvent({
        object_name: 'continue',
        est_bill_total: String(prefill.amountCents ?? ''),
        override_bill_total: String(amountCents),
      }),
    );
    const { dueDate } = confirmed;
    if (!dueDate) {
      // passedOn repeats the original prefill, so the next screen can still compare against it;
      // the entered amount goes separately as confirmedAmountDue.
      router.navigate({
        pathname: screens.ONBOARDING_BILLS_ESTIMATE_DUE_DATE,
        params: { ...passedOn, confirmedAmountDue: String(amountCents) },
      });
      return;
    }
    // With a prefill of 12000 and an unchanged due date, an amount of 12000 gives isUserEstimation
    // false and 12500 gives true.
    void initiateBillsOffer({
      estimatedBillAmountCent: amountCents,
      estimatedBillDueDate: dueDate,
      isUserEstimation: isUserEstimation({ amountCents, dueDate }, prefill),
    });
  };

  if (!isReady) return <FullScreenLoadingSpinner testID="estimate-bill-amount-loading-spinner" />;
  return (
    <FormProvider {...form}>
      <Page stickyFooter>
        <Page.Content gap={6}>
          <StepHeading
            image={<SpotBillFullImage width={72} height={72} />}
            title={t('title')}
            subtitle={t('subtitle')}
          />
          <LargeCurrencyInput
            name="amount"
            allowCents
            autoFocus
            helperText={t('inputLabel')}
            errorText={t('amountRangeError')}
            hasError={showsRangeError}
            testID="estimate-bill-amount-input"
          />
          {isInBillsEmbedOnboarding && prefill.amountCents ? (
            <Typography type="body.sm" color="tokens.text.subdued" align="center">
              {t('helperText', { billerName })}
            </Typography>
          ) : null}
        </Page.Content>
        <Page.Footer>
          <Button
            label={t('continueButton')}
            disabled={!amountCents}
            loading={isPending}
            onPress={submit}
            testID="continue-button"
          />
        </Page.Footer>
      </Page>
    </FormProvider>
  );
}
