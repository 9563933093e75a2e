export { CancelSaveFlowPage as default } from '@qvo/features/settings/cancel/CancelSaveFlowPage';
