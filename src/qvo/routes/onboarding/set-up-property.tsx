export { OnboardingSetUpPropertyContainer as default } from '@qvo/features/landlord/containers';
