/*
 * Sends the two account emails and reports the outcome by opening one of five sheets, or the
 * shared error modal for a failure without a sheet of its own. Each action logs its click before
 * anything else, and a success raises that action's own sent flag for 30 seconds. The caller gets
 * the sheets to render, the two flags and the two actions.
 */
import { Analytics } from '@varno/analytics';
import { useEffect, useState } from 'react';

import { useAnalytics } from '@qvo/analytics/AnalyticsProvider';
import { useCommonModal } from '@qvo/design-system/sheets/ModalProvider';
import { useModalRef } from '@qvo/design-system/sheets/useModalRef';
import {
  useEmailStartVerification,
  useUpdatePhoneEmailVerification,
} from '@qvo/providers/api/codegen/account/account';
import { ResponseErrorCode } from '@qvo/providers/api/codegen/schemas/responseErrorCode';
import { useSingleFlight } from '@qvo/utils/useSingleFlight';

import { describeFailure } from '../describeFailure';

const { Events } = Analytics;

const SENT_MS = 30_000;

/** True for a while after `markSent`, which keeps the customer from sending mail after mail. */
function useRecentlySent() {
  const [isSent, setIsSent] = useState(false);
  useEffect(() => {
    if (!isSent) return;
    // Calling markSent again while the flag is up changes no state, so it does not restart this
    // timer: the flag drops 30 seconds after the first call.
    const timer = setTimeout(() => setIsSent(false), SENT_MS);
    return () => clearTimeout(timer);
  }, [isSent]);
  return { isSent, markSent: () => setIsSent(true) };
}

/** Sends the emails that verify the address and that start a change of the phone number. */
export function useContactVerification(isEmailVerified: boolean) {
  const { logEvent } = useAnalytics();
  const { openErrorModal } = useCommonModal();
  const { mutateAsync: sendVerification } = useEmailStartVerification();
  const { mutateAsync: sendPhoneChangeLink } = useUpdatePhoneEmailVerification();
  // Two separate flags, so a verification mail just sent does not mark the phone link as sent too.
  const email = useRecentlySent();
  const phone = useRecentlySent();
  const sheets = {
    verifyEmail: useModalRef(),
    alreadyVerified: useModalRef(),
    verificationRequired: useModalRef(),
    verifyPhone: useModalRef(),
    phoneLocked: useModalRef(),
  };

  const verifyEmail = useSingleFlight(async () => {
    void logEvent(Events.SETTINGS_POST_VERIFY_EMAIL_CLICKED);
    try {
      await sendVerification();
      void logEvent(Events.SETTINGS_POST_VERIFY_EMAIL_SUCCESS);
      sheets.verifyEmail.openModal();
      email.markSent();
    } catch (error) {
      const failure = describeFailure(error);
      // This code means the address is verified already, so it gets its own sheet and event
      // instead of counting as a failure.
      if (failure.code === ResponseErrorCode.A40002) {
        void logEvent(Events.SETTINGS_POST_ALREADY_VERIFIED_EMAIL, failure);
        sheets.alreadyVerified.openModal();
      } else {
        void logEvent(Events.SETTINGS_POST_VERIFY_EMAIL_FAILED, failure);
        openErrorModal();
      }
    }
  });

  const changePhone = useSingleFlight(async () => {
    void logEvent(Events.SETTINGS_CHANGE_PHONE_CLICKED);
    // An unverified address stops here: no request is sent and the sent flag stays down.
    if (!isEmailVerified) return sheets.verificationRequired.openModal();
    try {
      await sendPhoneChangeLink();
      phone.markSent();
      sheets.verifyPhone.openModal();
    } catch (error) {
      const failure = describeFailure(error);
      void logEvent(Events.SETTINGS_CHANGE_PHONE_ERROR_MODAL, failure);
      if (failure.code === ResponseErrorCode.A40030) sheets.phoneLocked.openModal();
      else openErrorModal();
    }
  });

  return {
    sheets,
    isEmailSent: email.isSent,
    isPhoneChangeSent: phone.isSent,
    // The wrappers drop the promise, so both actions fit press handlers that expect no return
    // value.
    verifyEmail: () => void verifyEmail(),
    changePhone: () => void changePhone(),
  };
}

export type ContactVerification = ReturnType<typeof useContactVerification>;
