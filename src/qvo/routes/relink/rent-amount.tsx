export { RentAmountPageContainer as default } from '@qvo/features/offer/rentAmount/containers';
