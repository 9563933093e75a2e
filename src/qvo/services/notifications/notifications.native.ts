/*
 * Reads the current permission without prompting; `ios` is absent on other platforms, so
 * `isProvisional` is false there.
 */
import { getPermissionsAsync, IosAuthorizationStatus } from 'expo-notifications';

import type { GetNotificationPermission } from './contract';

export const getNotificationPermission: GetNotificationPermission = async () => {
  const { granted, canAskAgain, ios } = await getPermissionsAsync();
  return {
    granted,
    canAskAgain,
    isProvisional: ios?.status === IosAuthorizationStatus.PROVISIONAL,
  };
};
