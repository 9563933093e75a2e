export { GuidedServiceIssueContactPropertyPage as default } from '@qvo/features/resolveIssue/guided/GuidedServiceIssueContactPropertyPage';
