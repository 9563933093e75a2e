export { ReapplyUnitSelectionScreen as default } from '@qvo/features/reapply/containers';
