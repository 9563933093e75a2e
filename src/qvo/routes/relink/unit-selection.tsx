export { RelinkUnitSelectionScreen as default } from '@qvo/features/relink/containers';
