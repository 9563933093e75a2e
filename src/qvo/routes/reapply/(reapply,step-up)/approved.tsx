export { ReapplyApprovedScreen as default } from '@qvo/features/offer/approved/reapplyContainers';
