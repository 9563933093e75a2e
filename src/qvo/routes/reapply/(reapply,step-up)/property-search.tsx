export { PropertySearchContainer as default } from '@qvo/features/property/containers';
