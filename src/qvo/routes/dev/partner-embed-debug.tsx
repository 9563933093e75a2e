export { PartnerEmbedDebug as default } from '@qvo/features/dev/PartnerEmbedDebug';
