export { DDANeedHelpExperimentPage as default } from '@qvo/features/rentPortal/DDANeedHelpExperimentPage';
