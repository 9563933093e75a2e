export { EligibilityErrorPage as default } from '@qvo/features/partnerEmbed/kelvo/EligibilityErrorPage';
