export { AgreementUpdatePage as default } from '@qvo/features/agreements/update/AgreementUpdatePage';
