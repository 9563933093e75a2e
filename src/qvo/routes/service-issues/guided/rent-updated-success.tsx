export { GuidedServiceIssueRentUpdatedSuccessPage as default } from '@qvo/features/resolveIssue/guided/GuidedServiceIssueRentUpdatedSuccessPage';
