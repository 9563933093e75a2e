/*
 * Joins the service from context with the event modifier, and keeps the result until either
 * changes, so callers can list its methods as effect dependencies.
 */
import { useContext, useMemo } from 'react';

import { AnalyticsContext } from './AnalyticsContext';
import { modifyAnalyticsServiceWith } from './modifiedAnalyticsService';
import { useAnalyticsEventModifier } from './modifiers/useAnalyticsEventModifier';
import type { AnalyticsService } from './types';

export function useAnalytics(): AnalyticsService {
  const service = useContext(AnalyticsContext);
  const modifier = useAnalyticsEventModifier();
  return useMemo(() => modifyAnalyticsServiceWith(service, modifier), [service, modifier]);
}
