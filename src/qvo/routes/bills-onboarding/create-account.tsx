export { BillsCreateAccountContainer as default } from '@qvo/features/onboarding/account/BillsCreateAccountContainer';
