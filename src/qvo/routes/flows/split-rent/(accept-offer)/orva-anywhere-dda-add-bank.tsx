export { OrvaVozezareDDAAddBankContainer as default } from '@qvo/features/rentPortal/containers';
