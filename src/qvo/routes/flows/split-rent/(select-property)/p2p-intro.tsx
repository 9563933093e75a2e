export { P2PIntroContainer as default } from '@qvo/features/landlord/containers';
