import { useMemo, type ReactNode } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { DatadogMonitoring } from '@qvo/analytics/monitoring/DatadogMonitoring';
import { useCrashlyticsUser } from '@qvo/analytics/userChangeHandlers';
import { useExperimentation } from '@qvo/experimentation';
import { useBraze } from '@qvo/features/messaging/useBraze';
import { useIterable } from '@qvo/features/messaging/useIterable';
import { useSprig } from '@qvo/features/messaging/useSprig';
import { useConsentManagement } from '@qvo/features/settings/useConsentManagement';
import { useApi } from '@qvo/providers/api/ApiProvider';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { onUserChanged as resetStores } from '@qvo/stores/createAuthenticatedStore';
import { useDoEmptyPersistentState } from '@qvo/utils/storage/usePersistentState';

import { InternalAuthenticationProvider } from './InternalAuthenticationProvider';
import type { UserChangeHandler } from './useIdentityListener';

export { AuthenticationContext, useAuthentication } from './AuthenticationContext';
export { logout } from './utils';

/** Holds who is signed in, and lets the rest of the app follow in a fixed order. */
export function AuthenticationProvider({ children }: { children?: ReactNode }) {
  const { onUserChanged: clearQueries } = useApi();
  const { onUserChanged: changeAnalytics } = useAnalytics();
  const { onUserChanged: changeExperimentation } = useExperimentation();
  const { onUserChanged: changeIterable } = useIterable();
  const { onUserChanged: changeBraze } = useBraze();
  const { onUserChanged: emptyStorage } = useDoEmptyPersistentState();
  const { onUserChanged: changeConsent } = useConsentManagement();
  const { onUserChanged: changeCrashReports } = useCrashlyticsUser();
  const { onUserChanged: clearBillStatus } = useClearBillStatusOnSignOut();
  const { onUserChanged: changeSurveys } = useSprig();

  const onUserChangedHandlers = useMemo<UserChangeHandler[]>(
    () => [
      clearQueries,
      DatadogMonitoring.onUserChanged,
      (change) => changeAnalytics?.(change),
      changeExperimentation,
      changeIterable,
      changeBraze,
      emptyStorage,
      changeConsent,
      changeCrashReports,
      clearBillStatus,
      changeSurveys,
      // The last, since handlers still read the former user's stores.
      resetStores,
    ],
    [
      clearQueries,
      changeAnalytics,
      changeExperimentation,
      changeIterable,
      changeBraze,
      emptyStorage,
      changeConsent,
      changeCrashReports,
      clearBillStatus,
      changeSurveys,
    ],
  );
  const removalHandlers = useMemo<UserChangeHandler[]>(
    () => [clearQueries, emptyStorage, resetStores],
    [clearQueries, emptyStorage],
  );

  return (
    <InternalAuthenticationProvider
      onUserChangedHandlers={onUserChangedHandlers}
      removalHandlers={removalHandlers}
    >
      {children}
    </InternalAuthenticationProvider>
  );
}

const billStatus: { onUserChanged: UserChangeHandler } = {
  onUserChanged: ({ user }) => {
    if (!user) useBillStatusStore.getState().clear();
  },
};

/** The next user starts at the current month. */
export const useClearBillStatusOnSignOut = () => billStatus;
