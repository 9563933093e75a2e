/*
 * Lets a user choose how much of a bill moves to the second payment, with a slider and a text
 * field that share one form value. Two exported screens differ only in the hook that supplies the
 * offer id; the inner component reads the offer, passes it to the form hook and hands the chosen
 * cents to the save hook. While the offer's read is listed as unread, a not-loaded page stands in
 * for the form. Amounts stay in cents throughout and become dollars only when formatted.
 */
import { Analytics } from '@varno/analytics';
import { FormProvider } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ChangeSecondPaymentEvents, ObjectType } from '@qvo/analytics/eventValues';
import { Button } from '@qvo/design-system/buttons/Button';
import { Surface } from '@qvo/design-system/cards/Surface';
import { MoneyInputField } from '@qvo/design-system/forms/MoneyInputField';
import { Column, Columns } from '@qvo/design-system/layout/Columns';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { useGetNextBillPayStart } from '@qvo/features/paymentPlan/useGetNextBillPayStart';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useMultiBillAccount } from '@qvo/providers/api/hooks/useMultiBillAccount';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';

import { CurrencySlider } from './CurrencySlider';
import { useSaveSecondPayment } from './useSaveSecondPayment';
import { toWholeDollars, useSecondPaymentForm } from './useSecondPaymentForm';

const { stacks } = getTheme().spacing;

const testID = 'change-second-payment';
/**
 * Equals $50. With a credit limit of 12,000 cents the slider stops at 0, 5,000, 10,000 and 12,000,
 * because the top of the range can be reached even when it is not a multiple of the step.
 */
const SLIDER_STEP_CENTS = 5_000;
/** Labels the slider while there is no credit limit. */
const FALLBACK_MAXIMUM_CENTS = 1_500;

export const ChangeSecondPaymentScreen = () => (
  <ChangeSecondPayment offerId={useAccount().offerId} />
);

export const CCOAChangeSecondPaymentScreen = () => (
  <ChangeSecondPayment offerId={useMultiBillAccount().offerId} />
);

/** Sets how much of each bill is deferred to the second payment. */
function ChangeSecondPayment({ offerId }: { offerId: string | undefined }) {
  const { t } = useTranslation('changeSecondPayment');
  const { logEvent } = useAnalytics();
  const { month } = useGetNextBillPayStart();
  // The request waits for an offer id, which the account hooks may not have yet. Until then
  // `offer` is undefined and both inputs and the save button are disabled.
  const query = useGetOffer({ offerId }, { query: { enabled: Boolean(offerId) } });
  const offer = query.data ?? undefined;
  // `enteredAmount` trails the slider by the form's debounce, while `latestAmount` includes a
  // value still waiting. The slider therefore follows the finger at once, and the first payment
  // row changes after the pause.
  const { form, enteredAmount, latestAmount, isValid, slideTo, flush } =
    useSecondPaymentForm(offer);
  // A save of zero may open `authorizationModal` instead of sending, so that element has to stay
  // rendered on this page for the save to be completed.
  const { save, isSaving, authorizationModal } = useSaveSecondPayment(offerId, [query]);

  // This return must stay below the hooks above, since React needs them to run in the same order
  // on every render.
  const unread = getUnread(query);
  if (unread.length > 0) return <PageNotLoaded reads={unread} />;

  const logClick = (object_name: string) =>
    void logEvent(Analytics.Events.CHANGE_SECOND_PAYMENT_CLICKED, { object_name });
  // `flush` moves a waiting slider value into the form, but `latestAmount` was fixed at this
  // render and already includes it. Sliding to 10,000 and pressing save within the pause thus
  // sends 10,000, not the older number in the field.
  const handleSave = () => {
    flush();
    logClick(ObjectType.PRIMARY_CTA);
    save(latestAmount);
  };

  // `||` also replaces a limit of 0, which `??` would keep, so the slider has a range to draw. The
  // slider is disabled in that case.
  const maximum = offer?.creditLimitAmount || FALLBACK_MAXIMUM_CENTS;
  // TypeScript narrows `offer` through this constant, which is why the slider's `disabled` can
  // read `offer.creditLimitAmount` without a null check after `isLocked ||`.
  const isLocked = !offer || isSaving;
  // The first payment is the estimated bill less the entered amount: 20,000 with 5,000 deferred
  // shows 15,000 cents as dollars. An empty field makes `latestAmount` not a number, so the slider
  // falls back to 0.
  return (
    <Page backgroundColor="lighter" stickyFooter testID={testID}>
      <Page.Content gap={stacks.spacing_100}>
        <Typography type="page.title" weight="bold" align="center">
          {t('title')}
        </Typography>
        <Typography align="center">{t('subtitle', { month })}</Typography>
        <Typography type="label">{t('schedulePreview')}</Typography>
        <Surface
          variant="outlined"
          radius="md"
          padding={stacks.spacing_100}
          gap={stacks.spacing_100}
        >
          <Columns alignX="between">
            <Typography>{t('firstPaymentAmountLabel')}</Typography>
            <Typography type="label" testID={`${testID}-first-payment`}>
              {formatDollarAmount((offer?.estimatedBillAmountCent ?? 0) - enteredAmount)}
            </Typography>
          </Columns>
          <Divider />
          <Typography>{t('paymentAmountLabel')}</Typography>
          <Columns space={stacks.spacing_50} alignY="center">
            <Note>{toWholeDollars(0)}</Note>
            <Column>
              <CurrencySlider
                value={latestAmount || 0}
                minimumValue={0}
                maximumValue={maximum}
                step={SLIDER_STEP_CENTS}
                disabled={isLocked || !offer.creditLimitAmount}
                onValueChange={slideTo}
                onTouch={() => logClick(ChangeSecondPaymentEvents.SLIDER)}
                accessibilityLabel={t('paymentAmountLabel')}
                testID={`${testID}-slider`}
              />
            </Column>
            <Note>{toWholeDollars(maximum)}</Note>
          </Columns>
          <FormProvider {...form}>
            <MoneyInputField
              name="paymentAmount"
              disabled={isLocked}
              returnKeyType="done"
              onSubmitEditing={Keyboard.dismiss}
              testID={`${testID}-input`}
            />
          </FormProvider>
        </Surface>
        <Note>{t('creditLineInfo', { creditLimit: toWholeDollars(maximum) })}</Note>
        <Note>{t('creditLineInfo2')}</Note>
      </Page.Content>
      <Page.Footer backgroundColor="lighter">
        <Button
          label={t('saveButton')}
          loading={isSaving}
          disabled={!offer || !isValid}
          onPress={handleSave}
          testID={`${testID}-submit-button`}
        />
      </Page.Footer>
      {authorizationModal}
    </Page>
  );
}

const Note = ({ children }: { children: string }) => (
  <Typography type="body.sm" color="tokens.text.subdued">
    {children}
  </Typography>
);
