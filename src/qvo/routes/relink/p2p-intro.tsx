export { RelinkP2PIntroScreen as default } from '@qvo/features/relink/containers';
