export { EmbedLayout as default } from '@qvo/features/embed/EmbedLayout';
