export { AddFundsUserFeedback as default } from '@qvo/features/funds/AddFundsUserFeedbackPage';
