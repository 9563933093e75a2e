export { UnitSelectionContainer as default } from '@qvo/features/property/containers';
