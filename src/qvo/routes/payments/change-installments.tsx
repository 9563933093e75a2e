export { ChangeInstallmentsScreen as default } from '@qvo/features/installments/ChangeInstallmentsScreen';
