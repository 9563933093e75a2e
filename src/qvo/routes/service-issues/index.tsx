export { ServiceIssuesScreen as default } from '@qvo/features/resolveIssue/layouts/ServiceIssuesScreen';
