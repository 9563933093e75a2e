export { OrvaVozezareDIRemoveDDAPage as default } from '@qvo/features/relink/OrvaVozezareDIRemoveDDAPage';
