/*
 * Decides, for the current onboarding step, whether to redirect, show a spinner or render the
 * children with prefilled data. Saved quick-start data and remote matches are merged into
 * prefills, and decidePrefillRoute picks the outcome from these, the step and the loading state.
 * The children only render once prefills exist, and they read them through the context hook. Being
 * mounted there also sets a flag in the outer prefills provider. The outcome is reported to
 * analytics separately, at most once per mount.
 */
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  type ReactNode,
} from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { useOnboardingNavigation } from '@qvo/navigation/onboarding/onboardingNavigation';
import { Redirect } from '@qvo/navigation/Redirect';
import { useOnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import { useAccount } from '@qvo/providers/api/hooks/useAccount';
import { getLogger } from '@qvo/utils/logger';
import { useOnboardingPrefills } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import { decidePrefillRoute, type EscapeRoutes } from './decidePrefillRoute';
import { getPrefillOutcomeEvents, isResidentNotFoundError } from './getPrefillOutcomeEvents';
import { useOnboardingQuickStartPersistentState } from '../useOnboardingQuickStartPersistentState';
import { useRemotePrefillsData } from './useRemotePrefillsData';
import { useSourcedPrefills } from './useSourcedPrefills';

interface Props {
  /** Each step's regular screen, used when there are no prefills. */
  escapeTo: EscapeRoutes;
  children: ReactNode;
}

const logger = getLogger('OnboardingCombinedPrefillsExperienceProvider');

/**
 * The undefined default is what lets the hook below notice a missing provider.
 */
const OnboardingCombinedPrefillsExperienceContext =
  createContext<ReturnType<typeof useSourcedPrefills>>(undefined);

export function useOnboardingCombinedPrefillsExperience() {
  const value = useContext(OnboardingCombinedPrefillsExperienceContext);
  if (!value) {
    throw new Error(
      'useOnboardingCombinedPrefillsExperience must be used within a component wrapped in OnboardingCombinedPrefillsExperienceContext.Provider',
    );
  }
  return value;
}

/** Redirects to the current step's first screen, prefilled where possible. */
export function OnboardingCombinedPrefillsExperienceProvider({ escapeTo, children }: Props) {
  const { isExperienceEnabled: experience, GetResidentPrefillMatchesVariant: variant } =
    useOnboardingPrefills();
  const step = useOnboardingNavigation().currentStep?.step;
  const screens = useOnboardingScreens();
  const account = useAccount();
  const persisted = useOnboardingQuickStartPersistentState();
  // Only an explicit false turns the request off. While experience is still undefined, fetching
  // already starts as soon as the step is known.
  const remote = useRemotePrefillsData({
    isEnabled: experience !== false && step !== undefined,
    shouldRetryRequestOnMountIfPreviouslyFailed: step === OnboardingStepStep.SELECT_PROPERTY,
    variant,
  });
  const prefills = useSourcedPrefills(persisted, remote.data);
  // The account matters here only through its fetching flag; none of its data is read.
  const isLoading = persisted.isLoading || account.isFetching || remote.isLoading;

  useOutcomeEvents({ step, isReady: experience !== false && !isLoading, remote });

  const { show, pathname, params, logs } = decidePrefillRoute({
    step,
    experience,
    isLoading,
    hasTimedOut: remote.hasTimedOut,
    matches: remote.data,
    isResidentNotFound: isResidentNotFoundError(remote.error),
    known: {
      firstName: prefills?.firstName?.value,
      lastName: prefills?.lastName?.value,
      email: prefills?.email?.value,
    },
    escapeTo,
    screens,
  });
  // Without a dependency list this runs after every render, so each decision is logged, including
  // repeated ones. The block-free arrow is fine because forEach returns undefined, which React
  // takes as no cleanup.
  useEffect(() => logs.forEach(([level, text]) => logger[level](text)));

  // The early returns come after all hooks, which must run in the same order on each render.
  // dropAbsent tests for truthiness, so { firstName: 'Ann', email: undefined } becomes {
  // firstName: 'Ann' }, and empty strings are dropped too.
  if (show === 'redirect') return <Redirect href={{ pathname, params: dropAbsent(params) }} />;
  if (show === 'spinner') return <FullScreenLoadingSpinner />;
  // Keeps the promise of the context hook: the provider is never given an undefined value.
  if (!prefills) return <WaitingForPrefills experience={String(experience)} />;
  return (
    <OnboardingCombinedPrefillsExperienceContext.Provider value={prefills}>
      <RenderCombinedPrefillsExperience>{children}</RenderCombinedPrefillsExperience>
    </OnboardingCombinedPrefillsExperienceContext.Provider>
  );
}

/** An undefined param would arrive as the string "undefined". */
const dropAbsent = (params: Record<string, string | undefined> = {}) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => value));

interface OutcomeOptions {
  step: OnboardingStepStep | undefined;
  isReady: boolean;
  remote: ReturnType<typeof useRemotePrefillsData>;
}

/** Logs the prefill outcome once per mount. */
function useOutcomeEvents({ step, isReady, remote }: OutcomeOptions) {
  const { logEvent } = useAnalytics();
  const isReported = useRef(false);

  // An effect event sees the latest step and remote result without making them dependencies, so
  // their changes alone trigger no report.
  const report = useEffectEvent(() => {
    // canReport can fall back to false during a refetch and rise again. The ref stops a second
    // report then, even if the step has changed.
    if (!step || isReported.current) return;
    isReported.current = true;
    const { data, error, hasTimedOut, hasFetchedAfterMount: isFresh } = remote;
    getPrefillOutcomeEvents({ step, data, error, hasTimedOut, isFresh }).forEach(
      (event) => void logEvent(event),
    );
  });
  const canReport = isReady && step !== undefined;
  useEffect(() => {
    if (canReport) report();
  }, [canReport]);
}

/** While mounted, connecting a property only saves it on the device. */
export function RenderCombinedPrefillsExperience({ children }: { children: ReactNode }) {
  const { setIsInCombinedPrefillsExperience: setIsIn } = useOnboardingPrefills();
  // The cleanup matters: without it the flag would stay set after leaving, and later screens would
  // still act as if in this experience.
  useEffect(() => {
    setIsIn(true);
    return () => setIsIn(false);
  }, [setIsIn]);
  return children;
}

/**
 * A component of its own, because the provider could not call this effect after its early returns.
 */
function WaitingForPrefills({ experience }: { experience: string }) {
  useEffect(() =>
    logger.info(`(experience=${experience}) waiting for contextValue to be non-null`),
  );
  return <FullScreenLoadingSpinner />;
}
