export { ImpersonateScreen as default } from '@qvo/features/dev/signIn/ImpersonateScreen';
