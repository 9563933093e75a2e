export { ActionNeededScreen as default } from '@qvo/features/biller/details/ActionNeededScreen';
