export { GuidedServiceIssueConfirmRentPage as default } from '@qvo/features/resolveIssue/guided/GuidedServiceIssueConfirmRentPage';
