export { AddCardContainer as default } from '@qvo/features/offer/card/AddCardContainer';
