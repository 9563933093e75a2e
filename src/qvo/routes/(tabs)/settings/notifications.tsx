export { NotificationsPage as default } from '@qvo/features/settings/notifications/NotificationsPage';
