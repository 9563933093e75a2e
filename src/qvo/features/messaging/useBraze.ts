/*
 * Drives the Braze SDK from the sign-in state, the feature flag and the customer's details. After
 * the first screen is shown the SDK is initialized, and from then on `updateSdk` either disables
 * it or enables it, identifies the customer and syncs the push permission. Sign-out also takes a
 * faster path through the returned `onUserChanged`, which the owner must connect to identity
 * changes. Two refs shared by these paths keep events from repeating and late answers from
 * reaching the wrong user.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { AmplitudeFeatureFlag, useExperimentation } from '@qvo/experimentation';
import type { UserChangeHandler } from '@qvo/providers/authentication/useIdentityListener';
import { braze } from '@qvo/services/braze/braze';
import { getNotificationPermission } from '@qvo/services/notifications/notifications';
import { useFirstScreenStore } from '@qvo/stores/useFirstScreenStore';
import { getLogger } from '@qvo/utils/logger';

import { initializeBrazeOnce, useBrazeStore } from './braze/initializeBrazeOnce';
import { usePushLinks } from './braze/usePushLinks';
import { requestBrazePushPermission } from './requestBrazePushPermission';
import { useSignedInCustomer } from './useSignedInCustomer';

const {
  BrazePushSyncAttemptedAnalyticsEvent,
  BrazeSdkDisabledAnalyticsEvent,
  BrazeSdkEnabledAnalyticsEvent,
} = AnalyticsV2.BrazeEvents;

const logger = getLogger('useBraze');

/** Keeps Braze enabled and identified while a user is signed in, and disabled otherwise. */
export function useBraze() {
  const { logEvent } = useAnalytics();
  const isBrazeEnabled = useExperimentation().isFeatureFlagEnabled(
    AmplitudeFeatureFlag.EnableBraze,
  );
  const { isSignedIn, customer, onUserChanged: setUser } = useSignedInCustomer();
  const { publicId, email } = customer ?? {};
  const { isShown: isFirstScreenShown } = useFirstScreenStore();
  const { isInitialized } = useBrazeStore();
  // Pairs the enabled and disabled events: `disable` may run many times but reports just the first
  // time after an enable.
  const hasEnabledSdk = useRef(false);
  const brazeUserId = useRef<string>(undefined);

  // No dependencies: a failed initialization is retried after the next render.
  useEffect(() => {
    if (isFirstScreenShown) initializeBrazeOnce();
  });

  const disable = useCallback(
    (source: 'ff_or_logout' | 'user_logout', details: Record<string, boolean>) => {
      // Before initialization the SDK is dormant, and this call would load it.
      if (useBrazeStore.getState().isInitialized) braze.disableSDK();
      brazeUserId.current = undefined;
      if (!hasEnabledSdk.current) return;
      hasEnabledSdk.current = false;
      logger.info('Braze SDK disabled', details);
      void logEvent(BrazeSdkDisabledAnalyticsEvent({ source }));
    },
    [logEvent],
  );

  const syncPushPermission = async (id: string) => {
    try {
      const { granted, isProvisional } = await getNotificationPermission();
      // The user may have changed during the await. If A signs out before the answer arrives, the
      // ref no longer holds A's id and the sync stops. Without a granted or provisional permission
      // it stops too, so this path does not bring up a first prompt.
      if (brazeUserId.current !== id || !(granted || isProvisional)) return;
      logger.info('Push sync: calling requestPushPermission', { isProvisional });
      void logEvent(BrazePushSyncAttemptedAnalyticsEvent({ is_provisional: isProvisional }));
      requestBrazePushPermission();
    } catch (error) {
      logger.error('Error syncing push permissions with Braze', undefined, error);
    }
  };

  const updateSdk = useEffectEvent(() => {
    if (!isBrazeEnabled || !isSignedIn) {
      disable('ff_or_logout', { isBrazeEnabled, isUserLoggedIn: isSignedIn });
      return;
    }
    if (!hasEnabledSdk.current) {
      braze.enableSDK();
      hasEnabledSdk.current = true;
      logger.info('Braze SDK enabled');
      void logEvent(BrazeSdkEnabledAnalyticsEvent());
    }
    // The SDK is enabled as soon as the user signs in; identification waits until the customer's
    // id is known, when the effect runs again.
    if (!publicId) return;
    braze.changeUser(publicId);
    logger.info('Braze changeUser called');
    // Has to be set before `syncPushPermission`, which compares it with the id it was given.
    brazeUserId.current = publicId;
    if (email) braze.setEmail(email);
    void syncPushPermission(publicId);
  });
  // `updateSdk` reads the latest values itself; the list decides when it runs. A change of email
  // alone therefore repeats `changeUser` and the permission sync as well.
  useEffect(() => {
    if (isInitialized) updateSdk();
  }, [isInitialized, isBrazeEnabled, isSignedIn, publicId, email]);

  // `isSignedIn` is passed separately because turning the flag off stops the listener but must not
  // reset the launch record; signing out does both.
  usePushLinks({ isActive: isInitialized && isBrazeEnabled && isSignedIn, isSignedIn });

  const onUserChanged = useCallback<UserChangeHandler>(
    (change) => {
      // Right away, so that no push reaches a customer who has signed out.
      if (!change.user) disable('user_logout', { isUserLoggedIn: false });
      setUser(change);
    },
    [disable, setUser],
  );
  return { onUserChanged };
}
