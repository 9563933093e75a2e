export { DevAuthScreen as default } from '@qvo/features/dev/signIn/DevAuthScreen';
