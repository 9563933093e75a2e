export { KelvoLayout as default } from '@qvo/features/partnerEmbed/kelvo/KelvoLayout';
