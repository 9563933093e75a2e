export { P2PLayout as default } from '@qvo/features/resolveIssue/layouts/P2PLayout';
