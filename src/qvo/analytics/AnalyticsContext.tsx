/*
 * Merges a list of analytics services into one and offers it to the tree through a context.
 */
import { createContext, type ReactNode, useMemo } from 'react';

import { createCombinedAnalyticsServiceFrom } from './combinedAnalyticsService';
import type { AnalyticsService } from './types';

/**
 * Undefined means that there is no provider above the reader.
 */
export const AnalyticsContext = createContext<AnalyticsService | undefined>(undefined);

interface Props {
  services: readonly AnalyticsService[];
  children?: ReactNode;
}

export function AnalyticsProvider({ services, children }: Props) {
  // Callers must keep the array stable, as a new one makes a new service and rerenders the
  // consumers.
  const service = useMemo(() => createCombinedAnalyticsServiceFrom(services), [services]);
  return <AnalyticsContext.Provider value={service}>{children}</AnalyticsContext.Provider>;
}
