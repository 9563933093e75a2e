export { BillerLayout as default } from '@qvo/features/biller/layouts/BillerLayout';
