/*
 * Shows progress while useMagicLink handles the link, and opens the error modal when that hook
 * reports a failure. Closing the modal is what leaves the screen, with a destination that depends
 * on the kind of link.
 */
import { AnalyticsV2 } from '@varno/analytics';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { GenericErrorModal } from '@qvo/design-system/sheets/GenericErrorModal';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';

import { LinkProgress } from './LinkProgress';
import { useMagicLink } from './useMagicLink';

const { MagicLinkErrorModalShowAnalyticsEvent, MagicLinkErrorModalSupportCtaAnalyticsEvent } =
  AnalyticsV2.AuthEvents;

/** On success the navigation flow changes and takes the user off this screen. */
export function ValidateMagicLinkScreen() {
  const { logEvent } = useAnalytics();
  const { modalRef, openModal } = useModalRef();
  const { isStepUp } = useMagicLink({ onError: openModal });

  const leave = () => {
    // Read when the modal closes, not at render, so a step-up that ended meanwhile no longer
    // counts. A sign-in link gives false and a step-up link with nothing pending gives undefined;
    // both go to the start of the sign-in.
    const email = isStepUp && useSessionUuidStore.getState().emailStepUp;
    if (email) router.replace({ pathname: Screens.AUTH_EMAIL_2FA, params: { email } });
    else router.replace(Screens.AUTH);
  };

  return (
    <LinkProgress>
      <GenericErrorModal
        ref={modalRef}
        onOpen={() => logEvent(MagicLinkErrorModalShowAnalyticsEvent())}
        onCloseButtonClicked={() => logEvent(MagicLinkErrorModalSupportCtaAnalyticsEvent())}
        onClose={leave}
      />
    </LinkProgress>
  );
}
