export { OrvaVozezareLayout as default } from '@qvo/features/rentPortal/OrvaVozezareLayout';
