export { RelinkOrvaVozezareHowItWorksScreen as default } from '@qvo/features/reapply/containers';
