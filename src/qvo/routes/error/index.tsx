export { ErrorScreen as default } from '@qvo/shell/screens/ErrorScreen';
