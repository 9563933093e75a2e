export { UpdateAccountScreen as default } from '@qvo/features/settings/account/UpdateAccountScreen';
