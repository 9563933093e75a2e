export { OrvaVozezareLayout as default } from '@qvo/features/onboarding/layouts/onboarding/OrvaVozezareLayout';
