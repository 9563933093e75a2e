export { ExtendBpSuccessFeedback as default } from '@qvo/features/resolveIssue/moreTime/ExtendBpSuccessFeedbackPage';
