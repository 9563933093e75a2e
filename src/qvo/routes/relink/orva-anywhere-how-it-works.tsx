export { RelinkOrvaVozezareHowItWorksScreen as default } from '@qvo/features/relink/containers';
