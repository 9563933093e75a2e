export { OnboardingApprovedScreen as default } from '@qvo/features/offer/approved/containers';
