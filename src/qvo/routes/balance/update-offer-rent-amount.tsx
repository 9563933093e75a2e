export { UpdateOfferRentAmount as default } from '@qvo/features/resolveIssue/rentForm/UpdateOfferRentAmountPage';
