export { OrvaVozezareHowItWorksContainer as default } from '@qvo/features/rentPortal/containers';
