export { AccountScreen as default } from '@qvo/features/settings/account/AccountScreen';
