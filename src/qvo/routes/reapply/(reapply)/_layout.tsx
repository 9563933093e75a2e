export { ReapplyLayout as default } from '@qvo/features/reapply/ReapplyLayout';
