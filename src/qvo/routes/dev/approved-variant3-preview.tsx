export { ApprovedVariant3PreviewScreen as default } from '@qvo/features/offer/approved/ApprovedVariant3PreviewScreen';
