/*
 * Holds the notices for home in one shared store, with a separate list for each priority. Writers
 * replace a whole list through setNotifications, and readers subscribe to one list through
 * useNotifications or its shortcut for promotions.
 */
import { createAuthenticatedStore } from '@qvo/stores/createAuthenticatedStore';

export type NotificationPriority = 'p0' | 'p1' | 'p2' | 'p3';
export const PRIORITY_PROMOTIONAL = 'p3';

export interface HomeNotificationItem {
  id: string;
  priority: NotificationPriority;
  payload: {
    title: string;
    ctaLabel: string;
    /** A route of the app, which begins with "/", or a web link. */
    ctaUrl: string;
    variant: 'refer-a-friend' | 'rate-us';
  };
}

interface NotificationState {
  notificationsByPriority: Record<NotificationPriority, HomeNotificationItem[]>;
  setNotifications: (priority: NotificationPriority, items: HomeNotificationItem[]) => void;
}

export const useNotificationStore = createAuthenticatedStore<NotificationState>()((set) => ({
  notificationsByPriority: { p0: [], p1: [], p2: [], p3: [] },
  // The given items replace the old list instead of joining it, so a caller must pass the full
  // list each time. Lists of other priorities keep the same array reference.
  setNotifications: (priority, items) =>
    set(({ notificationsByPriority }) => ({
      notificationsByPriority: { ...notificationsByPriority, [priority]: items },
    })),
}));

export function useNotifications(priority: NotificationPriority) {
  return {
    notifications: useNotificationStore((state) => state.notificationsByPriority[priority]),
  };
}

export const useP3Notifications = () => useNotifications(PRIORITY_PROMOTIONAL);
