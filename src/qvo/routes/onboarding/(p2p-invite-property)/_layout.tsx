export { P2PLayout as default } from '@qvo/features/onboarding/layouts/onboarding/P2PLayout';
