export { AgreementUpdateScreen as default } from '@qvo/features/agreements/update/AgreementUpdatePage';
