/*
 * Gathers the user-change handlers of the app's own providers and those of the features into two
 * ordered lists, and passes both to `InternalAuthenticationProvider`, which owns the identity and
 * runs them. The full list is for a change of user; the shorter one only removes what a user left
 * behind. The providers behind `useApi`, `useAnalytics` and `useExperimentation` therefore have to
 * sit above this one.
 */
import { useMemo, type ReactNode } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { DatadogMonitoring } from '@qvo/analytics/monitoring/DatadogMonitoring';
import { useCrashlyticsUser } from '@qvo/analytics/userChangeHandlers';
import { useExperimentation } from '@qvo/experimentation';
import { useApi } from '@qvo/providers/api/ApiProvider';
import { useBillStatusStore } from '@qvo/providers/api/hooks/useBillStatusStore';
import { onUserChanged as resetStores } from '@qvo/stores/createAuthenticatedStore';
import { useDoEmptyPersistentState } from '@qvo/utils/storage/usePersistentState';

import { InternalAuthenticationProvider } from './InternalAuthenticationProvider';
import type { UserChangeHandler } from './useIdentityListener';

export { AuthenticationContext, useAuthentication } from './AuthenticationContext';
export { logout } from './utils';

interface Props {
  /** The features' own reactions to a change of user. The shell supplies them. */
  featureHandlers: Record<
    'iterable' | 'braze' | 'agreementFiles' | 'webLogins' | 'consent' | 'surveys',
    UserChangeHandler
  >;
  children?: ReactNode;
}

/** Holds who is signed in, and notifies the rest of the app in a fixed order. */
export function AuthenticationProvider({ featureHandlers, children }: Props) {
  // Taken apart so that the lists below depend on the single functions. A new `featureHandlers`
  // object with the same functions in it leaves them as they are.
  const {
    iterable: changeIterable,
    braze: changeBraze,
    agreementFiles: deleteAgreementFiles,
    webLogins: forgetWebLogins,
    consent: changeConsent,
    surveys: changeSurveys,
  } = featureHandlers;
  const { onUserChanged: clearQueries } = useApi();
  const { onUserChanged: changeAnalytics } = useAnalytics();
  const { onUserChanged: changeExperimentation } = useExperimentation();
  const { onUserChanged: emptyStorage } = useDoEmptyPersistentState();
  const { onUserChanged: changeCrashReports } = useCrashlyticsUser();
  const { onUserChanged: clearBillStatus } = useClearBillStatusOnSignOut();

  // The position in the array is the order of the calls. Analytics is wrapped because its handler
  // may be absent. `DatadogMonitoring.onUserChanged` and `resetStores` belong to modules, not to a
  // render, so they are no dependencies.
  const onUserChangedHandlers = useMemo<UserChangeHandler[]>(
    () => [
      clearQueries,
      DatadogMonitoring.onUserChanged,
      (change) => changeAnalytics?.(change),
      changeExperimentation,
      changeIterable,
      changeBraze,
      deleteAgreementFiles,
      forgetWebLogins,
      emptyStorage,
      changeConsent,
      changeCrashReports,
      clearBillStatus,
      changeSurveys,
      // Last, since handlers still read the previous user's stores.
      resetStores,
    ],
    [
      clearQueries,
      changeAnalytics,
      changeExperimentation,
      changeIterable,
      changeBraze,
      deleteAgreementFiles,
      forgetWebLogins,
      emptyStorage,
      changeConsent,
      changeCrashReports,
      clearBillStatus,
      changeSurveys,
    ],
  );
  // Keeps the order of the full list, with the stores last here too.
  const removalHandlers = useMemo<UserChangeHandler[]>(
    () => [clearQueries, deleteAgreementFiles, forgetWebLogins, emptyStorage, resetStores],
    [clearQueries, deleteAgreementFiles, forgetWebLogins, emptyStorage],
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

/**
 * One object for the whole module, so its handler stays the same between renders and never
 * rebuilds the list of handlers.
 */
const billStatus: { onUserChanged: UserChangeHandler } = {
  onUserChanged: ({ user }) => {
    if (!user) useBillStatusStore.getState().clear();
  },
};

/** The next user starts at the current month. */
export const useClearBillStatusOnSignOut = () => billStatus;
