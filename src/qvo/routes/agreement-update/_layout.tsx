export { AgreementUpdateLayout as default } from '@qvo/features/agreements/update/AgreementUpdateLayout';
