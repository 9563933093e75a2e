export { IndexPage as default } from '@qvo/features/onboarding/layouts/IndexPage';
