export { ReferAFriend as default } from '@qvo/features/referrals/screens/ReferAFriend';
