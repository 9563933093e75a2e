export { PreviousBillerCheckPage as default } from '@qvo/features/property/PreviousBillerCheckPage';
