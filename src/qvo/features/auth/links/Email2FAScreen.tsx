/*
 * Sends a verification email on mount and then waits for the link to be opened elsewhere. The
 * result arrives as a broadcast session UUID, which is passed on while a step-up is pending. Until
 * then the page names the address if it is known, links to help and offers resends. The countdown
 * and the number of resends live in `useStepUpEmail`, so they start over when the screen is
 * mounted again.
 */
import { AnalyticsV2 } from '@varno/analytics';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import DocumentScanningAnimation from '@qvo/assets/animations/DocumentScanningAnimation';
import { LinkText } from '@qvo/design-system/buttons/LinkText';
import { Inline } from '@qvo/design-system/layout/Inline';
import { Stack } from '@qvo/design-system/layout/Stack';
import { Page } from '@qvo/design-system/page/Page';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { Typography } from '@qvo/design-system/theme/Typography';
import { isOAuthEmailStepUpEmail } from '@qvo/features/auth/oauthEmailStepUp';
import { Trans } from '@qvo/locales/Trans';
import { router } from '@qvo/navigation/router';
import { Screens } from '@qvo/navigation/types';
import { useTextParams } from '@qvo/navigation/useTextParams';
import { useSendNotification } from '@qvo/providers/api/codegen/account/account';
import { SendNotificationRequestNotificationType } from '@qvo/providers/api/codegen/schemas/sendNotificationRequestNotificationType';
import { useOAuthParams } from '@qvo/providers/authentication/oauth/OAuthParamsProvider';
import { useSessionUuidStore } from '@qvo/stores/useSessionUuidStore';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { useOAuthSessionBroadcastSessionSync } from './oauthSessionBroadcast';
import { useEmailStepUp } from './useEmailStepUp';

const COOLDOWN_S = 60;
/**
 * Counts resends only. With the email sent on mount, a visit normally comes to three.
 */
const MAX_RESENDS = 2;

const { Email2faVerifyClickedAnalyticsEvent } = AnalyticsV2.Email2faEvents;

/** Waits for the user to open the verification link in their email. */
export function Email2FAScreen() {
  const { t } = useTranslation('authEmail2fa');
  const { passStepUp } = useEmailStepUp();
  useOAuthSessionBroadcastSessionSync({
    onSessionUuidChange: (sessionUuid) => {
      // Reads the store when the broadcast arrives, not at render, so the check uses the current
      // state. A change of session without a pending step-up is ignored.
      if (useSessionUuidStore.getState().emailStepUp) passStepUp(sessionUuid);
    },
  });

  return (
    <Page backgroundColor="lighter">
      <Page.Content>
        <Stack space={6} align="center">
          <DocumentScanningAnimation />
          <Typography type="page.title" align="center" testID="verify-email-title">
            {t('title')}
          </Typography>
          <Explanation />
          <ResendRow />
        </Stack>
      </Page.Content>
    </Page>
  );
}

function Explanation() {
  const { t } = useTranslation('authEmail2fa');
  const { logEvent } = useAnalytics();
  const { email } = useTextParams();
  const isKnown = typeof email === 'string' && !isOAuthEmailStepUpEmail(email);

  const openHelp = () => {
    logEvent(Email2faVerifyClickedAnalyticsEvent({ object_name: 'cant_access_email_cta' }));
    router.navigate(Screens.AUTH_EMAIL_2FA_CANT_ACCESS);
  };
  return (
    <Typography align="center" testID="verify-email-body">
      <Trans
        t={t}
        i18nKey={isKnown ? 'body' : 'bodyNoEmail'}
        values={{ email }}
        components={{ bold: <Typography weight="extrabold" /> }}
      />{' '}
      <LinkText inline onPress={openHelp} testID="cant-access-email-button">
        {t('cantAccessLink')}
      </LinkText>
    </Typography>
  );
}

function ResendRow() {
  const { t } = useTranslation('authEmail2fa');
  // The link turns into plain text with the same test ID while resending is not allowed. After the
  // second resend the countdown still runs to 0, but the link does not return.
  const { canResend, secondsLeft, resend } = useStepUpEmail();
  return (
    <Inline alignX="center" space={1}>
      {canResend ? (
        <LinkText onPress={resend} testID="resend-email-button">
          {t('resendEmail')}
        </LinkText>
      ) : (
        <Typography color="tokens.text.subdued" testID="resend-email-button">
          {t('resendEmail')}
        </Typography>
      )}
      {secondsLeft > 0 && (
        <Typography color="tokens.text.subdued" testID="resend-email-cooldown">
          {`(${secondsLeft}s)`}
        </Typography>
      )}
    </Inline>
  );
}

/** Sends the link right away and allows a limited number of resends. */
function useStepUpEmail() {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { mutateAsync: sendNotification } = useSendNotification();
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [resendCount, setResendCount] = useState(0);

  // The presence of OAuth parameters alone decides which kind of email is requested.
  const notificationType = useOAuthParams().params
    ? SendNotificationRequestNotificationType.EMAIL_OAUTH_2FA
    : SendNotificationRequestNotificationType.EMAIL_2FA;
  // Has to keep its identity between renders, because the effect below sends whenever it changes.
  // The countdown redraws every second, and a new function each time would mean an email each
  // time. Errors end in the modal, so callers need no handling of their own.
  const send = useCallback(
    () => sendNotification({ data: { notificationType } }).catch(openErrorModal),
    [notificationType, sendNotification, openErrorModal],
  );
  useEffect(() => void send(), [send]);

  // Each timeout takes off one second and the new value starts the next: 60, 59 and so on until 0,
  // where it stops. The cleanup cancels the pending one on unmount.
  useEffect(() => {
    if (secondsLeft === 0) return;
    const timer = setTimeout(() => setSecondsLeft(secondsLeft - 1), 1_000);
    return () => clearTimeout(timer);
  }, [secondsLeft]);

  const resend = useSingleFlight(async () => {
    logEvent(Email2faVerifyClickedAnalyticsEvent({ object_name: 'resend_email' }));
    // Counted before the request is made, so a failed resend uses up one of the two and starts the
    // 60 seconds as well.
    setResendCount(resendCount + 1);
    setSecondsLeft(COOLDOWN_S);
    await send();
  });
  return {
    canResend: secondsLeft === 0 && resendCount < MAX_RESENDS,
    secondsLeft,
    resend: () => void resend(),
  };
}
