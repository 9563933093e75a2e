export { ExtendBpSuccessFeedbackPage as default } from '@qvo/features/resolveIssue/moreTime/ExtendBpSuccessFeedbackPage';
