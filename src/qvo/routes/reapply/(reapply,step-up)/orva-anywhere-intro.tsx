export { ReapplyOrvaVozezareIntroScreen as default } from '@qvo/features/reapply/containers';
