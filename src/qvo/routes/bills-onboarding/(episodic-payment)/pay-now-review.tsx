export { EmbedPayNowReviewPageContainer as default } from '@qvo/features/billsOnboarding/firstPayment/EmbedPayNowReviewPageContainer';
