/*
 * Turns the state of the prefill request into one decision: show a spinner, render the children,
 * or redirect with parameters. decidePrefillRoute runs its guards in a fixed order and reads the
 * matches only for the non-combined experience, where routeByStep picks the screen and hands
 * property selection to routeByAddresses. Cases that cannot use prefills go through escape, which
 * looks up the step's regular screen. Nothing here navigates or writes a log; the log lines travel
 * back in the result for the caller to handle.
 */
import { OnboardingStepStep } from '@qvo/providers/api/codegen/schemas/onboardingStepStep';
import type { OnboardingScreens } from '@qvo/navigation/useOnboardingScreens';
import type { Logger } from '@qvo/utils/logger';
import type { PrefillsExperience } from '@qvo/navigation/onboarding/OnboardingPrefillsProvider';

import type { AddressMatch } from '../addressMatch';
import type { ResidentPrefillMatches } from './useRemotePrefillsData';

/**
 * The record is partial, so a step may have no entry. The escape function then falls back to the
 * tech issue screen and adds an error line.
 */
export type EscapeRoutes = Partial<Record<OnboardingStepStep, string>>;

interface Input {
  step: OnboardingStepStep | undefined;
  experience: PrefillsExperience;
  isLoading: boolean;
  hasTimedOut: boolean;
  matches: ResidentPrefillMatches | undefined;
  isResidentNotFound: boolean;
  /** Values from device storage and the account. */
  known: { firstName?: string; lastName?: string; email?: string };
  /** Each step's regular screen. */
  escapeTo: EscapeRoutes;
  screens: OnboardingScreens;
}

type LogLine = readonly [level: keyof Logger, text: string];
/**
 * Values are strings because they become route parameters, so numbers are converted before they
 * are put here.
 */
type Params = Record<string, string | undefined>;

export interface PrefillRoute {
  show: 'spinner' | 'children' | 'redirect';
  pathname: string;
  params?: Params;
  logs: readonly LogLine[];
}

const NAME = 'OnboardingCombinedPrefillsExperienceProvider';
const SKIPPED = `skipping render of children passed to ${NAME}`;

/**
 * The pathname is empty because a spinner has no destination.
 */
const wait = (...logs: LogLine[]): PrefillRoute => ({ show: 'spinner', pathname: '', logs });

const redirect = (pathname: string, log: string, params?: Params): PrefillRoute => ({
  show: 'redirect',
  pathname,
  params,
  logs: [['info', log]],
});

/** Picks the first screen of the current step from the resident prefills. */
export function decidePrefillRoute(input: Input): PrefillRoute {
  const { step, experience } = input;
  if (!step) {
    return wait([
      'warn',
      `${NAME} was rendered without a defined current step from the OnboardingNavigationProvider`,
    ]);
  }
  // This has to come before the loading check, so that a user without an experience is not held up
  // by a request whose answer would not be used.
  if (!experience) {
    return escape(
      input,
      (route) =>
        `${SKIPPED} as the user is not eligible for any Onboarding Prefills experience; instead redirecting user to ${route}`,
    );
  }
  // useRemotePrefillsData turns its loading flag off once the request is cancelled, which lets a
  // timed-out request get past this line to the next check.
  if (input.isLoading) return wait();
  if (input.hasTimedOut) {
    return escape(
      input,
      (route) =>
        `${SKIPPED} as the Remote Prefills Query timed out; instead redirecting user to ${route}`,
    );
  }
  if (experience === 'combined') {
    return escape(
      input,
      (route) =>
        `unsupported experience received "combined", ${SKIPPED}; instead redirecting user to ${route}`,
    );
  }
  // Any other experience that reaches the end renders the children without a log line.
  if (experience === 'non-combined') return routeByStep(input, step);
  return { show: 'children', pathname: '', logs: [] };
}

/**
 * The log text is a callback because the route is known only after the lookup. For example,
 * CREDIT_CHECK with no entry in escapeTo goes to the tech issue screen with two lines, first the
 * error listing the mapped keys and then the info line.
 */
