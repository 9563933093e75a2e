export { ReapplyOrvaVozezarePortalQuestion as default } from '@qvo/features/reapply/containers';
