export { DontUseOrvaPage as default } from '@qvo/features/resolveIssue/balance/DontUseOrvaPage';
