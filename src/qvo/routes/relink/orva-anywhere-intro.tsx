export { RelinkOrvaVozezareIntroScreen as default } from '@qvo/features/relink/containers';
