/*
 * Subscribes to identity changes and handles them one at a time on a promise chain that outlives
 * the component. A sign-out clears the user at once, then runs the handlers and signs in
 * anonymously. A real user waits for pending sign-ins, displaces any former user, and is published
 * to the API client and to React before the handlers run. Anonymous users are not published.
 */
import { useEffect, useRef, useState } from 'react';

import { setUserId } from '@qvo/providers/api/client';
import type { IdentityUser } from '@qvo/services/identity/contract';
import { getLogger } from '@qvo/utils/logger';

import type { AuthenticatedUser } from './AuthenticationContext';
import { onAuthStateChanged, signInAnonymously, waitForPendingSignIns } from './firebase';
import { restoreDeliveredSession } from './signInWithLink';
import { toAuthenticatedUser } from './toAuthenticatedUser';

export type UserChangeHandler = (change: { user: AuthenticatedUser | null }) => unknown;

interface Options {
  onUserChangedHandlers: readonly UserChangeHandler[];
  /**
   * Run when one real user replaces another with no sign-out between; a sign-out runs
   * onUserChangedHandlers with null instead.
   */
  removalHandlers: readonly UserChangeHandler[];
  /** This and `wasCreatedByCode` must be referentially stable. */
  forgetAttempt: (nextPhone?: string | null) => void;
  /**
   * Both are dependencies of the subscribing effect. A new function would subscribe again and lose
   * currentId, so a change of user would go unnoticed.
   */
  wasCreatedByCode: (userId: string) => boolean;
}

const logger = getLogger('Authentication');

/** The root layout may re-render while an event is still being handled. */
let lastEvent = Promise.resolve();

/** Turns each identity change into the user that screens see, and notifies the rest of the app. */
export function useIdentityListener({
  onUserChangedHandlers,
  removalHandlers,
  forgetAttempt,
  wasCreatedByCode,
}: Options) {
  const [user, setUser] = useState<AuthenticatedUser | null>(null);
  const [initializing, setInitializing] = useState(true);
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  const [isAuthHandlerChainSettled, setIsAuthHandlerChainSettled] = useState(true);

  // Lets the subscription use the latest handlers without subscribing again when the arrays
  // change.
  const handlers = useRef({ onUserChangedHandlers, removalHandlers });
  useEffect(() => {
    handlers.current = { onUserChangedHandlers, removalHandlers };
  }, [onUserChangedHandlers, removalHandlers]);

  useEffect(() => {
    let currentId: string | undefined;
    let waitingEvents = 0;

    const leaveUser = () => {
      currentId = undefined;
      setUserId(null);
      setUser(null);
      setIsAuthHandlerChainSettled(false);
    };

    const handleSignOut = async () => {
      logger.info('User signed out, proceeding with anonymous sign in');
      // Needed although the listener has already done this: a sign-in that was still queued may
      // have set its user since.
      leaveUser();
      await runHandlers(handlers.current.onUserChangedHandlers, null);
      setIsAuthHandlerChainSettled(true);
      try {
        await signInAnonymously();
        logger.info('Anonymous sign in completed');
      } catch (error) {
        // The app goes on without an identity; getCurrentIdToken tries again before it asks for a
        // token.
        logger.warn('Anonymous sign in failed', undefined, error);
      }
    };

    const handleSignIn = async (identityUser: IdentityUser) => {
      const { uid, phoneNumber } = identityUser;
      logger.info('User signed in, proceeding with sign in');
      // The user may be reported before the sign-in call has returned their details.
      await waitForPendingSignIns();
      // User A gives way to B without a null event. A's data is removed first, while an attempt
      // for B's own number is kept.
      if (currentId && currentId !== uid) {
        leaveUser();
        forgetAttempt(phoneNumber);
        await runHandlers(handlers.current.removalHandlers, null);
      }
      restoreDeliveredSession(uid);

      // Depends on the wait above: the answer is recorded inside the queued confirmation, so
      // asking sooner could miss a new user.
      const nextUser = toAuthenticatedUser(identityUser, wasCreatedByCode(uid));
      currentId = uid;
      // Set before the state, so screens that render for this user already send requests under the
      // right id.
      setUserId(uid);
      setUser(nextUser);
      setIsAuthHandlerChainSettled(false);
      await runHandlers(handlers.current.onUserChangedHandlers, nextUser);
      setIsAuthHandlerChainSettled(true);
      logger.info(`User authenticated with ID: ${uid}`);
    };

    const handleEvent = async (identityUser: IdentityUser | null) => {
      if (!identityUser) await handleSignOut();
      else if (!identityUser.isAnonymous) await handleSignIn(identityUser);

      // If the anonymous user is reported while the sign-out is being handled, the count goes 1,
      // 2, 1, 0, and the flags fall only at the end.
      waitingEvents -= 1;
      if (waitingEvents > 0) return;
      setIsLoggingOut(false);
      setInitializing(false);
    };

    logger.info('Listener subscribed');
    const unsubscribe = onAuthStateChanged((identityUser) => {
      waitingEvents += 1;
      if (!identityUser) {
        // Right away, so no further request is sent as the previous user.
        setIsLoggingOut(true);
        leaveUser();
        forgetAttempt();
      }
      // Sequential, or the end of a sign-out would clear what the next user has stored.
      lastEvent = lastEvent.then(() => handleEvent(identityUser));
    });
    // Events already queued are still handled after this.
    return () => {
      unsubscribe();
      logger.info('Listener unsubscribed');
    };
  }, [forgetAttempt, wasCreatedByCode]);

  return { user, initializing, isLoggingOut, isAuthHandlerChainSettled };
}

/** A handler that fails is skipped. */
async function runHandlers(
  handlers: readonly UserChangeHandler[],
  user: AuthenticatedUser | null,
): Promise<void> {
  // One after the other, so each handler starts after those before it have finished or failed.
  for (const onUserChanged of handlers) {
    try {
      await onUserChanged({ user });
    } catch (error) {
      logger.error(
        `Failed to execute onUserChanged handlers for ${user ? 'authenticated' : 'signed out'} user`,
        undefined,
        error instanceof Error ? error : new Error(String(error)),
      );
    }
  }
}
