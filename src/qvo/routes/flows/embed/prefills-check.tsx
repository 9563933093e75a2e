export { PrefillsCheckContainer as default } from '@qvo/features/property/containers';
