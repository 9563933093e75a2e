/*
 * Holds callers back until the state of the session is settled. It looks at the present state
 * first, then listens to the session store, the query cache and the auth state until one of them
 * ends the wait. A true result says that waiting is over, not that there is a session: a failed
 * session request and a sign-out give true as well.
 */
import { getGetSessionQueryKey } from '@qvo/providers/api/codegen/account/account';
import { queryClient } from '@qvo/providers/api/queryClient';
import { identity } from '@qvo/services/identity/identity';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { getLogger } from '@qvo/utils/logger';

const logger = getLogger('LaunchDarklySharedUtil');

function isSessionReady(): boolean {
  const { isValidateSessionEnabled, hasHydrated, sessionUuid, emailStepUp } =
    useSessionUuidStore.getState();
  // Null, unlike false, means not ready: false skips the session check, null keeps the caller
  // waiting.
  if (isValidateSessionEnabled === null) return false;
  // A pending email step-up counts as ready without a session id, but neither counts before the
  // store has hydrated.
  return !isValidateSessionEnabled || (hasHydrated && Boolean(sessionUuid || emailStepUp));
}

/**
 * Without this, a wait that has no timeout would go on after the session request had failed.
 */
const hasSessionFailed = () =>
  queryClient.getQueryState(getGetSessionQueryKey())?.status === 'error';

/** Resolves once authenticated requests may go out, or never will; false on a timeout. */
export async function waitForSessionReady(timeoutInMs?: number): Promise<boolean> {
  if (isSessionReady() || hasSessionFailed()) return true;

  let releases: (() => void)[] = [];
  const isOver = await new Promise<boolean>((resolve) => {
    // May run many times; calls after the first `resolve` have no effect.
    const check = () => {
      if (isSessionReady() || hasSessionFailed()) resolve(true);
    };
    // The executor runs synchronously, so the list is filled before the code after the await uses
    // it, even if a listener fires while it is being registered.
    releases = [
      useSessionUuidStore.subscribe(check),
      queryClient.getQueryCache().subscribe(check),
      identity.onAuthStateChanged((user) => {
        if (user && !user.isAnonymous) return;
        logger.info('[waitForSessionReady] aborting wait — user signed out or anonymous');
        resolve(true);
      }),
    ];
    if (timeoutInMs !== undefined) {
      const timer = setTimeout(() => resolve(false), timeoutInMs);
      releases.push(() => clearTimeout(timer));
    }
  });
  // Runs on either outcome, so no listener or timer outlives the wait.
  releases.forEach((release) => release());
  return isOver;
}