function escape({ step, escapeTo, screens }: Input, log: (route: string) => string): PrefillRoute {
  const screen = step && escapeTo[step];
  const route = screen ?? screens.ONBOARDING_TECH_ISSUE;
  const missing: LogLine = [
    'error',
    `No escapeTo route mapped for currentStep.step=${step}; available keys=[${Object.keys(escapeTo).join(', ')}]`,
  ];
  return {
    show: 'redirect',
    pathname: route,
    logs: [...(screen ? [] : [missing]), ['info', log(route)]],
  };
}

const PREFIX = '(experience=non-combined)';
const inform = (route: string, rest: string) => `${PREFIX} redirecting user to ${route} ${rest}`;
/**
 * Used with a step's regular screen, so it passes no parameters.
 */
const failed = (route: string) =>
  redirect(route, `${PREFIX} fetching Remote Prefills data failed; redirecting user to ${route}`);
/**
 * The kind only changes the log text; values reach the screen through params alone.
 */
const notFound = (route: string, kind: string, params?: Params) =>
  redirect(
    route,
    `${PREFIX} fetching Remote Prefills data failed with Resident Not Found error; redirecting user to ${route} without any prefilled ${kind} information`,
    params,
  );

function routeByStep(input: Input, step: OnboardingStepStep): PrefillRoute {
  const { matches, isResidentNotFound, screens } = input;
  const resident = matches?.resident;

  switch (step) {
    case OnboardingStepStep.CREATE_ACCOUNT: {
      const route = screens.ONBOARDING_PREFILLED_CREATE_ACCOUNT;
      // A resident takes precedence over the not-found flag in this step and the rent step.
      if (resident) {
        const { firstName, lastName, email } = resident;
        const log = inform(route, 'with prefilled resident information');
        return redirect(route, log, { firstName, lastName, email });
      }
      // The prefilled screen is still used here, filled with what the device and account know
      // instead of the resident record.
      if (isResidentNotFound) return notFound(route, 'resident', input.known);
      // A response that arrived without a resident ends here too, not only a failed request.
      return failed(screens.ONBOARDING_CREATE_ACCOUNT);
    }
    case OnboardingStepStep.ESTIMATE_RENT: {
      const route = screens.ONBOARDING_PREFILLED_RENT_AMOUNT;
      if (resident) {
        // An amount of 0 is passed on as "0", whereas null or undefined leaves the parameter
        // undefined.
        const amount = resident.estimatedRentAmountCent;
        return redirect(
          route,
          inform(route, `with prefilled rent information; estimatedRentAmountCent=${amount}`),
          { rentAmountInCents: amount?.toString() },
        );
      }
      if (isResidentNotFound) return notFound(route, 'rent');
      return failed(screens.ONBOARDING_RENT_AMOUNT);
    }
    case OnboardingStepStep.SELECT_PROPERTY:
      return routeByAddresses(input, matches?.addresses ?? []);
    default:
      return escape(
        input,
        (route) =>
          `${PREFIX} unsupported Onboarding Step received "${step}"; redirecting user to ${route}`,
      );
  }
}

/**
 * The number of matches decides the route. None leads to the search or the check screen, several
 * lead to the choice screen without parameters, and exactly one goes on to its unit.
 */
function routeByAddresses(
  { isResidentNotFound, screens }: Input,
  [match, ...others]: readonly AddressMatch[],
): PrefillRoute {
  if (!match) {
    return isResidentNotFound
      ? notFound(screens.ONBOARDING_PROPERTY_SEARCH, 'property')
      : failed(screens.ONBOARDING_PREFILLS_CHECK);
  }
  if (others.length) {
    const route = screens.ONBOARDING_CHOOSE_ADDRESS;
    return redirect(route, inform(route, 'displaying multi-address matches'));
  }

  const { unit } = match;
  const property = match.property.propertyId?.toString();
  // Both remaining screens receive the property; only the confirm screen also gets a unit. A match
  // with property 7 and unit u1 gives withPrefillData=true, property=7 and unit=u1.
  const params = { withPrefillData: 'true', property };
  if (!unit) {
    const route = screens.ONBOARDING_UNIT_SELECTION;
    return redirect(
      route,
      inform(route, `with Property ID but missing Unit ID; propertyId=${property}`),
      params,
    );
  }
  const route = screens.ONBOARDING_CONFIRM_ADDRESS;
  return redirect(
    route,
    inform(route, `with both Property ID and Unit ID; propertyId=${property}, unitId=${unit.unit}`),
    { ...params, unit: unit.unit },
  );
}
