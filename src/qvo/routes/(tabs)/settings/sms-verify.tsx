export { SMSVerifyScreen as default } from '@qvo/features/settings/account/SMSVerifyScreen';
