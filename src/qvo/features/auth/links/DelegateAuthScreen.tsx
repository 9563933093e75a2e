/*
 * Hands the sign-in to `useDelegateSignIn` and shows a dark progress page meanwhile. A failure
 * opens an error sheet, and closing that sheet dismisses to the auth screen, so the user is not
 * left with an endless spinner.
 */
import { Analytics } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';

import { LinkProgress } from './LinkProgress';
import { useDelegateSignIn } from './useDelegateSignIn';

const { Events } = Analytics;

/** Handles links that continue a sign-up started outside the app. */
export function DelegateAuthScreen() {
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();
  // Only failure is handled here; the screen passes no callback for success.
  useDelegateSignIn({ onError: openModal });

  return (
    <LinkProgress isDark>
      <GenericErrorModal
        ref={modalRef}
        canClose={false}
        onOpen={() => logEvent(Events.DELEGATE_AUTH_ERROR_SHOW)}
        onCloseButtonClicked={() => logEvent(Events.DELEGATE_AUTH_ERROR_MODAL_CLOSE_CLICKED)}
        onClose={() => router.dismissTo(Screens.AUTH)}
      />
    </LinkProgress>
  );
}
