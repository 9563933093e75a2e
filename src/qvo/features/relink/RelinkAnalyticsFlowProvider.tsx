/*
 * Keeps one label, 'relink' or 'service-issue-relink', in state and shares it with its setter
 * through context. It starts as 'relink', and the property search screen sets it on focus.
 */
import { createContext, useCallback, useContext, useMemo, useState, type ReactNode } from 'react';

interface RelinkAnalytics {
  relinkAnalyticsFlow: 'relink' | 'service-issue-relink';
  setRelinkAnalyticsFlow: (origin: { isServiceIssue: boolean }) => void;
}

const RelinkAnalyticsContext = createContext<RelinkAnalytics | null>(null);

/** Null outside the relink routes. */
export const useRelinkAnalytics = () => useContext(RelinkAnalyticsContext);

/** Remembers for the events of every relink screen whether a service issue led here. */
export function RelinkAnalyticsFlowProvider({ children }: { children: ReactNode }) {
  const [relinkAnalyticsFlow, setFlow] = useState<RelinkAnalytics['relinkAnalyticsFlow']>('relink');
  // The setter must keep its identity, because the search screen's focus effect depends on it.
  const setRelinkAnalyticsFlow = useCallback<RelinkAnalytics['setRelinkAnalyticsFlow']>(
    ({ isServiceIssue }) => setFlow(isServiceIssue ? 'service-issue-relink' : 'relink'),
    [],
  );
  // Without the memo, each render of the provider would rerender the consumers even with the same
  // label.
  const value = useMemo(
    () => ({ relinkAnalyticsFlow, setRelinkAnalyticsFlow }),
    [relinkAnalyticsFlow, setRelinkAnalyticsFlow],
  );
  return <RelinkAnalyticsContext value={value}>{children}</RelinkAnalyticsContext>;
}
