export { CCOAHowToVerifyDDAScreen as default } from '@qvo/features/billDetails/help/HowToVerifyPage';
