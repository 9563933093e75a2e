/*
 * Lets the user pick the bill's due date from a fixed list of days that starts today. It mirrors
 * the amount screen: with a confirmed amount in the route params this is the second step, and
 * confirm starts the offer; without one, the picked day goes to the amount screen as
 * confirmedDueDate. Days are compared and passed on as text ids.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { SpotBillFullImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Surface } from '@qvo/design-system/cards/Surface';
import { Page } from '@qvo/design-system/page/Page';
import { DatePicker } from '@qvo/design-system/pickers/DatePicker';
import { getTheme } from '@qvo/design-system/theme/theme';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useBillsOnboarding } from '@qvo/providers/api/hooks/useBillsOnboarding';
import { DateTime } from '@qvo/utils/dates';
import { useIsReadyOnce } from '@qvo/utils/useIsReadyOnce';

import { StepHeading } from '../shared/StepHeading';
import { isUserEstimation, listDueDates } from './estimateRules';
import { useEstimateParams } from './useEstimateParams';
import { useInitiateBillsOffer } from './useInitiateBillsOffer';

const { CcBillPullEstDueDateClickedAnalyticsEvent } =
  AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

export function EstimateBillDueDatePage() {
  const { billsOnboardingVariant = 'default', isLoading } = useBillsOnboarding();
  const { t } = useTranslation('multiBill', {
    keyPrefix: `estimateBillDueDate.${billsOnboardingVariant}`,
  });
  const { logEvent } = useAnalytics();
  const screens = useOnboardingScreens();
  const { passedOn, prefill, confirmed } = useEstimateParams();
  const { initiateBillsOffer, isPending } = useInitiateBillsOffer();
  const isReady = useIsReadyOnce(!isLoading);
  // The initializer runs once, so the list stays the same across renders, even past midnight. It
  // holds 45 entries: today and the 44 days after it.
  const [dates] = useState(() => listDueDates(DateTime.now()));
  // A prefilled day is selected only if it is in the list. One that has passed, or lies 45 or more
  // days ahead, finds no match, and the confirm button stays disabled until the user picks a day.
  const [dueDate, setDueDate] = useState(dates.find(({ id }) => id === prefill.dueDate)?.id);

  const confirm = () => {
    void logEvent(
      CcBillPullEstDueDateClickedAnalyticsEvent({
        object_name: 'confirm_due_date',
        bill_due_date: dueDate,
      }),
    );
    const { amountCents } = confirmed;
    if (!amountCents) {
      // The picked day travels beside the untouched prefill. Written over prefillDueDate, it would
      // make a changed day look like the biller's own in isUserEstimation.
      router.navigate({
        pathname: screens.ONBOARDING_BILLS_ESTIMATE_AMOUNT,
        params: { ...passedOn, confirmedDueDate: dueDate },
      });
      return;
    }
    // The amount comes from the route here and has only been tested for being present;
    // useInitiateBillsOffer checks its bounds.
    void initiateBillsOffer({
      estimatedBillAmountCent: amountCents,
      estimatedBillDueDate: dueDate,
      isUserEstimation: isUserEstimation({ amountCents, dueDate }, prefill),
    });
  };

  if (!isReady) return <FullScreenLoadingSpinner testID="estimate-bill-due-date-loading-spinner" />;
  return (
    <Page>
      <Page.Content gap={6}>
        <StepHeading
          image={<SpotBillFullImage width={72} height={72} />}
          title={t('title')}
          subtitle={t('subtitle')}
        />
        <Surface variant="outlined" radius="lg" clipped paddingY={4}>
          <DatePicker
            dates={dates}
            selectedDate={dueDate}
            onDateSelect={setDueDate}
            monthLabel={dates[0]?.month ?? ''}
            variant="dark"
            backgroundColor={getTheme().colors.tokens['background.lighter']}
            testID="estimate-bill-date-picker"
          />
        </Surface>
      </Page.Content>
      <Page.Footer>
        <Button
          label={t('confirmButton')}
          disabled={!dueDate}
          loading={isPending}
          onPress={confirm}
          testID="confirm-due-date-button"
        />
      </Page.Footer>
    </Page>
  );
}
