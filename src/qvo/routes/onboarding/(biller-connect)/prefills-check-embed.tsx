export { PrefillsCheckEmbedContainer as default } from '@qvo/features/property/containers';
