export { UpdateOfferRentAmountPage as default } from '@qvo/features/resolveIssue/rentForm/UpdateOfferRentAmountPage';
