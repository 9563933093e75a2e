export { AgreementLayout as default } from '@qvo/features/agreements/viewer/AgreementLayout';
