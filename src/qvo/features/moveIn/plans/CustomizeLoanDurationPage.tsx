/*
 * Lets a customer pick an installment plan and saves it on continue. The plans hook supplies the
 * plans, the current selection and the state of the reads; the page turns these into a loading or
 * error view, a redirect or one of two layouts. A press on a plan only changes the local pick and
 * logs it, and the continue button sends the choice.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useFocusedScreenView } from '@qvo/analytics/screenViews/useFocusedScreenView';
import { Button } from '@qvo/design-system/buttons/Button';
import { Page } from '@qvo/design-system/page/Page';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { Redirect } from '@qvo/navigation/Redirect';
import { useBusyUntilAway } from '@qvo/navigation/useBusyUntilAway';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { PaymentStatusFullInstallmentPlanType } from '@qvo/providers/api/codegen/schemas/paymentStatusFullInstallmentPlanType';

import { LoansAvailableContent } from './LoansAvailableContent';
import { PIFOnly as PIFOnlyContent } from './PIFOnly';
import { useInstallmentPlans } from './useInstallmentPlans';
import { useLoanDurationHelp } from './useLoanDurationHelp';
import { useSaveInstallmentPlan } from './useSaveInstallmentPlan';

const {
  PaymentPlanSelectionContinueCtaClickedAnalyticsEvent: continueClicked,
  PaymentPlanSelectionOptionClickedAnalyticsEvent: optionClicked,
  ScreenPaymentPlanSelectionAnalyticsEvent: screenViewed,
} = AnalyticsV2.OnboardingMoveInEvents;

/**
 * An undefined type is allowed, because looking up an index in the plan types may find nothing;
 * pif is then false.
 */
const describe = (installmentType: PaymentStatusFullInstallmentPlanType | undefined) => ({
  installment_type: installmentType,
  pif: installmentType === PaymentStatusFullInstallmentPlanType.FULL,
});

/**
 * The flag is checked in a separate component so that the hooks of the choice, with their
 * requests, do not run when the customer is sent home.
 */
export function CustomizeLoanDurationPage() {
  const isMoveInV2 = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  return isMoveInV2 ? <LoanDurationChoice /> : <Redirect href={Screens.HOME} />;
}

function LoanDurationChoice() {
  const { t } = useTranslation('makePayment');
  const { logEvent } = useAnalytics();
  const { ONBOARDING_TECH_ISSUE } = useOnboardingScreens();
  const plans = useInstallmentPlans();
  const { planTypes, planBreakdowns, selectedIndex, areLoansAvailable } = plans;
  const savePlan = useSaveInstallmentPlan(plans.payments);
  const { isBusy, run } = useBusyUntilAway();
  const help = useLoanDurationHelp(areLoansAvailable);

  // The detail stays undefined until the rows are loaded, then becomes a list such as
  // "3M,6M,FULL", so the view is not reported with an empty list.
  useFocusedScreenView(plans.areRowsLoading ? undefined : planTypes.join(','), ({ path, detail }) =>
    screenViewed({ path, installment_types: detail }),
  );

  const { unread } = plans;
  // Must come before the check for no plans: unfinished or failed reads could otherwise pass for
  // an empty list and redirect to the tech issue page.
  if (plans.isLoading || unread.length > 0) {
    return <PageNotLoaded reads={unread} refused={<Redirect href={ONBOARDING_TECH_ISSUE} />} />;
  }
  if (planTypes.length === 0) return <Redirect href={ONBOARDING_TECH_ISSUE} />;

  // The index refers to planTypes, so layouts must pass back the plan's index and not a row
  // position.
  const select = (index: number) => {
    plans.pick(planTypes[index]);
    void logEvent(optionClicked(describe(planTypes[index])));
  };
  // Returns the promise of the save so that run can follow it to its end; the log call is not
  // waited for.
  const goOn = async () => {
    const planType = planTypes[selectedIndex];
    void logEvent(continueClicked(describe(planType)));
    return savePlan(planType);
  };

  const Content = areLoansAvailable ? LoansAvailableContent : PIFOnlyContent;
  return (
    <Page>
      <Page.Content>
        <Content
          planBreakdowns={planBreakdowns}
          selectedPlanBreakdownIndex={selectedIndex}
          onPressPlanBreakdown={select}
        />
      </Page.Content>
      <Page.Footer shadow>
        <Button
          label={t('continueCta')}
          loading={isBusy}
          onPress={() => void run(goOn)}
          testID="customize-loan-duration-continue-button"
        />
      </Page.Footer>
      {help}
    </Page>
  );
}
