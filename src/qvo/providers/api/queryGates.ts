import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

type Gated<Options> = Omit<Options, 'enabled'> & { enabled: boolean };

/** Holds a query back until somebody is signed in. */
export function useAuthenticatedQueryOptions<Options extends { enabled?: unknown }>(
  options: Options,
): Gated<Options> {
  const { user, isLoggingOut } = useAuthentication();
  return { ...options, enabled: Boolean(user) && !isLoggingOut && options.enabled !== false };
}

/** Holds a query back until, besides, the service has a valid session where it asks for one. */
export function useAuthenticatedSessionQueryOptions<Options extends { enabled?: unknown }>(
  options: Options,
): Gated<Options> {
  const gated = useAuthenticatedQueryOptions(options);
  const isSessionReady = useSessionUuidStore(
    ({ isValidateSessionEnabled, hasHydrated, sessionUuid }) =>
      isValidateSessionEnabled === false ||
      (isValidateSessionEnabled === true && hasHydrated && Boolean(sessionUuid)),
  );
  return { ...gated, enabled: gated.enabled && isSessionReady };
}
