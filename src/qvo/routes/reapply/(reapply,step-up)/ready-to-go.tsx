export { ReadyToGoScreen as default } from '@qvo/features/offer/ready/ReadyToGoScreen';
