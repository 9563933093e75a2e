export { DeniedPageContainer as default } from '@qvo/features/offer/denied/DeniedPage';
