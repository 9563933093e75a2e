/*
 * Wraps rent portal screens for use in onboarding. The wrappers with callbacks decide which route
 * comes next, while the screens just report the button press. The how-it-works step leads either
 * to the bank step or past it, and both ways arrive at the same how-did-you-hear route.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { router } from '@qvo/navigation/router';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { BillStatusServiceIssueCode } from '@qvo/providers/api/codegen/schemas/billStatusServiceIssueCode';
import { useBillStatus } from '@qvo/providers/api/hooks/useBillStatus';

import { BillConnectOrvaVozezareHowItWorksScreen } from './BillConnectOrvaVozezareHowItWorksScreen';
import { BillConnectOrvaVozezareIntroScreen } from './BillConnectOrvaVozezareIntroScreen';
import { BillConnectOrvaVozezareDDAAddBankPageContainer } from './BillConnectOrvaVozezareDDAAddBankPageContainer';
import { DDANeedHelpExperimentPage } from './DDANeedHelpExperimentPage';

const { OaAddBankAccountOnboardingClickedAnalyticsEvent } = AnalyticsV2.OnboardingBillConnectEvents;

/**
 * When connecting fails, the primary button goes back to account creation. dismissTo drops the
 * screens above that one instead of stacking a second copy on top.
 */
export function OnboardingOrvaVozezareIntroContainer() {
  const { ONBOARDING_CREATE_ACCOUNT } = useOnboardingScreens();
  return (
    <BillConnectOrvaVozezareIntroScreen
      analyticsFlow="onboarding"
      analyticsOperation="create"
      navigateForBillConnectFailedPrimaryButtonClicked={() =>
        router.dismissTo(ONBOARDING_CREATE_ACCOUNT)
      }
      ddaTranslationKeyRoot="DDA"
    />
  );
}

export function OnboardingOrvaVozezareHowItWorksContainer() {
  const { serviceIssueCode } = useBillStatus();
  const screens = useOnboardingScreens();
  // Just the one late code skips the bank step. Any other value, a missing one included, goes on
  // to it.
  const proceed = () => {
    // A renter who joined too late for this month has no use for the bank account yet.
    if (serviceIssueCode === BillStatusServiceIssueCode.OA_BP_LATE_ONBOARD) {
      // Pushed, so going back returns to this explanation.
      router.push(screens.ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
    } else {
      // Replaces this screen, so going back from the bank step doesn't show the explanation again.
      router.replace(screens.ONBOARDING_ORVA_VOZEZARE_DDA_ADD_BANK);
    }
  };
  return (
    <BillConnectOrvaVozezareHowItWorksScreen
      analyticsFlow="onboarding"
      onProceedButtonClicked={proceed}
    />
  );
}

export function OnboardingOrvaVozezareDdaAddBankContainer() {
  const { logEvent } = useAnalytics();
  const { ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US } = useOnboardingScreens();
  const proceed = () => {
    // Not awaited, so moving on doesn't wait for the event to be sent.
    void logEvent(
      OaAddBankAccountOnboardingClickedAnalyticsEvent({ object_type: ObjectType.GOT_IT }),
    );
    router.push(ONBOARDING_HOW_DID_YOU_HEAR_ABOUT_US);
  };
  return <BillConnectOrvaVozezareDDAAddBankPageContainer onProceedButtonClicked={proceed} />;
}

/**
 * Passes no props, unlike the wrappers above, so the page gets no onboarding-specific callback or
 * label here.
 */
export const OnboardingOrvaVozezareDDANeedHelpExperiment = () => <DDANeedHelpExperimentPage />;
