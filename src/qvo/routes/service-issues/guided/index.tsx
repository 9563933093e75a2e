export { GuidedServiceIssuesLandingPage as default } from '@qvo/features/resolveIssue/guided/GuidedServiceIssuesLandingPage';
