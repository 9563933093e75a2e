export { OrvaVozezareSwitchDDAtoVC as default } from '@qvo/features/billDetails/switchToCard/OrvaVozezareSwitchDDAtoVC';
