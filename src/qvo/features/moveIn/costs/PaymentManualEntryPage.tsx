/*
 * Lets the customer type the amount and saves it as an offer. The outer component builds the
 * schema from the rent limits and provides the form; the inner one reads the form from context,
 * loads the connection and submits. A submit validates, logs and upserts, in that order, and shows
 * a busy state meanwhile. What follows a saved amount is left to onDone, so the page can serve
 * more than one place in the flow.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useFormState } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { SubmitButton } from '@qvo/design-system/buttons/SubmitButton';
import { BillConnectSelectedAddressContainer } from '@qvo/design-system/cards/BillConnectSelectedAddressContainer';
import { BillerConnectionAddress } from '@qvo/design-system/cards/BillerConnectionAddress';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { LargeCurrencyInput } from '@qvo/design-system/forms/LargeCurrencyInput';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import {
  useRentAmountLimits,
  type RentAmountLimits,
} from '@qvo/providers/product/useRentAmountLimits';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { useUpsertOffer } from './useUpsertOffer';

const { stacks } = getTheme().spacing;
const { ManualCostEntryEditCtaClickedAnalyticsEvent } = AnalyticsV2.OnboardingMoveInEvents;

/**
 * The key must equal the name of the currency input below, which is how the typed amount reaches
 * the validator. The limits are those of useRentAmountLimits: with $100 to $10,000, 10000 cents
 * pass and 9999 don't.
 */
const getSchema = ({ validator }: RentAmountLimits) => z.object({ amountInCents: validator });

interface PaymentManualEntryPageProps {
  /** Called once the amount is saved and the offer was not denied. */
  onDone: () => Promise<void> | void;
}

/**
 * Split from the form below because the form context exists only inside Form, so its hooks can't
 * run at this level. Validation on each change keeps the submit button's disabled state current
 * while the user types.
 */
export function PaymentManualEntryPage({ onDone }: PaymentManualEntryPageProps) {
  // Read once and handed down, so the schema and the error text use the same limits.
  const limits = useRentAmountLimits();
  return (
    <Form schema={getSchema(limits)} mode="onChange">
      <PaymentManualEntryForm onDone={onDone} limits={limits} />
    </Form>
  );
}

function PaymentManualEntryForm({
  onDone,
  limits,
}: PaymentManualEntryPageProps & { limits: RentAmountLimits }) {
  const { t } = useTranslation('onboardingPaymentManualEntry');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { productConnection, isLoading } = useProductConnection();
  const billerConnection = productConnection?.billerConnection;
  // A failed request opens the error modal and leaves the user on the form, where the amount can
  // be sent again.
  const offer = useUpsertOffer({ onError: openErrorModal, onSuccess: onDone });
  const { handleSubmit } = useFormContextWithSchema(getSchema(limits));
  const { isValid } = useFormState();
  const { isBusy, run } = useBusyUntilAway();

  // Stays true after the first load, so the account refetch that follows a save doesn't swap the
  // form for the spinner.
  const isReady = useIsReadyOnce(!isLoading && !offer.isLoading);
  if (!isReady) return <FullScreenLoadingSpinner />;

  // handleSubmit calls back only with valid values, so an amount outside the limits neither logs
  // an event nor sends a request. A typed 1234.56 arrives here as 123456.
  const submit = handleSubmit(({ amountInCents }) =>
    run(() => {
      const properties = { amount_in_cents: amountInCents, offer_action: offer.offerAction };
      void logEvent(ManualCostEntryEditCtaClickedAnalyticsEvent(properties));
      // The typed amount goes out unchanged, with no fee added or taken off. The result tells run
      // whether the screen was left.
      return offer.upsert({ estimatedBillAmountCent: amountInCents });
    }),
  );

  // The heading uses || for the property name, so an empty name falls back to the translated word
  // just like a missing one.
  return (
    <Page stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <LargeHeading
            title={t('heading', { propertyName: billerConnection?.propertyName || t('property') })}
            subtitle={t('body')}
            testID="payment-manual-entry-heading"
          />
          <LargeCurrencyInput
            name="amountInCents"
            allowCents
            roundUpOnBlur={false}
            errorText={t('errorText', limits.interpolate)}
            testID="payment-manual-entry-input"
          />
          <NudgeBanner intent={NudgeBannerIntent.INFO} size="lg">
            <Typography type="body.md.bold">{t('helperTitle')}</Typography>
            <Typography type="body.md">{t('helperText')}</Typography>
          </NudgeBanner>
          {billerConnection && (
            <BillConnectSelectedAddressContainer variant="subdued">
              <BillerConnectionAddress billerConnection={billerConnection} />
            </BillConnectSelectedAddressContainer>
          )}
        </Stack>
      </Page.Content>
      <Page.Footer shadow>
        <SubmitButton
          label={t('primaryCta')}
          disabled={!isValid}
          loading={isBusy}
          onPress={submit}
          testID="payment-manual-entry-continue-button"
        />
      </Page.Footer>
    </Page>
  );
}
