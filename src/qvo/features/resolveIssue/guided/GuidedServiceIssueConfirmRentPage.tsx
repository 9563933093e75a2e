/*
 * Shows the payment schedule for a rent amount and submits that amount when the footer button is
 * pressed. The amount is the typed rent if there is one, otherwise the bill's balance. The same
 * bill and preview reads feed the schedule, the button label and the terms given to
 * useHandleBillOverwrite, whose handler calls back here for logging and navigation. On success the
 * bill query is invalidated before the success page is pushed.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { usePaymentFees } from '@qvo/features/fees/usePaymentFees';
import { useCards } from '@qvo/features/paymentMethods/useCards';
import { RentTrackerContainer } from '@qvo/features/rentTracker/RentTrackerContainer';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useInvalidateQueryPrefixes } from '@qvo/providers/api/hooks/useInvalidateQueryPrefixes';
import { areTermsLoading, unlessRefused } from '@qvo/providers/api/reads';
import { formatDollarAmount } from '@qvo/utils/money';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';
import { waitBriefly } from '@qvo/utils/waitBriefly';

import { useRentPreview, useTypedRent } from '../shared/rentPreviewParams';
import { useHandleBillOverwrite } from '../shared/useHandleBillOverwrite';
import { FeeDisclaimers, withFeeMarks } from './FeeDisclaimers';
import { useGuidedEvents } from './useGuidedEvents';

const { stacks } = getTheme().spacing;
const {
  ConfirmRentBillOverwriteFailureAnalyticsEvent,
  ConfirmRentBillOverwriteSuccessAnalyticsEvent,
  ConfirmRentConfirmCtaClickedAnalyticsEvent,
} = AnalyticsV2.GuidedServiceIssueEvents;

/** Shows the month's schedule for the chosen rent, and commits it. */
export function GuidedServiceIssueConfirmRentPage() {
  const { t } = useTranslation('guidedServiceIssue');
  const typedRent = useTypedRent();
  const bill = useBillStatus();
  const payments = useRentPreview();
  const { log, isLoading } = useGuidedEvents();
  // Hooks are called inside this array, so it must stay above the early return and run on every
  // render. The list goes both to the overwrite hook and to the loading state of the button, so a
  // read added here affects both.
  const terms = [bill, payments, useCards(), ...unlessRefused(...usePaymentFees().reads)];
  const overwrite = useHandleBillOverwrite(terms);
  const invalidateQueryPrefixes = useInvalidateQueryPrefixes();
  // Cards and fees are not waited for here. They count in areTermsLoading on the button instead,
  // so the schedule can show while they are still loading, but the button stays in its loading
  // state.
  const isReady = useIsReadyOnce(!bill.isLoading && !payments.isLoading && !isLoading);
  if (!isReady) return <FullScreenLoadingSpinner testID="loading-indicator" />;

  const rentAmount = typedRent ?? bill.balanceAmount;
  const firstPayment = payments.downPayment?.totalAmountCents;
  const rows = payments.nonMembershipPayments;

  // What confirming charges has to be on the button.
  const isAmountUnknown = !rentAmount || (firstPayment === undefined && !payments.payments);
  // The label names what the press costs. With a rent of 150000 cents and a first payment of
  // 50000, it shows the 50000 when confirming charges the first payment, and the 150000 when it
  // does not.
  const label = overwrite.chargesFirstPayment
    ? t('confirmRentCta', { amount: isAmountUnknown ? '' : formatDollarAmount(firstPayment) })
    : t('confirmRent:confirmButton', { amount: formatDollarAmount(rentAmount) });

  // The returned promise is dropped on purpose: the outcome is handled in the callbacks, and the
  // button takes its loading state from overwrite.isLoading.
  const confirm = () =>
    void overwrite.handleConfirmBillOverwrite({
      amount: rentAmount,
      firstPayment,
      onSubmit: () => log(ConfirmRentConfirmCtaClickedAnalyticsEvent),
      onSuccess: async () => {
        log(ConfirmRentBillOverwriteSuccessAnalyticsEvent);
        // The success page reads the bill again and falls back to its balance when no typed rent
        // is passed, so the bill is invalidated before that page opens. The typed rent travels as
        // text because route params are strings.
        await waitBriefly(invalidateQueryPrefixes([bill.queryKey]));
        // Also on top of another page: whoever has left this one may have been charged.
        router.push({
          pathname: Screens.GUIDED_SERVICE_ISSUES_RENT_UPDATED_SUCCESS,
          params: typedRent ? { rentAmount: String(rentAmount) } : {},
        });
      },
      onError: () => log(ConfirmRentBillOverwriteFailureAnalyticsEvent),
    });

  // An empty row list is passed on as undefined, not as an empty schedule. With an unknown amount
  // the button keeps loading only while the preview is being fetched; after that it can be pressed
  // again, unless another condition holds it.
  return (
    <Page backgroundColor="lighter" stickyFooter>
      <Page.Content>
        <Stack space={stacks.spacing_150}>
          <Typography type="hero.md">{t('confirmRentHeader')}</Typography>
          <RentTrackerContainer
            schedule={rows.length > 0 ? withFeeMarks(rows) : undefined}
            overrideAmount={rentAmount}
            hideHeader
            showEstimatedAmount
            testID="guided-confirm-rent-payment-tracker"
          />
        </Stack>
      </Page.Content>
      <Page.Footer>
        <Stack space={stacks.spacing_75}>
          <FeeDisclaimers rows={rows} />
          <Button
            label={label}
            loading={
              overwrite.isLoading ||
              (isAmountUnknown && payments.isFetching) ||
              areTermsLoading(terms)
            }
            onPress={confirm}
            testID="guided-confirm-rent-cta"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}
