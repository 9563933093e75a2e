/*
 * Lays out the payment page and ties the chosen amount to the submission. The context and the
 * options are merged into one visit, from which the hooks derive the amount, the terms and the
 * submit function. A press on the button goes through the amount form, which validates first and
 * then hands the amount to submitPayment. While the payment runs or an installment result is on
 * show, the page counts as busy: it tells the parent so and does not redirect, even if the amount
 * due has dropped to zero.
 */
import { Analytics } from '@varno/analytics';
import { Stack as RouterStack } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { MakePaymentRefactorType, PricingEvents } from '@qvo/analytics/eventValues';
import { BanknotesIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Divider } from '@qvo/design-system/page/Divider';
import { Page } from '@qvo/design-system/page/Page';
import { NudgeBanner, NudgeBannerIntent } from '@qvo/design-system/pickers/NudgeBanner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { renderFilledBackHeader } from '@qvo/navigation/headers/renderDefaultBackHeader';
import { Redirect } from '@qvo/navigation/Redirect';
import type { ScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { getUnread } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsFocused } from '@qvo/utils/useIsFocused';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import type { MakePaymentOptions } from '../amounts/MakePaymentOptions';
import { isVisitLoading, type MakePaymentTemplateContext } from '../data/useMakePaymentContext';
import { useOrvaFundsBreakdown } from '../breakdown/useOrvaFundsBreakdown';
import { PaymentOverlay } from '../PaymentOverlay';
import type { PaymentVisit } from '../submission/resultParams';
import { getAmountTerms } from '../submission/terms';
import { useSubmitPayment } from '../submission/useSubmitPayment';
import { AmountChoice } from './AmountChoice';
import { InstallmentResult } from './InstallmentResult';
import { PartnerBankDisclaimer } from './PartnerBankDisclaimer';
import { PaymentBreakdowns } from './PaymentBreakdowns';
import { PaymentMethodSection } from './PaymentMethodSection';
import { useAmountForm } from './useAmountForm';
import { useMakePaymentBannerTemplate } from './useMakePaymentBannerTemplate';

const { stacks } = getTheme().spacing;
const { tokens } = getTheme().colors;
const NUDGE_ICON_SIZE = 32;

/**
 * Built once at module level, so each render hands RouterStack.Screen the same object.
 */
const redesignScreenOptions: ScreenOptions = {
  title: '',
  // Wrapped in a function so that the props the navigator passes to headerLeft do not reach
  // renderFilledBackHeader as arguments.
  headerLeft: () => renderFilledBackHeader(),
  headerStyle: { backgroundColor: tokens['surface.default'] },
  contentStyle: { backgroundColor: tokens['surface.default'] },
};

/** Whether something that decides the amount or the request has not arrived yet. */
function isAmountLoading({ data, options }: PaymentVisit) {
  // Two loads count only under a condition: the outstanding balance when that is what the call
  // pays, and the DDA details when the autopay case needs them. Without the conditions, a load
  // that has no bearing on this payment would keep the button spinning.
  return (
    data.isPaymentStatusFetching ||
    data.isMmfLoading ||
    data.isBillListLoading ||
    data.isCardsLoading ||
    (options.call.kind === 'outstandingBalance' && data.isOutstandingBalanceLoading) ||
    (data.shouldHandleAutopayMmf && data.isDDADetailsLoading)
  );
}

/**
 * Logs the nudge as viewed when it is shown on a focused screen. Losing and regaining focus logs
 * it again, while a plain re-render does not.
 */
function usePricingNudgeEvent(isShown: boolean) {
  const { logEvent } = useAnalytics();
  const isFocused = useIsFocused();
  // As an effect event it can use the current logEvent without being a dependency, so a new
  // logEvent function does not send the event a second time.
  const log = useEffectEvent(() => {
    void logEvent(Analytics.Events.PRICING_FEES, {
      object_name: PricingEvents.INTEREST_FREE_NUDGE_VIEWED,
    });
  });
  useEffect(() => {
    if (isFocused && isShown) log();
  }, [isFocused, isShown]);
}

function InstallmentsNudge({ numberOfInstallments }: { numberOfInstallments: number }) {
  const { t } = useTranslation('makePayment');
  return (
    <Surface
      variant="base"
      radius="xl"
      alignX="center"
      gap={stacks.spacing_50}
      padding={stacks.spacing_100}
    >
      <BanknotesIcon width={NUDGE_ICON_SIZE} height={NUDGE_ICON_SIZE} />
      <Typography align="center" testID="change-installments-nudge-message">
        {t('installments.nudge', { numberOfInstallments })}
      </Typography>
    </Surface>
  );
}

/**
 * The description is tested with a ternary because an empty string would otherwise be handed to
 * the Stack as a child.
 */
const MakePaymentHeading = ({ title, description }: Pick<Props, 'title' | 'description'>) => (
  <Stack space={stacks.spacing_50}>
    <Typography type="page.title" align="center">
      {title}
    </Typography>
    {description ? <Typography align="center">{description}</Typography> : null}
  </Stack>
);

interface Props {
  context: MakePaymentTemplateContext;
  options: MakePaymentOptions;
  title: string;
  description?: string;
  /** While busy, the parent keeps passing the context and options of the press. */
  onBusyChange: (isBusy: boolean) => void;
}

