export { GenericErrorPage as default } from '@qvo/features/partnerEmbed/GenericErrorPage';
