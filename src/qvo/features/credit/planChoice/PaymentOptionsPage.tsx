/*
 * Lets a user pick between paying over time and paying in full, or starts the pay-in-full
 * evaluation unasked when the product options leave nothing else. The page checks the feature flag
 * first and the loaded options second, then hands over to one of two inner components. Both use
 * the same evaluation hook and the same list of loan steps, but they treat a failure differently:
 * the automatic path leaves through the error route, while the choice stays on screen and opens a
 * modal so that the user can try again.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { Stack as StackNavigator, usePathname } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { HeroMoveInBoxesImage } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { LinkButton } from '@qvo/design-system/buttons/LinkButton';
import { LargeHeading } from '@qvo/design-system/forms/LargeHeading';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { getTheme } from '@qvo/design-system/theme/theme';
import { Typography } from '@qvo/design-system/theme/Typography';
import { AmplitudeFeatureFlag, useFeatureFlag } from '@qvo/experimentation';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { Redirect } from '@qvo/navigation/Redirect';
import { router } from '@qvo/navigation/router';
import { purpleBrandScreenOptions } from '@qvo/navigation/screenOptions';
import { Screens } from '@qvo/navigation/types';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { PageNotLoaded } from '@qvo/providers/api/NotLoaded';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductOptionsOption } from '@qvo/providers/api/codegen/schemas/productOptionsOption';
import { getLogger } from '@qvo/utils/logger';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { useEvaluateOfferForPayInFull } from '../useEvaluateOfferForPayInFull';
import { LeaveWithError } from './LeaveWithError';
import { useProductOptions } from './useProductOptions';

const { stacks } = getTheme().spacing;
const {
  EducationPointPifCtaClickedAnalyticsEvent,
  EducationPointPifOnlyDetectedAnalyticsEvent,
  EducationPointPotCtaClickedAnalyticsEvent,
  ScreenEducationPointAnalyticsEvent,
} = AnalyticsV2.OnboardingMoveInEvents;
/** Paying in full skips the credit check and the plan choice. */
const STEPS_OF_A_LOAN = [OnboardingStepStep.CREDIT_CHECK, OnboardingStepStep.SCHEDULE_REPAYMENT];

const logger = getLogger('PaymentOptionsPage');

/** Pay over time or in full, unless paying in full is the only option. */
export function PaymentOptionsPage() {
  const isMoveInEnabled = useFeatureFlag(AmplitudeFeatureFlag.MoveInV2);
  const query = useProductOptions();
  const { data: options } = query;

  // The flag comes before the options, so with the flag off the user goes home even while the
  // options are loading or after they failed.
  if (!isMoveInEnabled) return <Redirect href={Screens.HOME} />;
  // Neither branch can be chosen without data, so nothing below this line has to handle undefined
  // options.
  if (!options) return <PageNotLoaded reads={[query]} refused={<LeaveWithError />} />;
  return options.option === ProductOptionsOption.PAY_IN_FULL ? <PayInFullOnly /> : <Choice />;
}

/** Evaluates the offer automatically, once per visit. */
function PayInFullOnly() {
  const { logEvent } = useAnalytics();
  const isFocused = useIsFocused();
  const [hasFailed, setHasFailed] = useState(false);
  // A ref, because it has to change at once and without a render. mayStart can turn true again,
  // for instance when the user comes back to the screen, and that must not send a second
  // evaluation.
  const hasStarted = useRef(false);
  const { evaluateOffer, isLoading } = useEvaluateOfferForPayInFull({
    stepsToMarkAsComplete: STEPS_OF_A_LOAN,
  });

  // An effect event sees the latest logEvent and evaluateOffer without being a dependency, so new
  // function identities don't rerun the effect below.
  const evaluate = useEffectEvent(async () => {
    void logEvent(EducationPointPifOnlyDetectedAnalyticsEvent());
    logger.info('User only has pay-in-full option. Evaluating offer.');
    // A rejection becomes the value 'failed', so the un-awaited call in the effect doesn't end in
    // an unhandled rejection when the evaluation fails.
    const outcome = await evaluateOffer({ isAutomatic: true }).catch(() => 'failed');
    if (outcome === 'failed') setHasFailed(true);
  });
  const mayStart = isFocused && !isLoading;
  useEffect(() => {
    if (!mayStart || hasStarted.current) return;
    // Set before the call rather than after it, so the guard already holds while the evaluation is
    // running.
    hasStarted.current = true;
    void evaluate();
  }, [mayStart]);

  // Success changes no state here: the spinner stays up until something else moves the user on.
  return hasFailed ? <LeaveWithError /> : <FullScreenLoadingSpinner />;
}

function Choice() {
  const { t } = useTranslation('onboardingPaymentOptions');
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { ONBOARDING_SOFT_CREDIT_CHECK } = useOnboardingScreens();
  const { completeSteps, resetSteps } = useOnboardingNavigation();
  const isEvaluationSkipped = useFeatureFlag(
    AmplitudeFeatureFlag.MoveInEducationScreenSkipEvaluateForPIF,
  );
  const { evaluateOffer, isLoading, isPending } = useEvaluateOfferForPayInFull({
    stepsToMarkAsComplete: STEPS_OF_A_LOAN,
  });
  // Either state disables both buttons, so the user can't start down one path while the other is
  // in progress. Only isPending puts the loading state on the pay-in-full link.
  const isBlocked = isLoading || isPending;

  const path = usePathname();
  const logView = useEffectEvent(() => logEvent(ScreenEducationPointAnalyticsEvent({ path })));
  const isFocused = useIsFocused();
  // Logs a view whenever the screen gains focus, including on return from the credit check. The
  // path is read at that moment, and a change of path alone logs nothing.
  useEffect(() => {
    if (isFocused) void logView();
  }, [isFocused]);

  const payOverTime = () => {
    void logEvent(EducationPointPotCtaClickedAnalyticsEvent());
    // An earlier pay-in-full choice may have marked these steps as complete. They are reset before
    // the navigation because paying over time needs them again.
    resetSteps(STEPS_OF_A_LOAN);
    router.push(ONBOARDING_SOFT_CREDIT_CHECK);
  };
  const payInFull = async () => {
    void logEvent(EducationPointPifCtaClickedAnalyticsEvent());
    // With this flag on, no evaluation is requested: the loan steps are completed directly.
    // Otherwise the evaluation hook gets the same steps through stepsToMarkAsComplete.
    if (isEvaluationSkipped) return completeSteps(STEPS_OF_A_LOAN);
    try {
      await evaluateOffer();
    } catch {
      openErrorModal();
    }
  };

  return (
    <Page>
      <StackNavigator.Screen options={purpleBrandScreenOptions} />
      <Page.Content>
        <Stack space={stacks.spacing_150} align="center">
          <LargeHeading title={t('heading')} testID="payment-options-heading" />
          <Typography align="center" testID="payment-options-body">
            {t('body')}
          </Typography>
          <HeroMoveInBoxesImage />
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Stack space={stacks.spacing_50}>
          <Button
            label={t('primaryButtonCTA')}
            disabled={isBlocked}
            onPress={payOverTime}
            testID="payment-options-primary-cta-button"
          />
          <LinkButton
            label={t('secondaryButtonCTA')}
            loading={isPending}
            disabled={isBlocked}
            onPress={payInFull}
            testID="payment-options-secondary-cta-button"
          />
        </Stack>
      </Page.Footer>
    </Page>
  );
}
