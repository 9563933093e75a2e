export { ReapplyPropertySearchScreen as default } from '@qvo/features/reapply/containers';
