export { ErrorPage as default } from '@qvo/features/partnerEmbed/kelvo/ErrorPage';
