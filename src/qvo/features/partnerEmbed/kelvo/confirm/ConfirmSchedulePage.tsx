/*
 * Shows the schedule, the card and, for an offer, the autopay choice and the authorizations, then
 * submits them. `ConfirmSchedulePage` copies the loaded record into its own state and mounts the
 * form with it; `ConfirmScheduleForm` reads the values through the form context, so it must render
 * inside `Form`. The press goes to `useConfirmSchedule`, which calls back when the submission
 * starts; that callback freezes the record and logs the click. `hasFetchedAgreements` picks the
 * variant throughout: an offer with it, a plain payment without.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { z } from 'zod';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { Form, useFormContextWithSchema } from '@qvo/design-system/forms/Form';
import { Stack } from '@qvo/design-system/layout/Stack';
import { PaymentMethodIcon } from '@qvo/features/paymentMethods/PaymentMethodIcon';
import { formatDollarAmount } from '@qvo/utils/money';

import { getNextBpMonthLabel, isOutsideKelvoBpOnboardingWindow } from '../../bpWindow';
import { GenericErrorPage } from '../../GenericErrorPage';
import { Button } from '../../kit/Button';
import { Divider } from '../../kit/Divider';
import { InlineBanner } from '../../kit/InlineBanner';
import { LoadingView } from '../../kit/LoadingView';
import { PageContainer } from '../../kit/PageContainer';
import { DataTable } from '../../kit/tables';
import { Typography } from '../../kit/Typography';
import { useSharedPartnerEmbedAnalyticsContext } from '../analyticsContext';
import { Authorizations, AutopayChoice, useLogOfferClick } from './OfferConsents';
import { ScheduleTable } from './ScheduleTable';
import { useConfirmSchedule } from './useConfirmSchedule';
import {
  usePartnerConfirmScheduleInformation,
  type ConfirmScheduleInformation,
} from './usePartnerConfirmScheduleInformation';

const {
  QuickEmbedOfferDetailsViewedAnalyticsEvent,
  QuickEmbedOutsideBpBannerViewedAnalyticsEvent,
} = AnalyticsV2.PartnerEmbedEvents;
const { ConfirmScheduleConfirmCtaClickedAnalyticsEvent } = AnalyticsV2.ConfirmScheduleEvents;

/** Absent in the payment flow, which asks for no authorization. */
const authorization = z
  .boolean()
  .optional()
  .refine((agreed) => agreed !== false);

/**
 * The authorizations accept true or undefined and refuse false. An offer form starts them at false
 * and stays invalid until both are ticked; the payment form starts from {} and is valid at once.
 * Either autopay choice passes.
 */
const ConfirmScheduleFormSchema = z.object({
  agreedToAutopay: z.boolean().optional(),
  agreedToPaymentTerms: authorization,
  agreedToMembershipFeeTerms: authorization,
});

/**
 * The false values matter: left undefined, the authorizations would count as passed before anyone
 * ticked a box.
 */
const OFFER_DEFAULTS = {
  agreedToAutopay: true,
  agreedToPaymentTerms: false,
  agreedToMembershipFeeTerms: false,
};

function OutsideWindowBanner() {
  const { t } = useTranslation('partnerConfirmSchedule');
  const { logEvent } = useAnalytics();
  const context = useSharedPartnerEmbedAnalyticsContext();
  // The effect event reads the current context without being a dependency. The context object is
  // new on each render, so listing it would log the banner again and again.
  const logViewed = useEffectEvent(
    () => void logEvent(QuickEmbedOutsideBpBannerViewedAnalyticsEvent(context)),
  );
  useEffect(() => logViewed(), []);

  const nextMonth = getNextBpMonthLabel(new Date());
  return (
    <InlineBanner
      variant="warning"
      testID="outside-bp-banner"
      message={t('outsideBpBanner.message', { nextMonth })}
    />
  );
}

interface FormProps {
  data: ConfirmScheduleInformation;
  onConfirm: () => void;
}

