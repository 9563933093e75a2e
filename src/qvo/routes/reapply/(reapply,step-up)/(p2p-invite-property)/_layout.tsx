export { P2PLayout as default } from '@qvo/features/reapply/P2PLayout';
