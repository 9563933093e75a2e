export { GuidedServiceIssueReviewRentPage as default } from '@qvo/features/resolveIssue/guided/GuidedServiceIssueReviewRentPage';