/** The page that the template and the legacy screen share. */
export function MakePaymentPage({ context, options, title, description, onBusyChange }: Props) {
  const { t } = useTranslation('makePayment');
  // A new object on each render, so use its fields and not the visit itself as an effect
  // dependency. The options are spread last and win over a field of the same name in the context.
  const visit = { ...context, options };
  const { data, flags, moveIn, searchParams } = visit;
  const { isRedesignEnabled, isPaymentStatusComparisonLoading } = data;
  const amountForm = useAmountForm(visit);
  const { amount, isCustom } = amountForm;
  // The hook gets the amount the press pays, so the displayed total follows a custom amount as
  // well. In the redesign, a custom amount of 200_00 with a displayed total of 150_00 gives the
  // label without a figure; with 200_00 on both sides the button names the amount.
  const { displayTotalAmountCents } = useOrvaFundsBreakdown({
    isRedesignEnabled,
    totalAmount: amount,
  });
  // Stored funds make the total smaller than what is paid, so the button names neither.
  const isAmountNamed = !isRedesignEnabled || (isCustom && displayTotalAmountCents === amount);
  const banner = useMakePaymentBannerTemplate(data.paymentData, searchParams.isServiceIssue);
  const { submitPayment, runner, agreements, installmentOutcome, ...submission } =
    useSubmitPayment(visit);
  usePricingNudgeEvent(data.shouldShowPricingQ32025Nudge);

  // The outcome keeps the page busy after the runner has finished. Without it, a refreshed amount
  // due of 0 would redirect to the home screen and take the result modal away.
  const isBusy = runner.isBusy || installmentOutcome !== undefined;
  // Lets the effect below call the latest onBusyChange while depending on isBusy alone. The parent
  // hears the state on mount and at each change, not each time it passes a new callback.
  const reportBusy = useEffectEvent(onBusyChange);
  useEffect(() => reportBusy(isBusy), [isBusy]);

  // While a term of the amount is unread, the button label leaves the amount blank, and an amount
  // due of 0 is not taken to mean that nothing is due.
  const isAmountUnread = getUnread(...getAmountTerms(visit)).length > 0;
  // Only the fetches of the opening show the spinner: a refetch must not take the page away.
  const isOpening =
    isVisitLoading(context) || (isPaymentStatusComparisonLoading && !isRedesignEnabled);
  // Paying an outstanding balance opens the page without waiting for the opening fetches; the
  // button still shows its own loading state until that balance arrives.
  const isOpen = useIsReadyOnce(flags.isPayingOutstandingBalance || !isOpening);

  // For an outstanding balance only a loaded total of exactly 0 counts, since a missing balance
  // gives undefined, which is not equal to 0. For the other kinds amountDue may be 0 merely
  // because its parts have not arrived, so the page must be open, the terms read and the loads
  // finished before 0 is believed.
  const isNothingDue =
    options.call.kind === 'outstandingBalance'
      ? data.outstandingBalance?.totalAmount === 0
      : isOpen && !isAmountUnread && !isAmountLoading(visit) && options.amountDue === 0;

  // As from a link that is opened again after the payment.
  if (isNothingDue && !isBusy) return <Redirect href={Screens.HOME} />;
  // The overlay and the installment result sit outside the isOpen branch, so they do not depend on
  // whether the page or the spinner is drawn. The banner message is used twice, for the banner
  // itself and for the footer colour that goes with it.
  return (
    <>
      {isRedesignEnabled && <RouterStack.Screen options={redesignScreenOptions} />}
      {isOpen ? (
        <Page stickyFooter backgroundColor={isRedesignEnabled ? 'lighter' : undefined}>
          <Page.Content>
            <Stack space={stacks.spacing_150}>
              <MakePaymentHeading title={title} description={description} />
              {options.inlineNudgeKey ? (
                <NudgeBanner intent={NudgeBannerIntent.INFO} testID="nudge-banner">
                  {t(options.inlineNudgeKey)}
                </NudgeBanner>
              ) : null}
              <PaymentBreakdowns visit={visit} amount={amount} />
              {options.shouldShowForm && (
                <AmountChoice amountForm={amountForm} isRedesignEnabled={isRedesignEnabled} />
              )}
              {moveIn?.shouldShowNudge && (
                <InstallmentsNudge numberOfInstallments={moveIn.paidAhead} />
              )}
              {isRedesignEnabled && <Divider />}
              <PaymentMethodSection data={data} />
              {banner.message ? (
                <NudgeBanner intent={banner.intent} testID="nudge-banner-system">
                  {banner.message}
                </NudgeBanner>
              ) : null}
            </Stack>
          </Page.Content>
          <Page.Footer backgroundColor={banner.message ? 'lighter' : undefined}>
            <Stack space={stacks.spacing_75}>
              {moveIn?.hasInstallments && (
                <Typography
                  type="body.sm"
                  color="tokens.text.subdued"
                  align="center"
                  testID="review-and-pay-disclaimer"
                >
                  {t('payment.disclaimer.installments')}
                </Typography>
              )}
              {agreements.patriotAgreementsEnabled && (
                <PartnerBankDisclaimer agreements={agreements.patriotAgreements} />
              )}
              <Button
                label={
                  isAmountNamed
                    ? t('payCta', { amount: isAmountUnread ? '' : formatDollarAmount(amount) })
                    : t('payCta.redesign')
                }
                disabled={isPaymentStatusComparisonLoading}
                loading={isBusy || isAmountLoading(visit) || submission.areTermsLoading}
                onPress={() => amountForm.submit(submitPayment)}
                testID="continue-cta"
              />
            </Stack>
          </Page.Footer>
        </Page>
      ) : (
        <FullScreenLoadingSpinner />
      )}
      <PaymentOverlay
        runner={runner}
        webviewTestID={
          options.version === MakePaymentRefactorType.LEGACY
            ? 'make-payment-3ds-webview'
            : undefined
        }
      />
      {installmentOutcome && (
        <InstallmentResult
          {...installmentOutcome}
          invalidatePaymentQueries={submission.invalidatePaymentQueries}
        />
      )}
    </>
  );
}
