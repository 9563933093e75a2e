/*
 * Reads the two stored reminders and turns the route parameters into the key of a toast. One
 * effect does both jobs: it asks isReminderRunning about each storage key, then starts the timer
 * that clears the parameters. Clearing them changes the effect's dependencies, so it runs again
 * and rereads the reminders without starting another timer.
 */
import type { NativeStackNavigationProp } from 'expo-router';
import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';

import {
  USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP,
  USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP,
} from '@qvo/utils/storage/persistKeys';

import { isReminderRunning } from './changeReminders';

const TOAST_MS = 3_000;

interface UpdatedParams {
  emailUpdated?: string;
  phoneUpdated?: string;
}

/** The reminders to confirm a recent change, and the toast that follows one. */
export function useChangeNotices({ emailUpdated, phoneUpdated }: UpdatedParams) {
  const navigation = useNavigation<NativeStackNavigationProp<{ account: UpdatedParams }>>();
  const [isEmailChangePending, setIsEmailChangePending] = useState(false);
  const [isPhoneChangePending, setIsPhoneChangePending] = useState(false);

  useEffect(() => {
    void isReminderRunning(USER_NEEDS_TO_VERIFY_EMAIL_TIMESTAMP).then(setIsEmailChangePending);
    void isReminderRunning(USER_NEEDS_TO_VERIFY_PHONE_TIMESTAMP).then(setIsPhoneChangePending);
    // The reminders are read before this return, so they load even when there is no toast to time.
    if (!emailUpdated && !phoneUpdated) return;

    // Clearing the parameters hides the toast and lets the next change show it again.
    const timer = setTimeout(
      () => navigation.setParams({ emailUpdated: undefined, phoneUpdated: undefined }),
      TOAST_MS,
    );
    return () => clearTimeout(timer);
  }, [emailUpdated, phoneUpdated, navigation]);

  // Email wins when both parameters are 'true'. With only phoneUpdated set, the phone key is
  // chosen.
  const updatedKey =
    emailUpdated === 'true' ? 'emailSuccessfullyUpdated' : 'phoneSuccessfullyUpdated';
  return {
    isEmailChangePending,
    isPhoneChangePending,
    toastKey: emailUpdated || phoneUpdated ? updatedKey : undefined,
  };
}
