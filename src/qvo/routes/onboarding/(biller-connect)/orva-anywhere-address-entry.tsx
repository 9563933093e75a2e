export { OnboardingOrvaVozezareAddressEntryContainer as default } from '@qvo/features/property/containers';