function ConfirmScheduleForm({ data, onConfirm }: FormProps) {
  const { t } = useTranslation('partnerConfirmSchedule');
  const { logEvent } = useAnalytics();
  const context = useSharedPartnerEmbedAnalyticsContext();
  const logClick = useLogOfferClick();
  const { handleSubmit, formState } = useFormContextWithSchema(ConfirmScheduleFormSchema);
  const { confirm, isBusy } = useConfirmSchedule(data);
  const { paymentMethod, totalToday, hasFetchedAgreements: hasOffer } = data;

  // The callback runs inside `confirm`, at the start of the submission, so a press for which the
  // lock never runs the submission logs nothing.
  const submit = handleSubmit(({ agreedToAutopay }) =>
    confirm(agreedToAutopay ?? false, () => {
      // Freezes the record before the submission refetches the bill, whose new figures could
      // otherwise replace it on screen.
      onConfirm();
      // Spreading false adds nothing, so a payment without an offer sends no `autopay_toggle`.
      logClick('continue', {
        displayed_amount_cents: totalToday.amountInCents,
        ...(hasOffer && { autopay_toggle: agreedToAutopay }),
      });
      void logEvent(
        ConfirmScheduleConfirmCtaClickedAnalyticsEvent({
          isRentAutopayToggleOn: agreedToAutopay,
          embed: data.embedClientId,
          flow: hasOffer ? context.flow : 'unknown',
        }),
      );
    }),
  );

  return (
    <PageContainer fireOnMount={QuickEmbedOfferDetailsViewedAnalyticsEvent(context)}>
      <PageContainer.Content space={4}>
        <Typography type="page.title">{t('title')}</Typography>
        <Divider />
        {hasOffer && isOutsideKelvoBpOnboardingWindow(new Date()) && <OutsideWindowBanner />}
        <ScheduleTable data={data} />
        {hasOffer && <AutopayChoice disabled={isBusy} />}
        <Divider />
        <DataTable testID="payment-method-table">
          <DataTable.Row
            left={<Typography type="label">{t('paymentMethodTable.description')}</Typography>}
            right={
              <Stack horizontal space={2} align="center">
                <PaymentMethodIcon variant="card" brand={paymentMethod.brand} />
                <Typography type="label.sm">{`${paymentMethod.type} ${paymentMethod.masked}`}</Typography>
              </Stack>
            }
          />
        </DataTable>
        <Divider />
        {hasOffer && <Authorizations data={data} disabled={isBusy} />}
      </PageContainer.Content>
      <PageContainer.Footer>
        <Button
          testID="confirm-button"
          isLoading={isBusy}
          disabled={!formState.isValid || isBusy}
          onPress={() => void submit()}
        >
          {t('primaryButtonCTA', { amount: formatDollarAmount(totalToday.amountInCents) })}
        </Button>
      </PageContainer.Footer>
    </PageContainer>
  );
}

/** The last step inside the partner's page: accept the offer, pay the rent, or both. */
function ConfirmSchedulePage() {
  const { isFetching, data } = usePartnerConfirmScheduleInformation();
  // Compared with `data` by JSON text below, because the hook builds a new object on each render
  // and a comparison by identity would set state without end.
  const [shown, setShown] = useState<ConfirmScheduleInformation>();
  // Does not go back to false, so a retry still works on the record that was first confirmed.
  const [isConfirmed, setIsConfirmed] = useState(false);

  // A refetch must not rebuild the form, and after the press nothing may change what was confirmed.
  if (data && !isConfirmed && JSON.stringify(data) !== JSON.stringify(shown)) setShown(data);

  // Data with nothing shown yet is the render in which `setShown` was just called, so it counts as
  // loading. Neither data nor a fetch under way means that the record could not be completed. Once
  // something is shown, a later refetch or failure leaves the form in place.
  if (!shown) return isFetching || data ? <LoadingView /> : <GenericErrorPage />;
  return (
    <Form
      schema={ConfirmScheduleFormSchema}
      mode="onChange"
      defaultValues={shown.hasFetchedAgreements ? OFFER_DEFAULTS : {}}
    >
      <ConfirmScheduleForm data={shown} onConfirm={() => setIsConfirmed(true)} />
    </Form>
  );
}

export const ConfirmScheduleRoute = () => <ConfirmSchedulePage />;
