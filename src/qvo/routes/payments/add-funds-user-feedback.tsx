export { AddFundsUserFeedbackPage as default } from '@qvo/features/funds/AddFundsUserFeedbackPage';
