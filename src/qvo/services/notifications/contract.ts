export interface NotificationPermission {
  granted: boolean;
  /** Whether the system would show its prompt; absent if it does not say. */
  canAskAgain?: boolean;
  /** Notifications arrive quietly until the user decides. */
  isProvisional: boolean;
}

/** Rejects when the system does not respond. */
export type GetNotificationPermission = () => Promise<NotificationPermission>;
