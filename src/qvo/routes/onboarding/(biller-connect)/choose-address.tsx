export { ChooseAddressPageContainer as default } from '@qvo/features/property/ChooseAddressPageContainer';
