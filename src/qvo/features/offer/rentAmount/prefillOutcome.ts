/*
 * Translates the state of the estimate query into the single analytics event that tells how the
 * prefill turned out. The checks depend on their order: timeout, error, still loading, then the
 * amount.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { OrvaError } from '@qvo/providers/api/errors';

const {
  PrefillsEstRentInnFallbackAnalyticsEvent: fallback,
  PrefillsEstRentInnSuccessAnalyticsEvent: success,
} = AnalyticsV2.PrefillsEvents;

export const ESTIMATE_TIMEOUT_MS = 2_000;
/**
 * The one error code reported as missing data instead of as an API failure.
 */
const NO_ESTIMATE = 'G20000';

interface Estimate {
  status: 'pending' | 'error' | 'success';
  isFetching: boolean;
  error: Error | null;
  data?: { estimatedRentAmountCent?: number } | null;
}

/** Returns undefined while the estimate is loading. */
export function getPrefillOutcomeEvent(
  { status, isFetching, error, data }: Estimate,
  hasTimedOut: boolean,
) {
  // Has to come first, since a query that timed out may still be pending and would otherwise yield
  // undefined below.
  if (hasTimedOut) {
    return fallback({
      fallback_reason: 'timeout',
      error_message: error?.message ?? `Query timed out after ${ESTIMATE_TIMEOUT_MS}ms`,
      error_code: error?.name ?? 'TIMEOUT',
    });
  }
  if (status === 'error') {
    return error instanceof OrvaError && error.code === NO_ESTIMATE
      ? fallback({ fallback_reason: 'no_data' })
      : fallback({
          fallback_reason: 'api_error',
          error_message: error?.message ?? 'Unknown error',
          error_code: error?.name ?? 'API_ERROR',
        });
  }
  // A refetch keeps the status at success, so `isFetching` is needed to wait for the fresh data.
  if (status !== 'success' || isFetching) return undefined;

  const amount = data?.estimatedRentAmountCent;
  // Zero has a reason of its own, while -1 and a missing amount share `no_data`.
  if (amount === 0) return fallback({ fallback_reason: 'zero_amount' });
  return amount && amount > 0
    ? success({ prefilled_amount: amount })
    : fallback({ fallback_reason: 'no_data' });
}
