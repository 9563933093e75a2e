export { GuidedLayout as default } from '@qvo/features/resolveIssue/layouts/GuidedLayout';
