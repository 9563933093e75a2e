export { DDANeedHelpPage as default } from '@qvo/features/billDetails/help/DDANeedHelpPage';
