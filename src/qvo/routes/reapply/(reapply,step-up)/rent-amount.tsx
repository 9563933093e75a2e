export { RentAmountPageContainer as default } from '@qvo/features/offer/containers';
