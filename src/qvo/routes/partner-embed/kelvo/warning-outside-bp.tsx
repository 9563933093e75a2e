export { WarningOutsideBpRoute as default } from '@qvo/features/partnerEmbed/kelvo/WarningOutsideBpPage';
