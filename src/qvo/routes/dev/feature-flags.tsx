export { FeatureFlagsScreen as default } from '@qvo/features/dev/flags/FeatureFlagsScreen';
