export { CCOANeedHelpDDAScreen as default } from '@qvo/features/billDetails/help/CCOANeedHelpDDAScreen';
