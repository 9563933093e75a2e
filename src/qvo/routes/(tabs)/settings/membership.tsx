export { MembershipSettingsPage as default } from '@qvo/features/settings/membership/MembershipSettingsPage';
