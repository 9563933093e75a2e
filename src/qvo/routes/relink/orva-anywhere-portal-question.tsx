export { RelinkOrvaVozezarePortalQuestion as default } from '@qvo/features/relink/containers';
