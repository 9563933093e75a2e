export { OrvaVozezareIntroContainer as default } from '@qvo/features/rentPortal/containers';
