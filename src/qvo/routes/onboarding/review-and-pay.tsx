export { OnboardingReviewAndPayContainer as default } from '@qvo/features/moveIn/review/OnboardingReviewAndPayContainer';
