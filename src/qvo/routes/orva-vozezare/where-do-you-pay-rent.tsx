export { WhereDoYouPayRentPage as default } from '@qvo/features/rentPortal/chooser/WhereDoYouPayRentPage';
