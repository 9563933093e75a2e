export { HowToVerifyPage as default } from '@qvo/features/billDetails/help/HowToVerifyPage';
