/*
 * Gives a fixed answer on the web: not granted, still askable.
 */
import type { GetNotificationPermission } from './contract';

export const getNotificationPermission: GetNotificationPermission = async () => ({
  granted: false,
  canAskAgain: true,
  isProvisional: false,
});
