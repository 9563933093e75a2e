export { PortalQuestionContainer as default } from '@qvo/features/property/containers';
