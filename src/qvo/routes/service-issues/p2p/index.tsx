export { P2PIndex as default } from '@qvo/features/resolveIssue/layouts/P2PLayout';
