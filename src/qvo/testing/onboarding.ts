import type { ReactElement } from 'react';

import { LogAnalyticsService } from '@qvo/analytics/sinks/LogAnalyticsService';
import { PersistKey } from '@qvo/utils/storage/persistKeys';

import type { Person } from '../../../sandbox/state';
import { renderApp, type Options } from './renderApp';

export const OFFER = 'GET /offer/offer_*';
export const EVALUATION = 'GET /account/onboarding/continue-evaluation';

export const offline = new TypeError('Network request failed');

/** A response that never comes. */
export const never = () => new Promise(() => {});

/** Device storage of a user who came in through the move-in link. */
export const MOVE_IN = { [PersistKey.CATEGORY_TYPE_OVERRIDE]: 'MOVE_IN' };

/** The offer that the person applies for, as the sandbox holds it. */
export const getOffer = ({ offers, connections }: Person) => offers[connections[0]!.offerId!]!;

/** Makes every analytics call reject until the spy is restored. The events are still recorded. */
export const breakAnalytics = () =>
  jest.spyOn(LogAnalyticsService, 'logEvent').mockRejectedValue(offline);

/** Starts the app on a screen under `/onboarding`, where the app keeps the steps itself. */
export async function renderOnboarding({ flags, ...options }: Options) {
  const app = await renderApp({ ...options, flags: { 'onboarding-foundation': false, ...flags } });
  return {
    ...app,
    /** The steps that the user has completed since the start, without the skipped ones. */
    getCompletedSteps: () =>
      ['user_flow_step_completed', 'move_in_user_flow_step_completed']
        .flatMap((name) => app.events(name) as { step: string; skipped?: boolean }[])
        .filter(({ skipped }) => !skipped)
        .map(({ step }) => step),
  };
}

/** For a component that has no route of its own. It gets one, under the onboarding providers. */
export const renderInOnboarding = (Component: () => ReactElement | null, options: Options) =>
  renderOnboarding({
    url: '/onboarding/test',
    routes: { 'onboarding/test': Component },
    ...options,
  });

export async function renderOnboardingHook<Result>(useHook: () => Result, options: Options) {
  const result = {} as { current: Result };
  const app = await renderInOnboarding(function Hook() {
    Object.assign(result, { current: useHook() });
    return null;
  }, options);
  return { ...app, result };
}
