export { OnboardingPrefillsCheckScreen as default } from '@qvo/features/reapply/containers';
