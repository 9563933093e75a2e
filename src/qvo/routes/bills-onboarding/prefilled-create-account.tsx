export { BillsPrefilledCreateAccountContainer as default } from '@qvo/features/onboarding/account/BillsCreateAccountContainer';
