export { CCOANeedHelpVCScreen as default } from '@qvo/features/billDetails/help/virtualCardHelp';
