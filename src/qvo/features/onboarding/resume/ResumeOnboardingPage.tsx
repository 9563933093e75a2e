/*
 * Decides whether a returning user sees the resume screen, a spinner or a redirect home, and draws
 * the checklist of remaining steps. The outer component only chooses; UnfinishedApplication
 * combines account, onboarding status and product into one application object that feeds the rows,
 * the analytics and the button. The button either resumes at the current step or, with an expired
 * offer, restarts from the beginning. Status is fetched again whenever the screen regains focus.
 */
import { Analytics, AnalyticsV2 } from '@varno/analytics';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { ObjectType } from '@qvo/analytics/eventValues';
import { HandWaveIcon } from '@qvo/assets/icons';
import { Button } from '@qvo/design-system/buttons/Button';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { Typography } from '@qvo/design-system/theme/Typography';
import { Trans } from '@qvo/locales/Trans';
import { useForcedNavigationFlow } from '@qvo/navigation/ForcedNavigationFlowProvider';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { Redirect } from '@qvo/navigation/Redirect';
import { NavigationFlow, Screens } from '@qvo/navigation/types';
import { OnboardingStepStatus } from '@qvo/providers/api/codegen/schemas/onboardingStepStatus';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { ProductConnectionOfferState } from '@qvo/providers/api/codegen/schemas/productConnectionOfferState';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { useOnboardingStatus } from '@qvo/providers/api/hooks/useOnboardingStatus';
import usePreviousCompleteProductConnection from '@qvo/providers/api/hooks/usePreviousCompleteProductConnection';
import useProductConnection from '@qvo/providers/api/hooks/useProductConnection';
import { useProduct } from '@qvo/providers/product/ProductProvider';
import { useIsFocused } from '@qvo/utils/useIsFocused';

import { CheckList } from './CheckList';
import { getChecklist, getChecklistKind, stepTextKeys } from './checklist';
import { CheckListItem } from './CheckListItem';
import { useRestartFromBeginning } from './useRestartFromBeginning';

const {
  CcReturningUxReturningClickedAnalyticsEvent,
  CcScreenReturningUxReturningViewedAnalyticsEvent,
} = AnalyticsV2.ControlCenterEmbedBillsOnboardingEvents;

/** Welcomes back a user with an unfinished application, and leads home if it is finished. */
export function ResumeOnboardingPage() {
  const isHome = useForcedNavigationFlow() === NavigationFlow.HOME;
  const { getOnboardingStepStatus } = useOnboardingNavigation();
  const acceptance = getOnboardingStepStatus(OnboardingStepStep.ACCEPT_OFFER);
  // While the page is out of focus the spinner replaces AcceptedApplication and unmounts it. Each
  // return therefore mounts it afresh and triggers a new account read.
  const isFocused = useIsFocused();

  if (isHome) return <Redirect href={Screens.HOME} />;
  if (acceptance !== OnboardingStepStatus.COMPLETE) return <UnfinishedApplication />;
  // Back from the pages that follow the acceptance leads here.
  return isFocused ? <AcceptedApplication /> : <FullScreenLoadingSpinner />;
}

/** Those pages keep the account from being read, and the next response ends the sign-up. */
function AcceptedApplication() {
  // "always" fetches on mount even when the cached account still counts as fresh.
  const { accountData, isFetchedAfterMount } = useAccount({ refetchOnMount: 'always' });
  // Cached data alone is not enough: until a fetch has finished since mounting, the spinner stays,
  // so an outdated enterOnboardingCategory cannot bring the checklist back.
  const isStillOpen = isFetchedAfterMount && Boolean(accountData?.enterOnboardingCategory);
  return isStillOpen ? <UnfinishedApplication /> : <FullScreenLoadingSpinner />;
}

