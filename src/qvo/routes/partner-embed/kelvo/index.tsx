export { KelvoIndex as default } from '@qvo/features/partnerEmbed/kelvo/KelvoIndex';
