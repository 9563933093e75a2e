export { ServiceIssuesLayout as default } from '@qvo/features/resolveIssue/layouts/ServiceIssuesLayout';
