export { AcceptOfferLayout as default } from '@qvo/features/onboarding/layouts/splitRent/AcceptOfferLayout';
