import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';

/** Clears the OAuth request; otherwise the user would be redirected right back. */
export function useLeaveOAuth() {
  const { clearParams } = useOAuthParams();
  return () => {
    clearParams();
    router.replace(Screens.HOME);
  };
}
