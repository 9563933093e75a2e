export { ReapplyP2PIntroScreen as default } from '@qvo/features/reapply/containers';
