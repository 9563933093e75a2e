export { EmbedLayout as default } from '@qvo/features/partnerEmbed/onboarding/EmbedLayout';
