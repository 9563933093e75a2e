export { ReferralsLayout as default } from '@qvo/features/referrals/screens/ReferralsLayout';
