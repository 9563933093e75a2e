import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';

/** Drops the other app's request, without which the user would be led back to it. */
export function useLeaveOAuth() {
  const { clearParams } = useOAuthParams();
  return () => {
    clearParams();
    router.replace(Screens.HOME);
  };
}
