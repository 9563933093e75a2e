export { ChoosePaymentPlanPage as default } from '@qvo/features/partnerEmbed/kelvo/ChoosePaymentPlanPage';
