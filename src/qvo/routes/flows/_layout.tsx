export { FlowsLayout as default } from '@qvo/features/onboarding/layouts/FlowsLayout';
