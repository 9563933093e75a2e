export { ReapplyOrvaVozezareHowItWorksScreen as default } from '@qvo/features/reapply/containers';
