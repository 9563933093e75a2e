export { AgreementScreen as default } from '@qvo/features/agreements/viewer/AgreementScreen';
