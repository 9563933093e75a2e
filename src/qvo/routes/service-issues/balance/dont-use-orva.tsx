export { DontUseOrva as default } from '@qvo/features/resolveIssue/balance/DontUseOrvaPage';
