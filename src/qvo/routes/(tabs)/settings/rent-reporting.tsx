export { RentReporting as default } from '@qvo/features/settings/rentReporting/RentReporting';
