export { VCHelpMenu as default } from '@qvo/features/billDetails/help/virtualCardHelp';
