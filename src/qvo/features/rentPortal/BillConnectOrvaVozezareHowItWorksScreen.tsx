/*
 * Shows one of two explanations of paying through the portal, picked by an experiment flag. The
 * bill query holds the spinner; the bill and the offer then supply the month and day named in the
 * three-step variant. Pressing that variant's button runs the caller's callback under a busy state
 * that the button also displays. The single page takes no props and does its own navigation, so
 * the callback and the analytics flow matter only to the three steps.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { BehindSpinner } from '@qvo/design-system/page/BehindSpinner';
import { getTheme } from '@qvo/design-system/theme/theme';
import { useOrvaVozezareDDAPortalAmplitudeExperiment } from '@qvo/experimentation/eligibility/orvaVozezareDDAPortal';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { useGetOffer } from '@qvo/providers/api/codegen/offers/offers';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';
import { useUserOnboardingFlow } from '@qvo/providers/api/hooks/useUserOnboardingFlow';
import { getEasternDay, getFullMonthName, ordinalSuffixFor } from '@qvo/utils/dates';

import { OrvaVozezareDDASinglePage } from './OrvaVozezareDDASinglePage';
import { OrvaVozezareHowItWorksPage } from './OrvaVozezareHowItWorksPage';

const { OonHowOrvaWorksCtaClickedAnalyticsEvent } = AnalyticsV2.BillConnectEvents;
const { ScreenOonHowOrvaWorksAnalyticsEvent } = AnalyticsV2.OnboardingBillConnectEvents;
const { tokens } = getTheme().colors;

interface Props {
  analyticsFlow: string;
  onProceedButtonClicked: () => void | Promise<void>;
}

export function BillConnectOrvaVozezareHowItWorksScreen({
  analyticsFlow: flow,
  onProceedButtonClicked,
}: Props) {
  const { logEvent } = useAnalytics();
  const { enabled: isOnSinglePage } = useOrvaVozezareDDAPortalAmplitudeExperiment();
  const { isInitialLoading, data: bill } = useBillStatus();
  const { offerId } = useAccount();
  // The spinner waits for the bill alone, so the steps can render while the offer is still
  // undefined. The day is then an empty string and is filled in by a later render.
  const { data: offer } = useGetOffer({ offerId });
  const { isBusy, run } = useBusyUntilAway();

  // The event is sent without being awaited, so logging does not delay the callback. True is
  // returned only after onProceedButtonClicked has resolved; a rejection there skips it.
  const proceed = () =>
    run(async () => {
      void logEvent(OonHowOrvaWorksCtaClickedAnalyticsEvent({ flow }));
      await onProceedButtonClicked();
      return true;
    });

  // The screen's content style follows the same flag as the page below, so the two switch
  // together.
  const backgroundColor = tokens[isOnSinglePage ? 'background.lighter' : 'background.brand'];
  return (
    <>
      <Stack.Screen options={{ contentStyle: { backgroundColor } }} />
      <BehindSpinner isLoading={isInitialLoading}>
        {isOnSinglePage ? (
          <OrvaVozezareDDASinglePage />
        ) : (
          <ThreeSteps
            repaymentDay={offer?.repaymentDay ? ordinalSuffixFor(offer.repaymentDay) : ''}
            bpMonth={bill?.bpEndDate ? getFullMonthName(getEasternDay(bill.bpEndDate)) : ''}
            isBusy={isBusy}
            onProceed={() => void proceed()}
          />
        )}
      </BehindSpinner>
    </>
  );
}

interface ThreeStepsProps {
  repaymentDay: string;
  bpMonth: string;
  isBusy: boolean;
  onProceed: () => void;
}

const ThreeSteps = ({ repaymentDay, bpMonth, isBusy, onProceed }: ThreeStepsProps) => {
  const { t } = useTranslation('onboardingOrvaVozezareHowItWorks');
  // i18next treats the context as a key suffix: for step 1 it looks for nextStep1Header_DDA before
  // nextStep1Header. The box header is read without these values, so it has neither a context nor
  // placeholders to fill.
  const values = { repaymentDay, bpMonth, context: 'DDA' };
  const { isOnboarding } = useUserOnboardingFlow();
  const { ONBOARDING_ORVA_VOZEZARE_HOW_IT_WORKS: path } = useOnboardingScreens();
  // Automatic screen tracking only covers this route outside onboarding.
  useFocusedScreenView(isOnboarding ? '' : undefined, () =>
    ScreenOonHowOrvaWorksAnalyticsEvent({ path }),
  );
  return (
    <OrvaVozezareHowItWorksPage
      title={t('title', values)}
      nextStepsBoxHeader={t('nextStepsBoxHeader')}
      nextSteps={([1, 2, 3] as const).map((step) => ({
        header: t(`nextStep${step}Header`, values),
        description: t(`nextStep${step}Description`, values),
      }))}
      bannerMessage={t('nudgeBanner', values)}
      proceedCTA={t('proceedCTA', values)}
      isBusy={isBusy}
      onProceedButtonClicked={onProceed}
    />
  );
};
