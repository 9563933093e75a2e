export { PropertyAcceptPage as default } from '@qvo/features/landlord/PropertyAcceptPage';
