export { EmbedPayNowReviewPageContainer as default } from '@qvo/features/embed/completion/EmbedPayNowReviewPageContainer';
