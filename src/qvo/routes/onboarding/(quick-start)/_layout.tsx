export { QuickStartLayout as default } from '@qvo/features/onboarding/layouts/onboarding/QuickStartLayout';
