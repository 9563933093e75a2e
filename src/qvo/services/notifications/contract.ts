export interface NotificationPermission {
  granted: boolean;
  /** Whether the system would show its question; absent where it does not tell. */
  canAskAgain?: boolean;
  /** Notifications arrive quietly until the user decides. */
  isProvisional: boolean;
}

/** Fails when the system does not answer. */
export type GetNotificationPermission = () => Promise<NotificationPermission>;
