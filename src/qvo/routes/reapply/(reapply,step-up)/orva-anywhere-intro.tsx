export { RelinkOrvaVozezareIntroScreen as default } from '@qvo/features/reapply/containers';
