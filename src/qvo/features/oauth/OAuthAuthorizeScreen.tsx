/*
 * Turns the status from `useOAuthAuthorize` into a redirect, a spinner or the invalid page. It
 * keeps no state itself, so a later change of status simply replaces what is shown, even after the
 * redirect home was rendered.
 */
import { FullScreenLoadingSpinner } from '@qvo/design-system/buttons/FullScreenLoadingSpinner';
import { Redirect } from '@qvo/navigation/Redirect';
import { Screens } from '@qvo/navigation/types';

import { InvalidOAuthConnectionPage } from './InvalidOAuthConnectionPage';
import { useOAuthAuthorize } from './useOAuthAuthorize';

/** The entry point of an OAuth client's authorization link. */
export function OAuthAuthorizeScreen() {
  const { status } = useOAuthAuthorize();
  switch (status) {
    case 'disabled':
      return <Redirect href={Screens.HOME} />;
    case 'missing_params':
    case 'invalid':
      return <InvalidOAuthConnectionPage />;
    case 'redirect_to_consent':
      return <Redirect href={Screens.OAUTH_CONSENT} />;
    // This spinner differs from the next only in its test id, which tells waiting for a user apart
    // from a check that is still undecided.
    case 'waiting_for_auth':
      return <FullScreenLoadingSpinner testID="oauth-authorize-waiting-for-auth" />;
    case 'pending':
      return <FullScreenLoadingSpinner testID="oauth-authorize-loading" />;
  }
}
