export { PortalQuestionV2Container as default } from '@qvo/features/property/containers';
