export { InviteYourPropertyPage as default } from '@qvo/features/landlord/InviteYourPropertyPage';