function UnfinishedApplication() {
  const { t } = useTranslation('resumeOnboarding');
  const { logEvent } = useAnalytics();
  const { accountData, isLoading: isAccountLoading } = useAccount();
  const status = useOnboardingStatus();
  const { resume } = useOnboardingNavigation();
  // Has to be called on every render, since the hook also restarts by itself when the status asks
  // for it.
  const { isRestarting, restartExpired } = useRestartFromBeginning(status);
  const application = useApplication(status.data?.steps);
  const { kind, isExpired, steps, currentIndex } = application;
  // Goes to analytics only; the visible text depends on isExpired directly.
  const state = isExpired ? 'Expired' : '';
  // Called above the loading check below, as hooks must run in the same order on each render.
  useScreenView({ ...application, state });
  // Steps may have been completed on other screens; while the new status loads, the button shows
  // its spinner.
  useOnReturn(() => void status.refetch());

  // Logs the tap, with a second event for multi-bill applications, and then leaves the page by one
  // of two routes. Neither log call is awaited.
  const goOn = () => {
    void logEvent(Analytics.Events.RESUME_ONBOARDING_RESUME_CTA_CLICKED, { state });
    if (kind === 'multiBill') {
      void logEvent(
        CcReturningUxReturningClickedAnalyticsEvent({ object_name: ObjectType.CONTINUE }),
      );
    }
    // An expired offer has no step worth resuming, so it goes through the server restart first.
    void (isExpired ? restartExpired() : resume());
  };

  // Covers the first load only. A later refetch keeps the list on screen and shows in the button
  // through isRefetching.
  if (isAccountLoading || status.isLoading) return <FullScreenLoadingSpinner />;
  // With three steps and currentIndex 1, row 0 is checked, row 1 is bold and row 2 is neither;
  // with currentIndex 3 all are checked and none is bold. Test ids derive from the step, so
  // SELECT_PROPERTY becomes resume-step-select-property.
  return (
    <Page backgroundColor="brand">
      <Page.Content>
        <Stack space={6}>
          <Stack space={2} align="center">
            <HandWaveIcon width={40} height={40} />
            <Typography type="hero.md.italic" align="center" testID="resume-headline">
              <Trans
                ns="resumeOnboarding"
                i18nKey="headline"
                values={{ name: accountData?.customer?.firstName }}
              />
            </Typography>
            <Typography align="center" testID="resume-body">
              {t(isExpired ? 'bodyExpired' : 'body')}
            </Typography>
          </Stack>
          <CheckList>
            {steps.map(({ step }, index) => (
              <CheckListItem
                key={step}
                label={t(`steps.${kind}.${stepTextKeys[step]}`)}
                checked={index < currentIndex}
                bold={index === currentIndex}
                testID={`resume-step-${step.toLowerCase().replaceAll('_', '-')}`}
              />
            ))}
          </CheckList>
        </Stack>
      </Page.Content>
      <Page.Footer backgroundColor="brand">
        <Button
          label={t('continueCTA')}
          loading={isRestarting || status.isRefetching}
          onPress={goOn}
          testID="resume-continue-button"
        />
      </Page.Footer>
    </Page>
  );
}

/** Runs on refocus, since the user may have completed steps in the meantime. */
function useOnReturn(act: () => void) {
  const isFocused = useIsFocused();
  // A ref, since changing it must not cause a render. It stays false through the first focus,
  // which therefore does not call act.
  const hasBeenShown = useRef(false);
  // Lets the effect call the newest act without listing it as a dependency; callers pass a new
  // function on each render, which would otherwise rerun the effect each time.
  const actOnReturn = useEffectEvent(act);
  useEffect(() => {
    if (!isFocused) return;
    if (hasBeenShown.current) actOnReturn();
    hasBeenShown.current = true;
  }, [isFocused]);
}

/**
 * Gathers what the page needs to know about the application. Steps that have not loaded yet count
 * as an empty list, which gives currentIndex 0.
 */
function useApplication(allSteps: Parameters<typeof getChecklist>[0] | undefined) {
  const { categoryType, productType } = useProduct();
  const hasPreviousProduct = Boolean(usePreviousCompleteProductConnection());
  const { productConnection } = useProductConnection();
  // NOTSET is the state treated as expired. Without a product connection the comparison is false,
  // so the application counts as not expired.
  const isExpired = productConnection?.offerState === ProductConnectionOfferState.NOTSET;
  const kind = getChecklistKind({ hasPreviousProduct, categoryType, productType });

  // The memo keeps the steps array identical between renders. Without it, the focus callback in
  // useScreenView would change on each render and log the screen view again.
  return useMemo(
    () => ({ kind, isExpired, ...getChecklist(allSteps ?? [], kind, isExpired) }),
    [allSteps, kind, isExpired],
  );
}

interface ScreenViewOptions extends ReturnType<typeof useApplication> {
  state: string;
}

/**
 * Logs a view on focus, and again while focused if one of the callback's dependencies changes,
 * such as the steps after a refetch.
 */
function useScreenView({ kind, state, steps, currentIndex }: ScreenViewOptions) {
  const { logEvent, logScreenView } = useAnalytics();
  useFocusEffect(
    useCallback(() => {
      void logScreenView(Analytics.Screens.SIGNUP_RESUME_ONBOARDING, {
        resume_to_step: 'enabled',
        state,
      });
      // The second event belongs to multi-bill applications only.
      if (kind !== 'multiBill') return;
      // There is no current step when the list is empty or every listed step is complete, because
      // currentIndex then equals the length.
      const step = steps[currentIndex]?.step ?? 'unknown';
      void logEvent(CcScreenReturningUxReturningViewedAnalyticsEvent({ step }));
    }, [logEvent, logScreenView, kind, state, steps, currentIndex]),
  );
}
