import { useAuthentication } from '@qvo/providers/authentication/AuthenticationContext';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

type Gated<Options> = Omit<Options, 'enabled'> & { enabled: boolean };

/** Disables a query until a user is signed in. */
export function useAuthenticatedQueryOptions<Options extends { enabled?: unknown }>(
  options: Options,
): Gated<Options> {
  const { user, isLoggingOut } = useAuthentication();
  return { ...options, enabled: Boolean(user) && !isLoggingOut && options.enabled !== false };
}

/** Also disables a query until there is a valid session, if the server requires one. */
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
